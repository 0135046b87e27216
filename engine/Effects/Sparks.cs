using System.Numerics;

namespace Engine.Effects;

/// <summary>
/// One playing effect. It keeps no particles: where each of them is follows from the seed and the time alone.
/// So nothing is allocated, every frame rate shows the same, and speed, pause and rewind cost nothing.
/// </summary>
public sealed partial class Sparks
{
    /// <summary>Of what is held: a shot is there at once.</summary>
    const float FadeIn = .06f;
    internal const float FadeOut = .2f;

    double stopped, lag;
    uint seed;
    Trace trace;

    public Recipe? Recipe { get; private set; }
    public Vector3 Position;
    /// <summary>Turn in radians: into the flight, or about the upright for what lies on the ground.</summary>
    public float Scale = 1, Turn;
    /// <summary>How wide a mark on the ground is for its length.</summary>
    public float Slim = 1;
    /// <summary>0 is frozen.</summary>
    public double Speed = 1;
    public bool Mirrored;
    /// <summary>How much of its light and colour is seen.</summary>
    public float Fade = 1;
    /// <summary>1 = all; less in a crowd: fewer sparks, a smaller flash.</summary>
    public float Detail = 1;
    public double Time { get; private set; }

    public bool Over => Recipe == null || Time >= Recipe.Length || Time >= stopped + Recipe.Linger;

    public void Play(Recipe recipe, uint seed, Vector3 position)
    {
        (Recipe, this.seed, Position) = (recipe, seed, position);
        Scale = Slim = Detail = Fade = 1;
        (Speed, Turn, Time) = (1, 0, 0);
        (lag, stopped) = (0, double.PositiveInfinity);
        Mirrored = recipe.Mirrored;
        trace.Start(position);
    }

    public void Step(double seconds)
    {
        lag = seconds * Speed;
        Time += lag;
        trace.Add(Position, Time);
    }

    /// <summary>Nothing to see.</summary>
    public void Clear() => Recipe = null;

    /// <summary>Nothing new comes; the living finish.</summary>
    public void Stop() => stopped = Math.Min(stopped, Time);

    /// <summary>What lies on the ground is drawn before all figures, the rest at its place among them. The drawn moment lies between the last two steps.</summary>
    public void Draw(in Lens lens, bool ground, float between = 1)
    {
        if (Recipe == null) return;
        double now = Time - lag * (1 - between);
        for (int i = 0; i < Recipe.Layers.Length; i++)
            if (Recipe.Layers[i].Ground == ground) Draw(lens, Recipe.Layers[i], (uint)i, now);
    }
}
