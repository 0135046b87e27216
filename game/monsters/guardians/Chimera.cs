using static Blows;

namespace Monster.Boss;

/// <summary>Six stones rise, and four of them light up: those the mage has to remember, and their order.</summary>
public sealed class Chimera(string figure) : BossContentsEnemy(figure)
{
    const string Stone = "Fire_Chimera_Stone";
    const float Slam = 7.5f;
    const int Lit = 4;
    Vector3 targetPos;

    public override float SkillMaxTime => 9;
    protected override string SkillClip => "Attack1";
    public override float SkillRate => 4;
    protected override LastGame Last => new(Rule.BossSkillDis12, 20, Lit);
    protected override void SetEffectObject() => SetRigObject(Stone);

    protected override void NormalAttack(string eventName)
    {
        Sound(Sfx.Sword_Sound5, Position);
        Strike(Twice);
    }

    protected override void SkillAction()
    {
        base.SkillAction();
        Aim();
    }

    void Aim() => Single.Effect.SetCircleZone(targetPos = AtTarget, Slam, .8f, this);

    /// <summary>A leap, a look in mid-air, and another.</summary>
    protected override void SkillAttack(string eventName)
    {
        if (eventName == "Move") DoMove(targetPos - 2 * Facing, .1f);
        else if (eventName == "Move1") { Aim(); SetTargetDirection(targetPos); }
        else if (eventName == "Attack")
        {
            Strike(Blow(targetPos, Slam, SkillRate, true) with { arriveAction = Lands(Sfx.Boom_Sound4, Fx.None_BodySlam, 3) });
            Shake(.3f, .5f);
        }
    }

    protected override IEnumerable<Wait> Play()
    {
        StepAside();
        yield return .3;
        Idles("Attack2");
        rigController.StartIdleAnimation();
        Bring(default);
        yield return .3;

        Vector3[] places = [new(-3, 0, -5), new(3, 0, -5), new(-3, 0, 5), new(3, 0, 5), new(-6, 0, 0), new(6, 0, 0)];
        Tool.Shuffle(places);
        int dark = places.Length - Lit;
        List<BattleSlider> stones = [], lit = [];
        for (int i = 0; i < places.Length; i++)
        {
            // of those that are left, as many stay dark as still have to
            bool lights = Dice.Range(0, places.Length - i) >= dark;
            if (!lights) dark--;
            stones.Add(Raise(Stone, places[i], lights ? "Meet_1" : "Meet", Sfx.Hit_Guard));
            if (lights) lit.Add(stones[i]);
            yield return .5;
        }

        Begin();
        foreach (var next in lit)
        {
            yield return Choice(stones, 3, seconds: 1);
            if (Chosen != next) { Burst(Chosen!.Trans.Position); yield break; }
            Mark(true);
            Break(next, stones);
        }
        MageWins();
    }

    protected override IEnumerable<Wait> Punish() => BurstAll();
}
