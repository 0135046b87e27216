/// <summary>After all that glitters.</summary>
public sealed partial class BossPet
{
    const float Far = 4, SweepSpeed = 50, SweepDelay = .2f;

    float Pace => masterCharacter.entityStat.currentMoveSpeed;

    void Gather(double seconds)
    {
        if (Collect() is { } drop) Follow(drop.Position, -1, Pace + 8, 5.5f, seconds);
        else Follow(MainPosition, Far, Pace + 8, .5f, seconds);
    }

    /// <summary>Draws in what is near, and returns the nearest of the rest.</summary>
    Etc.DropObject? Collect()
    {
        var drops = Field!.dropList;
        for (int i = drops.Count - 1; i >= 0; i--)
            if (drops[i].isActive && Vector3.Distance(drops[i].Position, Position) <= petInfo.DropRange)
                Drop.SweepObject(drops[i], this, Trans, SweepSpeed, SweepDelay);

        Etc.DropObject? nearest = null;
        float least = float.PositiveInfinity;
        foreach (var drop in drops)
            if (drop.isActive && Vector3.DistanceSquared(drop.Position, Position) is var away && away < least)
                (least, nearest) = (away, drop);
        return nearest;
    }
}
