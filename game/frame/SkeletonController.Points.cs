namespace Controller;

/// <summary>Places on the figure that others hang on or aim at.</summary>
public partial class SkeletonController
{
    readonly List<(string Name, Transform At)> points = [];
    int steps;

    /// <summary>A point that the figure carries, such as "Hit" and "Head". It goes with every movement.</summary>
    public Transform Point(string name)
    {
        foreach (var point in points) if (point.Name == name) return point.At;
        int bone = Actor.Figure.Find(name);
        if (bone < 0) Faults.Report($"{Actor.Figure.Name} has no point '{name}'.");
        var (known, where) = (-1, Vector3.Zero);
        var at = new Transform { Follows = Where };
        at.Hang(trans);
        points.Add((name, at));
        return at;

        // a whole crowd aims at the same: once a step is enough
        Vector3 Where()
        {
            if (known == steps) return where;
            known = steps;
            // without such a point: the middle of what is to be seen
            var on = bone < 0 ? Actor.Look.Box.Middle : Actor.At(bone);
            return where = new Vector3(on.X, -on.Y, 0) / Figure.Unit;
        }
    }
}
