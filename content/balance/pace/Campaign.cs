using Game;
using Single;
using Single.Manager;

namespace Pace;

/// <summary>The campaign itself, with no window and no pauses: somebody else's player fights a cycle in it, and owns the same as before.</summary>
sealed class Campaign
{
    const double Frame = .1, Limit = 300;

    readonly World world = new();
    readonly Dictionary<(int Stage, int Attack, int Hp, string Skills), (double Seconds, bool Wins)> known = [];
    public int Fights { get; private set; }

    /// <summary>From here on the sheet counts the campaign's loadout.</summary>
    public Campaign() => App.Start(world, Load.SceneName.Stage);

    /// <summary>Two waves and a boss: how long they take, and whether the mage stands at the end.</summary>
    public (double Seconds, bool Wins) Fight(int stage)
    {
        // a twelfth of a factor of e more or less changes nothing
        var (attack, hp) = Player.Power();
        var key = (stage, (int)(Math.Log(attack) * 12), (int)(Math.Log(hp) * 12), Player.Skills);
        if (known.TryGetValue(key, out var result)) return result;

        Fights++;
        var (best, level, exp, kills, guide) = (Data.BestStageIndex, Data.PlayerLevel, Data.PlayerExp, Data.StageKillCount, Data.TutorialClearCount);
        var missions = Data.repeatMissionList.Concat(Data.dayMissionDic.Values).Concat(Data.jarMissionDic.Values)
            .Select(mission => (mission, mission.count)).ToArray();
        var (row, passed) = (Data.TutorialIndex, Data.guidePassedList.ToArray());
        var items = Data.itemDictionary.ToDictionary(item => item.Key, item => item.Value.itemCount);
        (Data.StageIndex, Data.AutoStageIndex, Data.IsAutoSkill) = (stage, 0, true);
        Load.Show(Load.SceneName.Stage);
        result = Run(StageManager._stageManager!);

        (Data.BestStageIndex, Data.PlayerLevel, Data.PlayerExp, Data.StageKillCount, Data.TutorialClearCount) = (best, level, exp, kills, guide);
        // this player has all screens
        Data.TutorialIndex = row;
        Data.guidePassedList.Clear();
        Data.guidePassedList.AddRange(passed);
        foreach (var (mission, count) in missions) mission.count = count;
        foreach (var item in Data.itemDictionary.Keys.ToArray()) Item.SetItem(item, items.GetValueOrDefault(item));
        Logic.UpdateLogic();
        if (result.Wins) known[key] = result; // who lost may have better luck the next time
        return result;
    }

    (double, bool) Run(StageManager campaign)
    {
        bool boss = false;
        for (double time = 0; time < Limit; time += Frame)
        {
            world.Advance(Frame);
            if (campaign.player is { isAlive: false }) return (time, false);
            if (boss && !campaign.bossMode) return (time, campaign.Field.monsterList.Count == 0);
            boss = campaign.bossMode;
        }
        return (Limit, false);
    }
}
