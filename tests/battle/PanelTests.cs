using System.Numerics;
using Controller;
using Single;

namespace Tests.Battle;

/// <summary>The fixed panels of a fight, as a player uses them.</summary>
public class PanelTests
{
    [Theory]
    [InlineData(0, 18, 0, 0)] // so little leaves him standing
    [InlineData(0, -60, 0, 1)] // up is away from the viewer
    [InlineData(250, 0, 1, 0)]
    [InlineData(-30, 40, -.6, -.8)]
    public void The_stick_leads_the_mage(float x, float y, double right, double away)
    {
        using var game = Play.New();
        game.Run(seconds: .5);
        var (from, unit) = (new Vector2(600, 700), Canvas.Fit(Canvas.View(game.World.Screen)));
        game.World.Input.Move(from);
        game.World.Input.Press();
        game.World.Input.Move(from + new Vector2(x, y) * unit);
        Assert.Equal((right, away), (Math.Round(StickController.controlDir.X, 3), Math.Round(StickController.controlDir.Z, 3)));
        Assert.Equal(game.Mage.controlDir, StickController.controlDir);
        game.World.Input.Release();
        Assert.Equal(Vector3.Zero, game.Mage.controlDir);
    }

    /// <summary>Between two groups of a raid he is led by nobody. A finger may leave meanwhile.</summary>
    [Fact]
    public void A_stick_that_is_taken_away_leads_nowhere()
    {
        using var game = Play.New();
        game.Run(seconds: .5);
        game.World.Input.Move(new(600, 700));
        game.World.Input.Press();
        game.World.Input.Move(new(900, 700));
        Assert.NotEqual(Vector3.Zero, game.Mage.controlDir);
        GameManager.SetPlayerControlMode(false, true);
        Assert.Equal(Vector3.Zero, game.Mage.controlDir);
        game.World.Input.Release();
        GameManager.SetPlayerControlMode(true, true);
        game.Run(seconds: .2);
        Assert.Equal(Vector3.Zero, game.Mage.controlDir);
    }

    [Fact]
    public void The_best_is_gold_and_the_first_of_equals()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        DamageRank.StartPanel(game.Mage, ["CharacterEntity", "Fire_Fox", "Water_Bird"]);
        DamageRank.UpdatePanel([5, 9, 9]); // kept until somebody looks
        game.Click("Damage");
        var rows = game.Stage.safeArea.Children.OfType<DamageRank>().Single().Rows.ToArray();
        Assert.Equal([("5", false), ("9", true), ("9", false)], rows.Select(row => (row.Value, row.IsBest)));
        game.Run(seconds: .6);
        Assert.Equal([5 / 9f, 1, 1], rows.Select(row => row.Share));
        DamageRank.UpdatePanel([0, 0, 0]);
        Assert.DoesNotContain(rows, row => row.IsBest);
    }

    [Fact]
    public void Who_is_called_otherwise_now_keeps_what_he_has_dealt()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        DamageRank.StartPanel(game.Mage, ["CharacterEntity", "Fire_Fox"]);
        DamageRank.UpdatePanel([5, 9]);
        game.Click("Damage");
        Cloud.NickName = "Merlin";
        global::GameManager.UpdatePlayerName();
        var own = game.Stage.safeArea.Children.OfType<DamageRank>().Single().Rows.First();
        Assert.Contains("Merlin", Eye.Texts(own));
        Assert.Equal("5", own.Value);
    }

    [Fact]
    public void Whoever_has_signed_in_during_the_fight_reads_his_name_and_place()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        (Cloud.NickName, Data.AccountChannel) = ("Merlin", 4);
        game.Stage.UpdateScene();
        Assert.Superset(new HashSet<string> { "Merlin", "Global 05" }, Eye.Texts(game.Stage.playerUI!).ToHashSet());
    }

    [Fact]
    public void A_victory_is_cheered_once_and_what_follows_comes_with_its_clip()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        int told = 0;
        global::GameManager.VictoryEffect(() => told++);
        game.Run(seconds: 1);
        Assert.True(told == 0 && game.Find("Clear") != null);
        game.Run(seconds: 1.5);
        Assert.True(told == 1 && game.Find("Clear") == null);
    }

    /// <summary>Numbers of a fight are written without making texts, and read the same.</summary>
    [Fact]
    public void Damage_reads_like_every_other_number()
    {
        var row = new DamageRankPanel(new(0, 0, 500, 80));
        foreach (double amount in new[] { 0, 2.5, 999.4, 999.6, 1000, 12340, 999949, 999951, 1234567, 5e6, 3e80, 2e200 })
        {
            row.SetValue(1, amount, false);
            Assert.Equal(Tool.UnitToString(amount, false), row.Value);
        }
    }

    [Fact]
    public void Gains_count_up_and_the_oldest_gives_way()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        global::GameManager.IsGame = false; // nothing else is gained
        for (int i = 1; i <= 8; i++) Drop.SetItemDrop(Item.Name.Gold, i, false, false);
        for (int i = 0; i < 2; i++) Drop.SetItemDrop(Item.Name.TreasureMap, 3, true, false);
        Assert.Equal(["5", "6", "7", "8", "3 ×2"], Notes("Gain")[1..]); // from top to bottom
        Assert.Equal([$"{Word.GetItemName(Item.Name.TreasureMap)} ×6"], Notes("Find"));
        game.Run(seconds: 1.7);
        Assert.Empty(Notes("Gain"));

        string[] Notes(string kind) => [.. game.Stage.safeArea.Children.OfType<Control>().Where(note => note.Name == kind && note.Active).OrderBy(note => note.Y)
            .Select(note => string.Join(' ', note.Children.OfType<Label>().Select(label => label.Text).Where(text => text != "").Reverse()))];
    }

    [Fact]
    public void A_new_gain_unfolds_below_and_those_before_it_climb()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        global::GameManager.IsGame = false;
        Control Gain(int count)
        {
            Drop.SetItemDrop(Item.Name.Gold, count, false, false);
            return game.Stage.safeArea.Children.OfType<Control>().Last(note => note.Name == "Gain");
        }
        var first = Gain(1);
        game.Run(seconds: .3);
        float below = first.Y;
        var second = Gain(2);
        Assert.Equal((below, below, 0), (first.Y, second.Y, second.Scale.Y));
        game.Run(seconds: .05);
        Assert.True(first.Y < below && second.Scale.Y is > 0 and < 1);
        game.Run(seconds: .1);
        Assert.Equal((below - 90, below, 1), (first.Y, second.Y, second.Scale.Y));
    }

    sealed class Spell(CharacterEntity by) : Skill.ActiveSkill(by, 0, new(5, 1, 0, 0, 0, 0, 0, []))
    {
        public override Name skillName => Name.Fire;
        public override void StartSkill(float speed, bool isMainSkill) => isSkillActive = true;
    }

    [Fact]
    public void A_spell_counts_down_and_can_be_asked_for()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        game.Click("Spell"); // an empty place opens nothing
        Assert.False(game.Mage.skillReservation);

        var spell = new Spell(game.Mage);
        game.Mage.ActiveSkillList[game.Mage.ActiveSkillIndex] = spell;
        spell.SetMaxCoolCount(.6f);
        GameController.UpdatePlayer();
        var button = game.Find<CastButton>("Spell")!;
        Assert.Equal(("3", .6f), (button.Time.Text, button.Wait));
        game.Click("Spell");
        Assert.True(button.IsSelect && game.Mage.skillReservation);
        game.Click("Spell");
        Assert.False(button.IsSelect || game.Mage.skillReservation);
    }

    [Theory]
    [InlineData(4, 0)] // near enough
    [InlineData(5, .12)] // never faster than the mage and 3
    [InlineData(40, .12)]
    public void The_pet_follows_its_mage(float away, double step)
    {
        using var game = Play.New(given: () => Data.BossPetIndex = 0);
        game.Run(seconds: .1);
        var (mage, pet) = (game.Mage, game.Mage.bossPet!);
        mage.isAlive = false; // he stands still
        mage.entityStat.currentMoveSpeed = 3;
        pet.InitPet(game.Stage.Field, false);
        pet.SetPet(mage, BossPet.Skin.None);
        pet.Position = pet.MainPosition + new Vector3(away, 0, 0);
        pet.Act(World.StepSeconds); // it looks up
        pet.Act(World.StepSeconds);
        Assert.Equal(away - step, Vector3.Distance(pet.Position, pet.MainPosition), 3);
        Assert.True(pet.IsFlip); // towards its mage, or where it goes
    }

    [Fact]
    public void The_pet_gathers_what_lies_about()
    {
        using var game = Play.New(given: () => Data.BossPetIndex = (int)BossPet.Name.Yeti);
        game.Run(seconds: .2);
        var pet = game.Mage.bossPet!;
        int got = 0;
        foreach (float x in new[] { -14f, 14 }) Drop.SetObject(game.Stage.Field, Drop.DropName.Gold, default, new(x, 0, 6), .2f, 1, () => got++, false);
        game.Run(seconds: 5);
        Assert.Equal(2, got);
        game.Mage.SetPosition(new(40, 0, 0), Vector3.UnitX);
        Assert.Equal(new(38, 0, -2), pet.Position);
    }
}
