/// <summary>The top bar of a fight: where it is, how far, how long, and whether it goes on by itself.</summary>
public partial class GameUI : Control
{
    bool isTimeActive;
    readonly bool isGageActive;
    Entity.ElementType stageElement;
    Routine? arriving;

    public string Title => stageText.Text;
    public void SetStage(string stage) => stageText.Text = stage;

    /// <summary>A land that is new to the player: its name is read in the middle of the picture first, and then goes to its place.</summary>
    public void Herald()
    {
        const double stays = 1.8;
        const float large = 2.6f, down = 265;
        Sound.PlayBattleUI(Sound.UI.UI_GetStage);
        (stageText.Scale, stageText.Alpha) = (new(large), 0);
        stageText.Shift = new(Canvas.Design.X / 2 - plate.MidX, down + (Span.Y - Canvas.Design.Y) / 2);
        stageText.FadeTo(1, .3);
        After(stays, () =>
        {
            stageText.ScaleTo(1, .4);
            stageText.Move(Change.Shift, default, .4);
        });
    }

    public void SetElement(Entity.ElementType element)
    {
        if (element == stageElement) return;
        stageElement = element;
        if (stageElementIcon.Active = element != Entity.ElementType.None)
            stageElementIcon.Sprite = Resource.GetElementIcon(element);
    }

    /// <summary>The panel of a boss takes its place.</summary>
    public bool Covered { set => road.Active = !value; }

    // ---- time
    public void SetStartTime(float time) { if (time > 0) SetTime(time); else UnActiveTime(); }

    public void SetTime(float time)
    {
        if (!isTimeActive) return;
        timeText.Active = true;
        TimeText.Write(timeText, time);
    }

    /// <summary>For the rest of the fight.</summary>
    public void UnActiveTime() => isTimeActive = timeText.Active = false;

    // ---- steps
    static float Share(int step) => step / (Steps - 1f);

    public void SetStep(int step)
    {
        if (!isGageActive) return;
        arriving?.Stop();
        stepProcess.Share = Share(step);
        Light(step);
    }

    /// <summary>Runs there, and the step that was reached hops.</summary>
    public void DoStep(int step, float time)
    {
        if (!isGageActive) return;
        if (step == 0) { SetStep(step); return; }
        arriving?.Stop();
        stepProcess.ShareTo(Share(step), time);
        arriving = After(time, () =>
        {
            Light(step);
            if (step < stepIconList.Count) stepIconList[step].Punch(.3f, .2);
        });
    }

    void Light(int step) { for (int i = 0; i < stepIconList.Count; i++) stepIconList[i].IsReached = i <= step; }

    // ---- on by itself
    /// <summary>With no ways on beside it, the road's name stands in the middle.</summary>
    public void SetWays(bool auto, bool fast)
    {
        (autoButton.Active, fastAutoButton.Active) = (auto, fast);
        road.X = auto || fast ? 0 : Canvas.Design.X / 2 - plate.MidX;
    }

    public bool AutoActive { set => autoButton.Deed = value ? Deed.Yes : Deed.Plain; }
    public bool AutoTextActive { set => autoButton.IsNamed = value; }
    public bool FastAutoTextActive { set => fastAutoButton.IsNamed = value; }

    /// <summary>Chosen, it takes the place of the plain one; else it waits below.</summary>
    public bool FastAutoActive
    {
        set
        {
            fastAutoButton.Deed = value ? Deed.Yes : Deed.Plain;
            fastAutoButton.Y = value ? autoButton.Y : autoButton.Y + 136;
        }
    }

    /// <summary>For the guide, which points at it: first on, then in leaps.</summary>
    public Control? NextWay(int auto) => auto == 0 ? autoButton : auto == 1 && fastAutoButton.Active ? fastAutoButton : null;

    public void Button_MoveButton() { Sound.PlayUI(Sound.UI.UI_Click); GameManager.MoveStage(); }
    public void Button_ExitButton() => GameManager.ExitStage();
    public void Button_AutoButton() { Sound.PlayUI(Sound.UI.UI_Decide); GameManager.AutoStage(false); }
    public void Button_AutoFastButton() { Sound.PlayUI(Sound.UI.UI_Decide); GameManager.AutoStage(true); }
}

/// <summary>A countdown with one decimal, written without a text for each of its moments.</summary>
static class TimeText
{
    public static void Write(Label label, double seconds)
    {
        Span<char> text = stackalloc char[16];
        seconds.TryFormat(text, out int length, "N1");
        label.Write(text[..length]);
    }
}
