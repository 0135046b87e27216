public abstract partial class Entity
{
    /// <summary>Changes stats for a time, heals in ticks, or carries a state.</summary>
    public class Buff
    {
        public BuffName buffName;
        public Skill.State? BuffState;
        public double buffTime, tickMaxTime, tickTime;
        public bool isBadBuff, isAbsolute;
        public float buffAtkPer, buffCriticalRate, buffCriticalDamage, buffNormalAttackDamage, buffSkillAccel;
        public float buffAtsPer, buffMoveSpeedPer, buffAccuracy, buffEvasion, buffGuardRate, buffCrushRate;
        public float buffResistance, buffAttackRange, buffAddDamagePer, buffAddGoldPer, buffAddStonePer;
        public float buffAddHighEquipTicketPer, tickHealPer;

        /// <summary>It shares the state.</summary>
        public Buff Copy() => (Buff)MemberwiseClone();

        public Skill.State.Name StateName => BuffState?.StateName ?? Skill.State.Name.None;

        public static Buff GetSimpleTickBuff(float time) =>
            new() { buffName = BuffName.None, buffTime = time, tickMaxTime = 1, tickTime = 1 };

        public static Buff GetSimpleBuff(BuffName buff, float time, bool isBad, bool isAbs) =>
            new() { buffName = buff, buffTime = time, isBadBuff = isBad, isAbsolute = isAbs };

        /// <summary>So many seconds that nobody counts them: see <see cref="Single.Stat.Forever"/>.</summary>
        public const float Endless = 9999;

        public static Buff GetSimpleBuff(BuffName buff, bool isBad, bool isAbs) => GetSimpleBuff(buff, Endless, isBad, isAbs);

        public enum BuffName
        {
            None = -1,
            Active_Speed, Active_Dark, Passive_Normal, LabItem_Atk, Boss_Skill,
            State_Stun, State_Freeze, State_ClickStun, State_Invincible, State_Shield, State_Reverse, State_Immune, State_Mark,
            Summon_LightDragon, Summon_DarkDragon, Summon_DarkCat, Summon_Gorilla, Summon_Reindeer, Summon_Axolotl, Summon_GoldPig,
        }
    }
}
