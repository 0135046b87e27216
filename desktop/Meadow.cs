using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>Stands in until the game has a title: hills at dusk, and somebody who is already having fun.</summary>
sealed class Meadow : Canvas, IFrame
{
    [Show] static Node Dusk() => new Meadow();

    double time;

    public void Frame(double seconds) => time += seconds;

    protected override void PaintChildren(in Brush brush, Vector2 size)
    {
        var batch = brush.Batch;
        batch.Fill(brush.Place, 0, 0, size.X, size.Y, "#3a2a8c", "#f08fa8");
        var chance = new Random(3);
        for (int i = 0; i < 140; i++)
        {
            float x = chance.NextSingle() * size.X, y = chance.NextSingle() * 800, s = 3 + 6 * chance.NextSingle();
            float glow = .5f + .5f * MathF.Sin((float)time * (1 + 2 * chance.NextSingle()) + i);
            batch.Fill(brush.Place, x, y, s, s, new Ink(255, 240, 200).Fade(glow * (1 - y / 800)));
        }
        Hills(brush, size, 900, 60, .0016f, 8, "#7a5fd0", "#6a4fc0");
        Hills(brush, size, 1060, 50, .0026f, 20, "#4fae8a", "#3a8f78");
        Hopper(brush, size);
    }

    void Hills(in Brush brush, Vector2 size, float top, float high, float often, float drift, Ink above, Ink below)
    {
        const float step = 20;
        for (float x = 0; x < size.X; x += step)
        {
            float y = top + high * (MathF.Sin(x * often + (float)time * drift * .002f) + .5f * MathF.Sin(x * often * 2.3f));
            brush.Batch.Fill(brush.Place, x, y, step, size.Y - y, above, below);
        }
    }

    void Hopper(in Brush brush, Vector2 size)
    {
        float beat = (float)(time * 1.6 % 1), high = 4 * beat * (1 - beat), squash = 1 + .18f * (high - .5f);
        float w = 170 / squash, h = 170 * squash, x = size.X / 2 + 260 * MathF.Sin((float)time * .5f), y = 1180 - 230 * high;
        brush.Batch.Fill(brush.Place, x - w * .4f * (1.2f - high * .5f), 1176, w * .8f * (1.2f - high * .5f), 16, new Ink(40, 20, 80, 110));
        brush.Batch.Fill(brush.Place, x - w / 2, y - h, w, h, "#ffe98c", "#ff9f4a");
        for (int eye = -1; eye <= 1; eye += 2) brush.Batch.Fill(brush.Place, x + eye * 34 - 9, y - h * .6f, 18, time % 3 < .12 ? 4 : 34, "#4a2b66");
    }
}
