using static Blows;

namespace Monster.Boss;

/// <summary>Four totems rise one after the other, and in that order the mage has to stand beside them.</summary>
public sealed class Goblin(string figure) : BossContentsEnemy(figure)
{
    const string Totem = "Nature_Goblin_Totem";
    const float Far = 5, Quake = 10;

    public override float SkillMaxTime => 5;
    protected override string SkillClip => "Active2";
    protected override LastGame Last => new(Rule.BossSkillDis4, 8, 4);
    protected override void SetEffectObject() => SetRigObject(Totem);

    protected override void NormalAttack(string eventName) =>
        Strike(Twice with { arriveAction = Lands(Sfx.Impact_Sound2, Fx.Dark_SoulExplosion) });

    /// <summary>He draws the target near, and then the ground shakes around him.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        TargetEntity!.SetForceMove(Position, 8, 1.8f, 1);
        Single.Effect.SetCircleZone(Position, Quake, 1.8f, this);
    }

    protected override void SkillAttack(string eventName)
    {
        Strike(Blow(Position, Quake, 8, true) with { arriveAction = Lands(Sfx.Boom_Sound6, Fx.None_EarthExplosion) });
        Shake(.3f, .5f);
    }

    protected override IEnumerable<Wait> Play()
    {
        Idles("Active1");
        Plays("Active");
        yield return Moment("Attack");
        StepAside();
        Bring(default);
        yield return Moment("Attack");

        var totems = new List<BattleSlider>();
        foreach (var place in Corners(Far))
        {
            totems.Add(Raise(Totem, place, "Appear", Sfx.Action_Sound));
            yield return .5;
        }

        Begin();
        while (totems.Count > 0)
        {
            yield return Choice(totems, 3, seconds: 1, wakes: "Idle1");
            if (Chosen != totems[0]) { Burst(Chosen!.Trans.Position); yield break; }
            Mark(true);
            Sound(Sfx.Boom_Sound8, totems[0].Trans.Position);
            Break(totems[0], totems);
        }
        MageWins();
    }

    protected override IEnumerable<Wait> Punish() => BurstAll();
}
