namespace Scene;

/// <summary>What a deed costs. Whoever can't pay is told so.</summary>
public readonly record struct Price(Func<bool>? Pay)
{
    public static implicit operator Price((Item.Name Item, double Count) cost) => new(() => Item.PayItem(cost.Item, cost.Count));
}

public abstract partial class SceneUI
{
    /// <summary>
    /// What every button that makes something grow does: pays, changes, counts it for the missions, sounds, looks anew, and brings the
    /// next save forward. False: it wasn't paid, and nothing has changed.
    /// </summary>
    protected bool Deal(Price price, Action change, Sound.UI sound, (Mission.Name Mission, int Count)? counts = null, float saveWithin = .5f)
    {
        if (price.Pay?.Invoke() == false) return false;
        change();
        if (counts is { } told) Mission.AddCount(told.Mission, told.Count);
        Logic.UpdateLogic();
        Sound.PlayUI(sound);
        UpdateScene();
        Cloud.SetSaveTime(saveWithin);
        return true;
    }

    /// <summary>Its twin, for whatever was given: that is saved first, what lies open looks anew, and it is shown last.</summary>
    public static void Got(float saveWithin, Popup.ItemInfo[] things, Action? next = null)
    {
        if (things.Length == 0) return;
        Logic.UpdateLogic();
        Cloud.SetSaveTime(saveWithin);
        Load.UpdateLastScene();
        Popup.GetItemPopUp(next, things);
    }
}
