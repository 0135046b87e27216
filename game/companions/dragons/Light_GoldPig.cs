using Monster;
using static Blows;

namespace DragonEntity;

/// <summary>A piggy bank that sneezes coins. Where it leads, monsters carry more.</summary>
public sealed partial class Light_GoldPig() : Summon(Name.Light_GoldPig)
{
    int attackCount;
    readonly List<Vector3> startList = [];

    protected override (string, string, string) Clips => ("Attack", "Attack1", "Attack2");

    /// <summary>In an arc from its snout.</summary>
    void Sneeze(Vector3 at, float range, float rate, Action<Vector3> lands)
    {
        var from = GetLocalAttackPos(0, 3, 0);
        Sound(Sfx.Gun_Sound2, from);
        Throw(Shot.Light_Gold, this.BlowAt(at, range, rate) with
        {
            arriveAction = Lands(Sfx.Gun_Sound4, Fx.Light_GrenadeExplosion) + lands + (_ => this.Shake(.3f, .3f)),
        }, from, new MoveTimeParabola(from, .8f, 5));
    }

    // ---- a coin
    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sneeze(attackPos = FindMonsterPos(), 5, TotalSkillDamage, _ => { });
    }

    // ---- many coins
    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        var at = attackPos = FindMonsterPos();
        Repeat(TotalSkillCount, .1f, _ => Sneeze(GameManager.CircleRandomPos(at, 5, 0), 0, 0, _ => Strike(this.BlowAt(at, 8, SkillDamage))), SetSkillEnd);
    }

    // ---- rows of them
    protected override void Start_Adult()
    {
        attackCount = 0;
        startList.Clear();
        for (int i = -1; i <= 1; i++) startList.Add(new(Position.X + AttackDirection.X, 3, attackPos.Z + 4 * i * AttackRangeRate));
        DoMove(new(Position.X, 0, attackPos.Z), .3f);
    }

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        if (attackCount++ == 2) SetSkillEnd();
        if (startList.Count == 0) return;
        int row = Dice.Range(0, startList.Count);
        var from = startList[row];
        startList.RemoveAt(row);
        Sound(Sfx.Action_Sound9, from);
        Throw(Shot.Light_GoldLine, this.BlowAt(from + 45 * AttackDirection, 0, 0), from, new MoveLine(50))?.SetScale(AttackRangeRate);
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(45, 0, 0), 9 * AttackRangeRate, SkillDamage) with { BlowsFrom = Position }, from, new MoveLine(50), pierces: true);
    }

    // ---- as a leader
    public override void MonsterSpawnCheck(MonsterEntity monster)
    {
        if (!isMainDragon || !GameManager.IsStage || monster.IsElite && !BreakSkillEnable) return;
        var purse = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.Summon_GoldPig, true, false);
        if (!monster.IsElite) purse.buffAddGoldPer = TotalSubRate;
        if (BreakSkillEnable) (purse.buffAddStonePer, purse.buffAddHighEquipTicketPer) = (TotalBreakRate, TotalBreakSubRate);
        // over a whole crowd its sign would only be in the way
        if (monster.IsElite) monster.AddBuff(purse, GetBuffIcon()); else monster.AddBuff(purse);
    }
}
