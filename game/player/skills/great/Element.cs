using static Blows;

namespace Skill;

/// <summary>Orbs of the spell's element gather around the mage, one by one; a full ring flies out.</summary>
public sealed class Element(CharacterEntity master, int level) : SpecialSkill(master, level)
{
    readonly List<Held<BattleBullet>> orbs = [];
    double turning, nextOrb;

    public override Name SkillName => Name.Element;
    public override void ActiveChangeCheck() => RestartCheck(); // they take the new spell's element

    int Full => SkillInfo.SkillCount;
    float Apart => SkillMaxTime / Full;

    public override void RestartCheck()
    {
        base.RestartCheck();
        (turning, nextOrb) = (0, Apart);
    }

    public override void RemoveCheck()
    {
        foreach (var orb in orbs) orb.Now?.DestroyBullet();
        orbs.Clear();
    }

    public override void TimeCheck(float deltaTime)
    {
        base.TimeCheck(deltaTime);
        if (Spell == null) return;
        for (int i = orbs.Count - 1; i >= 0; i--) if (orbs[i].Now is not { isEnable: true }) orbs.RemoveAt(i);
        if (orbs.Count < Full)
        {
            Cool(deltaTime);
            if (Tool.RunsOut(ref nextOrb, deltaTime)) { nextOrb = Apart; Gather(); }
        }
        turning += deltaTime;
        for (int i = 0; i < orbs.Count; i++) orbs[i].Now!.Position = Place(i);
        if (orbs.Count == Full && Master.IsTargetEnable
            && Vector3.Distance(Master.Position, Master.targetEntity!.Position) <= Master.AttackRange + 10 && Victim() != null) ActiveSkill();
    }

    Vector3 Place(int orb)
    {
        var (sin, cos) = Math.SinCos(((double)orb / Full + turning) * 2 * Math.PI);
        return Master.Position + new Vector3(2 * (float)cos, 2, 2 * (float)sin);
    }

    void Gather()
    {
        var (reach, size, shakes, grown) = SkillLevel switch
        {
            <= 1 => (5, 1, .3f, 1), <= 3 => (6, 1.2f, .5f, 2), <= 5 => (7, 1.4f, .75f, 3), _ => (8, 1.6f, 1f, 4),
        };
        var (orb, burst) = Spell!.SkillElement switch
        {
            Entity.ElementType.Light => (Shot.Light_MagicSoft, Fx.Light_Nova),
            Entity.ElementType.Fire => (Shot.Fire_MagicSoft, Fx.Fire_Nova),
            Entity.ElementType.Water => (Shot.Water_MagicSoft, Fx.Water_Nova),
            Entity.ElementType.Nature => (Shot.Nature_MagicSoft, Fx.Nature_Nova),
            _ => (Shot.Dark_MagicSoft, Fx.Dark_Nova),
        };
        var info = Master.BlowAt(Master.Position, reach, SpellRate / Full) with
        {
            elementType = Spell.SkillElement,
            arriveAction = at => { Lands(Sfx.Boom_Wind4, burst, size)(at); Master.Shake(.1f, shakes); },
        };
        var grows = new UpdateType((shot, seconds) =>
        {
            if (shot.isActive && shot.GetScale() < grown) shot.SetScale(shot.GetScale() + 4 * seconds);
        }, new NormalType());
        if (Single.Effect.SetDelayBullet(orb, info, grows, Place(orbs.Count)) is { } made) orbs.Add(made);
    }

    Monster.MonsterEntity? Victim() => Master.FindRandomMonster(Master.Position, Master.AttackRange + 15);

    /// <summary>Backwards and up, fanned out; then each finds its own way.</summary>
    public override void ActiveSkill()
    {
        base.ActiveSkill();
        Sound(Sfx.Cast_Wind4, Master.Position);
        for (int i = orbs.Count - 1; i >= 0; i--)
        {
            if (orbs[i].Now is not { } orb || Victim() is not { } at) continue;
            float fan = Full > 1 ? 2f * i / (Full - 1) - 1 : 0;
            orb.info.moveInfo = new MoveAccelGuide(new(-Master.AttackDirection.X, .5f, fan), 15, 30, .1f);
            orb.info.targetInfo = Master.GetTarget(at.Position);
            orb.StartBullet();
        }
        orbs.Clear();
    }
}
