using System.Numerics;

namespace Monster;

/// <summary>
/// By the rules a whole crowd may stand on one spot. Its figures don't: each steps back from those around it, and they queue before the
/// one they came for. Leaders keep their place, but never hide behind him.
/// </summary>
public partial class MonsterEnemy
{
    // Back: where there is room again, they close up slowly
    const float Wide = 2.55f, WideOfBig = 4.6f, BesideHim = 3, Deep = .95f, Back = .0008f;
    Vector2 seen, drift;
    /// <summary>Some like it close: so nobody stands in rank and file.</summary>
    float shy;

    void EnterCrowd(int number)
    {
        var (sin, cos) = MathF.SinCos(2.4f * number); // each to another side
        (Stand, Leap, drift, shy) = (.2f * new Vector2(cos, sin), default, default, .4f + .2f * (number * .618f % 1));
    }

    void MakeRoom()
    {
        seen = new(Position.X + Stand.X, Position.Z + Stand.Y);
        if (TargetEntity is not { } target) return;
        float away = Position.X - target.Position.X, side = away < 0 ? -1 : 1;
        if (IsBig) { Stand = Vector2.Lerp(Stand, new(side * MathF.Max(0, BesideHim - MathF.Abs(away)), 0), .08f); return; }
        var crowd = Field!.monsterList;
        var push = Vector2.Zero;
        for (int i = 0; i < crowd.Count; i++)
        {
            if (crowd[i] is not MonsterEnemy other || other == this) continue;
            var gap = seen - other.seen;
            if (MathF.Abs(gap.X) > WideOfBig) continue; // most are: this is asked a hundred thousand times a second
            float wide = other.IsBig ? WideOfBig : Wide * (shy + other.shy);
            float far = (gap / new Vector2(wide, wide * Deep)).Length();
            if (far is > .001f and < 1) push += gap * ((other.IsBig ? 3 : 1) * (1 - far) / far);
        }
        drift = Vector2.Lerp(drift, push * .2f, .2f); // nobody jerks
        var stand = Stand * (1 - Back) + drift;
        // in an arc around him, never beyond
        float deep = Math.Clamp(stand.Y, -6.5f, 6.5f), front = 6 * (.4f - shy) - .07f * deep * deep;
        Stand = new(side * Math.Clamp(side * stand.X, front, 11), deep);
    }
}
