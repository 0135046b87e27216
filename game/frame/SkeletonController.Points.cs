namespace Controller;

/// <summary>Places on the figure that others hang on or aim at.</summary>
public partial class SkeletonController
{
    readonly List<(string Name, int Bone, Transform At)> points = [];

    /// <summary>A point that the figure carries, such as "Hit" and "Head". It goes with every movement.</summary>
    public Transform Point(string name)
    {
        foreach (var point in points) if (point.Name == name) return point.At;
        int bone = Actor.Figure.Find(name);
        if (bone < 0) Faults.Report($"{Actor.Figure.Name} has no point '{name}'.");
        var at = new Transform();
        at.Hang(trans);
        points.Add((name, bone, at));
        Move(bone, at);
        at.Settle();
        return at;
    }

    void MovePoints()
    {
        foreach (var (_, bone, at) in points) { at.Settle(); Move(bone, at); }
    }

    void Move(int bone, Transform to)
    {
        // without such a point: the middle of what is to be seen
        var at = bone < 0 ? Actor.Look.Box.Middle : Actor.At(bone);
        to.Local = new Vector3(at.X, -at.Y, 0) / Figure.Unit;
    }
}
