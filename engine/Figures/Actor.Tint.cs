using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Its colours.</summary>
public sealed partial class Actor
{
    record struct Fading(int Number, Ink From, Ink To, double Total, double Left);

    readonly List<Fading> fades = [];
    int lastFade, newest;

    /// <summary>Multiplies all colours. What its opacity lacks has gone up in light: parts never shine through each other.</summary>
    public Ink Tint { get; set; } = Ink.White;
    /// <summary>So much of it is there, 0 to 1. Ice holds also who was gone.</summary>
    public float Here => Grimace == Grimace.Startled ? 1 : Tint.A / 255f;
    /// <summary>It comes and goes as a streak of light: what its opacity lacks makes it narrow, tall and white.</summary>
    public bool Streaks { get; set; }
    /// <summary>Mixed in by its opacity, whatever colours lie below: ice, a daze.</summary>
    public Ink Stain { get; set; }
    /// <summary>0 to 1: turns white, as after a blow.</summary>
    public float Flash { get; set; }
    /// <summary>0 to 1: turns to stone.</summary>
    public float Grey { get; set; }

    /// <summary>From one tint to another. It runs by the seconds that the actor is stepped, whatever its speed.</summary>
    public void FadeTint(Ink from, Ink to, double seconds)
    {
        newest = seconds > 0 ? ++lastFade : 0;
        if (newest > 0) fades.Add(new(newest, from, to, seconds, seconds));
    }

    /// <summary>The one that was begun last.</summary>
    public void StopFade()
    {
        for (int i = fades.Count - 1; i >= 0; i--)
            if (fades[i].Number == newest) fades.RemoveAt(i);
    }

    void Fade(double seconds)
    {
        if (fades.Count == 0 || seconds <= 0) return;
        foreach (ref var fade in CollectionsMarshal.AsSpan(fades))
        {
            fade.Left -= seconds;
            Tint = fade.Left > Tiny ? Ink.Mix(fade.To, fade.From, (float)(fade.Left / fade.Total)) : fade.To;
        }
        fades.RemoveAll(static f => f.Left <= Tiny);
    }
}
