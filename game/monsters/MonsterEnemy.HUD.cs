namespace Monster;

/// <summary>What it tells the display over its head.</summary>
public partial class MonsterEnemy
{
    protected override EntityHUD? Overhead => entityHUD;

    public override Buff? AddBuff(Buff buff, params EntityHUD.IconInfo[] icon)
    {
        var added = base.AddBuff(buff, icon);
        entityHUD?.SetBuff(added, icon);
        return added;
    }

    public override bool RemoveBuff(Buff? buff, bool isAbs)
    {
        bool removed = base.RemoveBuff(buff, isAbs);
        if (removed) entityHUD?.RemoveBuff(buff!);
        return removed;
    }

    public override void UpdateBuffIcon(EntityHUD.IconInfo info) => entityHUD?.UpdateIcon(info);
    public override void ResetBuff() { entityHUD?.ClearBuff(); base.ResetBuff(); }
    public override void SetHp(double hp) { base.SetHp(hp); if (hp > 0) entityHUD?.DoHp(hp); }
    public override void SetMaxHp() { base.SetMaxHp(); entityHUD?.SetHp(entityStat.currentHp); }
}
