public static partial class Tool
{
    /// <summary>Takes a step off what is left of a time. True when nothing is left: what rounding loses must not cost one more step.</summary>
    public static bool RunsOut(ref double left, double step)
    {
        left -= step;
        if (Math.Abs(left) < World.Slack) left = 0;
        return left <= 0;
    }
}
