public partial class GameManager
{
    /// <summary>How strong the monsters of a stage are, and what one of them leaves.</summary>
    public sealed record StageInfo(double monsterHp, double monsterAtk, double exp, double gold, double stone, int equipTicket);
}

public partial class Entity
{
    /// <summary>How a kind of monster differs from the strength of its stage.</summary>
    public sealed class DefStat
    {
        public ElementType elementType;
        public float defMaxHpRate = 1, defAtkRate = 1, defAts = 0.5f;
        public float defCriticalRate, defCriticalDamage, defAccuracy, defEvasion, defGuardRate, defResistance, defSkillAccel;
        public float defAttackRange = 3, defMoveSpeed = 5;
    }
}
