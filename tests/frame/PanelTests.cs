using Single;
using Single.Manager;
using Util.Custom;
using static Single.Item;
using Equip = Scene.Equipment.Equip;
using Skin = Scene.Mage.Skin;

namespace Tests.Frame;

/// <summary>Prices, currencies and rows of screens follow what the player owns.</summary>
public sealed class PanelTests : IDisposable
{
    readonly OwnPlayer player = new();
    readonly World world = new() { Screen = Canvas.Design };
    readonly Canvas canvas = new();

    public PanelTests() => world.Root.Add(canvas);
    public void Dispose() { world.End(); player.Dispose(); }

    static string Said(Node node) => string.Join(" ", node.Children.OfType<Label>().Where(label => label.Active).Select(label => label.Text));

    [Theory, InlineData(2700, 1300), InlineData(2700, 900), InlineData(1000, 1300), InlineData(1000, 40), InlineData(2860, 1340, 90), InlineData(2860, 40, 90)]
    public void The_whole_hand_of_a_finger_is_seen(float x, float y, float size = 240)
    {
        var thing = canvas.Add(new Engine.Button { Area = new(x, y, size, 100) });
        canvas.Add(new Finger()).PointAt(thing);
        world.Advance(.02);
        var hand = canvas.Children.OfType<Finger>().Single().Children.OfType<Picture>().Single(picture => picture.Piece == "finger").Box();
        Assert.InRange(hand.X, 0, Canvas.Design.X - hand.W);
        Assert.InRange(hand.Y, 0, Canvas.Design.Y - hand.H);
    }

    [Fact]
    public void A_finger_waves_at_nobody_for_hours()
    {
        var thing = canvas.Add(new Engine.Button { Area = new(900, 500, 240, 100) });
        var finger = canvas.Add(new Finger());
        finger.PointAt(thing);
        Assert.True(Taps());
        for (int i = 0; i < 600; i++) world.Advance(.1);
        finger.PointAt(null); // home looks anew after each fight
        finger.PointAt(thing);
        Assert.False(Taps());
        world.Input.Move(new(30, 20));
        Assert.True(Taps());

        bool Taps() => Enumerable.Range(0, 30).Select(_ => { world.Advance(.1); return ((Control)finger.Children[1]).Shift; }).Distinct().Count() > 1;
    }

    [Fact]
    public void A_price_tells_whether_it_can_be_paid()
    {
        const string green = "<#7FE08A>", red = "<#FF6A4A>", end = "</color>";
        SetItem(Name.Dia, 500);
        (Action<CostPanel> Show, string Expected)[] all =
        [
            (panel => panel.CheckItemCostText(Name.Dia, 300), $"{green}500{end} / 300"),
            (panel => panel.CheckItemCostText(Name.Dia, 501), $"{red}500{end} / 501"),
            (panel => panel.SetItemCostText(Name.Dia, 500), $"{green}500{end}"),
            (panel => panel.SetItemCostText(Name.Dia, 1501), $"{red}500{end} / 1,501"),
            (panel => panel.SetItemMultiCostText(Name.Dia, 3, 100), $"{green}300{end} / 100"),
            (panel => panel.SetItemMultiCostText(Name.Dia, 6, 100), $"{red}500{end} / 100"),
            (panel => panel.SetItemText(Name.Dia, 1500), "1,500"),
        ];
        foreach (var (show, expected) in all)
        {
            var panel = canvas.Add(new CostPanel(new(0, 0, 400, 60)));
            show(panel);
            Assert.Equal(expected, Said(panel));
        }
    }

    [Theory]
    [InlineData(3, 3), InlineData(5, 4)]
    public void A_price_in_gear_shows_as_many_slots_as_it_has(int pieces, int slots)
    {
        var cost = canvas.Add(new CostUI(new(0, 0, 900, 200)));
        cost.SetEquipCostInfo([.. Enumerable.Range(0, pieces).Select(i => new Scene.Equipment.InfoData(Equip.Hat, i, 2))]);
        Assert.Equal(slots, cost.Children[0].Children.Count(slot => slot.Active));
    }

    [Fact]
    public void The_letters_of_the_best_things_become_plain_again()
    {
        var label = canvas.Add(new Label { Ink = Theme.Soft });
        label.Gradient(true);
        Assert.NotNull(label.Below);
        label.Gradient(false);
        Assert.Null(label.Below);
        Assert.Equal(Theme.Soft, label.Ink);
    }

    [Fact]
    public void The_currency_bar_shows_what_the_screen_wants_and_is_always_current()
    {
        var bar = world.Root.Add(new MoneyManager());
        world.Advance(.02);
        SetItem(Name.Gold, 5);
        SetMoneyArea(Name.Gold, Name.Dia);
        MoneyPanel[] Shown() => [.. bar.Find("Rect/SafeArea/Grid")!.Children.OfType<MoneyPanel>().Where(panel => panel.Active)];
        Assert.Equal([Name.Gold, Name.Dia], Shown().Select(panel => panel.moneyItem));
        Assert.Equal(bar.MoneyGrid.Width, Shown()[1].X + Shown()[1].Width); // the last one at the edge

        AddItem(Name.Gold, 7);
        AddItem(Name.Coin, 7);
        world.Advance(.02);
        Assert.Equal(["12", "0"], Shown().Select(Said));
    }

    [Fact]
    public void A_costume_can_be_worn_grown_or_bought_depending_on_what_one_has()
    {
        (Skin Skin, int Level, Skin Worn, string Buttons)[] all =
        [
            (Skin.Costume2, 0, Skin.Costume1, "SubWear Upgrade"),
            (Skin.Costume2, Logic.MaxCostumeUpgrade, Skin.Costume2, ""),
            (Skin.Costume7, 0, Skin.Costume1, "Wear"),
            (Skin.Costume7, 0, Skin.Costume7, ""),
            (Skin.Costume7, -1, Skin.Costume1, ""),
            (Skin.Costume9, -1, Skin.Costume1, "Buy"),
        ];
        foreach (var (skin, level, worn, buttons) in all)
        {
            Data.CostumeDataDic[skin].Level = level;
            var row = canvas.Add(new CostumeUI(new(0, 0, 700, 1048)));
            row.SetCostume(skin);
            row.UpdateCostume(worn);
            Assert.Equal(buttons, string.Join(" ", row.Children.OfType<Engine.Button>().Where(button => button.Active && button.Enabled).Select(button => button.Name)));
        }
    }
}
