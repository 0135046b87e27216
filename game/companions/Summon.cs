using System.Numerics;

/// <summary>A companion dragon: it follows its mage, casts when it is rested, and hears of all that happens. First shape: it does neither.</summary>
public abstract partial class Summon : Node, IActor, IPooled
{
    /// <summary>What it is worth in a fight.</summary>
    public partial class SummonStat
    {
        public Entity.ElementType element;
        public int level;

        public static SummonStat Of(Name name, int level, bool limitBreak) => new() { level = level };
    }

    /// <summary>What lifts it for a while.</summary>
    public partial class Buff
    {
        public float buffTime;
    }

    public int Use { get; set; }
    public Transform Trans { get; } = new();
    public Vector3 Position { get => Trans.Position; set => Trans.Position = value; }
    public bool isSkillActive { get; protected set; }
    /// <summary>Seconds until it can cast again, of so many.</summary>
    public virtual float CurrentSkillTime => 0;
    public virtual float TotalCoolTime => 0;
    public abstract Name SummonName { get; }
    public string EntityName => GetName(SummonName);
    public static string GetName(Name name) => name.ToString();

    public static Vector3 MainOffset(Vector3 direction) => 2 * Vector3.UnitZ - 3 * direction;
    public Vector3 MainPosition => Position;

    public abstract void Act(double seconds);
    public virtual void InitSummon(GameManager.FieldInfo field, SummonStat stat, int level, bool isLimit) { }
    public virtual void SetSummon(CharacterEntity master, bool isMain) { }
    public virtual bool IsSkillEnable() => false;
    public virtual void SkillAction() { }
    public virtual void ResetState(bool isInit) { }
    public virtual void DestroyEntity() => Active = false;
    public void SetCoolTimePer(float rate) { }
    public void SetDirection(Vector3 direction) { }
    public void SetTimeScale(float speed) { }
    public void DoExit(float time, bool isSkill, Action? next) { }
    public void PlayVictoryPose() { }

    // ---- what it hears
    public virtual void MonsterSpawnCheck(Monster.MonsterEntity monster) { }
    public virtual void MonsterKillCheck(Monster.MonsterEntity monster) { }
    public virtual float MonsterHitCheck(Monster.MonsterEntity monster) => 1;
    public virtual void MonsterBuffCheck(Entity.Buff buff) { }
    public virtual void SummonSpawnCheck(List<Summon> dragons) { }
    public virtual void SummonSkillCheck(ref BattleBullet.Info info) { }
    public virtual void SummonBuffCheck(Entity.Buff buff) { }
    public virtual bool MageNormalAttackCheck() => true;
}
