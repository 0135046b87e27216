using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>Stands in until the game has a title: its picture, with the evening's first stars.</summary>
sealed class Dusk : Canvas, IFrame
{
    static readonly Texture picture = new("Place/Title.webp", 2220, 1275);

    double time;

    public void Frame(double seconds) => time += seconds;

    protected override void PaintChildren(in Brush brush, Vector2 size)
    {
        var place = brush.Place;
        brush.Batch.Fill(place, 0, 0, size.X, size.Y, "#3a2a8c", "#f08fa8");
        float cover = MathF.Max(size.X / picture.Width, size.Y / picture.Height) * (1.03f + .02f * MathF.Sin((float)time * .1f));
        float w = picture.Width * cover, h = picture.Height * cover;
        brush.Batch.Picture(picture, new(0, 0, picture.Width, picture.Height), place, (size.X - w) / 2, (size.Y - h) / 2, w, h, Ink.White);
        var chance = new Random(3);
        for (int i = 0; i < 90; i++)
        {
            float x = chance.NextSingle() * size.X, y = chance.NextSingle() * 700, s = 3 + 5 * chance.NextSingle();
            float glow = .5f + .5f * MathF.Sin((float)time * (1 + 2 * chance.NextSingle()) + i);
            brush.Batch.Fill(place, x, y, s, s, new Ink(255, 240, 200).Fade(glow * (1 - y / 700)));
        }
    }
}
