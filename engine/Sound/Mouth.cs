namespace Engine.Sound;

/// <summary>Turns a buzz into a vowel that may move: "i>a" says "ya".</summary>
sealed class Mouth(string vowels, float size)
{
    static readonly Dictionary<string, float[]> shapes = new()
    {
        ["a"] = [900, 1450, 2900], ["e"] = [620, 2200, 3000], ["i"] = [340, 2750, 3500], ["o"] = [560, 950, 2800], ["u"] = [370, 850, 2700],
        ["m"] = [270, 1100, 2300], ["r"] = [480, 1150, 1750],
    };

    static readonly float[] loud = [1, .55f, .3f];

    readonly Curve[] formants = [.. Enumerable.Range(0, 3).Select(n => Curve.Read(vowels, vowel => shapes[vowel][n]))];
    readonly Filter[] filters = new Filter[3];

    public void Shape(float share)
    {
        for (int n = 0; n < 3; n++) filters[n].Tune(formants[n].Glide(share) * size, 5 + 3 * n);
    }

    public float Say(float buzz)
    {
        float sum = 0;
        for (int n = 0; n < 3; n++)
        {
            filters[n].Step(buzz);
            sum += filters[n].Band * loud[n] * .3f;
        }
        return sum;
    }
}
