/// <summary>What is seen of a blow and of states, and what hangs over its head.</summary>
public abstract partial class Entity
{
    const float FlashSeconds = .12f, FlashRest = .2f, StopSeconds = .06f, WinceSeconds = .15f;
    /// <summary>Mixed in while a state lasts.</summary>
    static readonly Ink ice = new Ink(109, 146, 255).Fade(.5f), frost = ice.Fade(.5f), daze = new Ink(255, 208, 80).Fade(.24f);
    // the colour of a spell on whom it has struck: how strong, what of it stays while blows go on, and for how many seconds after the last.
    // A crowd covers the ground, so a spell is seen on the crowd; but sixty who blink would hurt the eyes
    const float Soaks = .55f, Stays = .4f, Drips = .5f;
    Ink soaked;
    float flash = -FlashRest, bright, wet, keeps, since;
    Vector3 away;

    public override float Light => Side == Target.Identity.Monster ? 0 : .6f;

    /// <summary>It lights up for a moment and gives way: the blow has landed. Whoever is beaten on and on keeps his colours between.</summary>
    void Flash(Vector3 source, double damage, ElementType element)
    {
        Soak(element);
        if (flash > -FlashRest) return;
        (flash, bright) = (FlashSeconds, 1);
        if (Side == Target.Identity.Monster) Dim(Field!.monsterList);
        var way = (Position - source) with { Y = 0 };
        way = way.LengthSquared() < .01f ? -AttackDirection : Vector3.Normalize(way);
        away = way * Yields(damage);
    }

    void Soak(ElementType element)
    {
        if (Side != Target.Identity.Monster || IsBig) return;
        Ink colour = element switch
        {
            ElementType.Light => new(255, 190, 40),
            ElementType.Fire => new(255, 90, 30),
            ElementType.Water => new(40, 150, 255),
            ElementType.Nature => new(50, 200, 80),
            ElementType.Dark => new(140, 60, 240),
            _ => default,
        };
        if (colour.A == 0) return;
        (soaked, since) = (colour, 0);
        if (wet > 0) keeps = Stays; else (wet, keeps) = (1, 0);
    }

    /// <summary>How much of it is left.</summary>
    float Dry()
    {
        since += StepTime;
        return wet = MathF.Max(wet - StepTime / (FlashSeconds + FlashRest), since < Drips ? keeps : 0);
    }

    /// <summary>The more are struck at once, the less each lights up: or the whole crowd would be white.</summary>
    static void Dim(List<Monster.MonsterEntity> crowd)
    {
        int many = 0;
        foreach (var one in crowd) if (one.flash > 0) many++;
        float most = Math.Clamp(1.1f - many * .02f, .35f, 1);
        foreach (var one in crowd) one.bright = MathF.Min(one.bright, most);
    }

    /// <summary>How far a blow drives the picture of it, in units of the field.</summary>
    protected virtual float Gives => IsElite || IsBig ? .25f : .4f;

    /// <summary>One of the player's side shrugs off what is small; a giant feels what is great.</summary>
    float Yields(double damage)
    {
        float share = (float)(damage / entityStat.DefMaxHp);
        if (Side != Target.Identity.Monster) return share < .1f ? 0 : Gives;
        return IsElite ? Gives * (1 + MathF.Min(15 * share, 1.5f)) : Gives;
    }

    protected override void Animate() { base.Animate(); FadeFlash(); }

    void FadeFlash()
    {
        var actor = rigController.Actor;
        bool frozen = CheckState(Skill.State.Name.Freeze);
        actor.Stain = frozen ? IsElite ? frost : ice : CheckState(Skill.State.Name.Stun) ? daze : soaked.Fade(Soaks * Dry());
        actor.Grimace = frozen ? Grimace.Startled : flash > FlashSeconds - WinceSeconds ? Grimace.Winces : Grimace.None;
        if (flash <= -FlashRest) return;
        flash -= StepTime;
        float give = Give(FlashSeconds - flash);
        (actor.Push, actor.Squash) = (away * give, away.Length() * .4f * give);
        var monster = Side == Target.Identity.Monster;
        // the crowd around a mage would stop him all the time, and leave him pale
        actor.Still = monster && flash > FlashSeconds - StopSeconds;
        // a giant that turned white as a whole would blind the screen
        var strength = monster ? Math.Clamp(90 / MathF.Max(actor.Look.Box.H, 1), .2f, .65f) : .08f;
        actor.Flash = MathF.Max(0, flash / FlashSeconds) * strength * bright;
    }

    /// <summary>Out at once, back within a fifth of a second, and a little beyond.</summary>
    static float Give(float time)
    {
        const float full = .04f, back = .2f;
        return time >= back ? 0 : time < full ? time / full : MathF.Cos((time - full) / (back - full) * 1.5f * MathF.PI) * (back - time) / (back - full);
    }

    /// <summary>What hangs over its head.</summary>
    protected virtual EntityHUD? Overhead => null;

    public override void Draw(Battlefield field, Pass pass)
    {
        base.Draw(field, pass);
        if (pass == Pass.Bar) Overhead?.Draw(field);
    }
}
