namespace Engine.Effects;

/// <summary>What becomes of a value over a life, worked out ahead: it is read thousands of times a frame.</summary>
sealed class Course
{
    const int Steps = 32;
    readonly float[] at = new float[Steps + 2];

    /// <summary>t from 0 to 1.</summary>
    public float this[float t]
    {
        get
        {
            float f = t * Steps;
            int i = (int)f;
            return at[i] + (at[i + 1] - at[i]) * (f - i);
        }
    }

    static Course Of(Func<float, float> value)
    {
        var course = new Course();
        for (int i = 0; i < course.at.Length; i++) course.at[i] = value(Math.Min(1, i / (float)Steps));
        return course;
    }

    public static Course Of(float value) => Of(_ => value);
    public static Course Read(string text, Func<string, float>? value = null) => Of(Curve.Read(text, value).At);

    /// <summary>This one as a speed: how much of the way lies behind at each moment.</summary>
    public Course Way()
    {
        var way = new Course();
        float sum = 0;
        for (int i = 1; i <= Steps; i++) way.at[i] = sum += (at[i - 1] + at[i]) / 2;
        if (Math.Abs(sum) > 1e-6f) for (int i = 1; i <= Steps; i++) way.at[i] /= sum;
        way.at[^1] = way.at[Steps];
        return way;
    }

    /// <summary>The way of something that is shot off and slowed by the air.</summary>
    public static Course Drag(float drag) => Of(t => drag < .01f ? t : (1 - MathF.Exp(-drag * t)) / (1 - MathF.Exp(-drag)));
}
