using Skill;

namespace Monster;

/// <summary>The words of which the scripts of the last games are made.</summary>
public abstract partial class BossContentsEnemy
{
    protected Entity Mage => TargetEntity!;
    /// <summary>What a turn of the script lasts.</summary>
    protected static float Turn => GameManager.GameSpeed * StepTime;

    // ---- his clips
    readonly Queue<string> moments = [];
    string playing = "";

    /// <summary>Once; the script goes on at its moments, or when it is over.</summary>
    protected void Plays(string clip)
    {
        moments.Clear();
        SetAnimation(playing = clip, 1, moments.Enqueue, null);
    }

    bool IsOver => rigController.AnimationName != playing;
    protected Wait Played => Wait.Until(() => IsOver);

    /// <summary>A clip that ends without it must not hold up the game.</summary>
    protected Wait Moment(string? name = null) => Wait.Until(() =>
    {
        while (moments.TryDequeue(out string? moment)) if (name == null || moment == name) return true;
        return IsOver;
    });

    protected void Idles(string clip) => rigController.SetIdleAnimation(clip, 1, () => entityStep = Step.Idle);

    protected void SetHidden(bool hidden)
    {
        SetColor(hidden ? Ink.Clear : Ink.White);
        shadow = !hidden;
    }

    // ---- places
    /// <summary>He watches from the side, so that he covers nothing.</summary>
    protected void StepAside()
    {
        DoMove(new(-14, 0, 0), .3f);
        SetFlip(false);
    }

    /// <summary>Takes the mage somewhere. Stunned first: a stun ends every glide.</summary>
    protected void Bring(Vector3 to, float seconds = .3f, float stun = .3f)
    {
        Mage.AddState(new Stun(stun, false));
        Mage.DoMove(to, seconds);
    }

    /// <summary>The mage looks round and smiles: no blow will fall.</summary>
    protected void StandAtEase() => Mage.rigController.Idle = Mage.rigController.Idle with { Clip = "Idle" };

    /// <summary>The two stand before each other, and the player has his hands free for the game.</summary>
    protected IEnumerable<Wait> FaceToFace()
    {
        const float apart = 5;
        DoMove(new(-apart, 0, 0), .5f);
        yield return .5;
        GameCamera.BattleCamera.SetTargetPosition(default);
        SetFlip(false);
        StandAtEase();
        Bring(new(apart, 0, 0), .5f, 1.7f);
        Mage.SetFlip(true);
    }

    /// <summary>Nobody within reach survives it.</summary>
    protected void Fells(Vector3 at, float range)
    {
        foreach (var one in Field!.friendList.ToArray())
            if (BattleBullet.InRange(at, one, range)) Fell(one);
    }

    /// <summary>The wrong one bursts, and the mage falls by it.</summary>
    protected void Burst(Vector3 at)
    {
        Mark(false);
        Blows.Sound(Sfx.Boom_Dark8, at);
        Single.Effect.SetSign(Fx.Dark_BloodExplosion_End, at);
        GameManager.ShakeCamera(.3f, .5f);
        MageLoses();
    }

    /// <summary>The whole field does.</summary>
    protected IEnumerable<Wait> BurstAll()
    {
        Single.Sound.PlaySfx(Sfx.Boom_Dark7);
        for (int x = -25; x <= 25; x += 10)
            foreach (int z in (int[])[-5, 5]) Single.Effect.SetSign(Fx.Dark_BloodExplosion_End, new(x, 0, z));
        GameManager.ShakeCamera(.3f, 1);
        yield return .2;
        MageLoses();
    }

    // ---- signs: they tell the player where to stand, so they are shown on the weakest machine too
    readonly List<Held<BattleEffect>> signs = [];

    protected Held<BattleEffect> Sign(Fx name, Vector3 at, float size = 1)
    {
        Held<BattleEffect> sign = Single.Effect.SetSign(name, at, size);
        signs.Add(sign);
        return sign;
    }

    void ClearSigns()
    {
        foreach (var sign in signs) sign.Now?.DestroyEffect();
        signs.Clear();
    }
}
