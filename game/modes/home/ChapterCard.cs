/// <summary>A window onto a chapter's land; onto its people too when it is chosen.</summary>
sealed class ChapterCard : Engine.Button
{
    public ChapterCard(Area area, int chapter, bool on, bool shut)
    {
        (Name, Area, Enabled) = ($"Chapter{chapter + 1}", area, !shut);
        var info = GameManager.GetChapterInfo(chapter);
        if (on)
        {
            Add(new Glow(area.W / 2, area.H / 2, 360, "#ffd25e", .8f));
            Add(new Picture { Piece = "card-chosen", Area = Inside.In(-9) });
        }
        var land = Add(new Vista(new(0, 0, area.W, area.H), $"Stage_{info.elementType}_{info.bgIndex}", 7 * chapter, 21, on ? .62f : .55f)).Scene;
        if (on)
        {
            Stand(land, "Mage", 150, .78f, false);
            Stand(land, info.normalMonsters[0], 330, .8f, true);
            Stand(land, info.normalMonsters[^1], 450, .8f, true);
        }
        if (shut) land.Add(new Fill { Size = Size, Ink = new(0x2a, 0x1a, 0x52, 158) });
        if (shut) Add(new Picture { Piece = "Sign/lock", Area = Inside.Inner(96, 96) });
        else Add(new Picture { Piece = $"Element/{info.elementType}", Area = new(12, 12, 76, 76) });
        Add(new White(new(area.W - 224, on ? 8 : 14, 200, on ? 84 : 72), $"{chapter + 1}", on ? 76 : 56, Side.Right));
    }

    static void Stand(Control on, string figure, float x, float zoom, bool left) =>
        on.Add(new FigureView(figure) { Area = new(x, on.Height - 22, 0, 0), Zoom = zoom, Mirrored = left, Clip = "Idle" });
}
