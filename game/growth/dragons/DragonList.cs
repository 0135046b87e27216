/// <summary>All dragons, a row for each element. Above them one chooses an element; the others are hidden then.</summary>
class DragonList : Control
{
    readonly Area[] cells;

    public IReadOnlyList<(Summon.Name Dragon, ItemUI Slot)> Slots { get; }

    public DragonList(Area area, Action<Summon.Name> choose, Action<Element> filtered)
    {
        (Name, Area) = ("Dragons", area);
        var room = Inside;
        var elements = Enumerable.Range(1, (int)Element.NumOf - 1).Select(i => (Words)$"Element/{(Element)i}");
        Add(new Segments(room.CutTop(MathF.Min(104, room.W * .08f), 28), [Word.Label.All, .. elements], 0, i => { Show((Element)i); filtered((Element)i); }, 42) { Name = "Elements" });
        cells = room.Grid(5, (Logic.summonNameList.Count + 4) / 5, 24, 18);
        Slots = [.. Logic.summonNameList.Select(dragon => (dragon, Add(new ItemUI(cells[0]) { Name = $"{dragon}", Tap = () => choose(dragon) })))];
        Show(Element.None);
    }

    void Show(Element element)
    {
        int place = 0;
        foreach (var (dragon, slot) in Slots)
            if (slot.Active = element == Element.None || Logic.GetSummonElement(dragon) == element) slot.At = cells[place++].Square.At;
    }
}
