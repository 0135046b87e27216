namespace Single.Manager;

public partial class TimeManager
{
    /// <summary>Work that the clock starts when it falls due.</summary>
    public enum DelayType
    {
        LocalSave, AutoSave, TimeCheck, SetStageRank, RefreshRank, MyStageRank, InitShop, RefreshToken,
        CheckPostBox = 9,
    }

    /// <summary>Countdowns that are saved.</summary>
    public enum TimeType
    {
        None = -1, TowerTicket, GoldTicket, StoneTicket, CoinTicket, AtkTicket, HpTicket, BossTicket, GradeTicket,
        RuinsTicket, ProofTicket, SurprisePack, NumOf,
    }
}
