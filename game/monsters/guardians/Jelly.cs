using static Blows;

namespace Monster.Boss;

/// <summary>The sky falls: three times two rocks that nobody survives, and stones all the while.</summary>
public sealed class Jelly(string figure) : BossContentsEnemy(figure)
{
    const int Waves = 3;
    static readonly string[] souls = ["Skill_0", "Skill_1", "Skill_2", "Skill_3", "Skill_4", "Skill_5"];
    const float Rock = 9.5f;
    bool skillStart;
    int wave;

    public override float SkillMaxTime => 4;
    protected override LastGame Last => new(Rule.BossSkillDis9, 14, Waves, Late.BossFalls);

    protected override void NormalAttack(string eventName)
    {
        var from = Muzzle(2.5f, 3.5f);
        Sound(Sfx.Skill_Sound4, from);
        Throw(Shot.Dark_Soul, Twice with { arriveAction = Lands(null, Fx.Dark_SoulExplosion) }, from, new MoveTimeLine(from, .3f))?.SetScale(.7f);
    }

    // ---- six souls circle above him, then each seeks its mark
    protected override void SkillAction()
    {
        base.SkillAction();
        for (int i = 0; i < souls.Length; i++)
        {
            var at = i == 0 ? AtTarget : GameManager.CircleRandomPos(AtTarget, 9, 2);
            Single.Effect.SetCircleZone(at, 4, 2, this);
            var info = Blow(at, 4, 4, true) with { arriveAction = Lands(Sfx.Boom_Fire, Fx.Dark_Nova, .75f) + (_ => Shake(.1f, .3f)) };
            if (Single.Effect.SetDelayBullet(Shot.Dark_MagicMissile, info, new NormalType(), Orbit(i, 0)) is { } soul) AddBullet(souls[i], soul);
        }
        skillStart = false;
        Run(Circle());
    }

    Vector3 Orbit(int i, float time) => Position + GameManager.LerpCirclePos(false, 4, (float)i / souls.Length + time) + 4 * Vector3.UnitY;

    IEnumerable<Wait> Circle()
    {
        for (float time = 0; !skillStart && GetBullet(souls[0]) != null; time += 2 * Turn)
        {
            for (int i = 0; i < souls.Length; i++) if (GetBullet(souls[i]) is { } soul) soul.Position = Orbit(i, time);
            yield return Wait.Turn;
        }
    }

    protected override void SkillAttack(string eventName)
    {
        skillStart = true;
        for (int i = souls.Length - 1; i >= 0; i--)
        {
            if (GetBullet(souls[i]) is not { } soul) continue;
            soul.info.moveInfo = new MoveAccelGuide(new(-Facing.X, .5f, (i / (souls.Length - 1f) - .5f) * 2), 15, 30, .1f);
            StartBullet(souls[i]);
        }
    }

    protected override IEnumerable<Wait> Play()
    {
        wave = 0;
        Plays("Active");
        yield return Played;
        Begin();
        Run(Stones());
        for (; wave < Waves; wave++)
        {
            Vector3[] places = [.. from x in (float[])[-10, 10] select GameManager.CircleRandomPos(new(x, 0, 0), 5, 0)];
            foreach (var at in places)
            {
                Single.Effect.SetCircleZone(at, Rock, 3);
                var sky = at + 30 * Vector3.UnitY;
                Throw(Shot.BigRock, this.GetBulletInfo(this.GetTarget(at), null), sky, new MoveTimeLine(sky, 3));
            }
            yield return 3;
            foreach (var at in places)
            {
                Sound(Sfx.Boom_Stone4, at);
                Single.Effect.SetSign(Fx.None_EarthExplosion_Simple, at);
                Fells(at, Rock);
            }
            GameManager.ShakeCamera(.5f, 2);
            Mark(Mage.isAlive);
            yield return 2;
        }
    }

    /// <summary>Around the mage, on him, and where he is heading: more with each wave.</summary>
    IEnumerable<Wait> Stones()
    {
        while (endStep == EndStep.Time)
        {
            var at = Tool.IsSuccessAction(60) ? GameManager.CircleRandomPos(AtTarget, 12, 3)
                : Tool.IsSuccessAction(50) ? AtTarget : AtTarget + 5 * Controller.StickController.controlDir;
            Single.Effect.SetSign(Fx.Nature_StoneDown, at);
            Single.Effect.SetCircleZone(at, 2, .75f);
            Throw(Shot.None, GetTrueBulletInfo(this.GetTarget(at), .4f) with { hitRange = 2, arriveAction = Lands(Sfx.Boom_Fire) }, at, new MoveTimeLine(at, .75f));
            yield return .3 / (wave + 3);
        }
    }
}
