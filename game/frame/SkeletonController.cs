namespace Controller;

/// <summary>
/// A figure of the battle, as the rules see it: clips with their events, an idle loop to fall back to, the game's speed and
/// hit-stop. Its owner steps it.
/// </summary>
public partial class SkeletonController
{
    public enum AniName { Idle, Move, Attack, Pose, Die }

    public SkeletonController(string figure) : this(Figure.Of(figure)) { }

    public SkeletonController(Figure figure)
    {
        Actor = new(figure);
        Actor.Completed += CheckComplete;
    }

    public Actor Actor { get; }
    /// <summary>Hangs on its owner's place and carries the figure's points: its height is that of a jump.</summary>
    public Transform trans { get; } = new();

    public float animationSpeed { get; private set; } = 1;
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
        MovePoints();
        if (stiffTime <= 0) return;
        stiffTime -= (float)(gameSpeed * seconds);
        if (stiffTime <= 1e-6f) animationRevision = false;
    }

    public void SetSpeed(float speed) => Actor.Speed = animationSpeed = speed;
    /// <summary>So many plays a second.</summary>
    public void SetSpeedInSecond(float rate) => SetSpeed(GetDuration() * rate);
    /// <summary>The same, but never slower than it was drawn.</summary>
    public void SetSpeedMinimum(float rate) => SetSpeed(MathF.Max(1, GetDuration() * rate));
    public float GetSpeed() => animationSpeed;
    public void SetTimeScale(float timeScale) => animationTimeScale = timeScale;
    public void SetRevision(bool frozen) => animationRevision = frozen;
    public float AnimationRevisionSpeed => animationRevision ? 0 : 1;

    public void SetStiff(float time) { animationRevision = time > 0; stiffTime = MathF.Max(time, 0); }
    public void EndStiff() => SetStiff(0);

    /// <summary>A new skin, at rest until the next step.</summary>
    public void ChangeSkin(string skinName) => Actor.Wear(skinName);
    public void SetSkin(string skinName) => ChangeSkin(skinName);
    public void SetFlip(bool flip) => trans.Flipped = flip;
}
