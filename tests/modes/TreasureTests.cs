using Single;
using Single.Manager;
using Mode = GameManager.Game;
using Fight = GameManager;

namespace Tests.Modes;

/// <summary>A hunt costs its maps when it ends, not when it begins.</summary>
public class TreasureTests
{
    static Play Hunt()
    {
        var game = Play.New(given: () =>
        {
            (Data.StageIndex, Data.BestStageIndex) = (400, 399);
            Item.AddItem(Item.Name.TreasureMap, 3);
            global::Game.TreasureManager.TicketCount = 1;
        }, frame: .02);
        Load.MoveGame(Mode.Treasure);
        return game.Until(() => Fight.GameType == Mode.Treasure && Fight.Now!.Field.IsBattle, atMost: 30);
    }

    static (double, bool) Owned => (Item.GetItemCount(Item.Name.TreasureMap), Item.GetItemCount(Item.Name.Gold) > 0);

    [Theory]
    [InlineData(0, false)] // nobody has fallen yet
    [InlineData(1, true)]
    [InlineData(100, true)]
    [InlineData(100, true, true)] // while the last foe falls nobody asks whether he wants to lose it all
    public void Whoever_falls_or_gets_through_is_paid_and_has_used_his_map(int waves, bool gold, bool leaves = false)
    {
        using var game = Hunt();
        Fight.Now!.player!.AddState(new Skill.Invincible(-1, true));
        int done = 0;
        game.Until(() =>
        {
            if (done < waves && Fight.Now is { Field.monsterList.Count: > 0 } fight)
            {
                foreach (var foe in fight.Field.monsterList.ToArray()) foe.EntityKill(fight.player);
                done++;
            }
            return done == waves;
        }, atMost: 400);
        if (waves < 100) Fight.Now!.player!.EntityKill(null);
        if (leaves) game.Click("Leave");
        game.Until(() => Owned.Item1 < 3, atMost: 3);
        Assert.Equal((2, gold), Owned);
        bool tells = false; // by how many levels the mage has risen
        game.Until(() =>
        {
            tells |= game.Find("Risen") is { } risen && Eye.Texts(risen).Contains($"{Word.GetLevel(0)} → {Word.GetLevel(Data.PlayerLevel)}");
            return Fight.IsStage;
        }, atMost: 20);
        Assert.Equal(gold, tells);
        Assert.Equal(2, Owned.Item1);
        Assert.Equal([], game.Told);
    }

    [Fact]
    public void Whoever_leaves_keeps_his_map_and_gets_nothing()
    {
        using var game = Hunt();
        foreach (var foe in Fight.Now!.Field.monsterList.ToArray()) foe.EntityKill(Fight.Now.player);
        game.Run(seconds: 1).Click("Leave").Run(seconds: 1).Click("Yes");
        game.Until(() => Fight.IsStage, atMost: 10);
        Assert.Equal((3, false), Owned);
    }

    [Fact]
    public void Fifty_hunts_leave_nothing_behind()
    {
        using var game = Hunt();
        RunTests.Fifty(game, Mode.Treasure, _ =>
        {
            foreach (var foe in Fight.Now!.Field.monsterList.ToArray()) foe.EntityKill(Fight.Now.player);
            game.Run(seconds: 1);
            Fight.Now.player!.EntityKill(null);
        }, () => Item.AddItem(Item.Name.TreasureMap, 1));
        Assert.Equal(2, Owned.Item1);
    }
}
