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
