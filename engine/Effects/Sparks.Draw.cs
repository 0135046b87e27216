using System.Numerics;

namespace Engine.Effects;

public sealed partial class Sparks
{
    /// <summary>Which particles of a layer live now.</summary>
    void Draw(in Lens lens, Layer layer, uint index, double now)
    {
        double time = now - layer.At, stop = stopped - layer.At; // both since its first birth
        if (time < 0) return;
        int first = 0, last = layer.Count - 1;
        float apart = layer.Over / layer.Count;
        if (layer.Every > 0)
        {
            apart = layer.Every;
            first = Math.Max(0, (int)((time - layer.Live.Most) / apart));
            last = (int)(Math.Min(time, layer.Till) / apart);
        }
        else if (Detail < 1 && layer.Count > 2) last = (int)MathF.Ceiling(layer.Count * Detail) - 1;

        float flash = layer.Count == 1 ? .7f + .3f * Detail : 1;
        for (int k = first; k <= last; k++)
        {
            double born = (double)apart * k;
            if (born > time || born > stop) break;
            float age = (float)(time - born), fade = Fade;
            var luck = new Luck(seed + index * 7919 + (uint)k * 104729);
            float t = age / layer.Live.At(luck.Next());
            if (layer.Hold) fade *= Math.Min(1, age / FadeIn) * (float)Math.Clamp(1 - (time - stop) / FadeOut, 0, 1);
            else if (t >= 1) continue;

            for (int echo = layer.Trail; echo >= 0; echo--) // the oldest first, so that the head lies on top
            {
                float then = t - echo * .035f;
                if (then < 0) continue;
                float thin = 1 - echo / (layer.Trail + 1f);
                Draw(lens, layer, luck, k, then, age, fade * thin * thin, (.4f + .6f * thin) * flash);
            }
        }
    }

    /// <summary>One particle: `turns` is its share of its life, and goes on beyond 1 for those that are held.</summary>
    void Draw(in Lens lens, Layer layer, Luck luck, int k, float turns, float age, float fade, float scale)
    {
        float t = layer.Kept ? Math.Min(turns, 1) : turns - MathF.Floor(turns);
        scale *= Scale * layer.Size[t];
        fade *= layer.Fade[t];
        if (fade < .004f || scale == 0) return;

        float place = layer.InTurn ? k : k * .618034f % 1 * layer.Count; // the golden share never comes twice to one place
        float share = layer.Count > 1 ? (place + (luck.Next() - .5f) * layer.Jitter) / layer.Count : layer.Jitter == 0 ? 0 : luck.Next();
        var (sin, cos) = Circle.At(layer.Angle.At(share) + layer.Orbit.At(luck.Next()) * turns);
        var at = Place(layer, ref luck, k, t, share, sin, cos) + (layer.Stay ? trace.Ago(age) : Position);

        float turn = layer.Turn.At(luck.Next()) + layer.Spin.At(luck.Next()) * turns + Turn - layer.Lean * cos;
        var (s, c) = Circle.At(turn);
        if (layer.Along)
        {
            (sin, cos) = Heading(layer, sin, cos, t);
            (s, c) = (s * cos + c * sin, c * cos - s * sin);
        }
        scale = MathF.Min(scale * layer.Vary.At(luck.Next()), layer.Most);
        float side = Mirrored ? -1 : 1;
        var up = layer.Flat ? Vector3.UnitZ : Vector3.UnitY;
        var across = (Vector3.UnitX * (c * side) + up * s) * (scale * layer.Wide[t]);
        var upward = (up * c - Vector3.UnitX * (s * side)) * (scale * layer.Tall[t]);
        if (layer.Mirror && (k & 1) == 1) across = -across;
        if (layer.Flat) upward *= Slim;

        var cells = layer.Grain.Cells;
        int film = layer.Grain.Film ? (int)(Math.Min(t * (1.6f - .6f * t), .999f) * cells.Length) : 0;
        ref readonly var cell = ref cells[cells.Length == 1 ? 0 : layer.Grain.Film ? film : (int)(luck.Next() * cells.Length)];
        var (wide, narrow) = layer.Palette[layer.Heat[t]];
        for (int i = layer.Grain.Quarter ? 4 : 1; i > 0; i--)
        {
            var middle = at + across * cell.Middle.X + upward * cell.Middle.Y;
            lens.Draw(layer.Grain.Sheet, cell.On, middle, across * (cell.Size.X / 2), upward * (cell.Size.Y / 2), wide.Fade(fade), narrow.Fade(layer.Glow));
            (across, upward) = (upward, -across); // the next quarter
        }
    }

    /// <summary>Where it is, as seen from the effect's own place.</summary>
    Vector3 Place(Layer layer, ref Luck luck, int k, float t, float share, float sin, float cos)
    {
        float way = layer.Way[t], far = layer.From.At(luck.Next()) + layer.Fly.At(luck.Next()) * way;
        float x = cos * far + layer.Ahead.At(share), y = sin * far, deep = layer.Side.At(luck.Next());
        float high = layer.High[t] + layer.Lift.At(luck.Next()) + layer.Rise.At(luck.Next()) * way - layer.Drop * t * t;
        if (layer.Sway > 0)
        {
            float swing = layer.Sway * t * Circle.At(t * 9 + k * 2.4f).Sin;
            x -= sin * swing;
            y += cos * swing;
        }
        if (layer.Floor)
        {
            deep += y;
            if (layer.Drop > 0) high = MathF.Max(high, 0); // what falls lands
        }
        else high += y;
        if (Turn != 0)
        {
            var (s, c) = Circle.At(Turn);
            if (layer.Floor) (x, deep) = (x * c - deep * s, x * s + deep * c); else (x, high) = (x * c - high * s, x * s + high * c);
        }
        return new Vector3(Mirrored ? -x : x, high, deep) * Scale;
    }

    /// <summary>Sine and cosine of the flight at this moment, with what the fall adds to it.</summary>
    static (float Sin, float Cos) Heading(Layer layer, float sin, float cos, float t)
    {
        if (layer.Floor && !layer.Flat) sin *= Lens.Lean; // the ground is seen from the side
        if (layer.Drop != 0 || layer.Rise.Most != 0)
        {
            float pace = (layer.Way[Math.Min(t + .03f, 1)] - layer.Way[t]) / .03f, fly = layer.Fly.At(.5f) * pace;
            (sin, cos) = (sin * fly + layer.Rise.At(.5f) * pace - 2 * layer.Drop * t, cos * fly);
        }
        float length = MathF.Sqrt(sin * sin + cos * cos) + 1e-9f;
        return (sin / length, cos / length);
    }
}
