using Art.Cast;
using Art.Cast.Companions;
using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

static partial class Wares
{
    /// <summary>A parcel of its own colours, standing at y = 50; `ribbons` 1 to 3.</summary>
    static Part Parcel(this Part p, string paper, string ribbon, int ribbons = 1, float x = 0, float size = 1, bool print = false)
    {
        var q = new Part("parcel", null, 0, 0);
        q.Fill(paper, "-42,-20! 42,-20! 39,50! -39,50!", Skin.Soft);
        if (print)
            for (int i = 0; i < 5; i++)
                q.On(Print, Dashes($"-36,{-6 + i * 12} 36,{-6 + i * 12}", 9 - i % 2 * 3, 4), 0, 2.6f, .7f);
        float[] at = ribbons switch
        {
            1 => [0],
            2 => [-17, 17],
            _ => [-25, 0, 25],
        };
        float w =
            ribbons == 1 ? 17 : ribbons == 2 ? 13 : 10;
        foreach (var r in at)
            q.Fill(ribbon, Box(r - w / 2, -20, w, 70), Skin.Soft, 2.2f);
        q.Fill(paper, Box(-48, -35, 96, 20, 6), Skin.Soft);
        foreach (var r in at)
            q.Fill(ribbon, Box(r - w / 2 - 1, -36, w + 2, 22, 2), Skin.Soft, 2.2f);
        q.Fill(ribbon, "0,-35! -12,-58 -36,-60 -34,-42 -16,-35", Skin.Gloss, 2.8f)
            .Fill(ribbon, "0,-35! 12,-58 36,-60 34,-42 16,-35", Skin.Gloss, 2.8f)
            .Fill(ribbon, Oval(0, -38, 9, 8), Skin.Gloss, 2.6f);
        p.Stamp(q.Zoom(size, size, 0, 50, x, 0));
        return p;
    }

    /// <summary>The seal that names the parcel.</summary>
    static Part Seal(this Part p, string wax, Action<Part> sign)
    {
        var q = new Part("seal", null, 0, 0).Fill(wax, Form.Star(0, 0, 25, 12, .9f, 0, true), Skin.Gloss);
        sign(q);
        p.Stamp(q.Zoom(1, 1, 0, 0, 0, 14));
        return p;
    }

    static Part Gems(Part p, params float[] xy)
    {
        for (int i = 0; i < xy.Length; i += 2)
            p.Put("Dia", xy[i], xy[i + 1], 34, xy[i] * .6f);
        return p;
    }

    static Part Broom(string name, string item)
    {
        var p = One(name).Fill("#ffffff>#c8ecff", Taper("-92,40 -30,60 50,50 88,6", 2, 12, 14, 2), Skin.Flat, 2.2f);
        var q = Skills.Broom(new Part("broom", null, 0, 0));
        p.Stamp(q.Zoom(1.2f, 1.2f, 0, 0, -34, 0));
        return p.Put(item, 44, 6, 70).Put(item, 4, 40, 36, -12).Put(item, 82, 38, 34, 12).Sparks(84, -28, 12, 4, -36, 9);
    }

    static Part Case(Part p, int ring, int necklace)
    {
        string cloth = necklace == 0 ? "#8fb8ff>#4658c8" : "#ff9fb8>#b8285f";
        p.Fill(cloth, "-56,0! -50,-50 -40,-58 40,-58 50,-50 56,0!", Skin.Soft)
            .On("#ffffff>#ffe4f0", "-46,0! -42,-44 -34,-50 34,-50 42,-44 46,0!")
            .Fill(Gold, Taper("-57,0 57,0", 6), Skin.Steel, 2.4f);
        if (necklace > 0)
            p.Put(Jewels.Necklace(necklace), 0, -16, 78);
        else
            p.Put(Jewels.Ring(ring), 0, -18, 62);
        p.Fill(cloth, "-60,10! 60,10! 54,56! -54,56!", Skin.Soft)
            .Fill(Gold, Taper("-59,12 59,12", 7), Skin.Steel, 2.4f)
            .Fill(Gold, Oval(0, 36, 10, 10), Skin.Gloss, 2.6f);
        return p.Put("CharmToken", -76, 28, 46).Put("Dia", 76, 32, 44).Sparks(-72, -26, 10, 72, -24, 12);
    }

    static Part Adventure(string name, int step)
    {
        var p = One(name)
            .Parcel(step switch
            {
                1 => "#ffd8a0>#e08a4a",
                2 => "#a0e8dc>#2f9a9f",
                _ => "#ffa8a0>#d03a60",
            }, step switch
            {
                1 => "#a0dcff>#3f80e0",
                2 => "#fff6d0>#ffc85a",
                _ => "#ffe98a>#f0a032",
            }, step)
            .Put("BreakStone", -66, 20, 50 + step * 4)
            .Put("EquipChoiceTicket", 66, 28, 50 + step * 3);
        if (step > 1)
            p.Put("Dia", 30, 44, 34);
        if (step > 2)
            p.Put("Dia", -30, 44, 34, -10).Sparks(-80, -30, 11, 80, -26, 12);
        return p;
    }

    static Part News(string name, int step)
    {
        var p = One(name);
        if (step > 2)
            p.Parcel(Paper, "#b8f08a>#3fa868", 1, -40, .66f, true);
        if (step > 1)
            p.Parcel(Paper, "#a0dcff>#3f80e0", 1, 40, .72f, true);
        p.Parcel(Paper, "#ff9f98>#d42f56", 1, 0, .94f, true)
            .Seal(StarGold, q => q.Fill("#ffffff>#ffe8b0", Form.Star(0, 1, 15, 5, .55f, -90, true), Skin.Gloss, 2.2f));
        return p.Put("LastEquipTicket", -70, 34, 48).Put("LuckyCoin", 72, 36, 40).Sparks(-78, -22, 9, 78, -20, 10);
    }

    static Part Tower(string name, int step)
    {
        string[] paper = ["#a0dcff>#3f80e0", "#b8f08a>#3fa868", "#dcaaff>#7f42d0", "#ffe88a>#f0902a"],
            ribbon = ["#fff6d0>#ffc85a", "#ffb0a0>#e04a68", "#ffe98a>#f0a032", "#ff9f98>#d42f56"];
        var p = One(name);
        float size = step switch
        {
            1 => .98f,
            2 => .76f,
            3 => .64f,
            _ => .56f,
        };
        if (step > 1)
            p.Parcel(paper[0], ribbon[0], 1, -size * 50, size);
        if (step > 2)
            p.Parcel(paper[1], ribbon[1], 1, size * 52, size);
        else if (step == 2)
            p.Parcel(paper[1], ribbon[1], 1, size * 50, size);
        if (step == 1)
            p.Parcel(paper[0], ribbon[0]);
        if (step > 2)
        {
            var q = One("up").Parcel(paper[2], ribbon[2], 1, 0, size);
            p.Stamp(q.Zoom(1, 1, 0, 0, step == 4 ? -size * 26 : 0, -size * 84));
        }
        if (step > 3)
            p.Parcel(paper[3], ribbon[3], 1, 8, size * 1.14f);
        p.Put("LastEquipTicket", step == 1 ? -66 : -82, 36, 44).Put("BreakStone", step == 1 ? 66 : 84, 32, 42);
        if (step > 2)
            p.Sparks(-70, -28, 12, 72, -30, 13);
        return p;
    }
}
