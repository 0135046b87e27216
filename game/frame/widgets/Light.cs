/// <summary>A soft light behind something.</summary>
public class Glow : Picture
{
    public Glow(float x, float y, float radius, Ink ink, float alpha = .8f) =>
        (Piece, Area, Tint, Alpha) = ("glow", new(x - radius, y - radius, 2 * radius, 2 * radius), ink, alpha);
}

/// <summary>Rays that turn slowly behind whatever was won.</summary>
public class Rays : Picture, IFrame
{
    const float DegreesPerSecond = 8;

    public Rays(float x, float y, float radius, Ink? ink = null, float alpha = .34f)
    {
        var light = ink ?? "#ffe9a0";
        (Piece, Area, Tint) = ("rays", new(x - radius, y - radius, 2 * radius, 2 * radius), light.Fade(alpha));
        Add(new Glow(radius, radius, radius * .6f, light, alpha * 1.5f));
    }

    void IFrame.Frame(double seconds) => Turn = (Turn + DegreesPerSecond * (float)seconds) % 360;
}

/// <summary>Small stars that come and go all over its rectangle, each at its own pace.</summary>
public class Twinkles : Control
{
    const float Least = 18, Most = 60;
    static readonly Ink[] inks = ["#ffffff", "#ffe08a", "#d8ccff", "#ffc0ee"];

    readonly int count;

    public Twinkles(Area area, int count) => (Area, this.count) = (area, count);

    protected override void Draw(in Brush brush, System.Numerics.Vector2 size)
    {
        float time = (float)(Timeline.Now % 3600);
        var star = Assets.Sprite("twinkle");
        for (int i = 1; i <= count; i++)
        {
            // these two shares never come close to each other twice: the stars keep apart
            float x = i * .7549f % 1 * size.X, y = i * .5698f % 1 * size.Y;
            float light = .5f + .5f * MathF.Sin(time * (.6f + i * .37f % .9f) + i * 2.4f);
            float wide = (Least + (Most - Least) * (i * .81f % 1)) * (.6f + .4f * light);
            star.Draw(brush, new(x - wide / 2, y - wide / 2, wide, wide), inks[i % inks.Length].Fade(.25f + .75f * light));
        }
    }
}
