using Controller;

namespace Monster;

/// <summary>
/// A whole crowd wants to the same spot. Each walks there unseen, and its place is where it is seen: a step back from those around it, in an
/// arc before the one they came for. The unseen spot only tells whether it is near enough to strike. Leaders keep theirs, but never hide
/// behind him.
/// </summary>
public partial class MonsterEnemy
{
    // Back: where there is room again, they close up slowly. Free: only who leaps at him comes nearer
    const float Wide = 2.42f, WideOfBig = 5.6f, WideOfFriend = 3.4f, BesideHim = 4, Deep = 1.7f, Back = .0008f, Hurry = 12, Free = 2.4f;
    Vector2 drift;
    bool shuffles;
    /// <summary>How far away it counts when it is drawn: two side by side must not change places in front of each other all the time.</summary>
    float line;
    const float Wavers = .3f;
    /// <summary>Some like it close: so nobody stands in rank and file.</summary>
    float shy;

    public override float Nearer => Foot.Z - line;
    public override Vector3 Position { get => Foot; set => Trans.Position += value - Foot; }

    void EnterCrowd(int number)
    {
        var (sin, cos) = MathF.SinCos(2.4f * number); // each to another side
        (Stand, Leap, drift) = (.2f * new Vector2(cos, sin), default, default);
        (shy, turn) = (.4f + .2f * (number * .618f % 1), number);
        room = new Vector2(1, Deep) * (IsBig ? WideOfBig : Wide * (shy + .6f) * localSize);
    }

    void MakeRoom()
    {
        seen = new(Position.X, Position.Z);
        line = Math.Clamp(line, seen.Y - Wavers, seen.Y + Wavers);
        if (!MoveAble || entityStep == Step.Attack && !Bare || TargetEntity is not { } target) return; // who throws keeps his feet
        Vector2 him = new(target.Position.X, target.Position.Z), spot = new(Trans.Position.X, Trans.Position.Z);
        float away = MathF.Abs(spot.X - him.X), side = spot.X < him.X ? -1 : 1;
        var way = (IsBig ? new(side * MathF.Max(0, BesideHim - away), 0) : Among(him, spot, away, side)) - Stand;
        float most = Hurry * GameManager.GameSpeed * StepTime, length = way.Length();
        Stand += length <= most ? way : way * (most / length);
        Shuffle(MathF.Min(length, most) / (GameManager.GameSpeed * StepTime));
    }

    /// <summary>Whoever closes up as fast as others walk uses his feet, though he has arrived.</summary>
    void Shuffle(float speed)
    {
        bool did = shuffles;
        shuffles = speed > (did ? .8f : 1.6f);
        if (entityStep != Step.Idle) return;
        if (shuffles) rigController.SetLoopAnimation(SkeletonController.AniName.Move, Gait);
        else if (did) rigController.StartIdleAnimation();
    }

    protected override void Rest() { if (shuffles) entityStep = Step.Idle; else base.Rest(); }

    Vector2 Among(Vector2 him, Vector2 spot, float away, float side)
    {
        var push = Vector2.Zero;
        foreach (var one in Field!.monsterList)
        {
            var gap = seen - one.seen;
            // most are too far away: this is asked a hundred thousand times a second
            if (!Vector2.LessThanAll(Vector2.Abs(gap), one.room) || one is not MonsterEnemy other) continue;
            float wide = other.IsBig ? WideOfBig : Wide * (shy + other.shy) * other.localSize;
            float far = (gap / new Vector2(wide, wide * Deep)).Length();
            if (far is > .001f and < 1) push += gap * ((other.IsBig ? 3 : 1) * (1 - far) / far);
        }
        foreach (var dragon in Field.summonEntityList)
        {
            if (dragon.Light <= 0) continue; // nobody sees it
            var gap = seen - new Vector2(dragon.Position.X, dragon.Position.Z);
            float far = (gap / new Vector2(WideOfFriend, WideOfFriend * .6f)).Length();
            if (far is > .001f and < 1) push += gap * (3 * (1 - far) / far);
        }
        drift = Vector2.Lerp(drift, push * .2f, .2f); // nobody jerks
        var stand = Stand * (1 - Back) + drift;

        // more room towards the viewer: behind them he would see only hats. The edge is as ragged as they are shy
        float deep = Math.Clamp(stand.Y, 3 - 20 * shy, 12.5f * shy - 1);
        float front = MathF.Max(Free - away, -4) + 9 * (.5f - shy) - .05f * deep * deep;
        stand = new(side * Math.Clamp(side * stand.X, front, 25 * shy), deep);
        var apart = spot + stand - him;
        float near = apart.Length();
        return near is > .001f and < Free ? stand + apart * (Free / near - 1) : stand;
    }
}
