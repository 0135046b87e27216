using Game;
using static Single.Item.Name;
using ItemInfo = Single.Popup.ItemInfo;

namespace Scene;

/// <summary>What a step of a side mode brings, once and by the day.</summary>
public partial class Battle
{
    static Gift[] RewardOf(Mode mode, int step) => Logic.StepsOf(mode).Count == 0 ? [] : GetStepInfo(mode, step) switch
    {
        TowerManager.Info row => [Gift.Of(row.reward, row.rewardCount)],
        GoldManager.Info row => [Gift.Of(Gold, Logic.GetLastGold(row.reward))],
        StoneManager.Info row => [Gift.Of(Stone, Logic.GetLastStone(row.reward))],
        CoinManager.Info row => [Gift.Of(Coin, row.coin), Gift.Of(HighEquipTicket, row.ticket)],
        AtkManager.Info row => [Gift.Of(Dia, row.rewardDia), Gift.Lasting(Item.Icon.DungeonAtk, (double)AtkManager.GetRewardStat(step).value)],
        HpManager.Info row => [Gift.Of(Dia, row.rewardDia), Gift.Lasting(Item.Icon.DungeonHp, (double)HpManager.GetRewardStat(step).value)],
        BossManager.Info row => [Gift.Of(Dia, row.dia), Gift.Of((BossPet.Name)step)],
        GradeManager.Info row => [Gift.Of(Dia, row.dia), Gift.Of(EngraveStone, 1)],
        RuinsManager.Info row => [Gift.Of(Dia, row.dia), Gift.Of(SoulStone, row.soulStone)],
        AssaultManager.Info row => [Gift.Of(LightCrystal, row.rewardCrystal), Gift.Of(Dia, row.rewardDia), Gift.Of(BreakStone, row.rewardBreakStone)],
        _ => [],
    };

    static Gift? DayRewardOf(Mode mode, int step) => GetStepInfo(mode, step) switch
    {
        TowerManager.Info row => Gift.Of(Dia, row.dayDia),
        GoldManager.Info row => Gift.Of(Gold, Logic.GetLastGold(row.dayReward)),
        StoneManager.Info row => Gift.Of(Stone, Logic.GetLastStone(row.dayReward)),
        CoinManager.Info row => Gift.Of(Coin, row.dayCoin),
        _ => null,
    };

    public static ItemInfo[] GetRewardInfo(Mode mode, int step) => [.. RewardOf(mode, step).Select(gift => gift.Show())];

    /// <summary>
    /// Pays and books a run in one go, so that nobody who ends the game in between gets one without the other: each step up to the played
    /// one, as a run on fast auto leaves some out.
    /// </summary>
    public static List<ItemInfo> Win(Mode mode, int played)
    {
        List<ItemInfo> rewards = [];
        for (int step = GetStep(mode); step <= played; step++) rewards.AddRange(RewardOf(mode, step).Select(gift => gift.Give()));
        ClearStep(mode, played);
        Cloud.SetSaveTime(Of(mode).SavedWithin);
        return rewards;
    }

    public static bool IsObtainableDayReward(Mode mode) => Data.contentsDic.TryGetValue(mode, out var saved) && saved.dayStep >= 0;

    /// <summary>Once for each half-day: null when it was taken.</summary>
    public static ItemInfo? GetDayReward(Mode mode)
    {
        if (!IsObtainableDayReward(mode) || DayRewardOf(mode, Data.contentsDic[mode].dayStep) is not { } gift) return null;
        Data.contentsDic[mode].dayStep = -1;
        return gift.Give();
    }
}
