using static Blows;

namespace Skill;

/// <summary>Whirls at first, then ice: it holds whom it strikes.</summary>
public sealed class Water(CharacterEntity mage, int level, ActiveSkill.Info row) : ActiveSkill(mage, level, row)
{
    const float Looks = 15;

    public override Name skillName => Name.Water;
    /// <summary>At least as far as he strikes.</summary>
    protected override bool FindsFoe => mage.FindRandomMonster(mage.Position, MathF.Max(Looks, mage.AttackRange)) != null;

    void Freezes(Entity struck, BattleBullet? shot) => mage.SetState(struck, new Freeze(Seconds, false));

    protected override void AttackSkill(Vector3 at, int step, int strike)
    {
        switch (step)
        {
            case 0: Whirl(at); break;
            case 1: Tornado(at); break;
            case 2: Run(IceRain(at)); break;
            case 3: Run(TwinTornadoes(at)); break;
            case 4: DeepFreeze(at); break;
        }
    }

    void Whirl(Vector3 at)
    {
        Sound(Sfx.Cast_Wind5, at);
        Strike(Blow(at, 5, SkillRate) with { hitAction = (_, _) => Shake(.1f, .5f) }, new ZoneType(1, SkillCount), Show(Fx.Water_Wind, at + 3 * Up));
    }

    /// <summary>Each hit holds it up for a moment: it lasts longer than its second.</summary>
    void Tornado(Vector3 at)
    {
        Sound(Sfx.Boom_Water3, at);
        Strike(Blow(at, 7, SkillRate) with { hitAction = (_, shot) => shot?.SetStiff(.15f) }, new ZoneType(1, SkillCount), Show(Fx.Water_Tornado_Small, at));
    }

    IEnumerable<Wait> IceRain(Vector3 at)
    {
        Throw(Shot.None, Blow(at, 8, SkillRate) with { firstHitAction = Freezes }, mage.Position, new MoveTimeLine(mage.Position, .15f), new ZoneType(1, SkillCount));
        Show(Fx.Water_IceDrop, at);
        for (int i = 0; i < 5; i++)
        {
            var point = at + GameManager.LerpCirclePos(true, 4, i / 5f);
            yield return .15;
            Sound(Sfx.Boom_Ice2, point);
            Shake(.15f, .5f);
        }
    }

    /// <summary>They rise on both sides of him, freeze who stands there, and set off together.</summary>
    IEnumerable<Wait> TwinTornadoes(Vector3 at)
    {
        var ahead = Ahead(at);
        for (int i = 0; i < 2; i++)
        {
            var from = mage.Position + 5 * ahead + GameManager.GetAngleDirection(ahead, i == 0 ? -90 : 90);
            Sound(Sfx.Boom_Water3, from);
            var run = Blow(from + 50 * ahead, 5, SkillRate) with { BlowsFrom = from, moveInfo = new MoveLine(30), hitCount = SkillCount, hitAction = Freezes };
            Ready($"MainBullet_{i}", Single.Effect.SetDelayBullet(Shot.Water_Tornado, run, new PierceType(), from));
            var gust = Touch(from, 5) with { BlowsFrom = from, hitAction = Freezes };
            Ready($"AddBullet_{i}", Single.Effect.SetDelayBullet(Shot.None, gust, new NormalType(), from));
        }
        var gusts = mage.GetBullets(["AddBullet_0", "AddBullet_1"]);
        BattleBullet.Link(mage.GetBullets(["MainBullet_0", "MainBullet_1"]));
        BattleBullet.Link(gusts);
        foreach (var gust in gusts) gust.ArriveBullet();
        yield return .5;
        Shake(1, .2f);
        Sound(Sfx.Boom_Water, mage.GetLocalAttackPos(5, 0, 0));
        mage.StartBullet("MainBullet_0");
        mage.StartBullet("MainBullet_1");
    }

    void Ready(string key, BattleBullet? shot) { if (shot != null) mage.AddBullet(key, shot); }

    void DeepFreeze(Vector3 at)
    {
        Sound(Sfx.Boom_Ice, at);
        Strike(Touch(at, 12) with { hitAction = Freezes });
        Shake(.5f, .2f);
        Show(Fx.Water_SpiralExplosion, at);
        Throw(Shot.None, Blow(at, 12, SkillRate) with
        {
            hitCount = SkillCount,
            arriveAction = _ => Shake(.3f, 1),
            hitAction = (struck, shot) => { Sound(Sfx.Boom_Ice4, at); Freezes(struck, shot); },
        }, mage.Position, new MoveTimeLine(mage.Position, .5f));
    }
}
