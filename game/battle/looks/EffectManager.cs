using Engine.Effects;

namespace Single.Manager;

/// <summary>The pools of one fight, and what of all that happens needs to be shown.</summary>
public sealed class EffectManager(GameManager fight)
{
    /// <summary>Those of one kind, below a node of the fight. Who is switched off is free.</summary>
    public sealed class Group<T>(Node under, Func<T> make) where T : Node, IPooled
    {
        readonly List<T> all = [];
        int next;

        /// <summary>All at work now. Their end may come meanwhile.</summary>
        public Enumerator GetEnumerator() => new(all);

        public struct Enumerator(List<T> all)
        {
            int at = -1;
            public readonly T Current => all[at];

            public bool MoveNext()
            {
                while (++at < all.Count)
                    if (all[at].Active) return true;
                return false;
            }
        }

        public T Take()
        {
            // on from the last one taken: those before are the busiest
            for (int i = 0; i < all.Count; i++)
            {
                next = (next + 1) % all.Count;
                if (!all[next].Active) return Wake(all[next]);
            }
            all.Add(make());
            return Wake(under.Add(all[^1]));
        }

        static T Wake(T one)
        {
            one.Use++;
            one.Active = true;
            return one;
        }
    }

    public Group<BattleBullet> Shots { get; } = new(fight.Shots, () => new());
    public Group<BattleEffect> Effects { get; } = new(fight.Effects, () => new());
    public Group<BuffEffect> Buffs { get; } = new(fight.Effects, () => new());
    public Group<BattleZone> Zones { get; } = new(fight.Effects, () => new());
    public Group<BattleBeam> Beams { get; } = new(fight.Effects, () => new());

    readonly Crowd crowd = new();
    readonly Random random = new(1); // looks must not change what the fight's dice say
    readonly Dictionary<Transform, double> hitEffectTimeDic = [];

    public float Scatter(float range) => range <= 0 ? 0 : (random.NextSingle() * 2 - 1) * range;

    /// <summary>Null when nobody would miss it.</summary>
    public BattleEffect? GetEffect(BattleEffect.Name name, Vector3 pos)
    {
        if (!EffectCheck(pos)) return null;
        float detail = 1;
        if (Library.Effects.TryGetValue(Names.Of(name), out var recipe) && (detail = crowd.Admit(recipe, pos, fight.Battle.Now)) == 0)
            return null;
        var effect = Effects.Take();
        effect.Detail = detail;
        return effect;
    }

    /// <summary>When a whole crowd is struck at once, each burst is as small as there are many: or nobody would see who is struck.</summary>
    public void Fit()
    {
        int many = 0;
        foreach (var one in Effects) if (one.IsSmall) many++;
        float size = Math.Clamp(1.1f - many * .012f, .5f, 1);
        foreach (var one in Effects) if (one.IsSmall) one.SetScale(MathF.Min(one.Scale, size));
    }

    /// <summary>Great spells of two elements burn at once: all give way to whatever comes next.</summary>
    public void Step()
    {
        string? first = null;
        bool two = false;
        foreach (var one in Effects) if (one.IsGreat) two |= one.Burns != (first ??= one.Burns);
        if (two) foreach (var one in Effects) one.GiveWay();
    }

    bool EffectCheck(Vector3 pos) => !SaveMode.IsSaveMode
        && (Scene.Configure.GraphicsIndex >= 2 || Tool.IsInRange(pos, fight.Scenery.Watched, Scene.Configure.GraphicsIndex == 0 ? 20 : 30));

    /// <summary>On weaker machines not every hit on the same one is shown.</summary>
    public bool CheckHitEffect(Transform target)
    {
        if (Scene.Configure.GraphicsIndex >= 2) return true;
        double now = fight.World!.Timeline.Now;
        if (hitEffectTimeDic.TryGetValue(target, out double until) && now < until) return false;
        hitEffectTimeDic[target] = now + (Scene.Configure.GraphicsIndex == 0 ? .25 : .05);
        return true;
    }

    public BuffEffect? FindBuff(BuffEffect.Name name, Transform owner)
    {
        foreach (var buff in Buffs) if (buff.Kind == name && buff.parentTrans == owner) return buff;
        return null;
    }
}
