using Scene;
using Single;
using Single.Manager;

namespace Tests.Live;

public class JarTests
{
    [Fact]
    public void Three_missions_open_the_next_stage_and_the_last_one_ends_the_free_series()
    {
        using var game = Play.New(given: () => Data.TutorialIndex = Logic.TutorialMissionList.Count);
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Jar);
        game.Run(seconds: .8).Click("Start").Run(seconds: .3);
        Assert.Equal((true, 0), (Data.JarFree, Data.JarIndex));

        double gems = Item.GetItemCount(Item.Name.Dia);
        var stage = Logic.jarFreeInfo[0];
        foreach (var (i, mission) in Jar.MissionList.Index()) Data.jarMissionDic[mission].count = stage.missionCount[i] - 1;
        Assert.False(Jar.GetMissionReward(Mission.Name.Kill)); // one is missing
        Mission.AddCount(Mission.Name.Kill, 1);
        Assert.True(Jar.GetMissionReward(Mission.Name.Kill));
        Assert.False(Jar.GetMissionReward(Mission.Name.Kill));
        Assert.Equal(gems + Jar.GetMissionDiaCount(true), Item.GetItemCount(Item.Name.Dia));

        Data.JarIndex = Jar.GetJarMaxCount(true) - 1;
        foreach (var own in Data.jarMissionDic.Values) (own.count, own.clearCount) = (7, 1);
        Jar.GetEndReward();
        Assert.Equal((false, -1, 0), (Data.JarFree, Data.JarIndex, Jar.ClearCount));
        Assert.All(Data.jarMissionDic.Values, own => Assert.Equal(0, own.count));
    }

    /// <summary>Whenever in the second, after which the screen looks anew, he claims it.</summary>
    [Theory, InlineData(.5), InlineData(.7), InlineData(.9)]
    public void The_jar_stays_awake_until_the_prize_is_out(double wait)
    {
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.JarFree, Data.JarIndex) = (Logic.TutorialMissionList.Count, true, 2));
        void Clear() { foreach (var own in Data.jarMissionDic.Values) own.clearCount = 1; }
        Clear();
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Jar);
        game.Run(seconds: wait).Click("Claim");
        var jar = game.World.Root.Front<Jar>("")!.Front<Controller.SkeletonControllerUI>("")!;
        for (int i = 0; i < 5; i++)
        {
            game.Run(seconds: .08);
            Assert.Equal("Idle3", jar.AnimationName);
        }
        game.Run(seconds: 1).Press(Key.Escape).Run(seconds: 1);
        Clear();
        Assert.True(game.Run(seconds: 1.1).Find<Button>("Claim")!.Enabled); // the next stage is up to date again
    }

    [Fact]
    public void Whoever_claims_by_key_goes_on_with_the_next_claim()
    {
        using var game = Play.New(given: () => Data.TutorialIndex = Logic.TutorialMissionList.Count);
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Jar);
        game.Run(seconds: .8).Click("Start").Run(seconds: .3);
        foreach (var (i, mission) in Jar.MissionList.Index()) Data.jarMissionDic[mission].count = Logic.jarFreeInfo[0].missionCount[i];
        Load.UpdateLastScene();
        game.World.Keys.Return(game.Find("Claim")!, shows: true);
        for (int i = 0; i < 2 * Jar.MissionList.Count; i++) game.Run(seconds: 1).Press(Key.Enter); // each claim, and what was in it
        Assert.Equal(Jar.MissionList.Count, Jar.ClearCount);
    }
}
