using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>Stands in until the game has a title: its picture, breathing, with seeds on the wind.</summary>
sealed class Morning : Canvas, IFrame
{
    const int Seeds = 60;

    readonly Texture picture = Assets.Texture("Place/Title.webp");
    double time;

    public void Frame(double seconds) => time += seconds;

    protected override void PaintChildren(in Brush brush, Vector2 size)
    {
        brush.Batch.Fill(brush.Place, 0, 0, size.X, size.Y, "#4aa4f0", "#ffe9c8");
        float cover = MathF.Max(size.X / picture.Width, size.Y / picture.Height) * (1.03f + .02f * MathF.Sin((float)time * .1f));
        float w = picture.Width * cover, h = picture.Height * cover;
        if (picture.Width > 1) brush.Batch.Picture(picture, new(0, 0, picture.Width, picture.Height), brush.Place, (size.X - w) / 2, (size.Y - h) / 2, w, h, Ink.White);
        for (int i = 0; i < Seeds; i++) Seed(brush, size, i);
    }

    void Seed(in Brush brush, Vector2 size, int number)
    {
        float Part(float by) => number * by % 1;
        float pace = 30 + 50 * Part(.37f), s = 5 + 7 * Part(.71f);
        float x = (Part(.618f) * size.X + (float)time * pace) % size.X, y = 300 + 1100 * Part(.23f) + 40 * MathF.Sin((float)time * (.3f + Part(.53f)) + number);
        brush.Batch.Fill(brush.Place, x, y, s, s, new Ink(255, 250, 225).Fade(.25f + .5f * Part(.91f)));
    }
}
