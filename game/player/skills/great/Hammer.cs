using static Blows;

namespace Skill;

/// <summary>Now and then a leaping blow takes the place of a normal attack, and the ground breaks open in a line. Only its chance decides.</summary>
public sealed class Hammer(CharacterEntity master, int level) : SpecialSkill(master, level)
{
    /// <summary>So much of what the player has gained in attack speed hastens it too.</summary>
    const float Hastens = .4f;

    public override Name SkillName => Name.Hammer;
    public override void ActiveChangeCheck() => RestartCheck();

    float Size => SkillLevel switch { 0 => 1, 1 or 2 => 1.15f, _ => 1.3f };
    float Rate => Spell == null ? Master.NormalDamageRate * .6f : SpellRate;

    public override bool SpecialNormalCheck()
    {
        if (!Tool.IsSuccessAction(SkillInfo.SubRate)) return false;
        ActiveSkill();
        return true;
    }

    public override void ActiveSkill()
    {
        base.ActiveSkill();
        SkillManager.CheckSkillTrigger(Master);
        Spell?.UseCoolCount(); // it counts as the attack that it replaces
        Master.entityStep = Entity.Step.Skill;
        float usual = (float)Single.Logic.defaultPlayerStat[Single.Logic.StatName.DefAtkSpeed].value;
        float speed = usual + (Master.entityStat.currentAts - usual) * Hastens;
        Master.DoJump(3, .15f / speed, .05f / speed); // down again with the blow
        Master.SetAnimation("Special1", speed, moment =>
        {
            if (moment == "Attack" && Master.IsTargetEnable) Blow(Master.targetEntity!.Foot);
        }, null);
    }

    void Blow(Vector3 at)
    {
        int more = SkillInfo.SkillCount - 1;
        var way = at - Master.Position;
        way = way.Length() > 1e-5f ? Vector3.Normalize(way) : Vector3.Zero;
        var end = at + way * (Size * 9 * more);
        var info = Master.BlowAt(end, Size * 6, Rate) with { elementType = Spell?.SkillElement ?? Master.elementType };
        if (more > 0) Throw(Shot.None, info, at, new MoveTimeLine(at, more * .1f), pierces: true);
        else Strike(info);
        GameManager.Now?.Battle.Run(Master, Impacts(at, end, more));
    }

    IEnumerable<Wait> Impacts(Vector3 at, Vector3 end, int more)
    {
        for (int i = 0; i <= more; i++)
        {
            var point = more > 0 ? Vector3.Lerp(at, end, (float)i / more) : at;
            Sound(Sfx.Impact_Sound17, point);
            Show(Impact, point, Size * 1.2f);
            Master.Shake(.2f, .5f);
            yield return .1;
        }
    }

    Fx Impact => Spell?.SkillElement switch
    {
        null => Fx.None_MagicGroundHit,
        Entity.ElementType.Light => Fx.Light_MagicGroundHit,
        Entity.ElementType.Fire => Fx.Fire_MagicGroundHit,
        Entity.ElementType.Water => Fx.Water_MagicGroundHit,
        Entity.ElementType.Nature => Fx.Nature_MagicGroundHit,
        _ => Fx.Dark_MagicGroundHit,
    };
}
