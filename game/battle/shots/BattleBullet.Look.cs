using Engine.Effects;

/// <summary>What is seen of a shot: its recipe, turned into the flight, and a trail that finishes when it has struck.</summary>
public partial class BattleBullet : ISeen
{
    static uint seeds;
    readonly Sparks sparks = new();

    /// <summary>From this radius on it would hide a mage.</summary>
    const float Great = 1.5f;

    Transform ISeen.Trans => trans;
    float ISeen.Hides => sparks.Recipe is { } recipe && recipe.Radius * trans.Size is >= Great and var wide ? wide : 0;
    /// <summary>Its picture turns along its way; else it only looks left or right.</summary>
    public bool isRotate => sparks.Recipe is not { Upright: true };
    public float destroyMaxTime => sparks.Recipe?.Linger ?? 0;

    /// <summary>Before it is set up: which one it is now.</summary>
    public void Wear(Name name)
    {
        if (name != Name.None && Library.Shots.TryGetValue(Names.Of(name), out var recipe)) sparks.Play(recipe, ++seeds, Position);
        else sparks.Clear();
    }

    void Fly(double seconds)
    {
        sparks.Position = Position;
        sparks.Scale = trans.Size;
        sparks.Mirrored = trans.Flipped;
        if (isRotate) sparks.Turn = MathF.Atan2(trans.Forward.Y, trans.Forward.X);
        sparks.Step(seconds);
    }

    public void Draw(Battlefield field, Pass pass)
    {
        if (pass == Pass.Ground) sparks.Draw(field.Lens, true, field.Between);
        else if (pass == Pass.Body) sparks.Draw(field.Lens, false, field.Between);
    }
}
