using Single;
using Single.Manager;
using Wire;

namespace Tests.Online;

public sealed class RankTests
{
    /// <summary>Somebody else's entry may hold anything; and the daily gems need no server.</summary>
    [Fact]
    public void Two_players_meet_in_the_ranking_and_the_gems_stay_when_it_goes()
    {
        using var company = new Company();
        var game = company.Game;
        var (broken, odd) = (new Friend(company.Server).SignIn(), new Friend(company.Server).SignIn());
        broken.Ask<Score, Done>(new("stage", 900, "{not a card"));
        odd.Ask<Score, Done>(new("stage", 5, Scene.Rank.ToStringRankData(Scene.Rank.GetRankData() with
        {
            Costume = (Scene.Mage.Skin)77, Weapon = new(-4, 1 << 30, 900), ActiveSkill = new((Skill.ActiveSkill.Name)50, 7),
            SummonList = [new((Summon.Name)999, 1, true), new(Logic.summonNameList[0], 500, true)],
        })));
        (Data.RankReward, Data.RankRewardStage) = (false, 198);

        CanvasUI.AddScene(Single.Manager.Load.SceneName.Rank);
        company.Wait(() => RankManager.stageRankList.Count == 3);
        Assert.Equal((2, 460), (RankManager.myStageRank.Rank, RankManager.myStageRank.Score));
        var strange = RankManager.stageRankList[2].Data;
        Assert.Equal((Scene.Mage.Skin.Costume1, 0, Summon.Name.None, Logic.summonNameList[0]), (strange.Costume, strange.Weapon.Index, strange.SummonList[0].Name, strange.SummonList[1].Name));
        game.Run(seconds: .5);
        Assert.False(game.Find("Silent") is { Active: true });

        company.Server.Kill();
        Service.IsConnected = false;
        company.Wait(() => game.Find("Silent") is { Active: true });
        double before = Item.GetItemCount(Item.Name.Dia);
        game.Click("Daily").Run(seconds: .5).Click("Yes").Run(seconds: .5);
        Assert.Equal((before + 40, true), (Item.GetItemCount(Item.Name.Dia), Data.RankReward));
        Assert.Empty(game.Told);
    }

    /// <summary>The window lies open meanwhile. It comes anew once, and can be closed.</summary>
    [Fact]
    public void After_midnight_the_daily_gems_are_those_of_the_new_day()
    {
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.StageIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, 461, 460));
        (Data.RankReward, Data.RankRewardStage) = (true, 198);
        TimeManager.ActiveTime();
        CanvasUI.AddScene(Single.Manager.Load.SceneName.Rank);
        game.Run(seconds: 1).Click("Daily").Run(seconds: .5);
        var yesterday = game.Find("Reward")!;
        game.Sleep(TimeSpan.FromDays(1)).Run(seconds: 3);
        Assert.True(yesterday.Destroyed);
        Assert.Contains(Game.StageManager.GetStageNameTitle(460), Eye.Texts(game.Find("Reward")!));
        game.Click("Close").Run(seconds: 2);
        Assert.Null(game.Find("Reward"));
    }

    [Fact]
    public void The_booth_shows_who_else_was_there()
    {
        using var company = new Company();
        var game = company.Game;
        new Friend(company.Server).SignIn().Ask<Score, Done>(new("proof", Logic.contentsProofInfoList.Length, "{}")); // nothing was left of the ghost
        (Data.StageIndex, Data.BestStageIndex, Data.ProofBestStep) = (1000, 999, 21);
        Scene.Battle.battleMenu = Scene.Battle.Menu.Proof;
        CanvasUI.AddScene(Single.Manager.Load.SceneName.Contents);
        company.WaitFor("Records");
        Assert.Equal((2, 21, 2), (RankManager.myProofRank.Rank, RankManager.myProofRank.Score, RankManager.proofRankList.Count));
        game.Run(seconds: .5);
        Assert.NotNull(game.Find("Ranking"));
        game.Click("Records").Run(seconds: .5).Click("Claim").Run(seconds: .5);
        Assert.Equal([], game.Told);
    }

    /// <summary>As in the booth: the best, whom he beats next, and he himself.</summary>
    [Fact]
    public void Whoever_climbs_sees_the_three_best_and_the_next_to_be_beaten()
    {
        using var company = new Company();
        for (int score = 10; score <= 80; score += 10) new Friend(company.Server).SignIn().Ask<Score, Done>(new("proof", score, "{}"));
        RankManager.GetProofRank(false, null);
        company.Wait(() => RankManager.proofRankList.Count == 8);
        var strip = GameManager.Now!.safeArea.Add(new Game.ProofRankUI(new(0, 0, 490, 0)));
        // the last two come while he is still climbing
        foreach (var (scores, seen) in new (int[], string)[] { ([0], "1 2 3 6 7 8 9"), ([10], "1 2 3 6 7 8 9"), ([21], "1 2 3 4 5 6 7"), ([31, 71], "1 2 3 4 5 6 7") })
        {
            foreach (int score in scores) { strip.SetScore(score); company.Game.Run(seconds: .1); }
            company.Game.Run(seconds: 1);
            Label[] labels = [.. Labels(strip)];
            Assert.Equal(seen, string.Join(" ", labels.Where((_, i) => i % 3 == 0).OrderBy(rank => rank.Heart.Y).Select(rank => rank.Text)));
            Assert.Contains(labels, one => one.Text == $"{scores[^1]}");
        }

        static IEnumerable<Label> Labels(Node at) => !at.Active ? [] : at is Label label ? [label] : at.Children.SelectMany(Labels);
    }
}
