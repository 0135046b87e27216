namespace Scene;

/// <summary>The way between two base scenes. It takes at least 0.2 s, however quick the rest is.</summary>
public sealed partial class Loading : CanvasUI
{
    const double Least = .2, Patience = 1;

    /// <summary>Where it leads.</summary>
    public static Load.SceneName MoveSceneName { get; set; } = Load.SceneName.Stage;

    public override Load.SceneName sceneName => Load.SceneName.Loading;
    public float Fill { get; private set; }

    /// <summary>Only its picture, for the gallery.</summary>
    bool shown;

    protected override void Start()
    {
        base.Start();
        if (shown) return;
        Single.Item.CloseMoneyArea();
        Single.Sound.SetBGM(Single.Sound.BGM.None);
        Run(Go());
    }

    IEnumerable<Wait> Go()
    {
        // nobody walks on nothing: by the second look its road has been drawn
        double begun = Timeline.Now;
        for (int looks = 0; looks < 2 || !World!.Arrived && Timeline.Now - begun < Patience; looks++) yield return Wait.Turn;
        Single.Popup.EndFade();
        begun = Timeline.Now;
        while (Timeline.Now - begun < Least)
        {
            Show(Fill + (1 - Fill) * (float)((Timeline.Now - begun) / Least));
            yield return Wait.Turn;
        }
        Show(1);
        yield return Wait.Turn; // "100%" is seen
        try { Load.Show(MoveSceneName); }
        catch (Exception e) when (MoveSceneName != Load.SceneName.Stage && Faults.Outlived(e)) { Load.Show(Load.SceneName.Stage); }
        Single.Resource.UnLoadAsset(); // now, while it is dark: the new scene has grown old, and no frame of play stops for that
    }
}
