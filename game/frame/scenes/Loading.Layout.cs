namespace Scene;

public sealed partial class Loading
{
    const float Road = 800, Zoom = 2.3f;
    static readonly string[] roads = ["Tent", "Bridge", "Signpost"];
    static readonly Words[] tips = [Word.Label.Help_ElementDis, Word.Sentence.Tip_ClearStageHp, Word.Sentence.Tip_Letters];
    static int loadingIndex = -1;

    readonly Controller.SkeletonControllerUI road, walker;
    readonly Label loadingText;

    public Loading()
    {
        loadingIndex++;
        baseArea.Add(new Backdrop());
        var middle = safeArea.Add(new Control { Size = Design, Pin = Pin.Middle });
        middle.Add(new Glow(1480, 760, 1100, "#c8b8ff", .5f));
        road = middle.Add(new Controller.SkeletonControllerUI("Loading", roads[loadingIndex % roads.Length]) { Area = new(1480, 930, 0, 0), Zoom = Zoom });
        road.SetAnimation("Fill", 0);
        walker = middle.Add(new Controller.SkeletonControllerUI("Mage") { Area = new(1480, 930, 0, 0), Zoom = 1.25f });
        walker.SetLoopAnimation("Walk", 1);
        loadingText = middle.Add(new White(new(1180, 1130, 600, 100), "", 84, Side.Centre, Theme.Bright));
        middle.Add(new White(new(400, 1250, 2160, 80), tips[loadingIndex % tips.Length], 42, Side.Centre, Theme.Faint));
        Show(0);
    }

    void Show(float fill)
    {
        Fill = fill;
        loadingText.Text = $"{fill * 100:N0}%";
        walker.X = 1480 + (fill - .5f) * Road * Zoom;
        road.Actor.Pin("Fill", fill * road.trackEntry?.Clip.Seconds ?? 0);
    }

    [Show] static Node LoadingRoad()
    {
        var picture = new Loading { shown = true };
        picture.Show(.58f);
        return picture;
    }
}
