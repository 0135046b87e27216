/*
 * Draws a fixed mixture of puppets, sparks and text as a load for the benchmark. The constructor
 * makes the labels once, Frame moves the clock and the numbers, and PaintChildren computes puppets
 * and sparks anew from that clock, then lets the base paint the labels over them. Spark also
 * serves Peak, so a change there alters both measurements.
 */
using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>
/// The frame by which the ground floor was chosen: 70 puppets of 15 parts with shadows, 300 shots, 3,000 particles, 150 numbers, and
/// 200 lines of mixed text in a panel.
/// </summary>
sealed class Prototype : Canvas, IFrame
{
    const int Puppets = 70, Parts = 15, Shots = 300, Particles = 3000, Numbers = 150, Lines = 200;
    static readonly string[] words = ["Fire Rain 불의 비 3,200", "火の雨 Level 45", "Feuerregen <#ff8040>+12 %</color>", "火雨 ×3", "Gold 12.5A 골드"];

    readonly Texture picture = Assets.Texture("Entity/Nature_Wolf.webp"), sparks = Assets.Texture("particles.webp");
    readonly Label[] numbers = new Label[Numbers];
    float time;

    public Prototype()
    {
        for (int i = 0; i < Numbers; i++)
            numbers[i] = Add(new Label { Size = new(260, 60), Text = $"{1237 * (i + 3)}", Em = 44, Loud = true, Ink = Ink.White, Rim = "#3d2060" });
        var panel = Add(new Control { Area = new(2000, 100, 900, 1200), Clips = true });
        // Two columns of 100 rows reach from -1500 to 2900, but the panel is only 1200 high: rows
        // 34 to 61 touch it, and the others lie outside.
        for (int i = 0; i < Lines; i++)
            panel.Add(new Label { Area = new(i % 2 * 450, i / 2 * 44 - 1500, 440, 44), Text = words[i % words.Length], Em = 30, Ink = Ink.White });
    }

    public void Frame(double seconds)
    {
        time += (float)seconds;
        for (int i = 0; i < Numbers; i++)
        {
            // The age runs from 0 to 1 within a second, shifted by 0.13 from label to label. Alpha
            // falls to nothing as it ends, which hides the jump back to the start.
            float age = (time + i * .13f) % 1;
            numbers[i].At = new(i * 397 % 2600, 300 + i * 211 % 900 - 120 * age);
            numbers[i].Alpha = 1 - age;
        }
    }

    protected override void PaintChildren(in Brush brush, Vector2 size)
    {
        for (int i = 0; i < Puppets; i++) Puppet(brush, i);
        byte slot = brush.Batch.Slot(sparks);
        for (int i = 0; i < Shots + Particles; i++) Spark(brush, i, slot, time, Shots);
        base.PaintChildren(brush, size);
    }

    void Puppet(in Brush brush, int number)
    {
        // Ten puppets to a row, swaying by 30 to either side: number 13 sways around 960, 460.
        var foot = Matrix3x2.CreateTranslation(number % 10 * 280 + 120 + 30 * MathF.Sin(time + number), 300 + number / 10 * 160) * brush.Place;
        brush.Batch.Fill(foot, -50, -8, 100, 16, new Ink(40, 20, 80, 90));
        Span<Matrix3x2> bones = stackalloc Matrix3x2[Parts];
        for (int i = 0; i < Parts; i++)
        {
            // The parts form a tree in which a parent has the lower index, so its matrix is ready
            // when a child needs it: part 5 hangs on 2, 2 on 0, and 0 on the foot.
            var parent = i == 0 ? foot : bones[(i - 1) / 2];
            // The order matters: the part turns about its own joint, is then set off from its
            // parent, and follows whatever the parent does.
            bones[i] = Matrix3x2.CreateRotation(.2f * MathF.Sin(time * 3 + i + number)) * Matrix3x2.CreateTranslation(i % 3 * 12 - 12, -18) * parent;
            brush.Batch.Picture(picture, new(i * 20, 10, i * 20 + 60, 70), bones[i], -20, -40, 40, 44, Ink.White);
        }
    }

    /// <summary>The first ones are large, the others flicker out.</summary>
    public static void Spark(in Brush brush, int number, byte slot, float time, int large)
    {
        // A spark lives 1.25 seconds and starts over. Number 100 with 100 large ones is the first
        // small one: at time 0 its age is 0.7, it has flown 112, and half its side is 4.2.
        float age = (time * .8f + number * .617f) % 1, angle = number * 2.4f, reach = 160 * age, half = number < large ? 30 : 14 * (1 - age);
        var (s, c) = MathF.SinCos(angle);
        float x = number * 131 % 2700 + c * reach, y = 200 + number * 71 % 1100 + s * reach;
        // Turns and scales the square from -1 to 1, so that its first axis points along the
        // flight.
        var place = new Matrix3x2(c * half, s * half, -s * half, c * half, x, y) * brush.Place;
        Ink dark = "#ff6030", bright = "#ffe9a0";
        var quad = brush.Batch.Quad();
        Batch.Corner(ref quad[0], place, -1, -1, .89f, .15f, dark, bright, slot, Formula.Spark);
        Batch.Corner(ref quad[1], place, 1, -1, .99f, .15f, dark, bright, slot, Formula.Spark);
        Batch.Corner(ref quad[2], place, 1, 1, .99f, .21f, dark, bright, slot, Formula.Spark);
        Batch.Corner(ref quad[3], place, -1, 1, .89f, .21f, dark, bright, slot, Formula.Spark);
    }
}
