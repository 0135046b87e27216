/// <summary>Where to stand, strike and fall: points on the ground of a fight.</summary>
public abstract partial class GameManager
{
    /// <summary>A rectangle of the ground: X and Y of an area are x and z.</summary>
    public Area BattleField { get; protected set; }
    /// <summary>Where the mage may go.</summary>
    public Area PlayerField { get; protected set; }

    protected virtual void SetBattleField() => BattleField = PlayerField = new(-100, -20, 200, 40);
    /// <summary>Modes whose ground moves.</summary>
    protected virtual void UpdateBattleField() { }
    public virtual float CameraSizeRate => Mode.View;
    /// <summary>The same, as it is now: great moments are seen from nearer.</summary>
    public virtual float ViewRate => close ? CloseUp : CameraSizeRate;
    protected const float CloseUp = .78f;
    protected bool close;

    /// <summary>He stands, or lies, under the banner.</summary>
    void LookAtMage()
    {
        if (player == null) return;
        close = true;
        GameCamera.BattleCamera.SetPortrait(player);
        GameCamera.BattleCamera.SetCameraOffset(4.5f * Vector3.UnitZ);
    }

    public static Area GetBattleField() => _instance!.BattleField;
    public static Area GetPlayerField() => _instance!.PlayerField;
    public static float GetCameraSizeRate() => _instance?.CameraSizeRate ?? 1;

    public static bool IsInField(Vector3 point, float innerRange)
    {
        var field = GetBattleField().In(innerRange);
        return point.X >= field.X && point.X <= field.Right && point.Z >= field.Y && point.Z <= field.Bottom;
    }

    public static Vector3 FindMonsterPos(Entity entity, float findRange) => _instance!._FindMonsterPos(entity, findRange);
    protected virtual Vector3 _FindMonsterPos(Entity entity, float findRange) => MonsterMedianPos(entity, findRange);

    static readonly List<float> xs = [], zs = [];

    /// <summary>The middle of the crowd, not its nearest member; where the entity stands when there is none.</summary>
    public static Vector3 MonsterMedianPos(Entity entity, float findRange)
    {
        xs.Clear(); zs.Clear();
        foreach (var foe in new Foes(entity.Field, friends: false))
            if (findRange < 0 || Tool.IsInRange(foe.Position, entity.Position, findRange))
            {
                xs.Add(foe.Position.X);
                zs.Add(foe.Position.Z);
            }
        return xs.Count == 0 ? entity.Position : new(Median(xs), 0, Median(zs));
    }

    static float Median(List<float> values)
    {
        values.Sort();
        int half = values.Count / 2;
        return values.Count % 2 == 1 ? values[half] : (values[half - 1] + values[half]) / 2;
    }

    /// <summary>After so many, any place will do.</summary>
    const int MostTries = 20;

    /// <summary>A free place near the foes, away from all of them and from those already taken.</summary>
    public static Vector3 ComplementRandomPos(Entity entity, float radius, float findRadius, IReadOnlyList<Vector3> addPos)
    {
        var centre = (entity.Position + MonsterMedianPos(entity, findRadius)) / 2;
        float outer = MathF.Max(Vector3.Distance(entity.Position, centre), radius + 5);
        for (int tries = 0; ; tries++)
        {
            var (sin, cos) = MathF.SinCos(2 * MathF.PI * Dice.Range(0f, 1f));
            float away = Dice.Range(radius, outer);
            var place = new Vector3(centre.X + away * cos, 0, centre.Z + away * sin);
            if (tries == MostTries || IsInField(place, 5) && Free(place)) return place;
        }

        bool Free(Vector3 place)
        {
            if (Near(entity.Position)) return false;
            foreach (var foe in new Foes(entity.Field, friends: false))
                if (Tool.IsInRange(foe.Position, centre, findRadius) && Near(foe.Position)) return false;
            foreach (var taken in addPos) if (Near(taken)) return false;
            return true;
            bool Near(Vector3 other) => Vector3.DistanceSquared(place, other) < radius * radius;
        }
    }

    /// <summary>In a ring around a point.</summary>
    public static Vector3 CircleRandomPos(Vector3 point, float maxRange, float minRange)
    {
        if (maxRange <= 0) return point;
        for (int tries = 0; ; tries++)
        {
            float away = Dice.Range(minRange, maxRange);
            float x = MathF.Sqrt(Dice.Range(0, away * away)), z = MathF.Sqrt(MathF.Max(0, away * away - x * x));
            int quarter = Dice.Range(0, 4);
            var place = point + new Vector3(quarter < 2 ? -x : x, 0, quarter % 2 == 0 ? -z : z);
            if (tries == MostTries || IsInField(place, 0)) return place;
        }
    }

    /// <summary>In a strip ahead of a point.</summary>
    public static Vector3 RectangleRandomPos(Vector3 point, Vector3 direction, float length, float range)
    {
        float along = Dice.Range(0, length), across = Dice.Range(-range, range);
        var (sin, cos) = MathF.SinCos(direction.Length() <= 1e-5f ? 0 : MathF.Atan2(direction.Z, direction.X));
        return point + new Vector3(along * cos + across * sin, 0, across * cos - along * sin);
    }

    public static Vector3 RectRandomPos(Area rect, float inRange) =>
        new(Dice.Range(rect.X + inRange, rect.Right - inRange), 0, Dice.Range(rect.Y + inRange, rect.Bottom - inRange));

    /// <summary>Where a wave comes up: rings of 6, 12, 18 … around the centre.</summary>
    public List<Vector3>? GetFieldPositionList(Vector3 center, int count, bool isElite, float distance)
    {
        if (count < 1) return null;
        var places = new List<Vector3>(count);
        for (int ring = 1; ; ring++)
        {
            float radius = distance + (isElite ? 1 : 0) + (ring - 1) * distance;
            for (int i = 0; i < 6 * ring; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 3 / ring);
                float x = Dice.Range(-.5f, .5f), z = Dice.Range(-.5f, .5f);
                places.Add(center + new Vector3(radius * cos + x, 0, radius * sin + z));
                if (places.Count == count) return places;
            }
        }
    }

    public static Vector3 LerpCirclePos(bool clockWise, float radius, float t)
    {
        var (sin, cos) = MathF.SinCos((clockWise ? 180 - t * 360 : t * 360) * MathF.PI / 180);
        return new(radius * cos, 0, radius * sin);
    }

    /// <summary>Turned about the upright, four units long for a direction of one.</summary>
    public static Vector3 GetAngleDirection(Vector3 direction, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return 4 * new Vector3(direction.X * cos + direction.Z * sin, direction.Y, direction.Z * cos - direction.X * sin);
    }
}
