namespace Monster;

/// <summary>The mage chooses one of several things by standing beside it until its bar is full.</summary>
public abstract partial class BossContentsEnemy
{
    Held<BattleEffect> ring;
    double stood;

    /// <summary>Of those in reach, the first.</summary>
    protected BattleSlider? Chosen { get; private set; }

    /// <summary>Some wake beside him, and have a clip for it.</summary>
    protected Wait Choice(List<BattleSlider> things, float reach, float seconds, string? wakes = null)
    {
        Chosen = null;
        return Wait.Until(() =>
        {
            var near = Near(things, Mage, reach);
            if (near != Chosen)
            {
                StepsAway();
                (Chosen, stood) = (near, 0);
                if (near != null) ring = Sign(Fx.Light_SafeZone, near.Trans.Position, reach);
                if (wakes != null) near?.rig.SetAnimation(wakes, 1);
            }
            if (near == null) return false;
            stood += Turn;
            near.SetSlider((float)(stood / seconds));
            if (stood < seconds - World.Slack) return false;
            StepsAway();
            return true;
        });
    }

    protected static BattleSlider? Near(List<BattleSlider> things, Entity one, float reach)
    {
        foreach (var thing in things) if (BattleBullet.InRange(thing.Trans.Position, one, reach)) return thing;
        return null;
    }

    void StepsAway()
    {
        Chosen?.SetActive(false);
        Chosen?.rig.StartIdleAnimation();
        ring.Now?.DestroyEffect();
    }

    /// <summary>It comes out of the ground.</summary>
    protected BattleSlider Raise(string thing, Vector3 at, string clip, Single.Sound.SFX? sound)
    {
        var one = GetRigObject(thing, at);
        one.rig.SetAnimation(clip, 1, _ => { if (sound is { } sfx) Blows.Sound(sfx, at); });
        return one;
    }

    /// <summary>Around the middle of the stage, in any order.</summary>
    protected static Vector3[] Corners(float x)
    {
        Vector3[] places = [new(-x, 0, -5), new(x, 0, -5), new(-x, 0, 5), new(x, 0, 5)];
        Tool.Shuffle(places);
        return places;
    }

    /// <summary>It falls apart, and is out of the game at once.</summary>
    protected static void Break(BattleSlider thing, List<BattleSlider> things)
    {
        things.Remove(thing);
        Blows.Sound(Sfx.Boom_Stone2, thing.Trans.Position);
        thing.rig.SetAnimation("Dead", 1, null, () => thing.Active = false);
    }
}
