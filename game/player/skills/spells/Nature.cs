using static Blows;

namespace Skill;

/// <summary>Wind, then stone. From its third step on it slows for good whom it strikes.</summary>
public sealed class Nature(CharacterEntity mage, int level, ActiveSkill.Info row) : ActiveSkill(mage, level, row)
{
    public override Name skillName => Name.Nature;

    protected override void AttackSkill(Vector3 at, int step, int strike)
    {
        switch (step)
        {
            case 0: Whirlwind(at); break;
            case 1: Gale(at); break;
            case 2: Run(SwordWhirl(at)); break;
            case 3: Run(Storm(at)); break;
            case 4: Run(StoneField(at)); break;
        }
    }

    /// <summary>One for all whom a blow strikes first.</summary>
    Action<Entity, BattleBullet> Slows()
    {
        var slow = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.Active_Speed, true, false);
        slow.buffAtsPer = -skillInfo.subRate;
        var icon = EntityHUD.IconInfo.GetActiveIcon(skillName, skillLevel);
        return (struck, _) => struck.AddBuff(slow, icon);
    }

    void Whirlwind(Vector3 at)
    {
        Sound(Sfx.Cast_Wind5, at);
        Single.Effect.SetBullet(Shot.Nature_Whirlwind, Blow(at, 5, SkillRate) with { hitAction = Stops(.1f) }, new ZoneType(Seconds, SkillCount));
    }

    void Gale(Vector3 at)
    {
        Sound(Sfx.Cast_Wind5, at);
        Strike(Blow(at, 8, SkillRate), new ZoneType(Seconds, SkillCount), Show(Fx.Nature_Whirlwind, at));
    }

    /// <summary>Many light cuts, and a heavy end.</summary>
    IEnumerable<Wait> SwordWhirl(Vector3 at)
    {
        Sound(Sfx.Cast_Wind, at);
        Show(Fx.Nature_SwordWhirlwind, at);
        Strike(Blow(at, 10, SkillRate * .2f) with { firstHitAction = Slows() }, new ZoneType(.5f, SkillCount));
        yield return .6;
        Sound(Sfx.Boom_Wind7, at);
        Show(Fx.Nature_NovaStorm, at);
        Strike(Blow(at, 10, TotalSkillRate * .8f));
        Shake(.3f, 1);
    }

    /// <summary>A tornado grows on its way to them, and bursts there.</summary>
    IEnumerable<Wait> Storm(Vector3 at)
    {
        const float way = 1.2f;
        var from = mage.GetLocalAttackPos(3, 0, 0);
        Sound(Sfx.Boom_Wind2, at);
        Held<BattleEffect> tornado = Show(Fx.Nature_StormTornado, from);
        double age = 0;
        Throw(Shot.None, Touch(at), from, new MoveTimeLine(from, way), new UpdateType((shot, seconds) =>
        {
            age += seconds;
            if (tornado.Now is not { } seen) return;
            seen.SetScale(1 + 3 * MathF.Min((float)age / way, 1));
            seen.Position = shot.Position;
        }, new NormalType()), tornado.Now);
        Throw(Shot.None, Blow(at, 5, SkillRate * .2f) with { hitCount = SkillCount, hitDelay = .2f }, mage.Position, new MoveTimeLine(mage.Position, .1f), pierces: true);
        yield return way;
        Sound(Sfx.Boom_Wind11, at);
        Strike(Blow(at, 10, TotalSkillRate * .8f) with { firstHitAction = Slows() }, null, Show(Fx.Nature_StormBlast, at));
        Shake(.3f, 1);
    }

    IEnumerable<Wait> StoneField(Vector3 at)
    {
        Sound(Sfx.Cast_Stone, at);
        Show(Fx.Nature_StoneTopDown, at);
        yield return .1;
        Shake(Seconds, .5f);
        Strike(Blow(at, 10, SkillRate) with { firstHitAction = Slows(), checkAction = Lands(Sfx.Boom_Stone) }, new ZoneType(Seconds, SkillCount));
    }
}
