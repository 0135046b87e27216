namespace Engine.Effects;

/// <summary>Where on a figure an effect sits.</summary>
public enum Spot { Ground, Body, Head }

/// <summary>Everything about an effect that never changes.</summary>
public sealed class Recipe
{
    internal Layer[] Layers { get; }
    public string Name { get; }
    /// <summary>Its name begins with it.</summary>
    public string Element { get; }
    /// <summary>In battle units.</summary>
    public float Radius { get; }
    /// <summary>Seconds until nothing is left to see; infinite for those that last until they are stopped.</summary>
    public float Length { get; }
    /// <summary>How long the living need to finish after a stop.</summary>
    public float Linger { get; }
    /// <summary>Seconds until the blow falls.</summary>
    public float Blow { get; init; }
    public Spot On { get; init; }
    /// <summary>Not turned into the direction of a flight.</summary>
    public bool Upright { get; init; }
    public bool Mirrored { get; init; }

    internal Recipe(string name, float radius, Layer[] layers)
    {
        (Name, Element) = (name, name.Split('_')[0]);
        (Radius, Layers) = (radius, layers);
        Length = layers.Length == 0 ? 0 : layers.Max(l => l.End);
        Linger = layers.Length == 0 ? 0 : layers.Max(l => l.Hold ? Sparks.FadeOut : l.Live.Most);
    }

    internal Recipe(string name, Recipe twin) : this(name, twin.Radius, twin.Layers) => (Mirrored, Blow, On) = (true, twin.Blow, twin.On);
}
