/*
 * Draws a crowded fight as a load for the benchmark. Step moves the monsters and writes new
 * numbers at the world's fixed step, Frame moves the clock and the labels, and PaintChildren draws
 * the rest from that clock. Places follow from index and time, not from chance, so runs can be
 * compared.
 */
using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>
/// The most that a fight ever shows: 120 monsters of a chapter, half of them fading, 100 shots, 460 drops, 200 numbers of which 400 a second are
/// new, 160 hit effects of 20 particles, and 60 life bars with the signs of three states.
/// </summary>
sealed class Peak : Canvas, IStep, IFrame
{
    const int Monsters = 120, Shots = 100, Drops = 460, Numbers = 200, Hits = 400, Particles = 160 * 20, Bars = 60;
    static readonly string[] names = ["Nature_Wolf", "Fire_Horn", "Dark_Jelly", "Fire_Turtle", "Dark_Scamp", "Light_JellyFish", "Dark_Wizard", "Fire_Eye"];
    static readonly Sprite drop = Assets.Sprite("Item/Gold"), bar = Assets.Sprite("bar"), life = Assets.Sprite("fill-green"), state = Assets.Sprite("Sign/shield");

    readonly Actor[] monsters = new Actor[Monsters];
    readonly Label[] numbers = new Label[Numbers];
    readonly Texture sparks = Assets.Texture("particles.webp");
    double hits;
    int hit;
    float time;

    public Peak()
    {
        // Eight figures share 120 monsters, 15 for each, of which 5 attack and 10 walk.
        for (int i = 0; i < Monsters; i++) (monsters[i] = new(Figure.Of("Entity/" + names[i % names.Length]))).Set(i % 3 == 0 ? "Attack" : "Walk", true);
        for (int i = 0; i < Numbers; i++) numbers[i] = Add(new Label { Size = new(260, 60), Em = 44, Loud = true, Ink = Ink.White, Rim = "#3d2060" });
    }

    public void Step()
    {
        foreach (var monster in monsters) monster.Step(World.StepSeconds);
        // The fraction is kept for the next step: with 2.4 hits two labels are written and 0.4
        // remains.
        hits += Hits * World.StepSeconds;
        // The values stay below 999,983, so twelve characters are enough, and no string is made
        // for a number. The product is a long because an int would overflow after some eleven
        // minutes.
        Span<char> digits = stackalloc char[12];
        for (; hits >= 1; hits--, hit++)
        {
            (7919L * hit % 999983).TryFormat(digits, out int length);
            numbers[hit % Numbers].Write(digits[..length]);
        }
    }

    public void Frame(double seconds)
    {
        time += (float)seconds;
        // A label climbs 120 in a second and jumps back. Label 1 at time 0 stands at 397, 495.4
        // with alpha 0.7.
        for (int i = 0; i < Numbers; i++) (numbers[i].At, numbers[i].Alpha) = (new(i * 397 % 2600, 300 + i * 211 % 900 - 120 * (time + i * .13f) % 1), .4f + i % 3 * .3f);
    }

    protected override void PaintChildren(in Brush brush, Vector2 size)
    {
        for (int i = 0; i < Monsters; i++)
        {
            var foot = new Vector2(i % 15 * 190 + 120, 260 + i / 15 * 150);
            brush.Batch.Fill(brush.Place, foot.X - 50, foot.Y - 8, 100, 16, new Ink(40, 20, 80, 90));
            monsters[i].Draw(brush.Batch, new Matrix3x2(1, 0, 0, 1, foot.X, foot.Y) * brush.Place, i % 2 == 0 ? 1 : .5f, World!.Between);
        }
        // The sine's absolute value makes the drops bounce: they rise up to 40 above their place
        // and never sink below it.
        for (int i = 0; i < Drops; i++) drop.Draw(brush, new(i * 89 % 2800, 350 + i * 57 % 1000 - 40 * MathF.Abs(MathF.Sin(time * 3 + i)), 56, 56), Ink.White);
        byte slot = brush.Batch.Slot(sparks);
        for (int i = 0; i < Shots + Particles; i++) Prototype.Spark(brush, i, slot, time, Shots);
        // Four rows of 15, twice as far apart as the monsters' rows, so the bars hang 200 above
        // the feet of every second row.
        for (int i = 0; i < Bars; i++) Bar(brush, i % 15 * 190 + 40, 60 + i / 15 * 300, .2f + i % 7 * .1f);
        base.PaintChildren(brush, size);
    }

    static void Bar(in Brush brush, float x, float y, float full)
    {
        var area = new Area(x, y, 160, 26);
        bar.Draw(brush, area, Ink.White);
        // The fill keeps its size; only the last area narrows, with full at 0.5 from 160 to 80.
        life.Draw(brush, area.In(3), Ink.White, default, area with { W = area.W * full });
        for (int i = 0; i < 3; i++) state.Draw(brush, new(x + i * 44, y - 44, 40, 40), Ink.White);
    }
}
