using Single;

namespace Tests.Frame;

/// <summary>What the popups tell about chances and levels.</summary>
public sealed class OddsTests : IDisposable
{
    readonly OwnPlayer player = new();
    readonly World world = new() { Screen = Canvas.Design };
    readonly Popup popup;

    public OddsTests()
    {
        popup = world.Root.Add(new Popup());
        world.Advance(.02);
    }

    public void Dispose() { world.End(); player.Dispose(); }

    List<string> Said() { world.Advance(.3); return [.. Eye.Texts(popup)]; }

    [Theory]
    [InlineData(Item.Name.CombineEquipTicket, 4, "25.0%")]
    [InlineData(Item.Name.LastEquipTicket, 8, "12.5%")]
    [InlineData(Item.Name.CombineCharmTicket, 2, "50.0%")]
    [InlineData(Item.Name.SummonChaosTicket, 10, "20.0%")]
    [InlineData(Item.Name.Coin, 0, "%")]
    public void Each_ticket_tells_its_odds(Item.Name ticket, int things, string chance)
    {
        Popup.GetRateInfoPopup(ticket);
        Assert.Equal(things, Said().Count(text => text.EndsWith(chance) && char.IsDigit(text[0])));
    }

    [Fact]
    public void The_element_in_question_comes_first()
    {
        Popup.SummonInfoPopup(Entity.ElementType.Fire, Logic.summonRandomInfoList[0]);
        var said = Said();
        int Place(Word.Name element) => said.FindIndex(text => text.StartsWith(Word.GetName(element)));
        Assert.True(Place(Word.Name.Element_Fire) < Place(Word.Name.Element_Light));
    }

    [Fact]
    public void One_can_leaf_through_the_levels_of_a_draw_and_not_beyond()
    {
        var levels = Logic.equipRandomInfoList.Take(5).Select(level => level.rateList).ToArray();
        Popup.EquipInfoPopup(Scene.Equipment.Equip.Weapon, 0, levels);
        Assert.Contains("Lv.1", Said());
        var window = popup.Find("Rect/SafeArea/Dialogs/Odds")!;
        Engine.Button back = window.Find<Engine.Button>("Previous")!, on = window.Find<Engine.Button>("Next")!;
        Assert.Equal((false, true), (back.Active, on.Active));
        for (int i = 0; i < 9; i++) on.Invoke();
        Assert.Contains("Lv.5", Said());
        Assert.Equal((true, false), (back.Active, on.Active));
    }

    [Fact]
    public void The_last_level_of_a_stat_has_no_next_one()
    {
        Popup.StatInfoPopUp(new() { level = 49, maxExp = 9, preStat = new(Logic.StatName.SummonDef, 149f), nextStat = new(Logic.StatName.SummonDef, 150f) }, null, null, false);
        Assert.Contains("Lv.50", Said());
        Popup.CancelPopUp();
        Popup.StatInfoPopUp(new() { level = 50, maxExp = -1, preStat = new(Logic.StatName.SummonDef, 150f) }, null, null, false);
        var said = Said();
        Assert.Contains("Lv.50 (MAX)", said);
        Assert.DoesNotContain("Lv.51", said);
    }
}
