using System.Reflection;
using Engine;

namespace Desktop;

sealed record Exhibit(string Name, Func<Node> Make);

/// <summary>Everything that can be opened by itself: what the static methods marked with [Show] return.</summary>
static class Gallery
{
    public static List<Exhibit> All { get; } = [.. Collect().OrderBy(e => e.Name, StringComparer.OrdinalIgnoreCase)];

    /// <summary>The one of this name, or else all that have it in theirs.</summary>
    public static List<Exhibit> Near(string name)
    {
        if (All.Find(e => e.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } exact) return [exact];
        var near = All.FindAll(e => e.Name.Contains(name, StringComparison.OrdinalIgnoreCase));
        return near.Count > 0 ? near : throw new Trouble($"The gallery has no '{name}'. --show lists what it has.");
    }

    /// <summary>By its name, or by a part of it that no other has.</summary>
    public static Exhibit Find(string name)
    {
        var near = Near(name);
        return near.Count == 1 ? near[0]
            : throw new Trouble($"'{name}' could be {string.Join(", ", near.Take(12).Select(e => e.Name))}{(near.Count > 12 ? " …" : "")}.");
    }

    /// <summary>A program gets one name a line; who reads it on a terminal sees what belongs together.</summary>
    public static void Print()
    {
        const int margin = 10;
        if (Console.IsOutputRedirected) { foreach (var exhibit in All) Console.WriteLine(exhibit.Name); return; }
        foreach (var group in All.Select(e => e.Name.Split('/')).GroupBy(name => name.Length > 1 ? name[0] : "").OrderBy(group => group.Key))
        {
            string line = group.Key.PadRight(margin);
            foreach (string name in group.Select(name => name[^1]))
            {
                if (line.Length + name.Length + 2 >= Math.Max(60, Console.WindowWidth)) { Console.WriteLine(line); line = new(' ', margin); }
                line += "  " + name;
            }
            Console.WriteLine(line + "\n");
        }
        Console.WriteLine("--show Figure/Nature_Wolf opens one of them, --show wolf all that are called so.");
    }

    static IEnumerable<Exhibit> Collect() =>
        from assembly in new[] { typeof(World).Assembly, Assembly.Load("Game"), typeof(Gallery).Assembly }
        from type in assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where method.ReturnType == typeof(Node) // much quicker than to ask all for the attribute
        let show = method.GetCustomAttribute<ShowAttribute>()
        where show != null
        from exhibit in Open(method, show.Names)
        select exhibit;

    static IEnumerable<Exhibit> Open(MethodInfo method, string? names)
    {
        if (names == null) return [new(method.Name, method.CreateDelegate<Func<Node>>())];
        var make = method.CreateDelegate<Func<string, Node>>();
        return List(method.DeclaringType!, names).Select(name => new Exhibit($"{method.Name}/{name}", () => make(name)));
    }

    static IEnumerable<string> List(Type type, string name)
    {
        const BindingFlags any = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        var list = type.GetProperty(name, any)?.GetValue(null) ?? type.GetField(name, any)?.GetValue(null) ?? type.GetMethod(name, any, [])?.Invoke(null, null);
        return (IEnumerable<string>)list!;
    }
}
