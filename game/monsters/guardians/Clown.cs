using static Blows;

namespace Monster.Boss;

/// <summary>He hides in one of six presents: the one that can't keep still. Twice the mage has to find it.</summary>
public sealed class Clown(string figure) : BossContentsEnemy(figure)
{
    const string Box = "Dark_Clown_Box";
    const float Far = 10, Reach = 5;
    const int Winds = 9, Guesses = 2;

    public override float SkillMaxTime => 3.5f;
    protected override LastGame Last => new(Rule.BossSkillDis5, 11, Guesses, Late.Nothing);
    protected override void SetEffectObject() => SetRigObject(Box);

    protected override void NormalAttack(string eventName) =>
        Strike(Twice with { arriveAction = Lands(Sfx.Skill_Sound4, Fx.Dark_SoulExplosion) });

    /// <summary>From three places beside him whirlwinds grow, and fly along three strips.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        for (int i = 0; i < Winds; i++)
        {
            var from = (i % 3) switch { 0 => GetLocalAttackPos(0, 0, -3), 1 => GetLocalAttackPos(-3, 0, 0), _ => GetLocalAttackPos(0, 0, 3) };
            var way = AtTarget - from;
            var end = from + (way.LengthSquared() < 1e-10f ? default : 30 * Vector3.Normalize(way));
            var info = Blow(end, 2, 8 / 3f, true) with { moveInfo = new MoveTimeLine(from, .3f), arriveAction = null };
            if (Single.Effect.SetDelayBullet(Shot.WhiteWhirlwind, info, new UpdateType(Grows, new PierceType()), from) is { } wind)
            {
                wind.SetScale(0);
                AddBullet($"Skill_{i}", wind);
            }
            if (i < 3) Single.Effect.SetRectangleZone(from, end, 2, 2, this);
        }
    }

    static void Grows(BattleBullet wind, float seconds)
    {
        if (!wind.isActive) wind.SetScale(MathF.Min(2, wind.GetScale() + .5f * seconds));
    }

    protected override void SkillAttack(string eventName)
    {
        if (eventName != "Attack") return;
        Sound(Sfx.Boom_Wind6, Position);
        GameManager.Now!.Battle.Run(this, LetGo()); // also while ice holds him: their strips are gone with the first
    }

    IEnumerable<Wait> LetGo()
    {
        for (int i = 0; i < Winds; i++)
        {
            StartBullet($"Skill_{i}");
            yield return .05;
        }
    }

    protected override IEnumerable<Wait> Play()
    {
        Vector3[] places = [.. from x in (float[])[-Far, 0, Far] from z in (float[])[-5, 5] select new Vector3(x, 0, z)];
        Plays("Active");
        yield return Played;
        SetHidden(true);
        Begin();

        for (int guess = 1; ; guess++)
        {
            Tool.Shuffle(places);
            List<BattleSlider> boxes = [.. places.Select(place => Raise(Box, place, "Idle1", Sfx.Action_Sound))];
            var his = boxes[0];
            his.rig.SetIdleAnimation("Idle", 1.5f);
            foreach (var place in places) Single.Effect.SetSafeCircleZone(place, Reach, 5);
            yield return 5;

            bool found = BattleBullet.InRange(places[0], Mage, Reach);
            Single.Sound.PlaySfx(Sfx.Boom_Sound8);
            Shake(.5f, .5f);
            foreach (var box in boxes)
            {
                if (box != his) Show(Fx.Dark_Nova, box.Trans.Position);
                box.rig.SetAnimation(box == his ? "Dead" : "Attack", 1, null, () => box.Active = false);
            }
            Mark(found);
            if (!found)
            {
                (Position, his.Active) = (places[0], false); // out of his own box
                SetHidden(false);
                SetAnimation("Meet", 2, null, null);
                MageLoses();
                yield break;
            }
            if (guess == Guesses) { Position = places[0]; MageWins(); yield break; }
            yield return 1;
        }
    }
}
