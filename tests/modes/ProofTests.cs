using Single;
using Single.Manager;
using Mode = GameManager.Game;
using Fight = GameManager;
using Rules = Scene.Battle;

namespace Tests.Modes;

/// <summary>The ghost's booth: a score is a win, and only a win costs the ticket.</summary>
public class ProofTests
{
    static Play Enter()
    {
        var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex) = (1000, 999), frame: .02);
        Load.MoveGame(Mode.Proof);
        return game.Until(() => Fight.GameType == Mode.Proof && Fight.Now!.Field.IsBattle, atMost: 30);
    }

    [Theory]
    [InlineData(1e-9, false)] // he is tickled
    [InlineData(1e3, true)]
    [InlineData(1e300, true)] // nothing is left of the ghost
    public void Fifty_seconds_count_and_only_a_score_takes_the_ticket(double force, bool scores)
    {
        using var game = Enter();
        var proof = (global::Game.ProofManager)Fight.Now!;
        proof.player!.entityStat.DefAtk = force * Fight.GetMonsterStat(Logic.contentsProofInfoList[0].stage).defMaxHp;
        proof.player.UpdateStat();
        game.Until(() => Fight.IsStage, atMost: 70);
        Assert.Equal(scores, proof.gameScore > 0);
        Assert.Equal((proof.gameScore, scores ? 0 : 1), (Data.ProofBestStep, Rules.GetTicketCount(Mode.Proof)));
        if (force > 1e200) Assert.Equal(Logic.contentsProofInfoList.Length, proof.gameScore);
        Assert.Equal([], game.Told);
    }

    [Fact]
    public void Fifty_visits_leave_nothing_behind()
    {
        using var game = Enter();
        bool leaves = false;
        RunTests.Fifty(game, Mode.Proof, run =>
        {
            if (leaves = run % 5 == 0) { game.Click("Leave"); return; }
            Fight.Now!.player!.entityStat.DefAtk = 1e300;
            Fight.Now.player.UpdateStat();
        }, () =>
        {
            Assert.Equal(leaves ? 1 : 0, Rules.GetTicketCount(Mode.Proof));
            Rules.SetTicket(Mode.Proof, 1);
        });
    }

    /// <summary>Nobody else tells that gems wait there, and the ticket comes back within minutes.</summary>
    [Fact]
    public void The_booth_calls_when_its_next_record_is_no_harder_than_the_campaign_until_it_was_tried()
    {
        using var player = new OwnPlayer();
        int needed = Logic.contentsProofInfoList[Logic.contentsProofRecordInfoList[2].score - 1].stage;
        (Data.TutorialIndex, Data.ProofRewardIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, 1, needed - 1);
        Assert.False(RedDot.RedDotCheck(RedDot.Type.Contents_Proof));
        Data.BestStageIndex = needed;
        Assert.True(RedDot.RedDotCheck(RedDot.Type.Contents_Proof));
        Rules.Try(Mode.Proof);
        Assert.False(RedDot.RedDotCheck(RedDot.Type.Contents_Proof));
        Data.PlayerLevel += 10;
        Assert.True(RedDot.RedDotCheck(RedDot.Type.Contents_Proof));
        Rules.UseTicket(Mode.Proof, 1);
        Assert.False(RedDot.RedDotCheck(RedDot.Type.Contents_Proof));
        player.Now += Rules.GetTicketTime();
        Assert.True(RedDot.RedDotCheck(RedDot.Type.Contents_Proof));
    }

    [Fact]
    public void A_record_that_is_just_reached_can_be_claimed_once()
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex, Data.ProofBestStep) = (1000, 999, Logic.contentsProofRecordInfoList[1].score));
        game.Run(seconds: .5);
        Assert.True(global::Game.ProofManager.IsOnReward());
        Rules.battleMenu = Rules.Menu.Proof;
        CanvasUI.AddScene(Load.SceneName.Contents);
        double gems = Item.GetItemCount(Item.Name.Dia);
        game.Run(seconds: 1).Click("Claim").Run(seconds: .5);
        Assert.Equal((1, gems + Logic.contentsProofRecordInfoList[..2].Sum(row => row.dia)), (Data.ProofRewardIndex, Item.GetItemCount(Item.Name.Dia)));
        game.Press(Key.Escape).Run(seconds: .5);
        Assert.Null(game.Find("Claim"));
    }
}
