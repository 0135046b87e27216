using System.Collections.Concurrent;
using System.Numerics;

namespace Engine;

/// <summary>
/// Bones, skins and clips of somebody who moves, in units of which the mage is 240 tall: x to the right, y down, feet at y = 0.
/// It never changes; an <see cref="Actor"/> plays it.
/// </summary>
public sealed partial class Figure
{
    /// <summary>Units of a drawing in one of the battle.</summary>
    public const float Unit = 80;

    static readonly ConcurrentDictionary<string, Lazy<Figure>> all = new();
    readonly Dictionary<(string, string), float> mixes = [];

    public string Name { get; private init; } = "";
    /// <summary>Parents first. The first one is the whole figure, about its feet.</summary>
    internal Bone[] Bones { get; private init; } = [];
    /// <summary>Values of all bones at rest, <see cref="Slot.Count"/> for each.</summary>
    internal float[] Rest { get; private init; } = [];
    /// <summary>Bones from back to front.</summary>
    internal int[] Order { get; private init; } = [];
    public IReadOnlyDictionary<string, Motion> Clips { get; private init; } = new Dictionary<string, Motion>();
    public IReadOnlyDictionary<string, Skin> Skins { get; private init; } = new Dictionary<string, Skin>();
    /// <summary>The first of its skins: what it wears when nobody says otherwise.</summary>
    public Skin Look { get; private init; } = null!;

    /// <summary>The parts of a face that take each other's place; -1 where there are none.</summary>
    internal int Eyes { get; private init; }
    internal int Lids { get; private init; }
    /// <summary>Eyes that are not simply open, a mouth that is round, and all that stand in its place.</summary>
    internal int[] OtherEyes { get; private init; } = [];
    internal int Oh { get; private init; } = -1;
    internal int[] OtherMouths { get; private init; } = [];
    internal int[] Legs { get; private init; } = [];
    internal int SoftBones { get; private init; }
    internal int MostTracks { get; private init; }

    /// <summary>Read when it is first asked for, by name ("Nature_Wolf", "Summon/Nature_Golem"). Worker threads may ask ahead.</summary>
    public static Figure Of(string name) => all.GetOrAdd(name, static n => new(() => Load(n))).Value;

    /// <summary>It will be needed soon: a worker reads it, with its picture.</summary>
    public static void Ahead(string name) => ThreadPool.UnsafeQueueUserWorkItem(static n => Assets.Soon.Enqueue(Of(n).Look.Sheet), name, preferLocal: false);

    /// <summary>The same, and its picture stays while nobody sees it.</summary>
    public static void Keep(string name) => ThreadPool.UnsafeQueueUserWorkItem(static n => Assets.Keep(Of(n).Look.Sheet), name, preferLocal: false);

    public bool Has(string clip) => Clips.ContainsKey(clip);

    /// <summary>The number of a bone or point, -1 when it has none of this name.</summary>
    public int Find(string bone) => Array.FindIndex(Bones, b => b.Name == bone);

    /// <summary>How long one clip flows into another. Shared by all who play this figure.</summary>
    public void Mix(string from, string to, float seconds) => mixes[(from, to)] = seconds;
    public float Mix(string from, string to) => mixes.Count > 0 && mixes.TryGetValue((from, to), out float seconds) ? seconds : .08f;
}

/// <summary>A part that turns about its pivot and carries others. Soft ones have a number among themselves, and bend towards their tip.</summary>
readonly record struct Bone(string Name, int Parent, Vector2 Pivot, Vector2 Tip = default, int Soft = -1)
{
    /// <summary>Light, not body: it has no outline.</summary>
    public bool Glows { get; init; }
}

/// <summary>What a bone can do, in the order in which the values stand.</summary>
static class Slot
{
    public const int Turn = 0, X = 1, Y = 2, Wide = 3, Tall = 4, Middle = 5, End = 6, Fade = 7, Show = 8, Layer = 9, Count = 10;
    public static readonly string[] Names = ["turn", "x", "y", "wide", "tall", "middle", "end", "fade", "show", "layer"];
}
