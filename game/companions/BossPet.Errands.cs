using System.Numerics;
using Single;

/// <summary>After its mage, and after all that glitters.</summary>
public sealed partial class BossPet
{
    const float SweepSpeed = 50, SweepDelay = .2f;

    float Pace => masterCharacter.entityStat.currentMoveSpeed;

    void Follow(float time)
    {
        float away = Vector3.Distance(Position, MainPosition);
        if (entityStep == Entity.Step.Move) Trot(MainPosition, MathF.Min(.5f + 5 * away, Pace + 3) * time);
        else if (entityStep == Entity.Step.Idle) { if (away > Far) Walk(); else SetTargetDirection(masterCharacter.Position); }
    }

    void Gather(float time)
    {
        var drop = Collect();
        var goal = drop?.Position ?? MainPosition;
        float away = Vector3.Distance(Position, goal);
        if (entityStep == Entity.Step.Move) Trot(goal, MathF.Min(5 * away + (drop != null ? 5.5f : .5f), Pace + 8) * time);
        else if (entityStep == Entity.Step.Idle) { if (away > Far || drop != null) Walk(); else SetTargetDirection(masterCharacter.Position); }
    }

    void Trot(Vector3 goal, float length)
    {
        if (Vector3.Distance(Position, goal) > length) SetTargetDirection(goal); else Rest();
        Position = Move.Towards(Position, goal, length);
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
