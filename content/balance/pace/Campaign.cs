using Character;
using Game;
using Single;
using Single.Manager;

namespace Pace;

/// <summary>The campaign itself, with no window and no pauses: somebody else's player fights a cycle in it, and owns the same as before.</summary>
sealed class Campaign
{
    const double Frame = .1, Limit = 300;

    readonly World world = new();
    readonly Dictionary<(int Stage, int Attack, int Flat, int Speed, int Hp, string Skills), (double Seconds, bool Wins)> known = [];

    /// <summary>How a fight went: seconds for both waves, from there until the boss is struck, and until he falls; and who dealt what.</summary>
    public readonly record struct Course(int Stage, bool Wins, double First, double Second, double Way, double Duel, Dictionary<string, double> Dealt);

    /// <summary>Every fight that was fought.</summary>
    public readonly List<Course> Fought = [];

    /// <summary>From here on the sheet counts the campaign's loadout.</summary>
    public Campaign() => App.Start(world, Load.SceneName.Stage);

    /// <summary>Two waves and a boss: how long they take, and whether the mage stands at the end.</summary>
    public (double Seconds, bool Wins) Fight(int stage)
    {
        // a twelfth of a factor of e more or less changes nothing
        var (attack, hp) = Player.Power();
        var sheet = Logic.playerMainStat;
        static int Step(double amount) => (int)(Math.Log(1 + amount) * 12);
        // who comes back to a stage has it easier
        var key = (stage <= Data.BestStageIndex ? ~stage : stage, Step(attack), Step(sheet.addDamage),
            Step(10 * PlayerCharacter.GetTotalAts(sheet)), Step(hp), Player.Skills);
        if (known.TryGetValue(key, out var result)) return result;

        var (best, level, exp, kills, guide) = (Data.BestStageIndex, Data.PlayerLevel, Data.PlayerExp, Data.StageKillCount, Data.TutorialClearCount);
        var missions = Data.repeatMissionList.Concat(Data.dayMissionDic.Values).Concat(Data.jarMissionDic.Values)
            .Select(mission => (mission, mission.count)).ToArray();
        var (row, passed) = (Data.TutorialIndex, Data.guidePassedList.ToArray());
        var items = Data.itemDictionary.ToDictionary(item => item.Key, item => item.Value.itemCount);
        (Data.StageIndex, Data.AutoStageIndex, Data.IsAutoSkill) = (stage, 0, true);
        Load.Show(Load.SceneName.Stage);
        result = Run(StageManager._stageManager!);

        (Data.BestStageIndex, Data.PlayerLevel, Data.PlayerExp) = (best, level, exp);
        (Data.StageKillCount, Data.TutorialClearCount) = (kills, guide);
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
        // the end of each wave, and the first blow at the boss
        Span<double> at = stackalloc double[3];
        bool boss = false, wins = false;
        double time = 0;
        for (; time < Limit; time += Frame)
        {
            world.Advance(Frame);
            if (campaign.player is { isAlive: false }) break;
            if (boss && !campaign.bossMode) { wins = campaign.Field.monsterList.Count == 0; break; }
            boss = campaign.bossMode;
            if (campaign.GameStep > 0 && at[0] == 0) at[0] = time;
            if (campaign.GameStep > 1 && at[1] == 0) at[1] = time;
            if (boss && at[2] == 0 && campaign.Field.monsterList is [var one, ..] && one.entityStat.currentHp < one.entityStat.DefMaxHp) at[2] = time;
        }
        if (at[2] == 0) at[2] = time; // the first blow felled him
        Fought.Add(new(Data.StageIndex, wins, at[0], at[1] - at[0], at[2] - at[1], time - at[2], new(campaign.Dealt)));
        return (time, wins);
    }
}
