using static Blows;

namespace Skill;

/// <summary>Cuts in two strokes: the second is the heavy one. At its height it hastens the mage.</summary>
public sealed class Dark(CharacterEntity mage, int level, ActiveSkill.Info row) : ActiveSkill(mage, level, row)
{
    public override Name skillName => Name.Dark;

    protected override void Begin()
    {
        if (skillInfo.subRate > 0)
        {
            Sound(Sfx.Etc_Sound10, mage.Position);
            var haste = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.Active_Dark, Seconds, false, false);
            haste.buffAtsPer = skillInfo.subRate;
            mage.AddBuff(haste, EntityHUD.IconInfo.GetActiveIcon(skillName, skillLevel));
        }
        if (GetSkillStep(skillLevel) < 4) return;
        Show(Fx.None_DustDirtyPoof, mage.Position - mage.AttackDirection + 8 * Up);
        Single.Effect.SetEntityBuff(BuffEffect.Name.Dark_AuraRing, mage, default, 3);
    }

    protected override void AttackSkill(Vector3 at, int step, int strike)
    {
        switch (step, strike)
        {
            case (0, _): Soul(at); break;
            case (1, _): SwordWave(at, SkillRate, mage.Position + Up); break;
            case (2, 0): SwordWave(at, SkillRate * .2f, mage.Position); break;
            case (2, 1): Splash(at); break;
            case (3, _): Run(Slashes(at)); break;
            case (4, 0): BigWave(at); break;
            case (4, 1): Run(DemonSlash(at)); break;
        }
    }

    void Soul(Vector3 at)
    {
        var from = mage.GetLocalAttackPos(2, 2, 0);
        Sound(Sfx.Cast_Sound2, from);
        Throw(Shot.Dark_Soul, Blow(at + 2 * Up, 6, SkillRate) with
        {
            arriveAction = point => { Lands(Sfx.Impact_Sound5, Fx.Dark_SoulExplosion, 1.5f)(point); Shake(.2f, .3f); },
        }, from, new MoveTimeLine(from, .6f));
    }

    void SwordWave(Vector3 at, float rate, Vector3 from)
    {
        var ahead = Ahead(at);
        Sound(Sfx.Impact_Sound2, from);
        Wave(Blow(from + 5 * ahead, 8, rate) with { hitAction = Stops(.02f) }, from, new MoveLine(25 / 3f), 5, Along(Fx.Dark_SwordWave, mage.Position + Up, ahead, 1.6f));
    }

    void Splash(Vector3 at)
    {
        Sound(Sfx.Boom_Dark4, at);
        Strike(Blow(at, 10, SkillRate * .8f) with { hitAction = (struck, shot) => { mage.SetStiff(.2f); Stops(.2f)(struck, shot); } }, null, Show(Fx.Dark_Splash_Fast, at));
        Shake(.3f, 1);
    }

    /// <summary>He is gone while they are cut, and back for the last stroke.</summary>
    IEnumerable<Wait> Slashes(Vector3 at)
    {
        Sound(Sfx.Impact_Sound9, at);
        mage.SetColor(Ink.Clear);
        mage.SetStiff(.7f);
        GameManager.Later(mage, 1.2, () => mage.SetColor(Ink.White)); // also when ice holds him by then
        Strike(Blow(at, 10, SkillRate * .5f) with { hitAction = Stops(.02f) }, new ZoneType(.5f, SkillCount), Show(Fx.Dark_Slashes, at));
        Held<BattleEffect> splash = Show(Fx.Dark_Splash, at);
        yield return 1;
        Sound(Sfx.Boom_Wind11, at);
        Strike(Blow(at, 10, TotalSkillRate * .5f) with { hitAction = Stops(.2f) }, null, splash.Now);
        Shake(.3f, 1);
    }

    void BigWave(Vector3 at)
    {
        Vector3 ahead = Ahead(at), from = mage.Position;
        Sound(Sfx.Boom_Dark2, from);
        Wave(Blow(from + 7.5f * ahead, 12, SkillRate * .2f), from, new MoveLine(12.5f), 7.5f,
            Along(Fx.Dark_SwordWave, from + Up, ahead), Along(Fx.Dark_SwordWave_Big, from + Up, ahead, 1.6f));
    }

    IEnumerable<Wait> DemonSlash(Vector3 at)
    {
        Vector3 ahead = Ahead(at), from = mage.Position + Up;
        Sound(Sfx.Boom_Dark3, from);
        Strike(Blow(at, 13, SkillRate * .3f) with { BlowsFrom = at }, null, Along(Fx.Dark_Slash_Big, at + Up - 3 * ahead, ahead),
            Along(Fx.Dark_SwordWave, from, ahead), Along(Fx.Dark_SwordWave_Big, from, ahead));
        Shake(.3f, .5f);
        Held<BattleEffect> demon = Show(Fx.Dark_DemonSlash, at, 1.3f);
        yield return 1;
        Sound(Sfx.Impact_Sound3, at);
        Strike(Blow(at, 13, SkillRate * .5f) with { BlowsFrom = at }, null, demon.Now);
        Shake(.3f, 1);
        Single.Effect.RemoveBuff(BuffEffect.Name.Dark_AuraRing, mage.Trans);
    }
}
