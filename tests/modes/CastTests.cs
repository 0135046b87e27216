using Single;

namespace Tests.Modes;

public class CastTests
{
    /// <summary>One after the other stands before the mage, with nothing but its own way to fight.</summary>
    [Fact]
    public void Whoever_is_in_the_tables_strikes()
    {
        using var game = Play.New(frame: .02);
        game.Run(seconds: 1);
        var (stage, weak) = (game.Stage, new List<string>());
        foreach (var (key, row) in Logic.monsterSpawnInfoList)
        {
            if (row.defAtkRate == 0) continue; // a target
            stage.SetMonsterPrefab(key);
            foreach (var foe in game.Monsters.ToArray()) foe.EntityDestroy();
            (game.Mage.entityStat.DefMaxHp, game.Mage.entityStat.DefAtk) = (1e12, 0);
            game.Mage.ResetState(true);
            stage.SetMonster(stage.SpawnMonster(key, game.Mage.Position + 6 * System.Numerics.Vector3.UnitX), new(1e12, 100), stage.Field, true);
            game.Run(seconds: 12);
            double lost = 1e12 - game.Mage.entityStat.currentHp;
            if (lost < 100) weak.Add($"{key} {lost}");
        }
        Assert.Empty(weak);
    }

    /// <summary>The people of each place come, fight, fall, and its last boss with them.</summary>
    [Fact]
    public void Every_place_can_be_played()
    {
        var chapters = Logic.chapterInfoList.Where(chapter => (chapter.maxStage + 1) % global::Game.StageManager.StagesToFinalBoss == 0).DistinctBy(chapter => chapter.Place).ToArray();
        Assert.Equal(9, chapters.Length);
        foreach (int last in chapters.Select(chapter => chapter.maxStage))
        {
            using var game = Play.New(seed: last, given: () => (Data.StageIndex, Data.BestStageIndex, global::GameManager.IsPlayerNoDie) = (last, last - 1, true));
            game.Run(seconds: 3);
            game.Until(() => Strikes(1) && game.Stage.bossMode, atMost: 200);
            game.Until(() => Strikes(1 / 25.0) && Data.BestStageIndex == last, atMost: 60); // the boss shall show his skill

            bool Strikes(double share)
            {
                if (game.Monsters.Count == 0) return true;
                game.Mage.entityStat.DefAtk = game.Monsters.Max(m => m.entityStat.DefMaxHp) * share;
                game.Mage.UpdateStat();
                return true;
            }
        }
    }
}
