using Single;
using Dragon = Summon.Name;

namespace Tests.Modes;

/// <summary>An hour of a mage who has learned everything, with four dragons that bring others along.</summary>
public class TeamTests
{
    static readonly Dragon[] team = [Dragon.Water_Reindeer, Dragon.Water_Squirrel, Dragon.Dark_Warrior, Dragon.Fire_Fox];

    [Fact]
    public void An_hour_repeats_at_any_frame_rate_and_leaves_nothing_hanging() => Assert.Equal(Hour(30), Hour(144));

    static string Hour(int frames)
    {
        using var game = Play.New(seed: 3, frame: 1.0 / frames, given: Learn);
        Go(20);
        long early = GC.GetTotalMemory(true);
        Go(40);
        Assert.InRange(GC.GetTotalMemory(true) - early, long.MinValue, 8 << 20);
        Assert.Empty(game.Told);
        string end = $"{Data.BestStageIndex} {Data.StageKillCount} {Data.PlayerExp:R} {game.Mage.Position} {game.Mage.entityStat.currentHp:R}";

        game.Until(() => !game.Stage.Figures.Children.OfType<Double>().Any(one => one.Active), atMost: 60); // between two casts nobody is left
        Assert.InRange(game.Stage.Shots.Children.Count(shot => shot.Active), 0, 60); // a few of each cast would be thousands by now
        return end;

        void Go(int minutes)
        {
            for (int i = 0; i < minutes * 6; i++)
            {
                if (Data.AutoStageIndex == 0) Data.AutoStageIndex = 1;
                game.Run(seconds: 10);
            }
        }
    }

    static void Learn()
    {
        (Data.StageIndex, Data.BestStageIndex) = (150, 149);
        (Data.PlayerLevel, Data.IsAutoSkill) = (200, true);
        foreach (var piece in Data.equipAddDictionary.Values) piece.level = 200;
        Data.SkillActiveDictionary[Skill.ActiveSkill.Name.Fire] = 9;
        foreach (var skill in Data.SkillSpecialDictionary.Keys) Data.SkillSpecialDictionary[skill] = 6;
        foreach (var skill in Data.SkillPassiveDictionary.Keys) Data.SkillPassiveDictionary[skill] = 3;
        foreach (var dragon in team) (Data.SummonDictionary[dragon].count, Data.SummonDictionary[dragon].level) = (0, 4);
        var party = Scene.Party.GetPartyInfo(global::GameManager.Game.Stage);
        (party.activeSkill, party.leaderIndex, party.summonList) = (Skill.ActiveSkill.Name.Fire, team[0], [.. team]);
    }
}
