using System.Numerics;

namespace Engine;

/// <summary>What a figure looks like: a picture for each of its bones, all on one sheet.</summary>
public sealed class Skin
{
    public string Name { get; }
    public Texture Sheet { get; }
    internal Cut?[] Cuts { get; }
    /// <summary>The room it takes at rest, in the figure's units.</summary>
    public Area Box { get; }

    /// <summary>Bones that show something in this skin, and all that carry them; parents first.</summary>
    internal int[] Used { get; }

    internal Skin(string name, Texture sheet, Cut?[] cuts, IReadOnlyList<Bone> bones, IReadOnlyCollection<int> hidden)
    {
        (Name, Sheet, Cuts) = (name, sheet, cuts);
        var used = new bool[cuts.Length];
        for (int i = 0; i < cuts.Length; i++)
        {
            if (cuts[i] is not { Box: var box }) continue;
            for (int b = i; b >= 0; b = bones[b].Parent) used[b] = true;
            if (!hidden.Contains(i)) Box = Box.Around(box);
        }
        Used = [.. Enumerable.Range(0, cuts.Length).Where(i => used[i])];
    }
}

/// <summary>The picture of one bone: where it lies in the figure at rest, and on the sheet (from 0 to 1). Soft ones are a net of knots.</summary>
sealed class Cut
{
    public readonly Area Box, On;
    public readonly Knot[]? Knots;
    public readonly ushort[] Triangles = [];

    public Cut(Bone bone, Area box, Area on, Texture sheet)
    {
        Box = box;
        On = new(on.X / sheet.Width, on.Y / sheet.Height, on.W / sheet.Width, on.H / sheet.Height);
        if (bone.Soft >= 0) (Knots, Triangles) = Net(bone.Pivot, bone.Tip);
    }

    /// <summary>Cuts the rectangle across the line of its bend, so that every band between two cuts can keep straight sides.</summary>
    (Knot[], ushort[]) Net(Vector2 pivot, Vector2 tip)
    {
        var knots = new List<Knot>(); var triangles = new List<ushort>();
        float length = Vector2.Distance(pivot, tip);
        var along = (tip - pivot) / length;
        List<Vector2> rest = [Box.At, new(Box.Right, Box.Y), new(Box.Right, Box.Bottom), new(Box.X, Box.Bottom)];
        for (int cut = 0; cut <= Bend.Links; cut++) { Fan(Half(rest, cut, -1)); rest = Half(rest, cut, 1); }
        Fan(rest);
        return ([.. knots], [.. triangles]);

        void Fan(List<Vector2> band)
        {
            for (int i = 2; i < band.Count; i++) { triangles.Add(Number(band[0])); triangles.Add(Number(band[i - 1])); triangles.Add(Number(band[i])); }
        }

        float Way(Vector2 p) => Vector2.Dot(p - pivot, along) / length * Bend.Links;

        // what lies on one side of a cut
        List<Vector2> Half(List<Vector2> of, float cut, int side)
        {
            var half = new List<Vector2>();
            for (int i = 0; i < of.Count; i++)
            {
                Vector2 a = of[i], b = of[(i + 1) % of.Count];
                float from = (Way(a) - cut) * side, to = (Way(b) - cut) * side;
                if (from >= 0) half.Add(a);
                if (from * to < 0) half.Add(Vector2.Lerp(a, b, from / (from - to)));
            }
            return half;
        }

        ushort Number(Vector2 p)
        {
            int at = knots.FindIndex(k => Vector2.DistanceSquared(k.At, p) < 1e-4f);
            if (at >= 0) return (ushort)at;
            var side = p - pivot;
            knots.Add(new(p, Way(p), side.Y * along.X - side.X * along.Y, On.X + (p.X - Box.X) / Box.W * On.W, On.Y + (p.Y - Box.Y) / Box.H * On.H));
            return (ushort)(knots.Count - 1);
        }
    }
}

/// <summary>A corner of a soft part: how many links along its bend it lies, and how far beside it.</summary>
readonly record struct Knot(Vector2 At, float Way, float Side, float U, float V);
