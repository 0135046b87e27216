using Engine;
using Single;

namespace Desktop;

/// <summary>
/// Leads through the gallery: a list to search, the next thing, the one before, and whatever the thing on show offers to try out.
/// </summary>
sealed partial class Guide : Canvas
{
    readonly List<Poke> pokes = [];
    List<Exhibit> found = Gallery.All;
    Exhibit now;
    Node? shown;

    public Guide(Exhibit first)
    {
        (now, Depth, Name) = (first, 10_000, "Guide");
        Lay();
    }

    /// <summary>Where the name that was asked for is only a part of several, all of them stand in the list.</summary>
    public static World Lead(Exhibit first, string asked)
    {
        var world = new World();
        var guide = world.Root.Add(new Guide(first));
        if (Gallery.Near(asked).Count > 1) guide.OpenList(asked);
        return world;
    }

    protected override void Enter() => Open(now);

    void Open(Exhibit exhibit)
    {
        now = exhibit;
        shown?.Destroy();
        App.End(); // a part of the game that was on show leaves all of it behind
        shown = Stage.Put(World!, exhibit);
        pokes.Clear();
        Gather(shown);
        Tell();
    }

    void Gather(Node node)
    {
        if (node is IPokes able) pokes.AddRange(able.Pokes);
        foreach (var child in node.Children) Gather(child);
    }

    void Search(string words)
    {
        found = Gallery.All.FindAll(e => words.Split(' ').All(w => e.Name.Contains(w, StringComparison.OrdinalIgnoreCase)));
        list.Offset = 0;
    }

    /// <summary>The neighbour in the list as it is searched.</summary>
    void Go(int way)
    {
        var all = found.Count > 0 ? found : Gallery.All;
        int at = all.IndexOf(now);
        Open(all[at < 0 ? 0 : (at + way + all.Count) % all.Count]);
        if (all == found) list.Show(all.IndexOf(now));
    }

    static void NextLanguage() => Word.SetLanguage((Word.Language)(((int)Word.language + 1) % (int)Word.Language.NumOf));

    protected override bool KeyDown(Key key, bool repeats)
    {
        switch (key)
        {
            case Key.PageDown or Key.Down: Go(1); break;
            case Key.PageUp or Key.Up: Go(-1); break;
            case Key.F1: OpenList(!book.Active); break;
            case Key.F2: NextLanguage(); break;
            case Key.F3: sheet.Active = !sheet.Active; break;
            case Key.F5: Open(now); break;
            case Key.Escape when book.Active: OpenList(false); break;
            case Key.Escape: World!.End(); break;
            default: return false;
        }
        return true;
    }
}
