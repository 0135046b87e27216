/// <summary>How the guide points: with arrows, and with a dusk over all but the things that are to be clicked.</summary>
public abstract partial class CanvasUI
{
    readonly List<Lifted> tutorialPanelDic = [];

    /// <summary>Where a thing stood before it was lifted out of the dusk.</summary>
    readonly record struct Lifted(Control Thing, Node Parent, int Index, Area Area, Pin Pin);

    /// <summary>The dusk, on screens that take part.</summary>
    protected Control? tutorialPanel { get; set; }
    protected List<Control> tutorialArrowList { get; } = [];

    /// <summary>Looks anew at what the guide wants here.</summary>
    public virtual void CheckTutorial()
    {
        CloseTutorialArrow();
        CloseTutorialPanel();
        PointAt(null);
        if (Tutorial.Now == null) return;
        Tutorial.UpdateClearCount();
        if (Tutorial.IsDone) PointAt(Front<Control>("Back")); // out, to the reward
        else UpdateTutorial();
    }

    public virtual void UpdateTutorial() { }

    Finger? finger;
    /// <summary>Where the guide wants the next click on this screen; null: nowhere. Nor to what can't be paid for yet.</summary>
    protected void PointAt(Control? thing)
    {
        if (thing is Engine.Button { Enabled: false }) thing = null;
        if (thing != null || finger != null) (finger ??= overArea.Add(new Finger())).PointAt(thing);
    }

    public void CloseTutorialArrow() { foreach (var arrow in tutorialArrowList) arrow.Active = false; }

    public void CloseTutorialPanel()
    {
        for (int i = tutorialPanelDic.Count - 1; i >= 0; i--)
        {
            var (thing, parent, index, area, pin) = tutorialPanelDic[i];
            if (thing.Destroyed || parent.Destroyed) continue;
            parent.Add(thing, index);
            (thing.Area, thing.Pin) = (area, pin);
        }
        tutorialPanelDic.Clear();
        if (tutorialPanel != null) tutorialPanel.Active = false;
    }

    /// <summary>These stay bright and can be clicked, where they are.</summary>
    public void ActiveTutorialPanel(params Control[] widgets)
    {
        CloseTutorialPanel();
        if (tutorialPanel == null) return;
        tutorialPanel.Active = true;
        if (Tutorial.MainPanel is { } guide) Lift(guide);
        foreach (var widget in widgets) Lift(widget);
    }

    void Lift(Control thing)
    {
        if (thing.Parent is not { } parent || tutorialPanelDic.Exists(lifted => lifted.Thing == thing)) return;
        tutorialPanelDic.Add(new(thing, parent, thing.Index, thing.Area, thing.Pin));
        var at = thing.In(tutorialPanel!);
        tutorialPanel!.Add(thing);
        (thing.Area, thing.Pin) = (at, Pin.Left | Pin.Top);
    }
}
