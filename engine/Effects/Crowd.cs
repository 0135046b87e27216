using System.Numerics;

namespace Engine.Effects;

/// <summary>Keeps hundreds of hits a second readable: what comes twice at one place is shown once, and the fuller the field, the plainer each hit.</summary>
public sealed class Crowd
{
    const float Memory = .4f;
    /// <summary>So soon and so near it is the same again: a hit of a crowd, and a whole spell.</summary>
    static readonly (float Time, float Near) hit = (.08f, .6f), spell = (.01f, .05f);
    /// <summary>Whatever is larger is a spell. However full the field, only its like at the same place thins it out: eight rockets are one fire.</summary>
    public const float Small = 1.5f;
    const int Calm = 24, Full = 160;

    readonly (Recipe? Recipe, Vector3 At, double Time)[] last = new (Recipe?, Vector3, double)[256];
    int next;

    /// <summary>The Detail for a new effect: 1 in a calm fight, less in a crowd, 0 when it need not be shown at all.</summary>
    public float Admit(Recipe recipe, Vector3 at, double now)
    {
        bool isSpell = recipe.Radius > Small;
        var same = isSpell ? spell : hit;
        int busy = 0, like = 0;
        foreach (ref readonly var e in last.AsSpan())
        {
            if (e.Recipe == null || now - e.Time > Memory) continue;
            busy++;
            if (e.Recipe != recipe) continue;
            float away = Vector3.DistanceSquared(e.At, at);
            if (now - e.Time < same.Time && away < same.Near * same.Near) return 0;
            if (away < 4 * recipe.Radius * recipe.Radius) like++; // they overlap
        }
        last[next] = (recipe, at, now);
        next = (next + 1) % last.Length;
        return isSpell ? 1 / (1 + .6f * like) : Math.Clamp(1 - (busy - Calm) / (float)(Full - Calm) * .7f, .3f, 1);
    }
}
