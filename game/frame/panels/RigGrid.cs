using Controller;

/// <summary>Several figures in one place, of which one is seen.</summary>
public class RigGrid : Control
{
    readonly Dictionary<string, SkeletonControllerUI> rigList;
    SkeletonControllerUI? activeRig;

    /// <summary>Each is known by its name.</summary>
    public RigGrid(Area area, IEnumerable<SkeletonControllerUI> rigs)
    {
        Area = area;
        rigList = rigs.ToDictionary(rig => rig.Name);
        foreach (var rig in rigList.Values) Add(rig).Active = false;
    }

    /// <summary>It begins anew. With a name that nobody has, nobody is seen.</summary>
    public void SetRigActive(string key)
    {
        foreach (var (name, rig) in rigList)
        {
            rig.Active = name == key;
            if (!rig.Active) continue;
            activeRig = rig;
            rig.RestartStartingAnimation();
        }
    }

    public void SetScale(float scale) => Scale = new(scale);
    public void SetColor(Ink color) => activeRig?.SetColor(color);
    public void SetAnimation(string name) => activeRig?.SetAnimation(name, 1);
    public void SetLoopAnimation(string name) => activeRig?.SetLoopAnimation(name, 1);
    public void SetIdleAnimation(string name) => activeRig?.SetIdleAnimation(name, 1);
}
