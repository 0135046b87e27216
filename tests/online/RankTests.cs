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
}
