// What a step of each mode is measured by and pays. `stage` is the campaign's stage that it is as hard as, from 0.
namespace Game;

/// <summary>A row of a mode's table: one step of it.</summary>
public interface IModeStep { int stage { get; } }

public partial class StageManager
{
    /// <summary>Who lives in a chapter. Its stages are minStage to maxStage, from 0.</summary>
    public sealed record ChapterInfo(
        Entity.ElementType elementType, int bgIndex, int stageCount, int minStage, int maxStage,
        string[] normalMonsters, string eliteMonster, string[] subBossMonsters, string bossMonster)
    {
        /// <summary>Which of the nine places it is, whatever its number: name and song go by it.</summary>
        public int Place => 3 * bgIndex + (elementType switch { Entity.ElementType.Fire => 1, Entity.ElementType.Water => 2, _ => 0 });
    }
}

public partial class TowerManager
{
    /// <summary>How hard its bosses' skills strike, and how many seconds lie between them. They stand elsewhere too.</summary>
    public const float DefaultSkillDamage = 6, DefaultSkillCoolTime = 8;

    public enum Reward { Dia, OptionTicket, BingoTicket, SummonTicket }
    public sealed record Info(int stage, Reward reward, int rewardCount, string bossName, int dayDia) : IModeStep;
}

public partial class GoldManager
{
    public sealed record Info(int stage, double reward, double dayReward) : IModeStep;
}

public partial class StoneManager
{
    public sealed record Info(int stage, double reward, double dayReward) : IModeStep;
}

public partial class CoinManager
{
    public sealed record Info(int stage, int coin, int ticket, int dayCoin) : IModeStep;
}

public partial class AtkManager
{
    public sealed record Info(int stage, int rewardDia, string rewardStat) : IModeStep;
}

public partial class HpManager
{
    public sealed record Info(int stage, int rewardDia, string rewardStat) : IModeStep;
}

public partial class BossManager
{
    public sealed record Info(string bossName, int stage, int dia, double bossDamage) : IModeStep;
}

public partial class GradeManager
{
    public sealed record Info(int stage, int dia) : IModeStep;
}

public partial class RuinsManager
{
    public sealed record Info(int stage, int dia, int soulStone) : IModeStep;
}

public partial class ProofManager
{
    public sealed record Info(int stage) : IModeStep;
}

public partial class AssaultManager
{
    public sealed record Info(
        int stage, int backGround, string boss1, string boss2, string boss3, string normal,
        int rewardCrystal, int rewardDia, int rewardBreakStone, int sweepReward) : IModeStep;
}
