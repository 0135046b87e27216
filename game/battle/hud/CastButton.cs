using Util.Custom;

namespace Controller;

/// <summary>A spell or a dragon to send for: its picture, the wait in the dark, and how it shines when it is asked for or at work.</summary>
public sealed class CastButton : Engine.Button
{
    const float Lift = 14;

    readonly Control face;
    readonly Picture shade, chosen, add, closed, leader;
    readonly Glow effect;
    readonly SkeletonControllerUI timeBack;

    /// <summary>What is left of the wait.</summary>
    public White Time { get; }
    /// <summary>What lies on the dragon.</summary>
    public StateHUD States { get; }

    public CastButton(Area area, float timeSize, Area time)
    {
        Area = area;
        float side = area.W;
        effect = Add(new Glow(side / 2, side / 2, side * .8f, "#8fe6ff", .7f) { Active = false });
        face = Add(new Control { Area = Inside });
        shade = Add(new Picture { Piece = "slot-veil", Area = Inside, Fill = 0, Flow = Flow.Up });
        add = Add(new Picture { Piece = "Sign/plus", Area = Inside.Inner(side * .42f, side * .42f), Active = false });
        closed = Add(new Picture { Piece = "Sign/lock", Area = Inside.Inner(side * .36f, side * .36f), Alpha = .8f, Active = false });
        chosen = Add(new Picture { Piece = "slot-pick", Area = Inside, Active = false });
        leader = Add(new Picture { Piece = "Menu/Leader", Area = new(side - 55, -32, 62, 62), Turn = 14, Active = false });
        timeBack = Add(new SkeletonControllerUI("ReadyAgain") { Area = new(side / 2, side / 2, 0, 0), Zoom = side / 190, Active = false });
        Time = Add(new White(time, "", timeSize, Side.Centre, thick: .2f));
        States = Add(new StateHUD(new(0, side - 8, side, 38), 4, Side.Centre));
    }

    /// <summary>Asked for.</summary>
    public bool IsSelect { get; set { field = value; Light(); } }
    public float Wait { get => shade.Fill; set => shade.Fill = Math.Clamp(value, 0, 1); }
    public bool IsLeader { set => leader.Active = value; }

    /// <summary>At work: it glows, and stands out from the row.</summary>
    public bool IsActing
    {
        get => effect.Active;
        set
        {
            if (effect.Active == value) return;
            effect.Active = value;
            Light();
            var to = new System.Numerics.Vector2(0, value ? -Lift : 0);
            if (World == null) Shift = to; else Move(Change.Shift, new(to, 0, 0), .2);
        }
    }

    /// <summary>Half as bright while the pointer is only there.</summary>
    void Light()
    {
        bool lit = IsSelect || IsActing;
        (chosen.Active, chosen.Alpha) = (lit || Mood == Mood.Hover, lit ? 1 : .5f);
    }

    protected override void Dressed(Mood mood)
    {
        if (chosen == null) return;
        Light();
    }

    /// <summary>Shows somebody, or an empty place: one that can be filled, or one that is still closed.</summary>
    public void Show(Popup.ItemInfo? info, bool isOpen)
    {
        bool isEmpty = info == null;
        face.Clear();
        // an empty place is only the glass over the field
        face.Add<Control>(info == null ? new Glass(face.Inside, "glass-soft") { Solid = false } : new ItemUI(face.Inside, info) { Solid = false });
        (add.Active, closed.Active) = (isEmpty && isOpen && GameManager.IsStage, isEmpty && !isOpen);
        Enabled = !closed.Active;
        (Time.Active, Wait, timeBack.Active) = (!isEmpty, 0, false);
        if (!isEmpty) return;
        IsSelect = IsActing = IsLeader = false;
        States.ClearBuff();
    }

    /// <summary>Ready again before its time.</summary>
    public void PlayTimeBack(string clip)
    {
        timeBack.Active = true;
        timeBack.SetAnimation(clip, 1);
    }
}
