namespace Util;

/// <summary>Added to a control, it turns it without end: 100 degrees a second at speed 1.</summary>
public sealed class ObjectRotator : Node, IFrame
{
    /// <summary>1 turns clockwise, -1 the other way.</summary>
    public float direction = 1;
    public float speed = 1;

    public void Frame(double seconds)
    {
        if (Parent is Control control) control.Turn = (control.Turn + direction * speed * (float)seconds * 100) % 360;
    }
}
