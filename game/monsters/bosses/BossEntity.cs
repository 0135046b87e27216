using Util.Custom;

namespace Monster;

/// <summary>One who fills the panel at the top: his health, his states, and the gauge of his skill.</summary>
public abstract partial class BossEntity : MonsterEntity
{
    protected BossEntity(string figure) : base(figure) => IsElite = true;

    public override float HitRange => 1.5f;
    public override bool IsBoss => true;
    protected override float Gives => .15f;
    /// <summary>The panel follows his health by itself.</summary>
    protected virtual bool ShowsHp => true;

    public override void SetMonster(GameManager.FieldInfo field, GameManager.MonsterStat stat, bool isStage, bool isBattle)
    {
        base.SetMonster(field, stat, isStage, isBattle);
        (skillTime, TotalSkillMaxTime, isAlive) = (0, SkillMaxTime, true);
        BossHUD.SetHUD(this, TotalSkillMaxTime);
        BossHUD.SetStartTime((float)GameManager.GetGameTime());
    }

    public override void Act(double seconds)
    {
        base.Act(seconds);
        if (isAlive && IsBattle && TotalSkillMaxTime > 0 && skillTime < TotalSkillMaxTime)
            skillTime += seconds;
    }

    protected override StateHUD? StateIcons => BossHUD.StateIcons;
    public override void SetHp(double hp) { base.SetHp(hp); if (ShowsHp) BossHUD.DoHp(entityStat.currentHp); }

    public override void SetMaxSkillCoolRate(float rate)
    {
        base.SetMaxSkillCoolRate(rate);
        BossHUD.SetMaxSp(TotalSkillMaxTime);
    }

    /// <summary>Nobody sweeps a boss away.</summary>
    public override void EntitySweep(Entity? attackEntity, System.Numerics.Vector3 attackPos) { }

    public override void EntityDown(Entity? attackEntity)
    {
        if (!isAlive) return;
        base.EntityDown(attackEntity);
        BossHUD.CloseHUD();
    }

    public override void EntityDestroy() { BossHUD.CloseHUD(); base.EntityDestroy(); }
}
