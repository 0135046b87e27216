/// <summary>How it is seen: its shadow, its figure, and what hangs over its head.</summary>
public abstract partial class Entity
{
    const float FlashSeconds = .12f, FlashRest = .2f, StopSeconds = .06f;
    float flash = -FlashRest;

    /// <summary>Where the figure is: in a crowd that is not where the rules have it.</summary>
    Transform ISeen.Trans => rigController.trans;
    public virtual float Nearer => 0;

    /// <summary>It lights up for a moment: the blow has landed. Whoever is beaten on and on keeps his colours between.</summary>
    void Flash() { if (flash <= -FlashRest) flash = FlashSeconds; }

    /// <summary>Its clips go on, also while it does nothing else.</summary>
    protected void Animate()
    {
        rigController.Step(World.StepSeconds, GameManager.GameSpeed);
        FadeFlash();
    }

    void FadeFlash()
    {
        if (flash <= -FlashRest) return;
        flash -= StepTime;
        var actor = rigController.Actor;
        var monster = Side == Target.Identity.Monster;
        // the crowd around a mage would stop him all the time, and leave him pale
        actor.Still = monster && flash > FlashSeconds - StopSeconds;
        // a giant that turned white as a whole would blind the screen
        var strength = monster ? Math.Clamp(90 / MathF.Max(actor.Look.Box.H, 1), .2f, .65f) : .25f;
        actor.Flash = MathF.Max(0, flash / FlashSeconds) * strength;
    }

    public virtual void Settle() { Trans.Settle(); rigController.trans.Settle(); }

    /// <summary>What hangs over its head.</summary>
    protected virtual EntityHUD? Overhead => null;

    public virtual void Draw(Battlefield field, Pass pass)
    {
        if (pass == Pass.Shadow && shadow) field.DrawShadow(rigController.Actor, rigController.trans);
        else if (pass == Pass.Body) field.Draw(rigController.Actor, rigController.trans);
        else if (pass == Pass.Bar) Overhead?.Draw(field);
    }
}
