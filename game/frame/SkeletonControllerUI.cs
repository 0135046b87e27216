namespace Controller;

/// <summary>A figure on a screen: dragons and the mage in menus, chests and results in popups. It moves in real time, whatever the fight does.</summary>
public partial class SkeletonControllerUI : FigureView, IRig
{
    Vector2? scale;

    public SkeletonControllerUI(string figure, string? skin = null) : base(figure, skin)
    {
        Actor.Completed += this.CheckComplete;
    }

    protected override void Enter() => scale ??= Scale;

    /// <summary>The scale that it had when it came in; others are told in shares of it.</summary>
    Vector2 defaultScale => scale ??= Scale;

    public (string? Clip, float Speed, Action? Begins) Idle { get; set; }
    /// <summary>What it plays from the start, and again when it is restarted.</summary>
    public (string Name, bool Loops) startingAnimation { get; init { field = value; Actor.Set(value.Name, value.Loops); } }

    public void RestartStartingAnimation()
    {
        if (startingAnimation.Name != null) Actor.Set(startingAnimation.Name, startingAnimation.Loops, 0);
    }

    /// <summary>A light: it burns once and is gone.</summary>
    public void Burn(string clip)
    {
        this.SetAnimation(clip, 1);
        Actor.Completed += _ => Destroy(); // a clip ends only when another one follows
    }

    public void SetFlip(bool flip) => Mirrored = flip;

    public void SetScale(float rate) => Scale = defaultScale * rate;
    public float GetScale() => Scale.Y / defaultScale.Y;
    public void DoScale(float rate, float time) => Run(Scaling(Scale, defaultScale * rate, time));

    IEnumerable<Wait> Scaling(Vector2 from, Vector2 to, float time)
    {
        for (double start = Timeline.Now; Timeline.Now - start < time; )
        {
            Scale = Vector2.Lerp(from, to, (float)((Timeline.Now - start) / time));
            yield return Wait.Turn;
        }
        Scale = to;
    }
}
