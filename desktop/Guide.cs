using Engine;
using Single;

namespace Desktop;

/// <summary>
/// Leads through the gallery: the next thing, the one before, and whatever the thing on show offers to try out.
/// </summary>
sealed class Guide : Canvas
{
    const float Wide = 400, High = 76, Gap = 12;
    const int Column = 15;

    readonly Label name = new White(new(40, 16, 1600, 60), "", 40);
    readonly Control tools = new() { Size = Design, Pin = Pin.All };
    int at;
    Node? shown;

    public Guide(Exhibit first)
    {
        Depth = 10_000;
        Name = "Guide";
        at = Gallery.All.IndexOf(first);
        Add(name);
        Add(tools);
    }

    public static World Lead(Exhibit first)
    {
        var world = new World();
        world.Root.Add(new Guide(first));
        return world;
    }

    protected override void Enter() => Open(at);

    void Open(int number)
    {
        at = (number + Gallery.All.Count) % Gallery.All.Count;
        shown?.Destroy();
        shown = Stage.Put(World!, Gallery.All[at]);
        name.Text = Tags.Escape($"{Gallery.All[at].Name}   {at + 1} / {Gallery.All.Count}");
        tools.Clear();
        var pokes = new List<Poke>();
        Gather(shown, pokes);
        for (int i = 0; i < pokes.Count; i++) Offer(pokes[i], i);
    }

    static void Gather(Node node, List<Poke> into)
    {
        if (node is IPokes able) into.AddRange(able.Pokes);
        foreach (var child in node.Children) Gather(child, into);
    }

    void Offer(Poke poke, int number)
    {
        var area = new Area(Design.X - 40 - Wide - number / Column * (Wide + Gap), 90 + number % Column * (High + Gap), Wide, High);
        tools.Add(new Button(area, Deed.Plain, Tags.Escape(poke.Name)) { Pin = Pin.Top | Pin.Right, Tap = poke.Do });
    }

    protected override bool KeyDown(Key key, bool repeats)
    {
        switch (key)
        {
            case Key.PageDown: Open(at + 1); return true;
            case Key.PageUp: Open(at - 1); return true;
            case Key.F5: Open(at); return true;
            case Key.F2: Word.SetLanguage((Word.Language)(((int)Word.language + 1) % (int)Word.Language.NumOf)); return true;
            case Key.F3: name.Active = tools.Active = !tools.Active; return true;
            case Key.Escape: World!.End(); return true;
            default: return false;
        }
    }
}
