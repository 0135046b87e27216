using Single;

namespace Tests.Modes;

public class CampaignTests
{
    [Fact]
    public void A_new_player_clears_the_first_stage_within_a_minute()
    {
        using var game = Play.New(seed: 7);
        game.Until(() => Data.BestStageIndex >= 0, atMost: 75);
        Assert.True(game.Mage.isAlive);
    }

    [Fact]
    public void The_same_seed_is_the_same_fight_at_any_frame_rate()
    {
        string Fight(double frame)
        {
            using var game = Play.New(seed: 3, frame: frame);
            game.Run(seconds: 90);
            var hp = game.Monsters.Select(m => m.entityStat.currentHp).Append(game.Mage.entityStat.currentHp);
            return $"{Item.GetItemCount(Item.Name.Gold)} {Data.PlayerExp:R} {game.Mage.Position} {string.Join(' ', hp.Select(h => h.ToString("R")))}";
        }
        string slow = Fight(1 / 30.0);
        Assert.Equal(slow, Fight(1 / 300.0));
        Assert.Equal(slow, Fight(1 / 30.0));
    }

    [Fact]
    public void A_lost_boss_sends_the_campaign_back_once()
    {
        using var game = Play.New(seed: 7, given: () => (Data.StageIndex, Data.BestStageIndex) = (12, 11));
        game.Run(seconds: 3);
        global::GameManager.FailStage();
        game.Mage.EntityKill(null); // and in the same moment the mage falls too
        game.Run(seconds: 6);
        Assert.Equal((11, 0, true), (Data.StageIndex, Data.AutoStageIndex, game.Mage.isAlive));
        Assert.InRange(game.Monsters.Count, 1, 60); // one wave, not two
    }
}
