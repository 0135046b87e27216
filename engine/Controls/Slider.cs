using System.Numerics;

namespace Engine;

/// <summary>A value between two ends, set by a click, a drag, or the arrows.</summary>
public class Slider : Control
{
    float value;

    public Slider() { Solid = true; }

    public float Least { get; set; }
    public float Most { get; set; } = 1;
    /// <summary>1: whole numbers only. 0: any.</summary>
    public float Step { get; set; }
    public Action<float>? Changed { get; set; }
    public bool Enabled { get; set; } = true;
    public bool Focused { get; private set; }
    public override bool TakesFocus => Enabled;

    public float Value { get => value; set { float before = this.value; Set(value); if (this.value != before) Changed?.Invoke(this.value); } }
    /// <summary>How far it is from one end to the other.</summary>
    public float Share => Most > Least ? (value - Least) / (Most - Least) : 0;

    /// <summary>Without telling anybody.</summary>
    public void Set(float to)
    {
        if (Step > 0) to = Least + MathF.Round((to - Least) / Step) * Step;
        value = Math.Clamp(to, Least, MathF.Max(Least, Most));
    }

    /// <summary>One step up or down, or a twentieth of the way.</summary>
    public void Nudge(int steps) => Value += steps * (Step > 0 ? Step : (Most - Least) / 20);

    void Point(Touch touch) => Value = Least + touch.At.X / Span.X * (Most - Least);

    protected internal override bool Press(Touch touch) { if (Enabled) Point(touch); return true; }
    protected internal override bool DragStart(Touch touch) => Enabled;
    protected internal override void Drag(Touch touch) => Point(touch);
    protected internal override void Focus(bool here) => Focused = here && World!.Keys.Shows;

    protected internal override bool Wheel(Touch touch, Vector2 notches)
    {
        if (!Enabled) return false;
        Nudge(Math.Sign(notches.X + notches.Y));
        return true;
    }

    protected override void PaintChildren(in Brush brush, Vector2 size)
    {
        base.PaintChildren(brush, size);
        if (Focused) Ring.Draw(brush, size, 0);
    }

    protected internal override bool KeyDown(Key key, bool repeats)
    {
        if (key is not (Key.Left or Key.Right)) return false;
        Nudge(key == Key.Left ? -1 : 1);
        return true;
    }
}
