using GameCamera;
using Monster;

namespace Game;

/// <summary>
/// One boss, and at three moments the place itself: it marks the ground, and a breath later it strikes there. Whoever walks out of the
/// marks stays whole.
/// </summary>
public abstract class TrialManager : SideManager
{
    protected MonsterEntity? boss { get; private set; }
    protected abstract Fx Impact { get; }
    protected abstract Sfx Boom { get; }

    protected override void SetBattleField() => BattleField = PlayerField = new(-20, -10, 40, 20);

    protected override void SetGame()
    {
        SetMonsterPrefab(Scene.Battle.GetFoe(BattleType, Stage));
        ArriveMage(-10, false, Meet);
        BattleCamera.SetPosition(player!.Position);
        base.SetGame();
    }

    void Meet()
    {
        StartStep(null);
        BattleCamera.SetTargetEntity(boss!);
        boss!.AppearAnimation(Greeting, () =>
        {
            StartGame(true, true);
            BattleCamera.SetTargetEntity(player!);
        });
    }

    /// <summary>What is heard and felt of his entrance.</summary>
    protected abstract void Greeting(string moment);

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        Field.ClearCount = 1;
        boss = Put(Scene.Battle.GetFoe(BattleType, Stage), new(10, 0, 0));
    }

    // ---- the place
    protected abstract IEnumerable<Wait>[] Patterns { get; }

    protected override void StartGameSkill(int index)
    {
        base.StartGameSkill(index);
        Battle.Run(this, WhileItLasts(Tool.GetRandomElement(Patterns)));
    }

    /// <summary>What is still to come ends with the run.</summary>
    IEnumerable<Wait> WhileItLasts(IEnumerable<Wait> pattern)
    {
        foreach (var wait in pattern)
        {
            yield return wait;
            if (!Field.IsBattle || Field.IsWon) yield break;
        }
    }

    protected static void Mark(IEnumerable<Vector3> points, float size, float seconds)
    {
        foreach (var point in points) Effect.SetCircleZone(point, size, seconds);
    }

    /// <summary>All at once, with one sound. Whoever stands in two of them is struck once.</summary>
    protected void Burst(IReadOnlyList<Vector3> points, float rate, float range, float size, Action<Entity, BattleBullet>? hit = null)
    {
        Sound.PlaySfx(Boom, points[0], .2f);
        var blasts = new List<BattleBullet>();
        foreach (var point in points)
            if (Effect.SetDelayBullet(Shot.None, boss!.BlowAt(point, range, rate) with { firstHitAction = hit, arriveAction = Blows.Lands(null, Impact, size) },
                new NormalType(), point) is { } blast) blasts.Add(blast);
        Effect.LinkBullet([.. blasts]);
        foreach (var blast in blasts) blast.StartBullet();
    }
}
