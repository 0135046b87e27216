using System.Numerics;

namespace Engine;

/// <summary>One light for all: the hero stands in it, and the farther somebody is from him, the more he goes under in the air of the place.</summary>
public sealed partial class Battlefield
{
    /// <summary>How much of the air lies over those beside the hero, and over the farthest.</summary>
    const float Least = .16f, Most = .27f, Far = 16, Beyond = 5;
    const float Rim = 5, Dusk = .22f;
    static readonly Ink warm = "#fff2c8", cool = "#7f95d8";

    /// <summary>By so much the hero's light grows when great fires burn all about him: he must not drown in them.</summary>
    const float Grows = .5f, Blaze = 8;
    float fires, blaze;

    ISeen? hero;
    float brightest;
    Vector3 heart;
    /// <summary>Who is being drawn.</summary>
    ISeen? drawn;

    /// <summary>The hero and his friends, by their places among all that is seen.</summary>
    readonly List<int> lit = [];

    void Light(ISeen one)
    {
        lit.Add(count - 1);
        if (one.Light > brightest) (hero, brightest) = (one, one.Light);
    }

    /// <summary>The air over who stands here. Friends of the hero are seen as clearly as he is.</summary>
    Ink Haze(Vector3 at)
    {
        if (hero == null || drawn is not { Light: 0 }) return default;
        float away = Vector3.Distance(at, heart) / Far;
        if (away > Beyond) return default; // that's another place: the sky, say
        away = MathF.Min(away, 1);
        return Ink.Mix(Place?.Soil ?? cool, cool, .4f).Fade(Least + (Most - Least) * away);
    }

    float RimOf(ISeen? one) => one is { Light: > 0 } ? Rim : 0;

    /// <summary>The place's own colours, deeper: grass stays green in it.</summary>
    Ink Deep => Place is { Soil: var soil } ? Ink.Mix(soil * soil * soil, dusk, .4f) : dusk;

    /// <summary>Snow and sand are bright enough, until a great moment darkens them: more light would blind. Among fires they sink into dusk, so that the hero can stand in light there, too.</summary>
    float Pale => Place is { Soil: var own, Tint: var tint } && own * tint is var soil ? Math.Clamp((soil.R + soil.G + soil.B) / 3f / 92 - 1.6f, 0, .75f) : 0;
    float Need => 1 - Pale * (1 - blaze / 2);

    /// <summary>The light stands behind him too: before a dark crowd he is a dark figure in a bright door.</summary>
    void Shine(Actor actor, in Matrix3x2 place, float light)
    {
        float whole = actor.Here;
        var box = actor.Look.Box;
        float high = drawn == hero ? box.H * (1 + Grows * blaze) : box.H, wide = high * 1.7f, tall = high * 1.6f;
        Batch.Picture(glow, new(0, 0, glow.Width, glow.Height), place, box.Middle.X - wide / 2, box.Middle.Y - tall / 2, wide, tall,
            warm.Fade(.85f * Need * whole * whole * MathF.Sqrt(light)), new(0, 0, 0, 60));
    }

    /// <summary>On the ground, below all marks: dusk around the hero, and the pools of light.</summary>
    void DrawPools()
    {
        if (hero != null)
        {
            // the dusk of its edge goes on: a hero may stand far beside the picture
            const float far = 60 * Figure.Unit, all = 3 * far;
            Batch.Picture(dim, new(-dim.Width, -dim.Height, 2 * dim.Width, 2 * dim.Height), Upright(heart with { Y = 0 }), -all, -all * .7f, 2 * all, 1.4f * all, Deep.Fade(Dusk + .25f * Pale * blaze));
        }
        const float wide = 5.6f, tall = 2.8f;
        for (int i = 0; i < count; i++)
        {
            if (seen[i].Light is not (> 0 and var light)) continue;
            float size = Figure.Unit * MathF.Sqrt(light);
            Batch.Picture(glow, new(0, 0, glow.Width, glow.Height), Upright(At(seen[i].Trans) with { Y = 0 }),
                -wide * size, -tall * size, 2 * wide * size, 2 * tall * size, warm.Fade(.62f * Need), new(0, 0, 0, 40));
        }
    }
}
