namespace Util.Custom;

/// <summary>Tells what an item is, when it is clicked or the pointer rests on it.</summary>
public class ItemPanel : Engine.Button
{
    public bool IsActive { get; set; } = true;
    public Item.Name itemName { get; private set; } = Item.Name.None;

    public ItemPanel() => Tap = () => Show(Heart, null);

    public void SetItem(Item.Name item) => itemName = item;

    public override bool TakesFocus => IsActive && base.TakesFocus;
    protected override bool Rest(Touch touch) => Show(touch.Pixel, this);

    bool Show(System.Numerics.Vector2 pixel, Control? rests)
    {
        if (IsActive) Popup.ActiveItemInfoPopup(itemName, pixel, rests);
        return IsActive;
    }
}

/// <summary>How much the player owns of a currency.</summary>
public class MoneyPanel : ItemPanel, IFrame
{
    readonly Picture moneyIcon;
    readonly White moneyCount;
    bool stale;

    public MoneyPanel()
    {
        Add(new Glass(new(18, 4, 260, 66)) { Solid = false });
        moneyIcon = Add(new Picture { Area = new(-8, -10, 92, 92) });
        moneyCount = Add(new White(new(90, 8, 166, 60), "", 40, Side.Right));
    }

    public Item.Name moneyItem => itemName;

    public void SetMoneyArea(Item.Name item)
    {
        SetItem(item);
        moneyIcon.Sprite = Resource.GetItemIcon(item);
        Write();
    }

    /// <summary>With the next frame: in a fight it changes many times in one.</summary>
    public void UpdateArea() => stale = true;
    void IFrame.Frame(double seconds) { if (stale) Write(); }

    void Write()
    {
        stale = false;
        if (itemName == Item.Name.None) return;
        string count = Item.GetStringCount(itemName, true);
        if (count == moneyCount.Text) return;
        moneyCount.Text = count;
        if (moneyIcon is { World: not null } && moneyIcon.Scale == System.Numerics.Vector2.One) moneyIcon.Punch(.22f, .25);
    }

    protected override void Dressed(Mood mood)
    {
        if (moneyIcon != null) moneyIcon.Effect = mood == Mood.Hover ? new(40, 0, 0, 0) : default;
    }
}
