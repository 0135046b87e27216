using System.Numerics;

namespace Engine;

/// <summary>Its parts as triangles.</summary>
public sealed partial class Actor
{
    /// <summary>Draws it as it is now. `place` turns its units into pixels. Haze lies over it, a rim of so many units runs round it.</summary>
    public void Draw(Batch batch, in Matrix3x2 place, float alpha = 1, float between = 1, Ink haze = default, float rim = 0)
    {
        if (!Still || !seen) Pose(between);
        Pull();
        float here = Here, whole = local[Slot.Fade] * (Streaks ? 1 : here);
        if (alpha * whole * here <= .002f) return;
        byte slot = batch.Slot(Look.Sheet);
        // a streak is all there, only thin
        var stands = Streaks ? Matrix3x2.CreateScale(here, 1.5f - .5f * here) * place : place;
        // who burns away takes his rim along
        if (rim > 0 && whole > .998f) DrawRim(batch, stands, alpha, slot, rim);
        var effect = new Ink(Byte(Streaks ? MathF.Max(Flash, 1 - here) : Flash), 0, Byte(Grey), 0);
        int first = batch.Corners;
        DrawParts(batch, stands, alpha, slot, effect);
        if (Ink.Over(Stain, haze) is { A: > 0 } mixed) foreach (ref var corner in batch.Since(first)) corner.Mix(mixed);
        // slowly at first: whoever falls is seen to fall
        if (whole < .998f) Burn(batch.Since(first), (1 - whole) * (1 - whole));
    }

    void DrawParts(Batch batch, in Matrix3x2 place, float alpha, byte slot, Ink effect)
    {
        if (Now is { Clip.ChangesOrder: true }) DrawByLayer(batch, place, alpha, slot, effect);
        else foreach (int i in Figure.Order) Draw(batch, i, place, alpha, slot, effect);
    }

    /// <summary>Its outline in white, from a ring of copies behind it.</summary>
    void DrawRim(Batch batch, in Matrix3x2 place, float alpha, byte slot, float wide)
    {
        const int copies = 8;
        int first = batch.Corners;
        for (int i = 0; i < copies; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / copies);
            var moved = place;
            (moved.M31, moved.M32) = (place.M31 + cos * wide * place.M22, place.M32 + sin * wide * place.M22);
            foreach (int bone in Figure.Order) if (!Figure.Bones[bone].Glows) Draw(batch, bone, moved, alpha, slot, default);
        }
        foreach (ref var corner in batch.Since(first)) corner.Mix(Ink.White);
    }

    /// <summary>From the head down to the feet.</summary>
    static void Burn(Span<Vertex> corners, float gone)
    {
        float top = float.PositiveInfinity, bottom = float.NegativeInfinity;
        foreach (ref readonly var corner in corners) (top, bottom) = (MathF.Min(top, corner.Y), MathF.Max(bottom, corner.Y));
        // the flame is a third as wide as the way that it goes
        const float flame = .3f, way = 2 * (1 + flame);
        foreach (ref var corner in corners)
        {
            float here = gone * (2 + flame) - (corner.Y - top) / MathF.Max(bottom - top, 1) + 1;
            corner.Second = corner.Second with { G = Math.Max((byte)1, Byte(here / way)) };
        }
    }

    /// <summary>Some parts have come to the front or gone behind: one height after the other, from below. There are few.</summary>
    void DrawByLayer(Batch batch, in Matrix3x2 place, float alpha, byte slot, Ink effect)
    {
        for (float layer = float.NegativeInfinity; ;)
        {
            float next = float.PositiveInfinity;
            foreach (int i in Look.Used) if (local[i * Slot.Count + Slot.Layer] is var own && own > layer && own < next) next = own;
            if (float.IsPositiveInfinity(next)) return;
            layer = next;
            foreach (int i in Figure.Order) if (local[i * Slot.Count + Slot.Layer] == layer) Draw(batch, i, place, alpha, slot, effect);
        }
    }

    void Draw(Batch batch, int bone, in Matrix3x2 place, float alpha, byte slot, Ink effect)
    {
        if (Look.Cuts[bone] is not { } cut) return;
        var values = local.AsSpan(bone * Slot.Count, Slot.Count);
        if (values[Slot.Show] <= .5f) return;
        var colour = (Tint with { A = 255 }).Fade(alpha * values[Slot.Fade]);
        if (colour.A == 0) return;
        var matrix = world[bone] * place;
        if (cut.Knots != null && Bent(Figure.Bones[bone], values)) { DrawSoft(batch, cut, bends[Figure.Bones[bone].Soft], matrix, colour, slot, effect); return; }

        var quad = batch.Quad();
        Area box = cut.Box, on = cut.On;
        Batch.Corner(ref quad[0], matrix, box.X, box.Y, on.X, on.Y, colour, effect, slot, Formula.Picture);
        Batch.Corner(ref quad[1], matrix, box.Right, box.Y, on.Right, on.Y, colour, effect, slot, Formula.Picture);
        Batch.Corner(ref quad[2], matrix, box.Right, box.Bottom, on.Right, on.Bottom, colour, effect, slot, Formula.Picture);
        Batch.Corner(ref quad[3], matrix, box.X, box.Bottom, on.X, on.Bottom, colour, effect, slot, Formula.Picture);
    }

    static void DrawSoft(Batch batch, Cut cut, in Bend bend, in Matrix3x2 matrix, Ink colour, byte slot, Ink effect)
    {
        var knots = cut.Knots!;
        var corners = batch.Take(knots.Length, cut.Triangles.Length, out var into, out ushort first);
        for (int i = 0; i < knots.Length; i++)
        {
            var at = bend.Move(knots[i]);
            Batch.Corner(ref corners[i], matrix, at.X, at.Y, knots[i].U, knots[i].V, colour, effect, slot, Formula.Picture);
        }
        for (int i = 0; i < into.Length; i++) into[i] = (ushort)(first + cut.Triangles[i]);
    }

    static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + .5f);
}
