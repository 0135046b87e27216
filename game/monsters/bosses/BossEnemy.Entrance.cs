using static Blows;

namespace Monster;

/// <summary>He comes up in the middle of the field, where nobody would see it: so he waits, and makes his entrance before whoever comes.</summary>
public abstract partial class BossEnemy
{
    const float SeenFrom = 18, Arrival = .4f, Calls = .8f;
    bool unseen;
    public bool IsSeen => !unseen;

    public override void ShowFade()
    {
        rigController.SetColor(Ink.Clear);
        (unseen, shadow) = (true, true);
        BossHUD.SetActive(false);
    }

    /// <summary>No blow reaches him before that: who comes back to old stages sees whom he beats.</summary>
    public override void HitBullet(BattleBullet bullet) { if (IsSeen) base.HitBullet(bullet); }

    void Appear()
    {
        unseen = false;
        rigController.SetColor(Ink.White);
    }

    void StepIn()
    {
        if (TargetEntity is not { } target || !Tool.IsInRange(target.Position, Position, MathF.Max(SeenFrom, target.AttackRange + 2)))
            return;
        Appear();
        rigController.SetFadeColor(Ink.Clear, Ink.White, Arrival); // out of the pillar, not beside it
        Stand = Beside(target);
        SetTargetDirection(target.Position);
        entityStep = Step.Action; // until its end he does nothing else
        AppearAnimation(null, null);
        BossHUD.SetActive(true);
        GameManager.HoldBreath();
        Single.Effect.SetSummonEffect(elementType, Foot, 1.8f);
        SetDelayAction(Arrival, () =>
        {
            if (!isAlive) return;
            Sound(Single.Sound.SFX.Boom_Sound4, Position);
            Show(Fx.None_EarthExplosion_Simple, Foot + Vector3.UnitZ, .6f); // behind him
            Shake(.35f, .4f, whole: true);
        });
        SetDelayAction(Calls, () => { if (isAlive) Sound(Voice.Call, Position); });
    }
}
