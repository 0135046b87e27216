using System.Numerics;

namespace Engine.Effects;

/// <summary>An effect on a canvas, about the middle of its rectangle: sparks over a reward, stars on a button. It moves in real time.</summary>
public class EffectView(Recipe recipe) : Control, IFrame
{
    public Sparks Sparks { get; } = new();
    /// <summary>Canvas units for one of the battle. 0: its radius fills half of the smaller side.</summary>
    public float Unit { get; set; }
    /// <summary>Plays again and again.</summary>
    public bool Again { get; set; }

    protected override void Enter() => Play();

    public void Play() => Sparks.Play(recipe, (uint)Dice.Range(0, int.MaxValue), default);

    public virtual void Frame(double seconds)
    {
        Sparks.Step(seconds);
        if (Again && Sparks.Over) Play();
    }

    protected override void Draw(in Brush brush, Vector2 size)
    {
        float unit = Unit > 0 ? Unit : MathF.Min(size.X, size.Y) / 2 / MathF.Max(recipe.Radius, .1f);
        var lens = new Lens(brush, size / 2, unit);
        Sparks.Draw(lens, ground: true);
        Sparks.Draw(lens, ground: false);
    }
}
