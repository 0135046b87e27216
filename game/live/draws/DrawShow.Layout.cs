using Controller;
using Menu = Scene.RandomShop.Menu;

namespace Scene;

partial class DrawShow
{
    const int MostInRow = 10;

    readonly Engine.Button stage;
    readonly Control middle, foot;
    readonly SkeletonControllerUI box;
    readonly White title;
    readonly ItemUI[] slots;
    readonly bool[] turned;
    readonly Glow?[] lights;
    readonly int total, coins;

    public DrawShow(Menu kind, Entity.ElementType element, List<Prize> prizes, int total, int coins)
    {
        (Name, Size, Pin) = ("DrawShow", Canvas.Design, Pin.All);
        (this.kind, this.prizes, this.total, this.coins) = (kind, prizes, total, coins);
        special = prizes.Exists(prize => prize.Rare == Prize.Rarity.Great);
        Add(new Backdrop());
        stage = Add(new Engine.Button { Name = "DrawStage", Size = Size, Pin = Pin.All, Tap = Press });
        middle = Add(new Control { Size = Size, Pin = Pin.Middle });
        middle.Add(new Rays(1480, 620, 1500, special ? "#ffe08a" : "#c8b8ff", special ? .45f : .25f));
        middle.Add(new Twinkles(new(240, 40, 2480, 1000), 44));
        box = middle.Add(kind switch
        {
            Menu.Equip => new SkeletonControllerUI("EquipBox"),
            Menu.Summon => new SkeletonControllerUI("DragonBox", $"{element}"),
            _ => new SkeletonControllerUI("CharmBox"),
        });
        (box.Name, box.Area, box.Zoom) = ("Box", new(1480, 1110, 0, 0), 2.6f);
        title = middle.Add(new White(new(680, 40, 1600, 110), Word.Sentence.DrawResult, 66, Side.Centre, Theme.Bright) { Alpha = 0 });

        (turned, lights) = (new bool[prizes.Count], new Glow?[prizes.Count]);
        slots = [.. Cells(new(280, 190, 2400, 760), prizes.Count).Zip(prizes, Slot)];
        foot = middle.Add(new Control { Name = "Foot", Area = new(280, 990, 2400, 400), Active = false });
    }

    /// <summary>As large as they may be in so many rows, from the middle.</summary>
    static IEnumerable<Area> Cells(Area room, int count)
    {
        int rows = count <= 5 ? 1 : count <= 2 * MostInRow ? 2 : (count + MostInRow - 1) / MostInRow, inRow = (count + rows - 1) / rows;
        float size = MathF.Min(MathF.Min(300, room.W / inRow - 28), room.H / rows - 40);
        float stepX = size + MathF.Min(60, (room.W - inRow * size) / inRow), stepY = size + 56;
        for (int i = 0; i < count; i++)
        {
            int row = i / inRow, beside = Math.Min(inRow, count - row * inRow);
            yield return new(room.MidX - (beside * stepX - (stepX - size)) / 2 + i % inRow * stepX, room.MidY - (rows * stepY - (stepY - size)) / 2 + row * stepY, size, size);
        }
    }

    ItemUI Slot(Area cell, Prize prize)
    {
        foreach (var picture in (Sprite?[])[prize.Info.frame, prize.Info.icon, prize.Info.infoIcon])
            if (picture != null) Assets.Soon.Enqueue(picture.Texture); // it is there when the slot turns
        var slot = middle.Add(new ItemUI(cell, prize.Info) { Active = false, IsNew = prize.IsNew, Tap = Press });
        if (!prize.IsBetter) return slot;
        float size = cell.W * .34f;
        var better = slot.Add(new Picture { Piece = "round-yes", Area = new(kind == Menu.Summon ? cell.W - size * .7f : -size * .3f, cell.H - size * .8f, size, size) });
        better.Add(new Picture { Piece = "Sign/up", Area = better.Inside.Inner(size * .56f, size * .56f).Moved(0, -size * .05f) });
        return slot;
    }

    /// <summary>What is rare is seen to come.</summary>
    void Announce(int i)
    {
        bool great = prizes[i].Rare == Prize.Rarity.Great;
        var at = slots[i].Area;
        lights[i] = middle.Add(new Glow(at.MidX, at.MidY, at.W * (great ? 1.2f : .95f), great ? "#ffd25e" : "#d0a8ff", 0), slots[0].Index);
        lights[i]!.FadeTo(great ? .95f : .7f, .25);
    }

    void Uncover(int i, bool seen)
    {
        if (turned[i]) return;
        turned[i] = true;
        var (slot, rare) = (slots[i], prizes[i].Rare);
        slot.Active = true;
        if (rare != Prize.Rarity.Plain && lights[i] == null) Announce(i);
        if (!seen) return;
        Sound.PlayUI(rare switch { Prize.Rarity.Great => Sound.UI.UI_SlotSound2, Prize.Rarity.Rare => Sound.UI.UI_SlotSound, _ => Sound.UI.UI_Click });
        slot.Scale = new(0, 1);
        slot.ScaleTo(1, .1, then: () => Flash(slot, rare));
    }

    void Flash(Control slot, Prize.Rarity rare)
    {
        if (rare == Prize.Rarity.Plain) return;
        middle.Add(new SkeletonControllerUI("FrameFlash", rare == Prize.Rarity.Great ? "Mythology" : "Legend")
        {
            Area = new(slot.Area.MidX, slot.Area.MidY, 0, 0), Zoom = slot.Width / 176,
        }).Burn("Idle");
    }

    void ShowFoot()
    {
        foot.Active = true;
        var room = foot.Inside;
        var strip = foot.Add(new Glass(room.CutTop(130, 60).Inner(kind == Menu.Equip ? room.W : 560, 130), "glass-soft", 20));
        var line = strip.Room.In(24, 0);
        strip.Add(new White(line.CutRight(240, 0), $"+{Tool.NumberToString(coins)}", 56, Side.Right, Theme.Bright));
        strip.Add(new Picture { Piece = Resource.GetItemIcon(Item.Name.Coin).Name, Area = line.CutRight(90, 40) });
        if (kind == Menu.Equip) strip.Add(new DrawLevel(line, paper: false));

        var deeds = room.CutTop(160, 0).Inner(Again == null ? 775 : 1600, 160);
        var ok = foot.Add(new Button(Again == null ? deeds : deeds.CutLeft(780, 40), Deed.No, Word.Name.Confirm, em: 54) { Name = "DrawOk", Tap = Close });
        if (Again is { } again)
        {
            string price = $"<icon={Resource.GetItemIcon(again.Item).Name}> {Tool.NumberToString(again.Price)}";
            foot.Add(new Button(deeds, Deed.Yes, price, above: Word.Label.DrawAgain) { Name = "DrawAgain", Tap = again.Buy })
                .Off(Word.GetLack(again.Item), !Item.IsOrMore(again.Item, again.Price));
        }
        Item.Name[] purse = kind == Menu.Charm ? [Item.Name.CharmToken, Item.Name.Dia] : [Item.Name.SummonToken, Item.Name.Dia];
        foreach (var (i, item) in purse.Index())
            Add(new Util.Custom.MoneyPanel { Area = new(2920 - (2 - i) * 296, 40, 296, 74), Pin = Pin.Top | Pin.Right }).SetMoneyArea(item);
        foot.Alpha = 0;
        foot.FadeTo(1, .15);
        World!.Keys.Focus = ok;
    }
}
