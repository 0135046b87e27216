using Engine.Effects;

/// <summary>An effect that plays once, and may go round a point meanwhile.</summary>
public sealed partial class BattleEffect : Look
{
    bool isRotation, rotationClockwise;
    double rotationTime, life;
    float rotationSpeed, rotationRadius;
    Vector3 rotationPos;

    /// <summary>While it goes round: the middle.</summary>
    public override Vector3 Position
    {
        get => isRotation ? rotationPos : base.Position;
        set { if (isRotation) rotationPos = value; else base.Position = value; }
    }

    /// <summary>From this radius on it is more than a blow, and hides who stands behind it.</summary>
    const float Great = 4;
    float wide;
    public bool IsGreat => wide * Scale >= Great;
    /// <summary>In whose colours: "Fire".</summary>
    public string? Burns => sparks.Recipe?.Element;
    public override float Hides => Nearer > 0 ? 0 : wide * Scale;

    /// <summary>The burst of a single hit: a crowd has dozens at once.</summary>
    public bool IsSmall { get; private set; }

    /// <summary>One great spell owns the stage at a time: each has its moment, and is seen half through while one of another element burns.</summary>
    public bool GivesWay { get; private set; }
    /// <summary>A sign is neither burst nor spell: nothing makes it smaller or paler.</summary>
    public void StayWhole() => (IsSmall, GivesWay) = (false, false);
    const float Moment = .2f, Yields = .15f, Half = .5f;

    public float Fade => sparks.Fade;

    public void GiveWay()
    {
        if (GivesWay && sparks.Time > Moment) sparks.Fade = MathF.Max(Half, sparks.Fade - (1 - Half) / Yields * (float)World.StepSeconds);
    }

    public void InitEffect(Name name, Vector3 pos, float size = 1)
    {
        var recipe = name == Name.None ? null : Library.Effects.GetValueOrDefault(Names.Of(name));
        bool small = recipe is { Radius: > 0 } && recipe.Radius * MathF.Max(1, size) <= Crowd.Small;
        InitEffect(recipe, pos, small ? size : size * MathF.Sqrt(Detail));
        (base.Name, wide) = (Names.Of(name), recipe is { Radius: >= Great } ? recipe.Radius : 0);
        (IsSmall, GivesWay) = (small, !small);
        // a boss stands in the fire, not behind it, and each blow on him is seen: one wants to see him suffer
        if (GameManager.Now?.Field.monsterList is [{ IsBoss: true } boss, ..]) Nearer = small ? Nearness.Blow : MathF.Min(0, pos.Z - boss.Foot.Z - .1f);
    }

    public void InitEffect(Recipe? recipe, Vector3 pos, float size = 1)
    {
        (isRotation, IsSmall, GivesWay) = (false, false, false);
        Element = Entity.ElementType.None;
        (base.Name, wide) = ("", 0);
        Play(recipe, pos, size);
        life = recipe?.Length ?? 0;
    }

    public void InitFlipEffect(Name name, Vector3 pos, bool isFlip)
    {
        InitEffect(name, pos);
        sparks.Mirrored ^= isFlip;
    }

    /// <summary>Turned towards a point.</summary>
    public void InitLookEffect(Name name, Vector3 pos, Vector3 look, float size = 1)
    {
        InitEffect(name, pos, size);
        sparks.Turn = MathF.Atan2(look.Y - pos.Y + (look.Z - pos.Z) / 2, look.X - pos.X);
    }

    public void SetRotationMove(bool clockwise, float radius, float speed)
    {
        (rotationPos, isRotation) = (Position, true);
        (rotationClockwise, rotationRadius) = (clockwise, radius);
        (rotationSpeed, rotationTime) = (speed, 0);
    }

    /// <summary>Goes with a point of a figure from now on, and has begun a moment ago.</summary>
    public void Join(Transform on, double ago)
    {
        Trans.Hang(on);
        Trans.Local = default;
        Trans.Settle();
        ago = Math.Max(0, ago);
        sparks.Step(ago);
        life -= ago;
    }

    /// <summary>Nothing new comes; the living finish.</summary>
    public void DestroyEffect()
    {
        sparks.Stop();
        life = Math.Min(life, sparks.Recipe?.Linger ?? 0);
        Element = Entity.ElementType.None;
    }

    /// <summary>Its sign hangs above: not everybody can tell two colours apart.</summary>
    public Entity.ElementType Element { get; private set; }
    float high;

    public void SetElement(Entity.ElementType element, float height) => (Element, high) = (element, height);

    public override void Draw(Battlefield field, Pass pass)
    {
        base.Draw(field, pass);
        if (pass != Pass.Bar || Element == Entity.ElementType.None || Scale <= 0) return;
        const float wide = 1.7f * Figure.Unit;
        Resource.GetElementIcon(Element).Draw(field.Brush(field.At(Trans) + high * Vector3.UnitY), new Area(-wide / 2, -wide, wide, wide), Ink.White);
    }

    protected override bool Ended(double seconds)
    {
        if (isRotation)
        {
            rotationTime += rotationSpeed * seconds;
            Trans.Position = rotationPos + GameManager.LerpCirclePos(rotationClockwise, rotationRadius, (float)rotationTime);
        }
        return (life -= seconds) <= 0;
    }
}
