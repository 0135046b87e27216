using System.Numerics;

namespace Engine;

/// <summary>Where its parts are.</summary>
public sealed partial class Actor
{
    readonly float[] local;
    readonly Matrix3x2[] world;
    readonly ushort[] cursors;
    readonly Bend[] bends;
    float[]? before;
    double mixed;
    float mix;
    bool seen;
    /// <summary>What it played when its last step ended.</summary>
    (Motion? Clip, double At) stepped;

    /// <summary>It is seen as it last was, while its clips go on: the short stop under a blow.</summary>
    public bool Still { get; set; }

    /// <summary>From the pose that was last seen into that of the new clip. What nobody has seen needs no way.</summary>
    void Flow(float seconds)
    {
        mix = seen ? seconds : 0; mixed = 0;
        if (mix > 0) local.CopyTo(before ??= new float[local.Length], 0);
        Array.Clear(cursors);
    }

    /// <summary>The moment that is drawn lies between the last two steps.</summary>
    float Frame(Act act, float between)
    {
        double at = act.Time - lag * (1 - between);
        if (at < 0) at = act.Loops ? at + act.Clip.Seconds : 0;
        return (float)(at * Motion.Rate);
    }

    void Pose(float between)
    {
        seen = true;
        Figure.Rest.CopyTo(local, 0);
        if (Now is { } act)
        {
            float frame = Frame(act, between);
            var tracks = act.Clip.Tracks;
            for (int i = 0; i < tracks.Length; i++) local[tracks[i].Slot] = act.Clip.Value(tracks[i], frame, ref cursors[i]);
        }
        if (mixed < mix) Mix((float)mixed / mix);
        Startle();
        Stretch();

        var bones = Figure.Bones;
        foreach (int i in Look.Used)
        {
            ref readonly var bone = ref bones[i];
            var values = local.AsSpan(i * Slot.Count, Slot.Count);
            var own = Own(values, bone.Pivot);
            if (bone.Parent >= 0)
            {
                ref readonly var parent = ref bones[bone.Parent];
                if (Bent(parent, local.AsSpan(bone.Parent * Slot.Count, Slot.Count))) own *= bends[parent.Soft].Carry(bone.Pivot, parent.Pivot);
                own *= world[bone.Parent];
            }
            world[i] = own;
            if (Bent(bone, values)) bends[bone.Soft] = new(bone.Pivot, bone.Tip, values[Slot.Middle], values[Slot.End]);
        }
    }

    void Mix(float share)
    {
        share *= share * (3 - 2 * share);
        for (int i = 0; i < local.Length; i += Slot.Count)
            for (int k = 0; k < Slot.Show; k++)
            {
                float way = local[i + k] - before![i + k];
                // the short way round, and no flat moment when it turns about its upright
                if (k == Slot.Turn) way = MathF.IEEERemainder(way, 360);
                else if (k == Slot.Wide && local[i + k] * before[i + k] < 0) continue;
                local[i + k] = before[i + k] + way * share;
            }
    }

    static bool Bent(in Bone bone, ReadOnlySpan<float> values) => bone.Soft >= 0 && MathF.Abs(values[Slot.Middle]) + MathF.Abs(values[Slot.End]) > .05f;

    static Matrix3x2 Own(ReadOnlySpan<float> v, Vector2 pivot)
    {
        float s = 0, c = 1;
        if (v[Slot.Turn] != 0) (s, c) = MathF.SinCos(v[Slot.Turn] * (MathF.PI / 180));
        float a = v[Slot.Wide] * c, b = v[Slot.Wide] * s, d = -v[Slot.Tall] * s, e = v[Slot.Tall] * c;
        return new(a, b, d, e, pivot.X + v[Slot.X] - pivot.X * a - pivot.Y * d, pivot.Y + v[Slot.Y] - pivot.X * b - pivot.Y * e);
    }

    /// <summary>
    /// Where a bone or point is since the last step, in the figure's units. It depends on nothing but the clip and its time, so rules may
    /// build on it.
    /// </summary>
    public Vector2 At(int bone)
    {
        if (bone < 0) return default;
        var at = Figure.Bones[bone].Pivot;
        Span<float> values = stackalloc float[Slot.Count];
        float frame = (float)(stepped.At * Motion.Rate);
        for (int b = bone, child = -1; b >= 0; child = b, b = Figure.Bones[b].Parent)
        {
            ref readonly var own = ref Figure.Bones[b];
            Values(b, frame, values);
            if (child >= 0 && Bent(own, values))
            {
                var bend = new Bend(own.Pivot, own.Tip, values[Slot.Middle], values[Slot.End]);
                at = Vector2.Transform(at, bend.Carry(Figure.Bones[child].Pivot, own.Pivot));
            }
            at = Vector2.Transform(at, Own(values, own.Pivot));
        }
        return at;
    }

    /// <summary>So far its pose carries the middle of it away from where it rests, as it was last seen. A streak grows out of its place.</summary>
    internal Vector2 Carried
    {
        get
        {
            var middle = new Vector2(0, Look.Box.Middle.Y);
            return (Vector2.Transform(middle, Own(local, default)) - middle) * new Vector2(Streaks ? Here : 1, 1);
        }
    }

    void Values(int bone, float frame, Span<float> into)
    {
        int from = bone * Slot.Count;
        Figure.Rest.AsSpan(from, Slot.Count).CopyTo(into);
        if (stepped.Clip is not { } clip) return;
        var tracks = clip.Tracks;
        int low = 0, high = tracks.Length;
        while (low < high) { int middle = (low + high) / 2; if (tracks[middle].Slot < from) low = middle + 1; else high = middle; }
        for (; low < tracks.Length && tracks[low].Slot < from + Slot.Count; low++)
        {
            ushort cursor = 0;
            into[tracks[low].Slot - from] = clip.Value(tracks[low], frame, ref cursor);
        }
    }
}
