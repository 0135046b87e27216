/// <summary>The dot on a button: something can be done behind it now. It asks anew each second while it can be seen.</summary>
public partial class RedDot : Control
{
    readonly Type dotType;
    readonly Dot dot;

    /// <summary>Its middle, in its parent's units.</summary>
    public RedDot(Type type, float x, float y, float size = 38) =>
        (dotType, dot) = (type, Add(new Dot(x, y, size) { Active = false }));

    protected override void Woken(bool awake) { if (awake) Run(Ask()); }

    IEnumerable<Wait> Ask()
    {
        while (true)
        {
            dot.Active = RedDotCheck(dotType);
            yield return 1;
        }
    }
}
