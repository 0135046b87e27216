/// <summary>
/// A row of stars: as many as it can have, lit as far as it has come. Its count is the place of the last lit one, so one less than are seen.
/// </summary>
public class StarGrid : Control
{
    readonly Picture[] iconList;
    int count = -1;
    bool broken;

    public StarGrid(Area area, int of = 10)
    {
        Area = area;
        float wide = MathF.Min(area.H, area.W / of), size = wide * 1.14f, x = (area.W - (of - 1) * wide) / 2;
        iconList = [.. Enumerable.Range(0, of).Select(i => Add(new Picture { Area = new Area(x + i * wide, area.H / 2, 0, 0).Inner(size, size) }))];
        Light();
    }

    /// <summary>Below 0 none is lit.</summary>
    public int Count { set { count = value; Light(); } }
    /// <summary>Its limit is broken.</summary>
    public bool IsBroken { set { broken = value; Light(); } }
    public Picture? GetStar(int index) => index >= 0 && index < iconList.Length ? iconList[index] : null;

    void Light()
    {
        for (int i = 0; i < iconList.Length; i++)
            iconList[i].Piece = i > count ? "Menu/StarEmpty" : broken ? "Menu/StarBreak" : "Menu/Star";
    }
}
