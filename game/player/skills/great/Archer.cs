/*
 * Summons a row of archers and sends them away when their time is up. ActiveSkill places them and
 * sets both the active time and the wait; TimeCheck runs the active time down first, and only then
 * dismisses them and lets the wait run. While they stand, new stats and buffs of the mage are
 * passed on to them through the list.
 */
namespace Skill;

/// <summary>A row of archers stands behind the mage for a while. They have his strength and share what befalls him.</summary>
public sealed class Archer(CharacterEntity master, int level) : SpecialSkill(master, level)
{
    readonly List<Monster.Friend.Archer> archers = [];

    public override Name SkillName => Name.Archer;
    protected override float FirstWait => .2f;
    protected override float AtWork => SkillInfo.SkillTime;

    public override void ActiveChangeCheck() => RestartCheck();
    public override string AddDamageRank() => Monster.Friend.Archer.FriendName;

    public override void RemoveCheck()
    {
        foreach (var archer in archers) archer.EntityDestroy();
        archers.Clear();
    }

    public override void TimeCheck(float deltaTime)
    {
        base.TimeCheck(deltaTime);
        // The wait stands still while the archers are at work or the mage has no spell. With a
        // SkillTime of 10 and a wait of 30, a new row comes about 40 seconds after the last.
        if (Spell == null || ActiveTime > 0) return;
        foreach (var archer in archers) archer.EntityKill(Master);
        archers.Clear();
        if (Ready) return;
        Cool(deltaTime);
        if (Ready) ActiveSkill();
    }

    public override bool SpecialAttackCheck() => Strikes();

    public override void ActiveSkill()
    {
        base.ActiveSkill();
        // the home screen's buttons lie over the near end of the field
        const float wide = 14, farther = 3;
        int count = SkillInfo.SkillCount;
        // Three archers stand 14 / 2 = 7 apart, at offsets -7, 0 and 7. A single one needs the 0,
        // since an infinite gap times its offset of 0 would give NaN.
        float apart = count > 1 ? wide / (count - 1) : 0;
        var middle = Master.GetLocalAttackPos(-10, 0, farther);
        GameManager.AddFriendPrefab(Monster.Friend.Archer.FriendName);
        for (int i = 0; i < count; i++)
        {
            var at = middle + (i - (count - 1) * .5f) * apart * Vector3.UnitZ;
            if (GameManager.AddFriend(Monster.Friend.Archer.FriendName, at, Master.Field!) is not Monster.Friend.Archer archer) continue;
            archers.Add(archer);
            archer.SetElement(Spell!.SkillElement);
            archer.SetNormalRate(SpellRate);
            archer.UpdateDefaultStat(new(archer, Master.entityStat));
            archer.SetDirection(Master.AttackDirection);
        }
        Single.Sound.PlaySfx(Single.Sound.SFX.Boom_Thunder);
    }

    public override void PlayerStatCheck() { foreach (var archer in archers) archer.UpdateDefaultStat(new(archer, Master.entityStat)); }

    /// <summary>But not what lifts the strength and the reach of his own attacks.</summary>
    public override void SetBuffCheck(Entity.Buff buff)
    {
        if (archers.Count == 0) return;
        // Works on a copy so that the zeroing below leaves the mage's own buff alone.
        var shared = buff.Copy();
        shared.buffNormalAttackDamage = shared.buffAtkPer = shared.buffAttackRange = 0;
        foreach (var archer in archers) archer.AddBuff(shared);
    }
}
