namespace Controller;

/// <summary>Its tint.</summary>
public partial class SkeletonController
{
    /// <summary>The colour fade started last.</summary>
    int fadeColor;

    public Ink RigColor { get => Actor.Tint; set => Actor.Tint = value; }
    public Ink GetColor() => Actor.Tint;

    public void SetColor(Ink color)
    {
        Actor.StopFade(fadeColor);
        Actor.Tint = color;
    }

    /// <summary>A hit-stop pauses it, the game's speed quickens it.</summary>
    public void SetFadeColor(Ink start, Ink end, float time) => fadeColor = Actor.FadeTint(start, end, time);
}
