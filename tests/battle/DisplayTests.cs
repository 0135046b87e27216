using System.Numerics;
using static Entity;
using State = Skill.State.Name;

namespace Tests.Battle;

/// <summary>What hangs over those who fight, and the panel of a boss.</summary>
public class DisplayTests
{
    [Theory]
    [InlineData(100, 90, false)] // a tenth is not heavy
    [InlineData(80, 70, false)]
    [InlineData(100, 89, true)]
    [InlineData(20, 100, false)]
    public void A_bar_runs_to_its_value_and_trembles_under_a_heavy_blow(double from, double to, bool trembles)
    {
        using var arena = new Arena();
        var hud = new EntityHUD();
        hud.InitHUD(arena.Mage, true);
        hud.SetDefaultHp(100, from);
        hud.DoHp(to);
        arena.Run(.06);
        Assert.InRange(hud.hpHUD.Value, (float)Math.Min(from, to) / 100 + .001f, (float)Math.Max(from, to) / 100 - .001f);
        Assert.Equal(trembles, hud.hpHUD.Shift != Vector2.Zero);
        arena.Run(.2);
        Assert.Equal(((float)to / 100, Vector2.Zero), (hud.hpHUD.Value, hud.hpHUD.Shift));
    }

    [Theory]
    [InlineData(9, 3, 6)]
    [InlineData(60, 1, 6)]
    public void The_numbers_of_a_crowd_can_be_read_each_and_the_greatest_is_among_them(int foes, float apart, int atLeast)
    {
        using var arena = new Arena();
        for (int i = 0; i < foes; i++) arena.Foe(i % 10 * apart, i / 10 * apart);
        for (int blow = 0; blow < 3; blow++)
        {
            foreach (var foe in arena.Field.monsterList) Single.Manager.FontManager.SetFont(BattleFont.Name.Normal, 4008, foe, false);
            arena.Run(.1);
        }
        Single.Manager.FontManager.SetFont(BattleFont.Name.Critical, 6012, arena.Field.monsterList[foes / 2], false);
        var seen = GameManager.Now!.Effects.Children.OfType<BattleFont>().Where(number => number is { Active: true, IsClear: true }).ToList();
        Assert.InRange(seen.Count, atLeast, foes);
        Assert.Contains(seen, number => number.Kind == BattleFont.Name.Critical);
        foreach (var (one, other) in from one in seen from other in seen where one != other select (one, other))
        {
            var (away, room) = (Vector3.Abs(one.Trans.Position - other.Trans.Position), (one.Room + other.Room) / 2);
            Assert.True(away.X >= room.X || away.Y + away.Z >= room.Y);
        }
    }

    [Fact]
    public void A_blow_that_a_shield_has_taken_says_so_instead_of_nought()
    {
        using var arena = new Arena();
        Single.Manager.FontManager.SetFont(BattleFont.Name.Critical, 0, arena.Foe(5).Elite(), false);
        Single.Manager.FontManager.SetFont(BattleFont.Name.Heal, 0, arena.Mage, false); // he was whole: of that nothing is said
        Assert.Equal(BattleFont.Name.Guard, GameManager.Now!.Effects.Children.OfType<BattleFont>().Single(number => number.Active).Kind);
    }

    [Theory]
    [InlineData(BattleFont.Name.Damaged, 0, 0)]
    [InlineData(BattleFont.Name.Damaged, 0, 1)]
    [InlineData(BattleFont.Name.Damaged, 1, 3)]
    [InlineData(BattleFont.Name.Critical, 0, 0)]
    [InlineData(BattleFont.Name.Critical, 1, 1)]
    public void Blow_upon_blow_on_the_mage_or_a_boss_stays_readable_while_he_is_pushed_about(BattleFont.Name kind, float right, float away)
    {
        using var arena = new Arena();
        var struck = kind == BattleFont.Name.Damaged ? arena.Mage : arena.Foe(5).Elite();
        for (int blow = 0; blow < 3; blow++)
        {
            Single.Manager.FontManager.SetFont(kind, 10, struck, false);
            arena.Run(.14);
            struck.Position += new Vector3(right, 0, away);
        }
        var seen = GameManager.Now!.Effects.Children.OfType<BattleFont>().Where(number => number.Active).ToList();
        Assert.Equal(3, seen.Count);
        var heights = seen.Select(number => number.Trans.Position.Y + number.Trans.Position.Z / 2).Order().ToList();
        Assert.All(heights.Zip(heights.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, .7f, 9));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(60, .5)]
    public void The_bursts_of_a_crowd_leave_it_seen(int foes, double size)
    {
        using var arena = new Arena();
        var ring = Single.Effect.SetSign(BattleEffect.Name.Water_SafeZone, default, 0)!;
        ring.SetScale(5);
        var fountain = Single.Effect.SetEffect(BattleEffect.Name.Water_LiquidExplosion, default, 4)!;
        for (int i = 0; i < foes; i++) arena.Foe(i).SetHitEffect(Entity.ElementType.Fire);
        var seen = GameManager.Now!.Effects.Children.OfType<BattleEffect>().Where(burst => burst.Active && burst != ring && burst != fountain).ToList();
        Assert.NotEmpty(seen);
        Assert.All(seen, burst => Assert.Equal(size, burst.Scale, .01));
        Assert.Equal((5, 4), (ring.Scale, fountain.Scale)); // what reaches as far as it is wide
    }

    [Fact]
    public void Great_spells_give_way_to_each_other_but_one_alone_stays_whole_and_so_do_signs()
    {
        using var arena = new Arena();
        BattleEffect?[] storm = [Single.Effect.SetEffect(BattleEffect.Name.Light_LightningCloud, default), Single.Effect.SetEffect(BattleEffect.Name.Light_AreaDamage, default)];
        var sign = Single.Effect.SetSign(BattleEffect.Name.Light_CircleGround, default)!;
        arena.Run(.5);
        Assert.All(storm, part => Assert.Equal(1, part!.Fade));
        var fire = Single.Effect.SetEffect(BattleEffect.Name.Fire_AreaDamage, default)!;
        arena.Run(.16);
        Assert.Equal((.5f, 1, 1), (storm[0]!.Fade, fire.Fade, sign.Fade));
        arena.Run(.3);
        Assert.Equal((.5f, 1), (fire.Fade, sign.Fade));
    }

    [Theory]
    [InlineData(.05, .05, .5)] // spell upon spell: felt at first, then the picture rests
    [InlineData(3, .05, .2)]
    public void Shakes_in_a_row_wear_off(double apart, float least, float most)
    {
        using var arena = new Arena();
        var eye = GameManager.Now!.Scenery.Camera;
        var felt = new List<float>();
        for (int step = 0; step < 30 / World.StepSeconds; step++)
        {
            if (step % Math.Round(apart / World.StepSeconds) == 0) GameManager.ShakeCamera(.3f, .5f);
            arena.Run(World.StepSeconds);
            felt.Add(eye.Shift.Length());
        }
        Assert.InRange(felt.Count(way => way > 0) / (float)felt.Count, least, most);
    }

    [Fact]
    public void Icons_go_with_their_buffs()
    {
        using var game = Play.New();
        game.Run(seconds: .1);
        var mage = game.Mage;
        string Shown() => string.Join(" ", mage.entityHUD.stateGrid.Shown.Select(icon => icon.Key + icon.Count));

        mage.AddState(new Skill.Shield(3, false));
        mage.AddState(new Skill.Stun(.5f, false));
        Assert.Equal("State_Shield3 State_Stun", Shown());
        mage.AddState(new Skill.Shield(5, false)); // the same one, stronger
        mage.AddState(new Skill.Stun(1.5f, false)); // and longer
        game.Run(seconds: 1);
        Assert.Equal("State_Shield5 State_Stun", Shown());
        game.Run(seconds: .7);
        Assert.Equal("State_Shield5", Shown());
        mage.RemoveState(State.Shield, true);
        Assert.Equal("", Shown());

        mage.AddState(new Skill.Mark());
        mage.ResetState(true);
        Assert.Equal("", Shown());
    }

    [Theory]
    [InlineData(5f, 1f)]
    [InlineData(.8f, 1f)]
    [InlineData(.5f, .5f)]
    [InlineData(.2f, 1f)]
    public void An_icon_blinks_before_it_goes(float left, float alpha)
    {
        var row = new Util.Custom.StateHUD(default, 2);
        row.SetBuff(Buff.GetSimpleBuff(Buff.BuffName.None, left, false, false), [EntityHUD.IconInfo.GetEmptyIcon(), EntityHUD.IconInfo.GetStateIcon(State.Freeze, 0)]);
        row.UpdateHUD();
        Assert.Equal((alpha, ""), (Assert.Single(row.Shown).Alpha, row.Shown.First().Count));
    }

    [Fact]
    public void What_finds_no_place_in_a_row_is_not_shown_and_a_free_place_serves_again()
    {
        var row = new Util.Custom.StateHUD(default, 2);
        var buffs = Enumerable.Range(0, 3).Select(_ => Buff.GetSimpleBuff(Buff.BuffName.None, 5, false, false)).ToArray();
        for (int i = 0; i < 3; i++) row.SetBuff(buffs[i], [EntityHUD.IconInfo.GetStateIcon((State)i, 0)]);
        Assert.Equal(["State_Stun", "State_ClickStun"], row.Shown.Select(icon => icon.Key));
        row.RemoveBuff(buffs[0]);
        row.SetBuff(buffs[2], [EntityHUD.IconInfo.GetStateIcon(State.Mark, 7)]);
        Assert.Equal(["State_Mark", "State_ClickStun"], row.Shown.Select(icon => icon.Key));
        buffs[2].buffTime = 0;
        row.UpdateHUD();
        Assert.Equal("State_ClickStun", Assert.Single(row.Shown).Key);
    }

    [Theory]
    [InlineData(.05, .5, .5, 0)]
    [InlineData(1, 1, 1, 0)]
    [InlineData(1.7, .5, 1, 25)]
    [InlineData(2, 0, 1, 50)]
    public void The_name_of_a_spell_unfolds_stays_and_rises_away(double after, float seen, float unfolded, float risen)
    {
        var panel = CharacterHUD.SkillPanel.After(after);
        Assert.Equal((seen, unfolded, risen), (MathF.Round(panel.Alpha, 3), MathF.Round(panel.Unfolded, 3), MathF.Round(panel.Risen, 2)));
    }

    /// <summary>After a change of language there are more new letters than a frame has time for.</summary>
    [Fact]
    public void The_name_of_a_spell_is_never_an_empty_sign()
    {
        using var game = Play.New(speaks: Single.Word.Language.Chinese_Simplified);
        var batch = new Batch();
        game.Run(seconds: .1).World.Draw(batch);
        game.Mage.SetActiveSkill(Skill.ActiveSkill.Name.Fire, new() { [Skill.ActiveSkill.Name.Fire] = 0 });
        game.Mage.entityHUD.ActiveSkill(game.Mage.ActiveSkill!);
        game.Run(seconds: .2);
        Glyphs.Clear();
        Glyphs.Turn();
        var others = new Typeset();
        others.Set(new([.. Enumerable.Range('가', 600).Select(code => (char)code)]), new(41, default));
        others.Draw(new(batch, Matrix3x2.Identity, 1), Ink.White, Ink.White, default, 0);
        Assert.Equal(0, Drawn());
        for (long end = Environment.TickCount64 + 10_000; Drawn() == 0 && Environment.TickCount64 < end; Thread.Sleep(1)) Glyphs.Turn();
        Assert.NotEqual(0, Drawn());

        int Drawn()
        {
            int before = batch.Corners;
            game.Mage.entityHUD.Draw(game.Stage.Scenery);
            return batch.Corners - before;
        }
    }

    // ---- the life of a boss
    static SegmentBar Bar(params double[] segments)
    {
        var bar = new SegmentBar(new(0, 0, 100, 20));
        bar.SetHpDivide(segments);
        bar.SetHp(segments.Sum());
        return bar;
    }

    [Theory]
    [InlineData(300, 3, "x3", 0)]
    [InlineData(250, 2.5, "x2", .5)]
    [InlineData(100, 1, "x1", 0)]
    [InlineData(30, .3, "", .3)]
    [InlineData(0, 0, "", 0)]
    public void A_boss_lives_in_layers(double hp, double value, string text, double fill)
    {
        var bar = Bar(100, 100, 100);
        bar.SetHp(hp);
        Assert.Equal((value, text, fill), (Math.Round(bar.Value, 9), bar.Text, Math.Round(bar.Fill, 9)));
    }

    [Fact]
    public void One_layer_is_a_plain_bar()
    {
        var bar = Bar(400);
        Assert.Equal((1, "", 1), (bar.Value, bar.Text, bar.Fill));
        bar.SetHp(100);
        Assert.Equal(.25, bar.Fill);
    }

    [Theory]
    [InlineData(290, .045)] // small losses are quick
    [InlineData(100, .3)]
    [InlineData(0, .3)]
    public void It_runs_to_its_value_and_rests_there(double hp, double seconds)
    {
        var bar = Bar(100, 100, 100);
        bar.DoHp(hp);
        bar.Frame(seconds * .9);
        Assert.True(bar.Runs);
        bar.Frame(seconds * .2);
        Assert.Equal((false, hp / 100), (bar.Runs, Math.Round(bar.Value, 9)));
        for (int i = 0; i < 100; i++) bar.Frame(.1); // it drained on once
        Assert.Equal(hp / 100, bar.Value, 9);
    }

    [Fact]
    public void Three_thousand_layers_are_as_cheap_as_two()
    {
        double[] list = SegmentBar.GetMaxHpArray(3000, 3000);
        var bar = Bar(list);
        bar.DoDamageHp(1000.25);
        for (int i = 0; i < 10; i++) bar.Frame(.1);
        Assert.Equal(("x1999", 1999.75), (bar.Text, Math.Round(bar.Value, 6)));
        Assert.Empty(SegmentBar.GetMaxHpArray(1000, 0));
        Assert.Equal(3000, SegmentBar.GetDamageHpValue(-1, list));
    }
}
