using static Blows;

namespace Monster.Boss;

/// <summary>He charges at the mage, and can't stop: lure him into his own three totems.</summary>
public sealed class Oak(string figure) : BossContentsEnemy(figure)
{
    const string Totem = "Nature_Oak_Totem";
    const float Speed = 50, Reach = 2, Looks = 2, Aims = 3;

    public override float SkillMaxTime => 5;
    protected override LastGame Last => new(Rule.BossSkillDis6, 20, 3);
    protected override void SetEffectObject() => SetRigObject(Totem);

    protected override void NormalAttack(string eventName) =>
        Strike(Twice with { arriveAction = Lands(Sfx.Impact_Sound2, Fx.None_BloodHit) });

    // ---- thorns out of the ground before him
    const float Behind = 5, Ahead = 15;

    protected override void SkillAction()
    {
        base.SkillAction();
        var field = GameManager.GetBattleField();
        var at = Position with { Z = 0 };
        Single.Effect.SetRectangleZone(at - Behind * Facing, at + Ahead * Facing, field.H / 2, 2, this);
    }

    protected override void SkillAttack(string eventName)
    {
        Sound(Sfx.Boom_Fire6, Position);
        Show(IsFlip ? Fx.Nature_FrontSpikes_Flip : Fx.Nature_FrontSpikes, Position with { Z = 0 } - Behind * Facing);
        if ((AtTarget.X - Position.X) * Facing.X is < -Behind or > Ahead) return;
        Strike(Blow(8, true));
        Shake(.5f, .5f);
    }

    // ----
    Vector3 way;

    protected override IEnumerable<Wait> Play()
    {
        List<BattleSlider> totems = [];
        foreach (var place in new Vector3[] { new(-10, 0, 8), new(10, 0, 8), new(0, 0, -8) }) totems.Add(Raise(Totem, place, "Appear", Sfx.Action_Sound));
        Idles("Active_1");
        Sound(Sfx.Cast_Sound7, Position);
        Plays("Active");
        Begin();

        while (true)
        {
            yield return Run(Aim());
            Sound(Sfx.Action_Sound9, Position);
            SetDirection(way);
            BattleSlider? met = null;
            while (met == null)
            {
                var next = Position + Speed * Turn * way;
                bool misses = !GameManager.IsInField(next, 0);
                if (!misses) Position = next;
                met = misses ? null : Near(totems, this, Reach);
                if (met == null && (misses || BattleBullet.InRange(AtTarget, this, Reach)))
                {
                    Mark(false);
                    Shake(.3f, 1);
                    MageLoses();
                    yield break;
                }
                Shake(.1f, 1);
                yield return Wait.Turn;
            }

            Mark(true);
            Break(met, totems);
            Shake(.3f, 2);
            if (totems.Count == 0) { MageWins(); yield break; }
            Plays("Active_2");
            Sound(Sfx.Boom_Stone4, Position);
            yield return 1;
        }
    }

    /// <summary>His strip follows the mage, and then it doesn't.</summary>
    IEnumerable<Wait> Aim()
    {
        way = TowardsTarget;
        Held<BattleZone> strip = default;
        if (Single.Effect.SetRectangleZone(Position, Position + Speed * way, Reach + HitRange, Aims) is { } zone) strip = new(zone);
        for (float time = 0; time < Looks; time += Turn)
        {
            way = TowardsTarget;
            SetDirection(way);
            strip.Now?.Aim(AtTarget);
            yield return Wait.Turn;
        }
        yield return Aims - Looks;
    }
}
