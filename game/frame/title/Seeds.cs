namespace Scene;

/// <summary>On the morning wind.</summary>
sealed class Seeds : Control
{
    const int Count = 50;

    protected override void Draw(in Brush brush, Vector2 size)
    {
        float time = (float)(Timeline.Now % 3600);
        var seed = Assets.Sprite("glow");
        for (int i = 0; i < Count; i++)
        {
            float pace = 30 + 50 * Part(i, .37f), s = 14 + 18 * Part(i, .71f);
            float x = (Part(i, .618f) * size.X + time * pace) % size.X;
            float y = 400 + 1100 * Part(i, .23f) + 40 * MathF.Sin(time * (.3f + Part(i, .53f)) + i);
            seed.Draw(brush, new(x, y, s, s), new Ink(255, 250, 225).Fade(.4f + .6f * Part(i, .91f)));
        }

        static float Part(int number, float by) => number * by % 1;
    }
}
