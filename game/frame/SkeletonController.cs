namespace Controller;

/// <summary>
/// A figure of the battle, as the rules see it: clips with their events, an idle loop to fall back to, the game's speed and
/// hit-stop. Its owner steps it.
/// </summary>
public partial class SkeletonController : IRig
{
    public enum AniName { Idle, Move, Attack, Pose, Die }

    public SkeletonController(string figure) : this(Figure.Of(figure)) { }

    public SkeletonController(Figure figure)
    {
        Actor = new(figure);
        Actor.Completed += this.CheckComplete;
    }

    public Actor Actor { get; }
    public (string? Clip, float Speed, Action? Begins) Idle { get; set; }
    /// <summary>Hangs on its owner's place and carries the figure's points: its height is that of a jump.</summary>
    public Transform trans { get; } = new();

    public float animationTimeScale { get; private set; } = 1;
    /// <summary>Frozen by a hit-stop.</summary>
    public bool animationRevision { get; private set; }
    public float stiffTime { get; private set; }

    public static string GetAniName(AniName name) => name switch
    {
        AniName.Idle => "Idle", AniName.Move => "Walk", AniName.Attack => "Attack", AniName.Pose => "Meet", _ => "Dead",
    };

    /// <summary>One step of the fight. The hit-stop is counted by the game's speed, everything else by its own.</summary>
    public void Step(double seconds, float gameSpeed)
    {
        Actor.Step(seconds * animationTimeScale * AnimationRevisionSpeed);
        steps++;
        if (stiffTime <= 0) return;
        stiffTime -= (float)(gameSpeed * seconds);
        if (stiffTime <= 1e-6f) animationRevision = false;
    }

    public void SetTimeScale(float timeScale) => animationTimeScale = timeScale;
    public void SetRevision(bool frozen) => animationRevision = frozen;
    public float AnimationRevisionSpeed => animationRevision ? 0 : 1;

    public void SetStiff(float time) { animationRevision = time > 0; stiffTime = MathF.Max(time, 0); }
    public void EndStiff() => SetStiff(0);

    public void SetFlip(bool flip) => trans.Flipped = flip;
}
