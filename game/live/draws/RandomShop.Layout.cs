using static Single.Word.Label;

namespace Scene;

public partial class RandomShop
{
    Control? content;
    Tabs? tabs;
    Button? drawButton, freeButton;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_RandomShop, Button_CloseScene));
        var side = room.CutLeft(336, 0).In(0, 18);
        if (Game.StageManager.OpenCheck(Game.StageManager.SubMenu.Shop))
            on.Add(new Button(side.CutBottom(104, 24).In(9, 0), Deed.Plain, Menu_Shop, "Menu/Shop") { Name = "Shop", Tap = Button_GoShop });
        Live(on.Add(new StatInfoPanel(side.CutBottom(250, 24).In(9, 0), Logic.BuffStat.Dia, UpdateScene)).UpdatePanel);
        Tab[] all = [new("Menu/Equip", Menu_Equip), new("Menu/Dragons", Menu_Dragons), new("Menu/Charm", Word.Name.Contents_Charm)];
        tabs = on.Add(new Tabs(side, all, (int)randomMenu, Button_SelectMenu, 140, 26) { Name = "Tabs" });
        Live(() =>
        {
            foreach (var menu in (Menu[])[Menu.Summon, Menu.Charm]) tabs.SetLocked((int)menu, GetNeedText(menu), !OpenCheck(menu));
            tabs.SetDot((int)Menu.Equip, randomMenu != Menu.Equip && RedDot.RedDotCheck(RedDot.Type.RandomShop_Equip));
            tabs.SetDot((int)Menu.Summon, randomMenu != Menu.Summon && RedDot.RedDotCheck(RedDot.Type.RandomShop_Summon));
            tabs.SetDot((int)Menu.Charm, randomMenu != Menu.Charm && RedDot.RedDotCheck(RedDot.Type.RandomShop_Charm));
        });
        content = on.Add(new Control { Name = "Content", Area = room }, 0); // the chosen tab lies over its edge
        LayMenu();
    }

    void LayMenu() => Fill(content!, () =>
    {
        var room = content!.Inside;
        var sheet = content.Add(new Sheet(room.CutBottom(400, 30)) { Pin = Pin.Left | Pin.Bottom });
        Shelves(content.Add(new Glass(room, "glass-soft", 38) { Clips = true }));
        var inside = sheet.Room;
        var deeds = inside.CutRight(inside.W * .55f, 40);
        Deeds(sheet, deeds.Inner(deeds.W, MathF.Min(deeds.H, 240)));
        if (randomMenu == Menu.Summon) Eggs(sheet, inside); else Counters(sheet, inside);
    });

    // ---- below: how far one is, and the deeds
    void Counters(Control on, Area room)
    {
        bool charm = randomMenu == Menu.Charm;
        if (!charm) Live(on.Add(new DrawLevel(room.CutTop(110, 34), paper: true)).Show);
        var line = charm ? room.Inner(room.W, 150) : room.CutTop(150, 0);
        Odds(on, line.CutLeft(300, 30).Inner(300, 116));
        var card = on.Add(new CardButton(line, pad: 16) { Name = "Ticket", Tap = () => Button_GetTicket(charm) });
        var inside = card.Room;
        var ticket = Gift.Of(charm ? Item.Name.CombineCharmTicket : Item.Name.CombineEquipTicket, 0);
        var slot = card.Add(new ItemUI(inside.CutLeft(inside.H, 24), ticket.Show()) { Solid = false });
        card.Add(new Caption(inside.CutTop(inside.H / 2, 0), Draw_SureTicket, 34, Side.Left, Theme.Soft));
        var count = card.Add(new Text(inside, "", 44, loud: true));
        var dot = card.Add(new Dot(card.Width - 14, 12));
        Live(() =>
        {
            var (drawn, each) = TowardsTicket(charm);
            count.Text = $"{Tool.NumberToString(drawn)} / {Tool.NumberToString(each)}";
            slot.SetCount(drawn >= each ? drawn / each : -1);
            card.Chosen = dot.Active = drawn >= each;
        });
    }

    void Odds(Control on, Area area) =>
        on.Add(new Button(area, Deed.Plain, Word.Label.Odds, "Sign/help") { Name = "Odds", Tap = Button_InfoPopup });

    void Eggs(Control on, Area room)
    {
        Odds(on, room.CutLeft(300, 30).Inner(300, 116));
        var text = on.Add(new Lines(room, "", 38, ink: Theme.Soft, middle: true));
        Live(() => text.Text = Word.GetWordDis(Word.Info.Item_SummonToken)
            + (HasFreeEggs ? $"<br>{Word.GetSplitDis(Word.Sentence.FreeEggs, Data.DaySummonDrawCount, MaxFreeSummonDrawCount)}" : ""));
    }

    void Deeds(Control on, Area room)
    {
        bool gear = randomMenu == Menu.Equip;
        freeButton = null;
        if (gear || randomMenu == Menu.Summon && HasFreeEggs)
        {
            int many = gear ? FreeEquipDrawCount : FreeSummonDrawCount;
            var free = on.Add(new Button(room.CutLeft(room.W * .4f, 24), Deed.No, $"×{many}", above: Draw_Free)
            {
                Name = "FreeDraw", Tap = Button_FreeBox,
            });
            freeButton = free;
            Live(() =>
            {
                free.IsDot = HasFreeDraw(randomMenu);
                free.Off(gear || HasFreeEggs ? new Words(Word.GetNextDay) : Word.Sentence.Popup_GiftTaken, !free.IsDot); // after the third egg none comes
            });
        }
        var draw = on.Add(new Button(room, Deed.Yes, "", above: Word.Label.Draw) { Name = "Draw", Tap = Button_CostBox });
        drawButton = draw;
        Live(() =>
        {
            var (item, cost) = Now.Price(1) ?? Now.Prices[^1];
            draw.Text = $"<icon={Resource.GetItemIcon(item).Name}> {Tool.NumberToString(cost)}";
            draw.Off(Word.GetLack(item), Now.Price(1) == null);
            draw.IsDot = HasPlenty(randomMenu);
        });
    }

    /// <summary>To the tab, to the slot that needs it most, and from there to what can be done: who can't pay may still have a free draw.</summary>
    public override void UpdateTutorial()
    {
        int tab = Array.FindIndex(offers, offer => Tutorial.Asks(offer.Wanted));
        if (tab < 0) return;
        if (tab != (int)randomMenu) PointAt(tabs?.Find<Control>($"{tab}"));
        else if (randomMenu == Menu.Equip && Array.FindIndex(Equipment.Slots, IsNeedier) is >= 0 and var slot) PointAt(content?.Front<Control>($"Box{slot}"));
        else PointAt(freeButton is { Enabled: true } ? freeButton : drawButton is { Enabled: true } ? drawButton : null);
    }
}
