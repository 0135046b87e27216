namespace Monster;

/// <summary>What he is about to do is seen before it comes.</summary>
public abstract partial class BossEnemy
{
    const float Ahead = .5f;

    /// <summary>Half a second before the first blow of a skill his heart flares and draws light in.</summary>
    void Gather()
    {
        if (rigController.Actor is not { Now.Clip.Events: [var blow, ..] } actor) return;
        var heart = rigController.Point("heart");
        double wait = blow.At / Math.Max(actor.Speed, .1) - Ahead;
        Amid((float)wait, () =>
        {
            Single.Effect.SetGatherEffect(elementType, heart, -wait);
            Blows.Sound(Voice.Breath, Position);
        });
    }
}
