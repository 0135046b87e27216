using System.Runtime.InteropServices;

public static partial class Tool
{
    const float Degrees = 57.29578f;

    /// <summary>The direction on the ground.</summary>
    public static float GetVectorDegree(Vector3 start, Vector3 end) => MathF.Atan2(end.Z - start.Z, end.X - start.X) * Degrees;
    public static float GetVectorDegree(Vector2 start, Vector2 end) => MathF.Atan2(end.Y - start.Y, end.X - start.X) * Degrees;

    public static bool IsInRange(Vector3 a, Vector3 b, float range) => Vector3.DistanceSquared(a, b) <= range * range;
    public static bool IsInSquareRange(Vector3 a, Vector3 b, float range)
    {
        var apart = Vector3.Abs(a - b);
        return apart.X <= range && apart.Y <= range && apart.Z <= range;
    }

    /// <summary>How far to scroll, 0 to 1, so that an item of equal ones stands at a relative place of the view.</summary>
    public static float GetViewNormalized(Scroll view, int itemCount, float index, float pos, bool isWidth)
    {
        float room = isWidth ? view.Span.X : view.Span.Y;
        return GetViewNormalized(view.Most + room, room, itemCount, index, pos);
    }

    static float GetViewNormalized(float content, float view, int itemCount, float index, float pos)
    {
        float hidden = content - view;
        return hidden <= 0 ? 0 : Math.Clamp(content / hidden / itemCount * index - view / hidden * pos, 0, 1);
    }

    public static char[] BytesToUnicodeChars(byte[] bytes) => bytes.Length % 2 == 0
        ? MemoryMarshal.Cast<byte, char>(bytes).ToArray()
        : throw new ArgumentException("Half a character is left over");
    public static byte[] UnicodeCharsToBytes(char[] chars) => MemoryMarshal.AsBytes<char>(chars).ToArray();
}
