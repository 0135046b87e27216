namespace Engine.Effects;

/// <summary>
/// One emitter of a recipe: what it sends out, when, where to, and how that looks on its way. Lengths in battle units, times in
/// seconds, angles in radians.
/// </summary>
sealed partial class Layer
{
    public required Grain Grain;
    public required Palette Palette;

    // when: a burst of Count over a time, or one every so often until told to stop
    public int Count = 1;
    public float At, Over, Every, Till = float.PositiveInfinity;
    public Reach Live;
    /// <summary>Stays until the effect is stopped. Its curves run round and round, or only once when it is also Kept.</summary>
    public bool Hold, Kept;

    // where: direction and distance from the middle, upright or along the ground, and a height above
    public Reach Angle = new(0, MathF.Tau), From, Fly, Ahead, Side, Lift, Rise, Orbit;
    public float Jitter = .7f, Drop, Sway;
    public Course Way = Course.Drag(0), High = Course.Of(0);
    /// <summary>One beside the other; otherwise births that take time come from all sides.</summary>
    public bool InTurn;
    /// <summary>Floor spreads over the ground; Stay is left behind on a flight.</summary>
    public bool Floor, Stay;

    // how it looks
    public Course Size = Course.Of(1), Wide = Course.Of(1), Tall = Course.Of(1), Fade = Course.Of(1), Heat = Course.Of(0);
    public Reach Turn, Spin, Vary = new(1, 1);
    /// <summary>Leans outwards, as spikes about a blow do.</summary>
    public float Lean;
    public float Glow = .1f;
    /// <summary>However large the effect is played, no piece of it grows beyond this.</summary>
    public float Most = float.PositiveInfinity;
    /// <summary>Flat lies level in the air; Ground is drawn below all figures.</summary>
    public bool Along, Flat, Ground, Mirror;
    public int Trail;

    /// <summary>A great blow is many small pieces: none that stands among the fighters covers more of them than this, unless its words allow it.</summary>
    public void Narrow(float widest)
    {
        if (Ground || float.IsFinite(Most)) return;
        float wide = Enumerable.Range(0, 33).Max(i => MathF.Abs(Wide[i / 32f]));
        Most = widest / MathF.Max(wide * Grain.Width, 1e-3f);
    }

    /// <summary>When the last of a finite layer is gone.</summary>
    public float End => Hold || Every > 0 && float.IsInfinity(Till) ? float.PositiveInfinity : At + (Every > 0 ? Till : Over) + Live.Most;
}
