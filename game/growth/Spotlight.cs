using Controller;

namespace Scene;

/// <summary>Somebody who steps out of a burst of light, large, with his name below.</summary>
public sealed class Spotlight : Control
{
    const float Wide = 700, Tall = 720, Core = 280;

    /// <summary>Who comes: the clip in which he waits, the one in which he stands there afterwards, a pose between them, and what he wears by then.</summary>
    public readonly record struct Hero(string Figure, string? Skin, float Zoom, string Before, string After, string? Pose = null, string? Wears = null);

    static readonly Area core = new(Wide / 2, Core, 0, 0);

    readonly Hero who;
    readonly SkeletonControllerUI body;
    SkeletonControllerUI? gathering;

    /// <summary>With the middle of the light there.</summary>
    public Spotlight(float x, float y, Hero who, Words name)
    {
        (Area, Pivot, this.who) = (new(x - Wide / 2, y - Core, Wide, Tall), new(.5f, Core / Tall), who);
        body = Add(new SkeletonControllerUI(who.Figure, who.Skin) { Area = core.Moved(0, Core), Zoom = who.Zoom, Clip = who.Before });
        if (!name.IsEmpty) Add(new White(new(0, 570, Wide, 80), name, 58, Side.Centre));
    }

    /// <summary>The light turns white around him.</summary>
    public void Gather(string clip) => (gathering = Light("Completion")).SetAnimation(clip, 1);

    /// <summary>Out of the white, as what he is from now on; among many only in a light of his own.</summary>
    public void Appear(bool alone = true)
    {
        gathering?.Destroy();
        Light("Appear").Burn(alone ? "Idle" : "Many");
        if (who.Wears != null) body.SetSkin(who.Wears);
        body.SetIdleAnimation(who.After, 1);
        body.SetAnimation(who.Pose ?? who.After, 1);
    }

    SkeletonControllerUI Light(string figure) => Add(new SkeletonControllerUI(figure) { Area = core, Zoom = 1.6f });
}
