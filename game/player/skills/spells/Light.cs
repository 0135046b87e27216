using static Blows;

namespace Skill;

/// <summary>Lightning. Its higher steps shield the mage, too.</summary>
public sealed class Light(CharacterEntity mage, int level, ActiveSkill.Info row) : ActiveSkill(mage, level, row)
{
    public override Name skillName => Name.Light;

    protected override void Begin() { if (skillInfo.subCount > 0) mage.SetState(mage, new Shield(skillInfo.subCount, false)); }

    protected override void AttackSkill(Vector3 at, int step, int strike)
    {
        switch (step)
        {
            case 0: Run(ChainStrike(at)); break;
            case 1: Run(CrossingBolts(at)); break;
            case 2: Run(ChargedCircle(at)); break;
            case 3: Run(LineOfShocks(at)); break;
            case 4: Run(Thunderstorm(at)); break;
        }
    }

    IEnumerable<Wait> ChainStrike(Vector3 at)
    {
        Show(Fx.Light_ElectricStrike, at);
        yield return .4;
        Sound(Sfx.Boom_Thunder2, at);
        foreach (var foe in mage.FindMonsterList(at, 4.5f))
        {
            Show(Fx.Light_Lightning, foe.Position);
            Strike(mage.BlowAt(foe, SkillRate) with { elementType = SkillElement });
        }
        Shake(.2f, .3f);
    }

    /// <summary>From both sides of him, through the middle of the crowd.</summary>
    IEnumerable<Wait> CrossingBolts(Vector3 at)
    {
        Sound(Sfx.Boom_Thunder, at);
        var ahead = Ahead(at);
        var bolts = new List<BattleBullet>();
        for (int side = -90; side <= 90; side += 180)
        {
            var from = at - 6 * ahead + 3 * Beside(ahead, side);
            if (Throw(Shot.None, Blow(from + 12 * Direction(from, at), 3, SkillRate) with { hitCount = SkillCount, hitAction = Stops(.05f, shotToo: false) },
                from, new MoveTimeLine(from, .5f), pierces: true) is { } bolt) bolts.Add(bolt);
        }
        BattleBullet.Link(bolts);
        Shake(.6f, .3f);
        Held<BattleBullet>[] seen = [.. bolts];
        for (int i = 0; i < 6; i++)
        {
            foreach (var one in seen) if (one.Now is { } bolt) Show(Fx.Light_ArticZap, bolt.BasicPosition);
            yield return .1;
        }
    }

    static Vector3 Beside(Vector3 ahead, float angle) => GameManager.GetAngleDirection(ahead, angle) / 4;

    IEnumerable<Wait> ChargedCircle(Vector3 at)
    {
        Sound(Sfx.Cast_Thunder3, at);
        Show(Fx.Light_YellowCircle, at);
        Shake(Seconds, .3f);
        Strike(Blow(at, 7.5f, SkillRate), new ZoneType(Seconds, SkillCount));
        for (int i = 0; i < 20; i++)
        {
            Show(Fx.Light_ArticZap, GameManager.CircleRandomPos(at, 5.5f, 0));
            yield return .15;
        }
    }

    IEnumerable<Wait> LineOfShocks(Vector3 at)
    {
        var ahead = Ahead(at);
        var from = mage.Position + 5 * ahead;
        Throw(Shot.None, Blow(from + 3 * (SkillCount - 1) * ahead, 7.5f, SkillRate) with { BlowsFrom = mage.Position, hitCount = SkillCount, hitDelay = .2f },
            from, new MoveTimeLine(from, .1f), pierces: true);
        for (int i = 0; i < SkillCount; i++)
        {
            var point = from + 3 * i * ahead + 2 * Beside(ahead, i % 2 == 0 ? -90 : 90);
            Sound(Sfx.Boom_Thunder6, point);
            Show(Fx.Light_TornadoShock, point, 1.5f);
            Shake(.3f, .5f);
            yield return mage.After(.2, static () => { }); // his own time: they come out of his staff
        }
    }

    IEnumerable<Wait> Thunderstorm(Vector3 at)
    {
        Sound(Sfx.Cast_Thunder4, at);
        Show(Fx.Light_LightningCloud, at);
        Show(Fx.Light_AreaDamage, at);
        Strike(Blow(at, 10, SkillRate), new ZoneType(Seconds, SkillCount));
        for (int i = 0; i < 15; i++)
        {
            var point = GameManager.CircleRandomPos(at, 6, 2);
            Sound(Sfx.Boom_Thunder4, point);
            Show(Fx.Light_LightningBolt, point);
            yield return .2;
            Shake(.1f, .5f);
        }
    }
}
