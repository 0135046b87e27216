using System.Numerics;
using System.Runtime.CompilerServices;
using Single;
using Single.Manager;

namespace Tests.Battle;

/// <summary>What ends with a fight, and what must not be lost with it.</summary>
public class EndingTests
{
    [Fact]
    public void A_standing_trait_outlives_every_reset_of_the_mages_buffs()
    {
        using var game = Play.New(given: () => Data.SkillPassiveDictionary[Skill.PassiveSkill.Name.NormalDamage] = 0).Run(seconds: 1);
        float bonus = game.Mage.entityStat.currentNormalAttackDamage;
        Assert.True(bonus > 0);
        for (int i = 0; i < 3; i++) game.Mage.ResetState(true);
        Assert.Equal(bonus, game.Mage.entityStat.currentNormalAttackDamage);
    }

    [Fact]
    public void What_lies_on_the_ground_is_the_players_even_when_the_window_closes()
    {
        using var game = Play.New(seed: 2);
        game.Until(() => game.Stage.Field.dropList.Count > 20);
        double gold = Item.GetItemCount(Item.Name.Gold);
        int coins = game.Stage.Field.dropList.Count;
        App.World.End();
        Data.Forget();
        Data.InitLocalData();
        Data.LoadData(null);
        Assert.InRange(Item.GetItemCount(Item.Name.Gold) - gold, 1, coins * 10);
    }

    /// <summary>In fewer pieces than one might, when there is less than one for each; and what somebody adds lies beside them.</summary>
    [Theory]
    [InlineData(Drop.DropName.Exp, 100, 4, 100)]
    [InlineData(Drop.DropName.Exp, 3, 10, 3)]
    [InlineData(Drop.DropName.Gold, 50, 5, 75)]
    [InlineData(Drop.DropName.Stone, 50, 5, 60)]
    [InlineData(Drop.DropName.HighEquipTicket, 1, 1, 2)] // one of these two seeds brings another, a whole one
    [InlineData(Drop.DropName.HighEquipTicket, 1, 1, 1, 3)]
    [InlineData(Drop.DropName.Gold, .5, 5, 0)]
    public void What_falls_out_in_pieces_is_all_that_one_had(Drop.DropName drop, double had, int pieces, double lies, int seed = 1)
    {
        using var player = new OwnPlayer();
        using var arena = new Arena(seed);
        var foe = arena.Add(Resource.GetMonsterObject("Nature_HatRabbit"));
        foe.InitMonster(Logic.monsterSpawnInfoList["Nature_HatRabbit"]);
        foe.SetMonster(arena.Field, new(100, 1), false, true);
        (foe.entityStat.currentAddGoldPer, foe.entityStat.currentAddStonePer, foe.entityStat.currentAddHighEquipTicketPer) = (50, 20, 50);
        foe.SetDropItem(drop, had, pieces, .3f, 2, 5);
        foe.EntityKill(arena.Mage);
        Assert.Equal(lies, Drop.Lying(drop), 3);
    }

    [Fact]
    public void What_lies_on_the_ground_survives_a_kill_and_is_paid_once()
    {
        using var game = Play.New();
        game.Until(() => game.Stage.Field.dropList.Count > 20);
        double coins = Drop.Lying(Drop.DropName.Gold), exp = Drop.Lying(Drop.DropName.Exp);
        Assert.True(coins > 0 && exp > 0);
        var (gold, before) = (Item.GetItemCount(Item.Name.Gold), Data.PlayerExp + 1e9 * Data.PlayerLevel);
        Data.SaveLocalData();
        Data.Settle();
        for (int login = 0; login < 3; login++)
        {
            Data.Forget(); // nobody had time to gather anything
            Data.InitLocalData();
            Data.ActivateData();
            Assert.InRange(Item.GetItemCount(Item.Name.Gold) - gold, Math.Floor(coins), coins * 2);
            Assert.True(Data.PlayerExp + 1e9 * Data.PlayerLevel > before);
            foreach (var drop in game.Stage.DropManager.Objects) drop.Worth = default;
            Data.SaveLocalData();
            Data.Settle();
        }
    }

    [Fact]
    public void A_reward_is_booked_once_also_when_nobody_is_left_to_gather_it()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        var (field, far, got) = (game.Stage.Field, new Vector3(40, 0, 0), 0);
        Drop.SetObject(field, Drop.DropName.Gold, far, far, .1f, 1, () => got++, false);
        game.Run(seconds: .2);
        var (drop, pet) = (field.dropList[0], game.Stage.GetPet(BossPet.Name.Yeti, BossPet.Skin.None));
        drop.SetSweep(pet, pet.Trans, 1, 0);
        game.Run(seconds: .2);
        Assert.Equal(0, got); // on its way
        pet.DestroyEntity();
        game.Run(seconds: .1);
        Assert.Equal((1, 0), (got, field.dropList.Count));
        Drop.DestroyObject();
        Assert.Equal(1, got);
    }

    [Fact]
    public void What_a_fallen_mage_had_planned_does_not_wait_for_his_next_fight()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        bool done = false;
        game.Mage.SetDelayAction(.5f, () => done = true);
        game.Mage.isAlive = false;
        game.Run(seconds: .6);
        Assert.True(done);
    }

    [Fact]
    public void A_buffs_picture_goes_even_when_it_ends_in_one_long_step()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        Effect.SetEntityBuff(BuffEffect.Name.Reverse, game.Mage, default, .5f);
        var picture = game.Stage.EffectManager.FindBuff(BuffEffect.Name.Reverse, game.Mage.Trans)!;
        Assert.True(picture.Nearer >= game.Mage.Nearer); // not behind her
        global::GameManager.SetGameSpeed(100);
        game.Run(seconds: .1);
        Assert.Equal((null, false), (game.Stage.EffectManager.FindBuff(BuffEffect.Name.Reverse, game.Mage.Trans), picture.Active));
    }

    [Fact]
    public void A_fight_is_left_once_and_nothing_of_it_acts_later()
    {
        using var game = Play.New().Run(seconds: 2);
        bool late = false;
        global::GameManager.SetDelayAction(1.5f, () => late = true);
        var pictures = new HashSet<Node>();

        global::GameManager.MoveScene(Load.SceneName.Stage);
        global::GameManager.MoveScene(Load.SceneName.Stage);
        global::GameManager.ExitStage();
        var first = game.Stage;
        for (int i = 0; i < 180; i++)
        {
            game.Run(seconds: 1 / 60.0);
            pictures.UnionWith(App.Scenes.Children.OfType<global::Scene.Loading>());
        }

        Assert.NotSame(first, game.Stage);
        Assert.Equal((true, false), (first.Destroyed, late));
        Assert.Single(pictures); // one move
    }

    [Fact]
    public void A_past_fight_is_forgotten()
    {
        using var game = Play.New().Run(seconds: 3);
        var before = Mage();
        global::GameManager.MoveScene(Load.SceneName.Stage);
        game.Run(seconds: 3);
        GC.Collect();
        Assert.False(before.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Mage() => new(game.Mage);
    }

    [Fact]
    public void The_clock_ends_a_boss_fight_only_while_he_stands()
    {
        using var game = Play.New(seed: 7, given: () => (Data.StageIndex, Data.BestStageIndex, global::GameManager.IsPlayerNoDie) = (3, 2, true));
        game.ToBoss();
        game.Mage.entityStat.DefAtk = 0;
        game.Mage.UpdateStat();
        game.Until(() => game.Stage.GameTime < .1, atMost: 40);
        game.Monsters[0].EntityKill(game.Mage); // in the last moment
        game.Run(seconds: 2);
        Assert.Equal(3, Data.BestStageIndex);
    }

    /// <summary>As soon as he is dead, whatever the player does next, and he gets as much as whoever stays.</summary>
    [Theory]
    [InlineData("stays")]
    [InlineData("goes to another fight")]
    [InlineData("goes to another stage")]
    [InlineData("quits")]
    public void A_boss_who_has_fallen_is_beaten_and_pays(string next)
    {
        using var game = Play.New(seed: 7, given: () => (Data.StageIndex, Data.BestStageIndex) = (20, 19));
        game.ToBoss();
        Drop.DestroyObject();
        double gold = Item.GetItemCount(Item.Name.Gold);
        game.Monsters[0].EntityKill(game.Mage);
        game.Run(seconds: .1);
        switch (next)
        {
            case "stays": game.Until(() => Item.GetItemCount(Item.Name.Gold) > gold, atMost: 5); Drop.DestroyObject(); break;
            case "goes to another fight": Load.MoveGame(global::GameManager.Game.Tower); game.Run(seconds: 2); break;
            case "goes to another stage": Data.StageIndex = 3; Load.MoveGame(global::GameManager.Game.Stage); game.Run(seconds: 2); break;
            default:
                App.World.End();
                Data.Forget();
                Data.InitLocalData();
                Data.LoadData(null);
                break;
        }
        Assert.Equal(20, Data.BestStageIndex);
        Assert.Equal(Logic.GetLastGold(100 * global::GameManager.GetStageInfo(20).gold), Item.GetItemCount(Item.Name.Gold) - gold, 3);
    }

    [Fact]
    public void A_boss_lies_there_before_his_gold_comes_out_and_the_way_goes_on()
    {
        using var game = Play.New(seed: 7);
        game.ToBoss();
        var (field, gold) = (game.Stage.Field, Item.GetItemCount(Item.Name.Gold));
        int lies = field.dropList.Count;
        game.Monsters[0].EntityKill(game.Mage);
        game.Run(seconds: .6);
        Assert.InRange(field.dropList.Count, 0, lies); // only what the waves had is swept up
        game.Until(() => lies + 50 < (lies = field.dropList.Count), atMost: 1);
        Assert.True(field.IsBattle);
        game.Run(seconds: 3);
        Assert.True(Item.GetItemCount(Item.Name.Gold) > gold);
    }
}
