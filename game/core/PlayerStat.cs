namespace Single;

public partial class Logic
{
    /// <summary>All that the player's growth adds up to. It never clamps: the battle applies the caps.</summary>
    public sealed class PlayerStat
    {
        public const float MaxAts = 3.2f, MaxGuard = 50, MaxEvasion = 50, MaxResistance = 50;

        readonly double[] values;

        public PlayerStat(PlayerStat? from = null) => values = from == null ? new double[(int)StatName.NumOf] : [.. from.values];

        public void AddPlayerStat(StatInfo stat, int multiple) => Add(stat.stat, stat.value, multiple);
        public void Add(StatInfo stat) => Add(stat.stat, stat.value);

        /// <summary>Adds a stat so many times. Some are not added but compounded, each on top of what is there.</summary>
        public void Add(StatName stat, Number add, int multiple = 1)
        {
            if (!Holds(stat)) return;
            ref double value = ref values[(int)stat];
            switch (GetKind(stat))
            {
                case Number.Kind.Int: value = (int)value + multiple * (int)add; break;
                case Number.Kind.Float: value = (float)value + (float)add * multiple; break;
                default:
                    double more = (double)add;
                    if (!Compounds(stat)) value += more * multiple;
                    else for (int i = 0; i < multiple; i++) value += (value + 100) * more * Tool.Percent;
                    break;
            }
        }

        /// <summary>Nothing for totals that only the battle knows.</summary>
        public Number GetStatObject(StatName stat) => !Holds(stat) ? default : GetKind(stat) switch
        {
            Number.Kind.Int => (Number)(int)values[(int)stat],
            Number.Kind.Float => (Number)(float)values[(int)stat],
            _ => (Number)values[(int)stat],
        };

        public string GetStatString(StatName stat) => Logic.GetStatString(GetStatObject(stat));

        static bool Holds(StatName stat) => stat is >= 0 and < StatName.NumOf
            and not (StatName.Hp or StatName.Defence or StatName.Atk or StatName.Damage or StatName.AtkSpeed or StatName.Speed);

        static bool Compounds(StatName stat) => stat is StatName.AcceDef or StatName.InventionDef
            or StatName.DarkStoneDamage or StatName.CheerDamage or StatName.InventionDamage;

        public double defHp => values[(int)StatName.DefHp];
        public double defArmorHp => values[(int)StatName.DefArmorHp];
        public float perArmorHp => (float)values[(int)StatName.PerArmorHp];
        public double acceDef => values[(int)StatName.AcceDef];
        public double transcendDef => values[(int)StatName.TranscendDef];
        public double dungeonDef => values[(int)StatName.DungeonDef];
        public double destinyDef => values[(int)StatName.DestinyDef];
        public double summonDef => values[(int)StatName.SummonDef];
        public double stageDef => values[(int)StatName.StageDef];
        public double interactDef => values[(int)StatName.InteractDef];
        public double waterDef => values[(int)StatName.WaterDef];
        public double natureDef => values[(int)StatName.NatureDef];
        public double costumeDef => values[(int)StatName.CostumeDef];
        public double rankDef => values[(int)StatName.RankDef];
        public double labDef => values[(int)StatName.LabDef];
        public double inventionDef => values[(int)StatName.InventionDef];
        public double charmDef => values[(int)StatName.CharmDef];
        public double defAtk => values[(int)StatName.DefAtk];
        public double defWeaponAtk => values[(int)StatName.DefWeaponAtk];
        public float perWeaponAtk => (float)values[(int)StatName.PerWeaponAtk];
        public double addDamage => values[(int)StatName.AddDamage];
        public float criticalRate => (float)values[(int)StatName.CriticalRate];
        public double criticalDamage => values[(int)StatName.CriticalDamage];
        public double allDamage => values[(int)StatName.AllDamage];
        public double potentialDamage => values[(int)StatName.PotentialDamage];
        public double awakeDamage => values[(int)StatName.AwakeDamage];
        public double darkStoneDamage => values[(int)StatName.DarkStoneDamage];
        public double bossDamage => values[(int)StatName.BossDamage];
        public double cheerDamage => values[(int)StatName.CheerDamage];
        public double interactDamage => values[(int)StatName.InteractDamage];
        public double transcendDamage => values[(int)StatName.TranscendDamage];
        public double dungeonDamage => values[(int)StatName.DungeonDamage];
        public double destinyDamage => values[(int)StatName.DestinyDamage];
        public double diaDamage => values[(int)StatName.DiaDamage];
        public double summonDamage => values[(int)StatName.SummonDamage];
        public double collectionDamage => values[(int)StatName.CollectionDamage];
        public double bingoDamage => values[(int)StatName.BingoDamage];
        public double rankDamage => values[(int)StatName.RankDamage];
        public double fireDamage => values[(int)StatName.FireDamage];
        public double lightDamage => values[(int)StatName.LightDamage];
        public double darkDamage => values[(int)StatName.DarkDamage];
        public double costumeDamage => values[(int)StatName.CostumeDamage];
        public double labDamage => values[(int)StatName.LabDamage];
        public double inventionDamage => values[(int)StatName.InventionDamage];
        public double charmDamage => values[(int)StatName.CharmDamage];
        public double adventDamage => values[(int)StatName.AdventDamage];
        public float normalAttackDamage => (float)values[(int)StatName.NormalAttackDamage];
        public float eliteDamage => (float)values[(int)StatName.EliteDamage];
        public float summonAccel => (float)values[(int)StatName.SummonAccel];
        public float skillSpeed => (float)values[(int)StatName.SkillSpeed];
        public float defAts => (float)values[(int)StatName.DefAtkSpeed];
        public float perAts => (float)values[(int)StatName.PerAtkSpeed];
        public float defSpeed => (float)values[(int)StatName.DefSpeed];
        public float perSpeed => (float)values[(int)StatName.PerSpeed];
        public float accuracy => (float)values[(int)StatName.Accuracy];
        public float evasion => (float)values[(int)StatName.Evasion];
        public float guardRate => (float)values[(int)StatName.GuardRate];
        public float crushRate => (float)values[(int)StatName.CrushRate];
        public float crushDamage => (float)values[(int)StatName.CrushDamage];
        public float resistance => (float)values[(int)StatName.Resistance];
        public float attackRange => (float)values[(int)StatName.AttackRange];
        public float addGoldRate => (float)values[(int)StatName.GoldRate];
        public float addStoneRate => (float)values[(int)StatName.StoneRate];
        public float addExpRate => (float)values[(int)StatName.ExpRate];
        public int wisdom => (int)values[(int)StatName.Wisdom];
        public int agility => (int)values[(int)StatName.Agility];
        public int health => (int)values[(int)StatName.Health];
        public int luck => (int)values[(int)StatName.Luck];
        public int allAbility => (int)values[(int)StatName.AllAbility];
    }
}
