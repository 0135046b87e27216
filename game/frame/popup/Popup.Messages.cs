namespace Single;

/// <summary>What comes and goes by itself: toasts that climb, and the banner when something opens.</summary>
public partial class Popup
{
    const float ToastTop = 446, AtFeet = 985, AboveSpells = 1052, AboveWays = 1130, ToastTall = 62, Climb = 65, Clasp = 50, Unfold = .15f, Fold = .1f, BannerTime = 5;
    /// <summary>More would reach a boss's name and life.</summary>
    const int MostToasts = 3;
    static readonly Vector2 folded = new(1, 0);

    const double UnsavedEach = 60;

    static DateTime _guestWarningTime;

    readonly List<SystemUI> SystemActivePanelList = [];
    /// <summary>The screen over which they stand, below what, between what, and in how much room.</summary>
    (CanvasController? Screen, Dialog? Open, bool Ribbon, Area? Bar, Vector2 Grown) over;
    Control systemTrans = null!;
    Opened? unLockPanel;
    readonly Queue<(string Title, string Icon, string Dis, Action? Go)> unLocks = [];
    float unLockTime;
    double unsavedWarningTime;

    /// <summary>One line of a message.</summary>
    sealed class SystemUI : ToastPlate
    {
        public float endPos, time;
        public readonly string Text;
        /// <summary>It says why something can't be done, and means nothing elsewhere.</summary>
        public readonly bool Refuses;
        public SystemUI(string text, bool refuses) : base(text, 0, 0) => (Pin, Text, Refuses) = (Pin.Middle, text, refuses);
    }

    void MakeMessages() => systemTrans = safeArea.Add(new Control { Name = "Messages", Size = Design, Pin = Pin.All });

    /// <summary>A message for so many seconds. Each line is a toast of its own.</summary>
    public static void SystemPopUp(string dis, float time) => Say(dis, time, false);

    static void Say(string dis, float time, bool refuses)
    {
        foreach (string line in dis.Split('\n')) _instance?.ActiveSystemPanel(line, time, refuses);
    }

    /// <summary>It can't be done, and why: heard, too. It ends with the screen or the window in which one tried.</summary>
    public static bool Refuse(Words why)
    {
        Sound.PlayUI(Sound.UI.UI_Caution);
        Say($"{why}", 3, true);
        return false;
    }

    /// <summary>Every minute, as long as nothing that is won is kept.</summary>
    public static void UnsavedSystemPopUp()
    {
        if (!Data.IsUnsaved || _instance is not { } canvas || canvas.Timeline.Now < canvas.unsavedWarningTime) return;
        canvas.unsavedWarningTime = canvas.Timeline.Now + UnsavedEach;
        SystemPopUp(Word.GetSentence(Word.Sentence.Popup_FailSave), 5);
    }

    void ActiveSystemPanel(string line, float time, bool refuses)
    {
        if (SystemActivePanelList.Find(toast => toast.Text == line) is { } same)
        {
            same.time = time;
            same.Punch(.06f, .15); // said again, not twice
            return;
        }
        Follow();
        if (SystemActivePanelList.Count == MostToasts) Remove(SystemActivePanelList[0]);
        foreach (var older in SystemActivePanelList)
        {
            older.Stop();
            older.endPos -= Climb;
            (older.Scale, older.Alpha) = (Vector2.One, older.endPos + Grown.Y < 0 ? 0 : .7f);
            older.MoveTo(new(older.X, older.endPos), Fold);
        }
        var toast = new SystemUI(line, refuses) { time = time };
        Place(toast, 0);
        systemTrans.Add(toast);
        toast.Appear(folded, Unfold);
        SystemActivePanelList.Add(toast);
    }

    static CanvasController? Screen => App.Scenes.Children.OfType<CanvasController>().LastOrDefault(screen => screen.Shown);
    Dialog? Open => Dialog ?? Screen?.Dialog;
    Vector2 Grown => (systemTrans.Span - Design) / 2;

    /// <summary>Nobody reads what a toast lies on: while a window is open they climb from its upper edge, as far as there is room. At the title they stand right above its buttons.</summary>
    Vector2 Begin(float wide)
    {
        float top = Screen is Scene.Title ? AboveWays + Grown.Y : ToastTop;
        if (Open is { } open) // it may still grow, about its middle
            top = MathF.Min(top, MathF.Max(12, open.In(systemTrans).MidY - open.Height / 2 - Clasp - ToastTall) - Grown.Y);
        else if (over.Ribbon) top = AtFeet;
        return new((Design.X - wide) / 2, top);
    }

    /// <summary>Over a menu they come between its name and the currencies.</summary>
    Area? Bar()
    {
        if (Open != null || Screen is not Scene.SceneUI screen || screen.Front<Head>("Head") is not { } head || Item.instance is not { } bar) return null;
        var (name, money) = (head.In(systemTrans), bar.First.In(systemTrans));
        float from = name.X + head.End + 24;
        return (money with { X = from, W = money.X - 24 - from }).Moved(-Grown.X, -Grown.Y);
    }

    void Place(SystemUI toast, float up)
    {
        toast.Fit(over.Bar?.W ?? float.MaxValue);
        toast.At = (over.Bar is { } between ? between.Inner(toast.Width, ToastTall).At : Begin(toast.Width)) - new Vector2(0, up);
        toast.endPos = toast.Y;
    }

    /// <summary>They come along to another screen, to where that has room for them. Once below a ribbon, they stay there until they have been read.</summary>
    void Follow()
    {
        var screen = Screen;
        bool ribbon = screen is { HasRibbon: true } || over.Ribbon && screen == over.Screen && SystemActivePanelList.Count > 0;
        var now = (screen, Open, ribbon, Bar(), Grown);
        if (now == over) return;
        if ((now.screen, now.Open) != (over.Screen, over.Open)) foreach (var toast in SystemActivePanelList.FindAll(toast => toast.Refuses)) Remove(toast);
        over = now;
        float up = 0;
        foreach (var toast in Enumerable.Reverse(SystemActivePanelList))
        {
            toast.Stop();
            Place(toast, up);
            (toast.Scale, toast.Alpha) = (Vector2.One, up == 0 ? 1 : toast.endPos + Grown.Y < 0 ? 0 : .7f);
            up += Climb;
        }
    }

    void Remove(SystemUI toast) { SystemActivePanelList.Remove(toast); toast.Destroy(); }

    /// <summary>A guest hears now and then that his adventure lies on this device only.</summary>
    public static void GuestSystemPopUp(bool isForce)
    {
        if (!Cloud.CanLink || Data.IsOwnerLinked) return;
        if (!isForce && (!Tutorial.IsTutorialEnd || TimeManager.ServerTime < _guestWarningTime)) return;
        _guestWarningTime = TimeManager.ServerTime.AddMinutes(10);
        Word.Sentence[] warnings = [Word.Sentence.Popup_GuestWarning, Word.Sentence.Popup_GuestWarning2, Word.Sentence.Popup_GuestWarning3];
        SystemPopUp(Word.GetSentence(Tool.GetRandomElement(warnings)), 3);
    }

    /// <summary>Something has opened; with its picture, what it is good for, and the way there for whoever clicks it.</summary>
    public static void UnLockPopUp(string title, string icon = "", string dis = "", Action? go = null) => _instance?.ActiveUnLockPopUp(title, icon, dis, go);

    void ActiveUnLockPopUp(string title, string icon, string dis, Action? go)
    {
        if (unLockPanel != null) { unLocks.Enqueue((title, icon, dis, go)); return; }
        unLockPanel = systemTrans.Add(new Opened(title, icon, dis) { Y = BannerTop, Solid = go != null });
        unLockPanel.Tap = () =>
        {
            if (!IsBelow) return; // the way begins at the fight
            unLockTime = 0;
            if (GameManager.IsStage) go?.Invoke(); // no menu opens over a challenge
        };
        unLockPanel.Appear(folded, Fold);
        unLockTime = BannerTime;
    }

    /// <summary>In a fight it lies below mage and foes: over his head are the star of his victory and the next land's name. Elsewhere the buttons are down there.</summary>
    float BannerTop => IsBelow ? AboveSpells + Grown.Y : 190;
    bool IsBelow => Screen is not Scene.SceneUI;

    void UpdateMessages(float seconds)
    {
        // nobody reads them while the game saves power, or its window is hidden: they wait, and he learns where his mage has fallen meanwhile
        if (SaveMode.IsSaveMode || World!.Mixer.Unseen) return;
        if (SystemActivePanelList.Count > 0) Follow();
        for (int i = SystemActivePanelList.Count - 1; i >= 0; i--)
        {
            var toast = SystemActivePanelList[i];
            if (FoldAway(toast, toast.time -= seconds)) Remove(toast);
        }
        if (unLockPanel == null) return;
        unLockPanel.Active = Open == null; // else it would lie on the name of a dialog, and on its cross: it waits
        if (!unLockPanel.Active) return;
        unLockPanel.Y = BannerTop;
        if (!FoldAway(unLockPanel, unLockTime -= seconds)) return;
        unLockPanel.Destroy();
        unLockPanel = null;
        if (unLocks.TryDequeue(out var next)) ActiveUnLockPopUp(next.Title, next.Icon, next.Dis, next.Go);
    }

    /// <summary>In the last tenth of a second its height goes. True when it is gone.</summary>
    static bool FoldAway(Control panel, float time)
    {
        if (time > 0) return false;
        panel.Stop(Change.Scale);
        panel.Scale = new(1, Math.Clamp(1 + time / Fold, 0, 1));
        return time <= -Fold;
    }

    sealed class Opened : CardButton
    {
        public Opened(string title, string icon, string dis) : base(new((Design.X - 1400) / 2, 0, 1400, 160), chosen: true, pad: 22)
        {
            (Name, Pin) = ("Opened", Pin.Middle);
            var room = Room;
            if (icon != "") Add(new Picture { Piece = icon, Area = room.CutLeft(room.H, 26) });
            var head = dis == "" ? room : room.CutTop(room.H * .56f, 0);
            Add(new Text(head.CutRight(300), Word.Label.Battle_Open, 36, Side.Right, Theme.Price, loud: true));
            Add(new Caption(head, title, 54, Side.Left));
            if (dis != "") Add(new Caption(room, dis, 38, Side.Left, Theme.Soft));
        }
    }
}
