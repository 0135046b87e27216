using static Blows;

namespace Skill;

/// <summary>A dash towards a target that is far away.</summary>
public sealed class Teleport(CharacterEntity master, int level) : SpecialSkill(master, level)
{
    const float Far = 10;

    public override Name SkillName => Name.Teleport;
    protected override float FirstWait => 0;

    public override void TimeCheck(float deltaTime) { base.TimeCheck(deltaTime); Cool(deltaTime); }

    public override bool MoveCheck(float distance)
    {
        if (distance < Far || !Ready) return false;
        ActiveSkill();
        return true;
    }

    public override void ActiveSkill()
    {
        base.ActiveSkill();
        Sound(Single.Sound.SFX.Action_Sound3, Master.Position);
        Master.RunOn();
        float speed = Master.entityStat.currentMoveSpeed / (float)Single.Logic.defaultPlayerStat[Single.Logic.StatName.DefSpeed].value;
        Master.SetAnimation(Master.skinInfo.TeleportString, speed, moment => { if (moment == "Attack") Dash(.3f / speed); }, null);
    }

    /// <summary>Towards him, not past him, and up to a boss, not into him. Who has nobody left to go to stays.</summary>
    void Dash(float seconds)
    {
        if (!Master.IsTargetEnable) return;
        var target = Master.targetEntity!;
        var way = target.Position - Master.Position;
        float far = way.Length(), free = target.IsBoss ? MathF.Max(0, far - target.Extent.X / 2 - Monster.BossEnemy.Apart) : far;
        if (far > 1e-5f) Master.DoMove(Master.Position + way * (MathF.Min(SkillInfo.SkillRate, free) / far), seconds, 0, null);
    }
}
