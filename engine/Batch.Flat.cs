/*
 * Adds flat rectangles to the batch, four corners at a time. Picture and Fill take their room from
 * Quad and pass each corner through Corner, which applies the matrix here and writes the whole
 * vertex.
 */
using System.Numerics;

namespace Engine;

/// <summary>Flat things: pictures and colour under a matrix that turns their units into pixels.</summary>
public sealed partial class Batch
{
    /// <summary>A part of a texture (in its pixels) over a rectangle.</summary>
    public void Picture(Texture texture, Vector4 on, in Matrix3x2 place, float x, float y, float width, float height, Ink colour, Ink second = default)
    {
        // Comes before Quad: a new texture may begin a new call, and corners already taken would
        // stay in the old one.
        byte slot = Slot(texture);
        var quad = Quad();
        // `on` holds edges, not a size: left 6 in a texture 24 wide becomes 0.25.
        float u0 = on.X / texture.Width, v0 = on.Y / texture.Height, u1 = on.Z / texture.Width, v1 = on.W / texture.Height;
        Corner(ref quad[0], place, x, y, u0, v0, colour, second, slot, Formula.Picture);
        Corner(ref quad[1], place, x + width, y, u1, v0, colour, second, slot, Formula.Picture);
        Corner(ref quad[2], place, x + width, y + height, u1, v1, colour, second, slot, Formula.Picture);
        Corner(ref quad[3], place, x, y + height, u0, v1, colour, second, slot, Formula.Picture);
    }

    /// <summary>A rectangle of one colour, or of two: above and below.</summary>
    public void Fill(in Matrix3x2 place, float x, float y, float width, float height, Ink colour, Ink? below = null)
    {
        var quad = Quad();
        // Plain needs no picture, so no slot is asked for and no texture joins the call.
        Corner(ref quad[0], place, x, y, 0, 0, colour, default, 0, Formula.Plain);
        Corner(ref quad[1], place, x + width, y, 0, 0, colour, default, 0, Formula.Plain);
        Corner(ref quad[2], place, x + width, y + height, 0, 0, below ?? colour, default, 0, Formula.Plain);
        Corner(ref quad[3], place, x, y + height, 0, 0, below ?? colour, default, 0, Formula.Plain);
    }

    public static void Corner(ref Vertex v, in Matrix3x2 place, float x, float y, float u, float w, Ink colour, Ink second, byte slot, Formula formula)
    {
        // With a scale of 2 and a shift of 10, x = 5 lands on pixel 20.
        v.X = x * place.M11 + y * place.M21 + place.M31;
        v.Y = x * place.M12 + y * place.M22 + place.M32;
        v.W = 1; v.U = u; v.V = w;
        // The buffer is reused between frames, so Stain and Share are cleared here; Mix has to
        // come afterwards.
        v.Colour = colour; v.Second = second; v.Slot = slot; v.Formula = (byte)formula; v.Stain = 0; v.Share = 0;
    }
}
