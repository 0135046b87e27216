using System.Numerics;

namespace Engine.Effects;

/// <summary>Through which effects are seen: the camera of a fight, or a canvas. x goes to the right, y up, z away along the ground.</summary>
public readonly struct Lens
{
    /// <summary>What a step into the depth looks like on a canvas, which is seen from no side: the same as in a fight.</summary>
    internal const float Lean = .539f;

    readonly Batch batch;
    readonly Camera? camera;
    readonly Matrix3x2 place;
    readonly float zoom, alpha = 1;

    public Lens(Batch batch, Camera camera) => (this.batch, this.camera) = (batch, camera);

    /// <summary>On a control: where the effect's middle lies, and how many units of the canvas one of the battle takes.</summary>
    public Lens(in Brush brush, Vector2 at, float unit)
    {
        (batch, alpha) = (brush.Batch, brush.Alpha);
        place = new Matrix3x2(unit, 0, 0, -unit, at.X, at.Y) * brush.Place;
        zoom = unit * brush.Zoom;
    }

    /// <summary>Pixels, and the distance.</summary>
    public Vector3 Project(Vector3 p) => camera?.Project(p) ?? new(Vector2.Transform(new Vector2(p.X, p.Y + p.Z * Lean), place), 1);
    public float Scale(float distance) => camera?.Scale(distance) ?? zoom;

    /// <summary>A piece of a sheet around a point; `across` and `up` are half its width and height as arrows.</summary>
    internal void Draw(Texture sheet, Vector4 on, Vector3 at, Vector3 across, Vector3 up, Ink wide, Ink narrow)
    {
        if (alpha < 1) wide = wide.Fade(alpha);
        if (across.Z == 0 && up.Z == 0)
        {
            var m = Project(at);
            float s = Scale(m.Z);
            Vector2 middle = new(m.X, m.Y), a = new Vector2(across.X, -across.Y) * s, u = new Vector2(up.X, -up.Y) * s;
            if (Outside(middle, MathF.Abs(a.X) + MathF.Abs(u.X), MathF.Abs(a.Y) + MathF.Abs(u.Y))) return;
            Quad(sheet, on, new(middle - a + u, 1), new(middle + a + u, 1), new(middle + a - u, 1), new(middle - a - u, 1), wide, narrow);
        }
        else Quad(sheet, on, Project(at - across + up), Project(at + across + up), Project(at + across - up), Project(at - across - up), wide, narrow);
    }

    bool Outside(Vector2 middle, float wide, float tall) =>
        middle.X + wide < 0 || middle.X - wide > batch.Screen.X || middle.Y + tall < 0 || middle.Y - tall > batch.Screen.Y;

    internal void Quad(Texture sheet, Vector4 on, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Ink wide, Ink narrow)
    {
        byte slot = batch.Slot(sheet);
        var quad = batch.Quad();
        Corner(ref quad[0], a, on.X, on.Y, wide, narrow, slot);
        Corner(ref quad[1], b, on.Z, on.Y, wide, narrow, slot);
        Corner(ref quad[2], c, on.Z, on.W, wide, narrow, slot);
        Corner(ref quad[3], d, on.X, on.W, wide, narrow, slot);
    }

    static void Corner(ref Vertex v, Vector3 at, float x, float y, Ink wide, Ink narrow, byte slot)
    {
        (v.X, v.Y, v.W) = (at.X, at.Y, at.Z);
        (v.U, v.V) = (x, y);
        (v.Colour, v.Second, v.Slot) = (wide, narrow, slot);
        (v.Formula, v.Stain, v.Share) = ((byte)Formula.Spark, 0, 0);
    }
}
