namespace Engine.Effects;

/// <summary>An element's colours by heat: 1 white-hot, 0 as painted, -1 burnt out. What is dark in a picture takes Wide, what is bright takes Narrow.</summary>
sealed class Palette
{
    const int Half = 16;
    readonly (Ink Wide, Ink Narrow)[] steps = new (Ink, Ink)[2 * Half + 1];

    public Palette(Ink wide, Ink narrow, Ink deep) => Dye(wide, narrow, deep);

    /// <summary>Whatever is painted with it has other colours from now on.</summary>
    public void Dye(Ink wide, Ink narrow, Ink deep)
    {
        for (int i = -Half; i <= Half; i++)
        {
            float h = MathF.Abs(i) / Half;
            steps[i + Half] = i >= 0 ? (Ink.Mix(wide, narrow, h), Ink.Mix(narrow, Ink.White, h)) : (Ink.Mix(wide, deep, h), Ink.Mix(narrow, wide, h));
        }
    }

    /// <summary>For pictures that bring their own colours: heat lets them flash white.</summary>
    public static readonly Palette Own = new(Ink.Black, Ink.White, Ink.Black);

    public (Ink Wide, Ink Narrow) this[float heat] => steps[(int)(Math.Clamp(heat, -1, 1) * Half + Half + .5f)];
}
