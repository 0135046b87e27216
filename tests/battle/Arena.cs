using System.Numerics;

namespace Tests.Battle;

/// <summary>The smallest fight: a field, and whoever a test puts on it.</summary>
public sealed class Arena : IDisposable
{
    sealed class Fight(GameManager.FieldInfo ground) : GameManager
    {
        public int Clears;
        public override FieldInfo Field => ground;
        public override Game BattleType => Game.Stage;
        public override float GameMaxTime => 0;
        protected override void StartScene() { }
        protected override void GameClear(FieldInfo cleared)
        {
            Clears++;
            foreach (var foe in cleared.monsterList.ToArray()) foe.EntityKill(null);
        }
    }

    /// <summary>Stands where it is put and does nothing.</summary>
    public sealed class Dummy() : Monster.MonsterEntity("Dummy")
    {
        public float Report = 1;
        public Entity? Killer { get; private set; }
        /// <summary>Hears what befalls it.</summary>
        public Action<BattleBullet.Info, double>? Hurt;
        public Action<Skill.State>? Suffers;
        /// <summary>Without those that only carry a state.</summary>
        public Action<Buff>? Gets;
        /// <summary>How many icons have been hung over it.</summary>
        public int Icons { get; private set; }
        public override Buff? AddBuff(Buff buff, params EntityHUD.IconInfo[] icon)
        {
            Icons += icon.Length;
            if (buff.BuffState == null) Gets?.Invoke(buff);
            return base.AddBuff(buff, icon);
        }
        public override void AddAttack(Entity target, Damage? damage, bool trueDamage) { }
        public override float EntityHit(BattleBullet.Info bulletInfo) => Report;
        public override void DamagedHp(BattleBullet.Info info, double damage) { base.DamagedHp(info, damage); Hurt?.Invoke(info, damage); }
        public override void AddState(Skill.State state) { base.AddState(state); Suffers?.Invoke(state); }
        public override void EntityDown(Entity? attackEntity) { isAlive = false; Killer = attackEntity; ResetBuff(); }
        public Dummy Elite() { IsElite = true; return this; }
    }

    readonly World world = new();
    readonly Fight fight;

    public GameManager.FieldInfo Field { get; } = new() { IsBattle = true };
    /// <summary>How often the fight was won.</summary>
    public int Clears => fight.Clears;
    public Dummy Mage { get; }

    public Arena(int seed = 1)
    {
        Dice.Seed(seed);
        fight = world.Root.Add(new Fight(Field));
        GameManager.IsGame = true;
        GameManager.GameSpeed = 1;
        Mage = Put(new Dummy(), default, 100, 10);
        Field.friendList.Add(Mage);
    }

    public Dummy Foe(float x = 0, float z = 0, double hp = 100)
    {
        var foe = Put(new Dummy(), new(x, 0, z), hp, 1);
        Field.monsterList.Add(foe);
        return foe;
    }

    /// <summary>A mage who has learned this and stands still. He is as strong as ten.</summary>
    public Character.OtherCharacter Caster(Skill.ActiveSkill.Name spell, int level, Skill.SpecialSkill.Name great = Skill.SpecialSkill.Name.None, int greatLevel = 0)
    {
        var mage = Add(new Character.OtherCharacter());
        mage.SetSkin(Scene.Mage.Skin.Costume1);
        mage.InitCharacter(new()
        {
            field = Field, skillIndex = spell, activeSkill = new() { [spell] = level }, specialSkill = new() { [great] = great < 0 ? -1 : greatLevel },
            summonIndex = Summon.Name.None, petIndex = BossPet.Name.None, labItemIndex = -1, stat = new(null, null) { DefAtk = 10, DefMaxHp = 100, DefAts = 1 },
        });
        mage.Active = true;
        mage.SetCharacter(false);
        mage.SetDirection(Vector3.UnitX);
        return mage;
    }

    public T Add<T>(T one) where T : Entity => fight.Figures.Add(one);

    Dummy Put(Dummy one, Vector3 at, double hp, double atk)
    {
        (one.Field, one.isAlive, one.Position) = (Field, true, at);
        (one.entityStat.DefMaxHp, one.entityStat.DefAtk) = (hp, atk);
        one.UpdateStat();
        one.SetMaxHp();
        Add(one);
        one.Active = true;
        return one;
    }

    public BattleBullet.Info Info(Entity at, float rate = 1, Entity? by = null) => BattleBullet.Info.GetSimpleInfo(
        Entity.ElementType.None, new TargetEntity(Target.Identity.Char, Field, at), by ?? Mage, new DamageAtk((by ?? Mage).entityStat, rate), null);

    /// <summary>Strikes at once, or flies when the info has a move.</summary>
    public BattleBullet Shoot(BattleBullet.Info info, BulletType? type = null, Vector3 from = default)
    {
        var shot = fight.Shots.Add(new BattleBullet { Active = true });
        shot.Position = from;
        shot.InitBullet(info, type ?? new NormalType());
        shot.StartBullet();
        return shot;
    }

    public void Run(double seconds)
    {
        for (int i = (int)Math.Round(seconds / World.StepSeconds); i > 0; i--) world.Advance(World.StepSeconds);
    }

    public void Dispose() { fight.Destroy(); GameManager.IsGame = false; GameManager.GameSpeed = 1; }
}
