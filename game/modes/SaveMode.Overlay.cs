namespace Single;

/// <summary>
/// The mage fishes by night while the fight goes on unseen. Left alone for a while the picture falls asleep too; holding it for two
/// seconds leads back.
/// </summary>
public partial class SaveMode : CanvasController, IFrame
{
    const double TouchMaxTime = 2, SleepMaxTime = 10;
    const float Darkest = .8f;

    static SaveMode? instance;

    /// <summary>A finger, or a key, is down on it.</summary>
    bool isPointDown;
    Key keyDown;
    double touchTime, sleepTime, drawTime;

    protected override void Enter()
    {
        instance = this;
        World!.Input.PointerDown += Stir;
    }

    protected override void Leave()
    {
        World!.Input.PointerDown -= Stir;
        if (instance == this) instance = null;
        saveMode = Mode.Normal;
    }

    public static void StartSaveMode()
    {
        if (instance is not { } overlay || IsSaveMode) return;
        Sound.Mute();
        Begin();
        (overlay.touchTime, overlay.sleepTime, overlay.isPointDown) = (0, 0, false);
        (overlay.keyDown, overlay.holdBar.Alpha) = (Key.None, 0);
        Popup.FadeOut(.3f, overlay.Open);
    }

    void Open()
    {
        panel.Active = true;
        rig.SetIdleAnimation("Idle", 1);
        rig.SetLoopAnimation("Idle", 1);
        Load.UnActiveLastScene();
        Shade(0, .2);
        UpdateUI();
    }

    void IFrame.Frame(double seconds)
    {
        if (!IsSaveMode || !panel.Active) return;
        if (Load.gameUI == null) // something has ended the fight below: that must be read
        {
            Wake();
            End();
            return;
        }
        timeText.Text = Tool.ToStringTime(Clock.Now - saveTime);
        if ((drawTime += seconds) >= 1) UpdateUI();
        if (keyDown != Key.None && !World!.Input.IsDown(keyDown)) (keyDown, isPointDown) = (Key.None, false);
        if (isPointDown) Hold(seconds);
        else if (saveMode == Mode.Touch) LetGo();
        else if (saveMode == Mode.Save && (sleepTime += seconds) >= SleepMaxTime) Sleep();
    }

    void Hold(double seconds)
    {
        if (saveMode != Mode.Touch)
        {
            (saveMode, touchTime) = (Mode.Touch, 0);
            rig.SetAnimation("Idle1", 1);
        }
        holdBar.Alpha = 1;
        holdBar.Share = (float)((touchTime += seconds) / TouchMaxTime);
        if (touchTime >= TouchMaxTime) Close();
    }

    void LetGo()
    {
        (saveMode, sleepTime) = (Mode.Save, 0);
        holdBar.FadeTo(0, .3);
        rig.SetLoopAnimation("Idle", 1);
    }

    void Sleep()
    {
        saveMode = Mode.Sleep;
        Shade(Darkest, .5, () =>
        {
            if (saveMode != Mode.Sleep) return;
            rig.SetSpeed(0); // nothing moves any more, so nothing is drawn
            Scene.Configure.SetFrameRate(0);
        });
    }

    void Wake()
    {
        saveMode = Mode.Save;
        Shade(0, .5);
        rig.SetSpeed(1);
        Scene.Configure.SetFrameRate(Scene.Configure.MaxFrameIndex);
        UpdateUI();
    }

    /// <summary>Now and then something hangs on the hook.</summary>
    void Close()
    {
        (saveMode, isPointDown) = (Mode.Normal, false);
        int caught = Tool.GetRandomArrayIndex([45, 45, 5, 5]);
        if (caught >= 2) Item.AddItem(caught == 2 ? Item.Name.Gold : Item.Name.Stone, 100);
        rig.SetAnimation($"Idle1_{caught + 1}", 1);
        After(.5, () => Shade(Darkest, .2, () =>
        {
            End();
            Load.ActiveLastScene();
            Popup.FadeIn(.3f);
        }));
    }

    void End()
    {
        saveMode = Mode.Normal;
        panel.Active = false;
        Sound.UpdateVolumes();
    }

    void Shade(float to, double seconds, Action? then = null) => shade.FadeTo(to, seconds, Ease.Even, then);

    protected override bool Press(Touch touch) => isPointDown = IsSaveMode;
    protected override void Release(Touch touch, bool lost) => isPointDown = false;

    /// <summary>Any key does what a finger does.</summary>
    protected override bool KeyDown(Key key, bool repeats)
    {
        if (!IsSaveMode) return false;
        if (repeats) return true;
        (keyDown, isPointDown) = (key, true);
        Stir();
        return true;
    }

    /// <summary>At once, as a tap may be over before the next frame; also by one beside the picture.</summary>
    void Stir()
    {
        sleepTime = 0;
        if (saveMode == Mode.Sleep) Wake();
    }
}
