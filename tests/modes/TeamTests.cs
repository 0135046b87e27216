using Single;
using Kind = Summon.Name;

namespace Tests.Modes;

public class TeamTests
{
    public static TheoryData<int> Teams => [.. Enumerable.Range(0, (Resource.Dragons.Count + 3) / 4)];

    /// <summary>Four at a time, grown up and beyond their limits, through stage after stage: what they brought along is gone when they rest.</summary>
    [Theory, MemberData(nameof(Teams))]
    public void A_team_leaves_nothing_behind(int number)
    {
        Kind[] team = [.. Resource.Dragons.Keys.Skip(4 * number).Take(4)];
        using var game = Play.New(seed: number, given: () =>
        {
            (Data.IsAutoSkill, Data.AutoStageIndex) = (true, 1);
            foreach (var kind in team) (Data.SummonDictionary[kind].level, Data.SummonDictionary[kind].limitBreak) = (4, Logic.GetSummonInfo(kind)!.isLimitBreak);
            var party = Data.PartyDictionary[Scene.Party.Game.Stage1];
            (party.summonList, party.leaderIndex) = ([.. team], team[0]);
        });
        game.Run(minutes: 3);
        Assert.Equal(team.Length, game.Stage.Figures.Children.Count(one => one is Summon));
        Assert.InRange(game.Stage.Figures.Children.Count(one => one is Double), 0, 20);
        Assert.InRange(game.Stage.Shots.Children.Count, 0, 300);

        Data.IsAutoSkill = false; // nobody casts any more
        game.Run(seconds: 8);
        Assert.DoesNotContain(game.Stage.Figures.Children, one => one is Double { Active: true });
        Assert.DoesNotContain(game.Stage.Shots.Children, one => one is BattleBullet { Active: true, isEnable: true } shot && team.Any(kind => Summon.GetName(kind) == shot.info.entityName));
        Assert.DoesNotContain(game.Told, fault => fault.Contains("Summon/"));
    }
}
