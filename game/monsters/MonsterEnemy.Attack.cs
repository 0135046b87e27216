using Controller;

namespace Monster;

/// <summary>Its attack, as its row tells it.</summary>
public partial class MonsterEnemy
{
    Foe? own;
    /// <summary>The row, with what its element makes of it.</summary>
    Foe Way => own ??= foe.ByElement?.Invoke(elementType, foe) ?? foe;

    Action<string>? attack;
    protected void NormalAttack(string eventName)
    {
        var way = Way;
        if (way.On != null && way.On != eventName || TargetEntity is not { } target) return;
        var start = GetLocalAttackPos(way.From.X, way.From.Y, 0);
        if (way.LaunchSound is { } sound) Single.Sound.PlaySfx(sound, way.Flies == Flight.None ? Position : start, .2f);
        if (way.Launch is { } launch) Single.Effect.SetEffect(launch, target.Position);

        var at = way.Aim switch
        {
            Aim.HitPoint => this.GetTarget(target.hitTrans.Position),
            Aim.Feet => this.GetTarget(target.Position),
            _ => this.GetTarget(target),
        };
        var info = this.GetBulletInfo(at, GetDamage(NormalDamageRate * way.Damage)) with { hitCount = way.Hits, hitRange = way.Range, isNormalEffect = !way.OnlyBursts };
        if (way.Arrival != null || way.ArrivalSound != null) info.arriveAction = Arrived;

        BulletType type = way.Pierces ? new PierceType() : new NormalType();
        if (way.Flies == Flight.None) { Single.Effect.SetBullet(way.Throws, info, type); return; }
        info.moveInfo = way.Flies switch
        {
            Flight.Line => new MoveLine(way.Pace),
            Flight.TimeLine => new MoveTimeLine(start, way.Pace),
            Flight.TimeArc => new MoveTimeParabola(start, way.Pace, way.Height),
            _ => new MoveParabola(start, way.Pace, way.Height),
        };
        Single.Effect.ShotBullet(way.Throws, info, type, start);
    }

    void Arrived(Vector3 point)
    {
        if (Way.ArrivalSound is { } sound) Single.Sound.PlaySfx(sound, point, .2f);
        if (Way.Arrival is { } effect) Single.Effect.SetEffect(effect, point, Way.ArrivalSize);
    }

    /// <summary>A leap towards the target at the clip's "Move"; it may land beyond him.</summary>
    void Hop()
    {
        if (TargetEntity is not { } target) return;
        entityStep = Step.Action;
        SetTargetDirection(target.Position);
        rigController.SetAnimation(SkeletonController.AniName.Move, 1, moment =>
        {
            if (moment != "Move") return;
            var way = target.Position - Trans.Position;
            way = way.LengthSquared() < 1e-10f ? Vector3.Zero : Vector3.Normalize(way);
            var goal = Position + way * (entityStat.currentMoveSpeed * rigController.GetDuration());
            SetTargetDirection(goal);
            DoMove(goal, foe.HopSeconds, 0, null);
        });
    }

    public override void AppearAnimation(Action<string>? eventAction, Action? endAction)
    {
        if (foe.Lurks == null) { base.AppearAnimation(eventAction, endAction); return; }
        entityStep = Step.None;
        rigController.SetLoopAnimation(foe.Lurks, 1, eventAction);
    }
}
