namespace Scene;

/// <summary>The last picture of a run that can't go on: why, and the one thing to do.</summary>
public partial class Exit : CanvasUI
{
    public enum Type { None, Link, Store, HelpDesk, Anew, Rest }

    /// <summary>So long one reads that all is saved, when one has asked to leave.</summary>
    const double Goodbye = 4;

    static string _exitMessage = "";
    static Type _linkType;
    static bool _testerEntrance;

    /// <summary>How testers get in while the servers are closed; empty when there is no such way.</summary>
    public static string TesterEntrancePassword { get; set; } = "";
    /// <summary>Somebody has come in that way, and hasn't signed in yet.</summary>
    public static bool IsTesterInside { get; set; }

    public override Load.SceneName sceneName => Load.SceneName.Exit;
    public override void UpdateBGM() => Sound.SetBGM(Sound.BGM.None);
    public override bool EndSceneCheck() => false;

    public static void GoExit(string message, Type type, bool isHole)
    {
        (_exitMessage, _linkType, _testerEntrance) = (message, type, isHole);
        if (App.Runs) App.Globals.After(0, () => Load.Show(Load.SceneName.Exit)); // whoever leaves still stands
    }

    internal static void Forget()
    {
        (_exitMessage, _linkType) = ("", Type.None);
        (_testerEntrance, TesterEntrancePassword, IsTesterInside) = (false, "", false);
    }

    protected override void Enter() => ScreenManager.AddCanvas(sceneName, this);
    protected override void Leave() => ScreenManager.RemoveCanvas(sceneName);

    protected override void Start()
    {
        base.Start();
        Item.CloseMoneyArea();
        UpdateBGM();
        if (_linkType == Type.Rest) Run(End());
        if (_testerEntrance && Wire.Entrance.Read(TesterEntrancePassword) is { } entrance) OfferEntrance(entrance);
    }

    IEnumerable<Wait> End()
    {
        yield return Goodbye;
        yield return Wait.Until(() => Service.HasSaidLast);
        World!.End();
    }

    protected override bool KeyDown(Key key, bool repeats)
    {
        if (key != Key.Enter || repeats) return false;
        yes.Invoke();
        return true;
    }

    static void Button_GoPage(string page) { Sound.PlayUI(Sound.UI.UI_Click); Configure.Browse(page); }
    static void Button_Quit() { Sound.PlayUI(Sound.UI.UI_Click); App.World.End(); }
    static void Button_Anew() => Popup.CheckPopup(Word.Info.Popup_BeginAnew, () => { if (Cloud.BeginAnew()) Load.Show(Load.SceneName.Title); }, true);
    static void Button_Retry() { Sound.PlayUI(Sound.UI.UI_Click); Load.Show(Load.SceneName.Title); }
}
