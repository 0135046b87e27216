/// <summary>Where the player is in a part of the tree that is about to be made anew: the chosen tab and number, the place in each list, the focus.</summary>
sealed class Whereabouts
{
    readonly Control top;
    readonly List<(string[] Path, int On)> chosen = [];
    readonly List<(string[] Path, float Offset)> places = [];
    readonly string[]? focus;
    readonly bool shows;

    public Whereabouts(Control top)
    {
        this.top = top;
        Read(top);
        if (top.World?.Keys is not { Focus: { } now } keys || !IsBelow(now)) return;
        (focus, shows) = (PathOf(now), keys.Shows);
    }

    bool IsBelow(Node? node)
    {
        while (node != null && node != top) node = node.Parent;
        return node != null;
    }

    void Read(Node node)
    {
        if (node is IChoice choice) chosen.Add((PathOf(node), choice.On));
        if (node is Scroll { Offset: > 0 } list) places.Add((PathOf(node), list.Offset));
        foreach (var child in node.Children) Read(child);
    }

    /// <summary>As far as it is still there. Tabs first: they bring in what lies on them.</summary>
    public void Return()
    {
        foreach (var (path, on) in chosen) if (At(path) is IChoice choice) choice.On = on;
        foreach (var (path, offset) in places) if (At(path) is Scroll list) list.Offset = offset;
        if (focus != null && At(focus) is Control { TakesFocus: true } control) top.World!.Keys.Return(control, shows);
    }

    string[] PathOf(Node node)
    {
        var path = new List<string>();
        for (; node != top; node = node.Parent!) path.Insert(0, node.Name != "" ? node.Name : $"#{node.Index}");
        return [.. path];
    }

    Node? At(string[] path)
    {
        Node? at = top;
        foreach (string step in path)
            at = step[0] != '#' ? at?.Find(step) : int.Parse(step.AsSpan(1)) is var index && index < at?.Children.Count ? at.Children[index] : null;
        return at;
    }
}

/// <summary>One of several is chosen, or how many.</summary>
interface IChoice { int On { get; set; } }
