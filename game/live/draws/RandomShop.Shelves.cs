using static Single.Word.Label;

namespace Scene;

/// <summary>What one may draw, side by side; the chosen one in the light.</summary>
public partial class RandomShop
{
    const float Larger = 1.3f;
    static readonly Looks shelf = new("tab", "tab-hover"), chosen = new("card-chosen");

    void Shelves(Glass on)
    {
        var room = on.Room;
        on.Add(new Rays(room.MidX, room.MidY, room.W * .6f, "#c8b8ff", .3f));
        on.Add(new Twinkles(room, 30));
        if (randomMenu == Menu.Charm) { Jewels(on, room); return; }
        int at = randomMenu == Menu.Equip ? (int)equipIndex : summonIndex;
        float gap = 34, wide = (room.W - 3 * gap) / (3 + Larger), x = room.X;
        for (int i = 0; i < 4; i++)
        {
            bool isChosen = i == at;
            float w = isChosen ? wide * Larger : wide, h = isChosen ? room.H : room.H * .86f;
            Shelf(on, new(x, room.MidY - h / 2, w, h), i, isChosen);
            x += w + gap;
        }
    }

    void Shelf(Control on, Area area, int i, bool isChosen)
    {
        var card = on.Add(new Engine.Button { Name = $"Box{i}", Area = area, Looks = isChosen ? chosen : shelf, Tap = () => Button_Choose(i) });
        var room = card.Inside.In(30, 34);
        bool gear = randomMenu == Menu.Equip;
        if (gear && isChosen)
        {
            var grades = card.Add(new Text(room.CutBottom(50, 0), "", 36, Side.Centre, Theme.Soft));
            Live(() => grades.Text = string.Format(Word.GetLabel(Draw_Grade), HighestGrade));
        }
        var element = GetSummonElement(i);
        Words name = gear ? Word.GetEquipTypeName((Equipment.Equip)i)
            : i == 0 ? Draw_Element : Word.GetSummonRateDis(element, Logic.summonRandomInfoList[i][element]);
        var line = room.CutBottom(76, 16);
        card.Add<Label>(isChosen ? new Text(line, name, 56, Side.Centre, loud: true) : new White(line, name, 48, Side.Centre));
        if (isChosen) card.Add(new Glow(room.MidX, room.MidY, room.H * .6f, "#ffd25e", .6f));
        if (gear)
        {
            var dot = card.Add(new Dot(card.Width - 14, 14));
            Live(() => dot.Active = IsNeedier((Equipment.Equip)i));
            float size = MathF.Min(MathF.Min(room.W, room.H), isChosen ? 460 : 380);
            card.Add(new Picture { Sprite = Resource.GetLarge(Resource.GetEquipIcon((Equipment.Equip)i, Equipment.BetterU)!.Name), Area = room.Inner(size, size) });
            return;
        }
        card.Add(new Controller.SkeletonControllerUI("DragonBox", $"{element}") { Area = room.In(20, 10) }).SetLoopAnimation("Idle2", isChosen ? 1 : .0f);
        if (i > 0) card.Add(new Picture { Sprite = Resource.GetElementIcon(element), Area = new(22, 22, 92, 92) });
    }

    static void Jewels(Control on, Area room)
    {
        var two = room.Inner(MathF.Min(room.W, 1500), room.H).Columns(2, 60);
        foreach (var (area, kind) in two.Zip([Charm.Type.Ring, Charm.Type.Necklace]))
        {
            var card = on.Add(new Card(area, "card-chosen", 34));
            var inside = card.Room;
            card.Add(new Text(inside.CutBottom(76, 16), Word.GetCharmTypeName(kind), 56, Side.Centre, loud: true));
            card.Add(new Glow(inside.MidX, inside.MidY, inside.H * .6f, "#ffd25e", .6f));
            card.Add(new Picture { Sprite = Resource.GetLarge(Resource.GetCharmIcon(kind, 9)!.Name), Area = inside.Inner(420, 420) });
        }
    }
}
