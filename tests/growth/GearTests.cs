using Single;
using Single.Manager;
using static Scene.Equipment;

namespace Tests.Growing;

/// <summary>Pieces are worn, forged, fused and given up, by clicks on the screen.</summary>
public class GearTests
{
    static Play Open(Menu tab, int piece, Action given) => Open(tab, piece, null, given);

    static Play Open(Menu tab, int piece, Tutorial.Mission? guide, Action given)
    {
        var game = Play.New(given: () =>
        {
            Data.TutorialIndex = guide is { } kind ? Tutorial.FirstOpenIndex(kind) : Logic.TutorialMissionList.Count;
            Data.StageIndex = 400;
            given();
            (infoMenu, selectIndex) = (tab, piece);
        });
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Equipment);
        return game.Run(seconds: .8);
    }

    static int[] Weapons => [.. Data.equipDictionary[Equip.Weapon].countList];
    static void Own(Equip slot, params (int Piece, int Spare)[] pieces) { foreach (var (piece, spare) in pieces) Data.equipDictionary[slot].countList[piece] = spare; }

    [Fact]
    public void The_best_pieces_are_put_on_with_one_press_and_strengthen_the_mage()
    {
        using var game = Open(Menu.Info, 0, () =>
        {
            Own(Equip.Weapon, (5, 0), (9, 0));
            Own(Equip.Hat, (BetterU, 0), (PieceU, 0));
            Data.equipDictionary[Equip.Hat].index = PieceU; // the other one is no better
        });
        double before = game.Mage.entityStat.DefAtk, worth = Worth();
        game.Click("Best");
        Assert.Equal((9, PieceU), (Data.equipDictionary[Equip.Weapon].index, Data.equipDictionary[Equip.Hat].index));
        Assert.True(game.Mage.entityStat.DefAtk > before);
        Assert.False(game.Find<Engine.Button>("Best")!.Enabled);
        string times = Word.GetColorString($"×{Tool.NumberToString((float)(Worth() / worth), -1)}", Resource.GetEnableColor(true));
        Assert.True(game.Says($"Attack {times}")); // the best weapon is many times as strong, and he knows it

        static double Worth() => Character.PlayerCharacter.GetTotalAtk(Logic.playerMainStat);
    }

    [Fact]
    public void While_the_guide_asks_for_it_the_best_can_always_be_put_on()
    {
        using var game = Open(Menu.Info, 0, Tutorial.Mission.SetEquip, () => { });
        Assert.True(game.Find<Engine.Button>("Best")!.Enabled);
        game.Click("Best");
        Assert.Equal(1, Tutorial.ClearCount);
    }

    [Theory, InlineData(7, 5, 1, 0), InlineData(7, 2, 0, 9), InlineData(0, 100, 1, 0)]
    public void Stones_buy_steps_up_to_the_next_level(int exp, int affordable, int levels, int rest)
    {
        using var game = Open(Menu.Upgrade, 0, () =>
        {
            Data.equipAddDictionary[Equip.Weapon].exp = exp;
            Item.SetItem(Item.Name.Stone, affordable * Logic.GetEquipCost(0));
        });
        game.Click("Upgrade");
        var weapon = Data.equipAddDictionary[Equip.Weapon];
        Assert.Equal((levels, rest), (weapon.level, weapon.exp));
        int bought = Math.Min(affordable, 10 - exp);
        Assert.Equal((affordable - bought) * Logic.GetEquipCost(0), Item.GetItemCount(Item.Name.Stone));
        Assert.Equal(levels > 0, game.Find("LevelUp") != null);
    }

    /// <summary>A night's stones are spent by quick clicks, or by one that lasts: no news of a level stands in the way.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Each_click_is_a_level_and_a_held_button_tells_of_all_at_once(bool held)
    {
        using var game = Open(Menu.Upgrade, 0, () => Item.SetItem(Item.Name.Stone, 1e9));
        var weapon = Data.equipAddDictionary[Equip.Weapon];
        if (!held)
        {
            for (int i = 0; i < 6; i++) game.Click("Upgrade").Run(seconds: .15);
            Assert.Equal(6, weapon.level);
        }
        else
        {
            game.World.Input.Move(game.Find("Upgrade")!.Heart);
            game.World.Input.Press();
            game.Run(seconds: 1);
            Assert.Null(game.Find("LevelUp"));
            game.World.Input.Release();
            game.Run(seconds: .1);
            Assert.InRange(weapon.level, 9, 12);
        }
        string told = $"{Word.GetLevel(held ? -1 : 4)} → {Word.GetColorString(Word.GetLevel(weapon.level - 1), Theme.Good)}";
        Assert.Contains(game.Find("LevelUp")!.Children, line => line is Label label && label.Text == told);
        game.Press(Key.Escape).Run(seconds: .2);
        Assert.Null(game.Find("LevelUp"));
        Assert.NotNull(game.Find("Upgrade")); // the screen itself stays
    }

    [Fact]
    public void News_of_a_level_is_not_taken_away_with_the_last()
    {
        using var game = Open(Menu.Upgrade, 0, () => Item.SetItem(Item.Name.Stone, 1e9));
        game.Click("Upgrade").Run(seconds: 1.73).Click("Upgrade").Run(seconds: .5);
        Assert.NotNull(game.Find("LevelUp"));
    }

    [Fact]
    public void Fusing_all_climbs_from_grade_to_grade_and_leaves_what_is_locked()
    {
        int step = 0;
        using var game = Open(Menu.Combine, 0, () =>
        {
            step = Logic.equipDictionary[Equip.Weapon][0].combineCount;
            Own(Equip.Weapon, (0, step * step + 1), (1, 0), (4, step * 2), (PieceL, 100));
            Data.equipDictionary[Equip.Weapon].lockList[4] = true;
        });
        game.Click("CombineAll").Run(seconds: .4).Click("Yes");
        var now = Weapons;
        // the first copy of a piece is the piece itself: of two made from a new kind, one is to spare
        Assert.Equal((1, 0, 0, step * 2, 100), (now[0], now[1], now[2], now[4], now[PieceL]));
        game.Run(seconds: 1);
        Assert.False(game.Find<Engine.Button>("CombineAll")!.Enabled); // nobody is asked about nothing
    }

    [Fact]
    public void So_many_are_fused_as_were_chosen_also_in_another_window()
    {
        int step = 0;
        using var game = Open(Menu.Combine, 0, () => Own(Equip.Weapon, (0, 9 * (step = Logic.equipDictionary[Equip.Weapon][0].combineCount)), (1, 0)));
        game.Click("More").Click("More").World.Screen = new(1280, 900);
        game.Run(seconds: .5).Click("Combine").Run(seconds: .5);
        Assert.Equal((6 * step, 3), (Weapons[0], Weapons[1]));
    }

    [Fact]
    public void The_last_piece_is_made_of_both_pieces_below_it_and_worn_at_once()
    {
        using var game = Open(Menu.Craft, PieceW, () =>
        {
            Data.equipAddDictionary[Equip.Armor].level = 70;
            Own(Equip.Weapon, (PieceU, 4), (BetterU, 5));
        });
        game.Click("Craft");
        Assert.Equal((0, 1, 0, PieceW), (Weapons[PieceU], Weapons[BetterU], Weapons[PieceW], Data.equipDictionary[Equip.Weapon].index));
        Assert.Equal(Menu.Info, infoMenu);
    }

    [Fact]
    public void The_last_piece_rises_for_its_price_and_no_further()
    {
        InfoData[] price = [];
        using var game = Open(Menu.Transcend, PieceW, () =>
        {
            foreach (var slot in Slots) Own(slot, (PieceW, 0));
            price = Logic.equipTranscendDictionary[Equip.Weapon][0].transcendCost;
            foreach (var one in price) Own(one.type, (one.index, one.count));
        });
        game.Click("Transcend").Run(seconds: .3).Click("Transcend");
        Assert.Equal(0, Data.equipAddDictionary[Equip.Weapon].transcend);
        Assert.All(price, one => Assert.Equal(0, GetCount(one.type, one.index)));
    }

    /// <summary>Each that stayed would go on moving, unseen, until the screen closes.</summary>
    [Fact]
    public void The_light_over_a_new_star_burns_once_and_is_gone()
    {
        Written.NeedsClips();
        using var game = Open(Menu.Transcend, PieceW, () =>
        {
            foreach (var slot in Slots) Own(slot, (PieceU, 99), (BetterU, 99), (PieceW, 9));
        });
        int Lights() => game.Find("Panel")!.Children.OfType<Controller.SkeletonControllerUI>().Count();
        game.Click("Transcend");
        Assert.Equal(1, Lights());
        game.Run(seconds: 2);
        Assert.Equal(0, Lights());
    }

    [Fact]
    public void From_a_hat_the_way_to_stars_leads_to_the_weapon()
    {
        using var game = Open(Menu.Info, PieceW, () =>
        {
            foreach (var slot in Slots) Own(slot, (PieceW, 0));
            foreach (var own in Data.equipDictionary.Values) own.index = PieceW;
        });
        Assert.True(Skill.SpecialSkill.IsOpenSkill(Skill.SpecialSkill.Name.BigBang, 0)); // it comes with the fourth of them
        game.Click("Hat").Run(seconds: .3);
        game.Click(game.Find("Menus")!.Front<Control>("1")!).Run(seconds: .3);
        Assert.True(game.Says("Only weapon and armor transcend."));
        Assert.Equal(Menu.Transcend, infoMenu);
    }

    /// <summary>The power goes so many frames after the click.</summary>
    [Theory, InlineData(0, false), InlineData(4, false), InlineData(6, false), InlineData(9, false), InlineData(120, true)]
    public void Price_and_goods_are_lost_together_or_not_at_all(int frames, bool kept)
    {
        const double much = 1e12;
        using var game = Open(Menu.Upgrade, 0, () =>
        {
            Data.equipAddDictionary[Equip.Weapon].level = 60;
            Item.SetItem(Item.Name.Stone, much);
        });
        TimeManager.ResetDelayTime(TimeManager.DelayType.LocalSave, 0); // as after a login
        game.Run(seconds: .9);
        game.Click("Upgrade");
        double cost = much - Item.GetItemCount(Item.Name.Stone);
        Assert.True(cost > 0);
        game.Run(seconds: frames / 60.0);
        if (kept) Data.Settle(); // in as many real seconds the disk has it
        game.Kill();
        bool lost = Data.equipAddDictionary[Equip.Weapon] is { level: 60, exp: 0 };
        Assert.Equal(lost, Item.GetItemCount(Item.Name.Stone) > much - cost / 2);
        Assert.False(kept && lost);
    }

    [Theory, InlineData(1, false, 5), InlineData(1, true, 0), InlineData(0, false, 0)]
    public void A_spare_piece_of_grade_U_breaks_into_five_unless_it_is_locked(int spare, bool locked, int got)
    {
        using var game = Open(Menu.Info, BetterU, () =>
        {
            Own(Equip.Weapon, (BetterU, spare), (PieceL, 0));
            Data.equipDictionary[Equip.Weapon].lockList[BetterU] = locked;
        });
        game.Click("Break").Run(seconds: .4);
        if (got > 0) game.Click("Yes");
        Assert.Equal((got > 0 ? spare - 1 : spare, got), (Weapons[BetterU], Weapons[PieceL]));
    }

    [Fact]
    public void Who_comes_to_forge_finds_the_worn_piece_instead_of_one_he_never_had()
    {
        using var game = Open(Menu.Upgrade, 9, () => Item.SetItem(Item.Name.Stone, 1e6));
        Assert.Equal((Menu.Upgrade, 0), (infoMenu, selectIndex));
        Assert.True(game.Find<Engine.Button>("Upgrade")!.Enabled);
    }

    [Theory, InlineData(true, 1), InlineData(false, 0)]
    public void A_testers_key_gives_nothing_into_a_real_adventure(bool practises, int got)
    {
        using var game = Open(Menu.Info, 0, () => Own(Equip.Weapon, (3, 0)));
        (Cloud.AdminIndex, Desk.Practice) = (1, practises);
        game.Press(Key.Q);
        Assert.Equal(got, Weapons[3]);
    }

    [Fact]
    public void No_place_in_the_chest_stays_empty_before_the_last_piece_is_made()
    {
        using var game = Open(Menu.Info, 0, () => Own(Equip.Armor, (PieceW, 0)));
        var first = game.Find($"{PieceU}")!.At;
        game.Click($"{Equip.Armor}").Run(seconds: .2);
        Assert.Equal((first, true), (game.Find($"{PieceW}")!.At, game.Find($"{PieceU}")!.X > first.X));
    }

    [Fact]
    public void A_price_is_paid_whole_or_not_at_all()
    {
        using var player = new OwnPlayer();
        Own(Equip.Hat, (3, 5), (4, 1));
        InfoData three = new(Equip.Hat, 3, 3), one = new(Equip.Hat, 4, 1);
        Assert.False(PayEquip(three, three)); // twice the same piece: six
        Assert.False(PayEquip(three, one, one));
        Data.equipDictionary[Equip.Hat].lockList[4] = true;
        Assert.False(PayEquip(three, one));
        Assert.Equal((5, 1), (GetCount(Equip.Hat, 3), GetCount(Equip.Hat, 4)));
        Data.equipDictionary[Equip.Hat].lockList[4] = false;
        Assert.True(PayEquip(three, one));
        Assert.Equal((2, 0), (GetCount(Equip.Hat, 3), GetCount(Equip.Hat, 4)));
    }
}
