using static Blows;

namespace Monster.Boss;

/// <summary>Five crystals feed her. Beside one of them the mage fights by himself; ice falls all the while.</summary>
public sealed class IceQueen(string figure) : BossContentsEnemy(figure)
{
    const int Volleys = 19, Hits = 5;
    const float Beside = 5;

    public override float SkillMaxTime => 8;
    protected override LastGame Last => new(Rule.BossSkillDis11, 21, 5);
    protected override void SetEffectObject() => Figure.Ahead(Crystal.Ice);

    protected override void NormalAttack(string eventName)
    {
        var from = Muzzle(5, 2.5f);
        Throw(Shot.Water_Bullet, Twice with { arriveAction = Lands(Sfx.Skill_Sound4, Fx.Water_FrostExplosion) }, from, new MoveTimeLine(from, .3f));
    }

    protected override void SkillAttack(string eventName) => Run(Rain());

    // ---- shards
    IEnumerable<Wait> Rain()
    {
        for (int i = 0; i < Volleys; i++)
        {
            Volley(at => Blow(at, 3, 4, true));
            yield return .2;
        }
    }

    /// <summary>Two great ones anywhere, and often one on the mage.</summary>
    void Volley(Func<Vector3, BattleBullet.Info> blow)
    {
        if (Tool.IsSuccessAction(50)) Drop(AtTarget, .6f, blow);
        for (int i = 0; i < 2; i++) Drop(GameManager.RectRandomPos(GameManager.GetBattleField(), 5), .4f, at => blow(at) with { hitRange = 3 });
    }

    void Drop(Vector3 at, float falls, Func<Vector3, BattleBullet.Info> blow)
    {
        var from = at - 5 * Facing + 30 * Vector3.UnitY;
        var info = blow(at);
        Single.Effect.SetCircleZone(at, info.hitRange, falls, this);
        Throw(Shot.Water_Bullet, info with { arriveAction = Lands(Sfx.Boom_Ice3, Fx.Water_MeteorHit) }, from, new MoveTimeLine(from, falls));
    }

    // ----
    readonly List<(Crystal One, Held<BattleBeam> Beam)> crystals = [];

    protected override IEnumerable<Wait> Play()
    {
        Idles("Active_1");
        Plays("Active");
        yield return Played;
        Single.Sound.PlaySfx(Sfx.Boom_Etc2);
        var field = GameManager.GetBattleField();
        crystals.Clear();
        foreach (var at in new Vector3[]
        {
            new(field.X + 2, 0, 0), new(field.Right - 2, 0, 0), new(0, 0, field.Y + 2),
            new(-field.W / 6, 0, field.Bottom - 2), new(field.W / 6, 0, field.Bottom - 2),
        })
        {
            var crystal = Crystal.Grow(at, Hits, Field!);
            crystals.Add((crystal, Single.Effect.SetBeam(at + 3 * Vector3.UnitY, hitTrans.Position, 1, -1)));
            crystal.AddDownAction(() => Mark(true));
        }

        Begin();
        Run(Hail());
        var ring = Sign(Fx.Water_SafeZone, default, 0);
        Crystal? beside = null;
        while (crystals.Count > 0)
        {
            Crystal? near = null;
            for (int i = crystals.Count - 1; i >= 0; i--)
            {
                var (crystal, beam) = crystals[i];
                if (!crystal.isAlive) { beam.Now?.RemoveBeam(); crystals.RemoveAt(i); }
                else if (BattleBullet.InRange(crystal.Position, Mage, Beside)) near = crystal;
            }
            if (near != beside)
            {
                beside = near;
                GameManager.SetPlayerMoveMode(near == null);
                if (ring.Now is { } shown) { shown.Position = near?.Position ?? default; shown.SetScale(near == null ? 0 : Beside); }
            }
            yield return Wait.Turn;
        }
        MageWins();
    }

    IEnumerable<Wait> Hail()
    {
        while (endStep == EndStep.Time)
        {
            Volley(at => GetTrueBulletInfo(this.GetTarget(at), .1f) with { hitRange = 2 });
            yield return .5;
        }
    }

    /// <summary>She turns to ice, and stays.</summary>
    public override void DownEffect()
    {
        Idles("Idle1");
        base.DownEffect();
        rigController.SetAnimation("Dead", 1);
    }
}
