using System.Numerics;

namespace Engine;

/// <summary>
/// Looks at a field of battle: x to the right, y up, z away from the viewer, ground at y = 0. It stands 32 above and 50 before its
/// focus; at rate 1 it sees 32 x 16 units.
/// </summary>
public sealed class Camera
{
    static readonly Vector3 Stand = new(0, 32, -50);
    /// <summary>The focus lies this share of the height below the middle: heads need more room than feet.</summary>
    const float Low = .075f;

    Matrix4x4 view = Matrix4x4.Identity;
    Vector2 middle, half;

    Vector3 before;
    float rateBefore = 1, closingBefore;

    public Vector3 Focus;
    /// <summary>0.5 (near) to 1.6 (far).</summary>
    public float Rate = 1;
    /// <summary>So far the scenery behind the field has come towards the viewer: the few who fight before it are seen in it.</summary>
    public float Closing;
    /// <summary>Moves the picture, in units of the field: shakes.</summary>
    public Vector3 Shift;
    /// <summary>The part of the screen that it fills, in pixels.</summary>
    public Area View { get; private set; }
    /// <summary>The focus that is drawn: between those of the last two steps.</summary>
    public Vector3 Seen { get; private set; }
    public float SeenClosing { get; private set; }

    /// <summary>Before each step. Once more after a jump: then it has no way to go.</summary>
    public void Settle() => (before, rateBefore, closingBefore) = (Focus, Rate, Closing);

    /// <summary>Once a frame, before anything is projected.</summary>
    public void Aim(Area on, float between = 1)
    {
        View = on;
        (half, middle) = (on.Size / 2, on.Middle + new Vector2(0, on.H * Low));
        (Seen, SeenClosing) = (Vector3.Lerp(before, Focus, between), float.Lerp(closingBefore, Closing, between));
        float aspect = on.W / on.H, degrees = 15 * float.Lerp(rateBefore, Rate, between) * Math.Max(1, 2960f / 1440 / aspect);
        var at = Seen + Shift;
        view = Matrix4x4.CreateLookAtLeftHanded(at + Stand, at, Vector3.UnitY)
            * Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(Math.Min(degrees, 120) * MathF.PI / 180, aspect, 1, 500);
    }

    /// <summary>
    /// Pixels from the upper left, and the distance. Heights are drawn at full length, as upright figures are: what flies at the
    /// height of a staff leaves the staff.
    /// </summary>
    public Vector3 Project(Vector3 point)
    {
        var q = Vector4.Transform(new Vector4(point.X, Seen.Y, point.Z, 1), view);
        float w = MathF.Max(q.W, .001f);
        return new(middle.X + q.X / w * half.X, middle.Y - q.Y / w * half.Y - (point.Y - Seen.Y) * Scale(w), w);
    }

    /// <summary>How many pixels one unit is at this distance, across the line of sight.</summary>
    public float Scale(float distance) => half.Y * view.M22 / MathF.Max(distance, .001f) / Lean;

    /// <summary>The share of an upright's height that the camera sees from above.</summary>
    static readonly float Lean = 50 / MathF.Sqrt(32 * 32 + 50 * 50);
}
