namespace Util;

/// <summary>Added to a control, it lets it bob about its place: at speed 1 once a second, downward first.</summary>
public sealed class ObjectWave : Node, IFrame
{
    /// <summary>How far up and down, in the units of its canvas.</summary>
    public float power = 1;
    public float speed = 1;
    double time;

    public void Frame(double seconds)
    {
        time -= seconds * speed;
        time -= Math.Floor(time);
        if (Parent is Control control)
            control.Shift = control.Shift with { Y = -power * (float)Math.Sin(time * Math.Tau) };
    }
}
