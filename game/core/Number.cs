namespace Single;

/// <summary>A number that keeps its kind: a whole one, a single or a double. By default it is nothing.</summary>
public readonly record struct Number
{
    public enum Kind : byte { None, Int, Float, Double }

    // a double holds the other two without loss
    readonly double value;
    public Kind Is { get; }

    Number(double value, Kind kind) => (this.value, Is) = (value, kind);

    public static implicit operator Number(int value) => new(value, Kind.Int);
    public static implicit operator Number(float value) => new(value, Kind.Float);
    public static implicit operator Number(double value) => new(value, Kind.Double);

    // only as what it is, like a boxed value
    public static explicit operator int(Number number) => (int)number.As(Kind.Int);
    public static explicit operator float(Number number) => (float)number.As(Kind.Float);
    public static explicit operator double(Number number) => number.As(Kind.Double);

    double As(Kind kind) => Is == kind ? value : throw new InvalidCastException($"A number of kind {Is} was taken for {kind}");

    public override string ToString() => Is == Kind.None ? "" : value.ToString();
}
