using Character;

namespace Controller;

/// <summary>A floating joystick: wherever the player presses, it lies under the pointer and leads the mage.</summary>
public sealed class StickController : Control, IFrame
{
    const float Reach = 100, DeadZone = 20;
    /// <summary>What stands behind it is seen as long as nobody leads.</summary>
    const float Rests = .4f;

    static StickController? instance;

    readonly Control joyStick, joyLever;
    readonly Picture joyStickArrow;
    /// <summary>Above the spells, or where they were: so it hides less of the field.</summary>
    static Vector2 defaultPosition => new(420, GameController.IsSkillOn ? 1020 : 1240);
    PlayerCharacter? playerCharacter;
    bool isControl, isView, isHeld, steersByKey;
    Vector3 direction;

    /// <summary>Where it points: a length of one, or nothing.</summary>
    public static Vector3 controlDir => instance?.direction ?? default;
    public static bool IsControl => instance is { isControl: true };

    public StickController()
    {
        (Size, Pin, Solid) = (Canvas.Design, Pin.All, true);
        joyStick = Add(new Control { At = defaultPosition, Active = false });
        joyStick.Add(new Picture { Piece = "round-plain", Area = new(-130, -130, 260, 260), Alpha = .4f });
        joyStickArrow = joyStick.Add(new Picture { Piece = "Sign/up", Area = new(-36, -238, 72, 72), Pivot = new(.5f, 238 / 72f), Active = false });
        joyLever = joyStick.Add(new Control());
        joyLever.Add(new Picture { Piece = "round-yes", Area = new(-62, -62, 124, 124), Alpha = .85f });
    }

    protected override void Enter() => instance = this;
    protected override void Leave() { if (instance == this) instance = null; }

    public static void SetControlMode(bool mode, PlayerCharacter player, bool view) =>
        instance?._SetControlMode(mode, player, view);

    void _SetControlMode(bool mode, PlayerCharacter player, bool view)
    {
        (playerCharacter, isControl, isView) = (player, mode, view);
        if (mode && view) { joyStick.Active = true; joyStickArrow.Active = false; }
        if (mode) return;
        joyStick.Active = isHeld = false;
        Steer(default); // or he would run on by himself
    }

    void Steer(Vector2 way)
    {
        direction = new(way.X, 0, -way.Y); // up on the screen is away from the viewer
        playerCharacter?.JoyStickMove(direction);
    }

    protected override bool Press(Touch touch)
    {
        if (!isControl) return false;
        (joyStick.Active, joyStick.At, isHeld) = (true, touch.At, true);
        Centre();
        return true;
    }

    void Centre()
    {
        joyStickArrow.Active = false;
        joyLever.At = default;
        Steer(default);
    }

    protected override bool DragStart(Touch touch) => isControl;

    protected override void Drag(Touch touch)
    {
        if (!isControl) return;
        var lever = touch.At - joyStick.At;
        float far = lever.Length();
        var way = far < 1e-5f ? default : lever / far;
        joyLever.At = far > Reach ? way * Reach : lever;
        if (joyStickArrow.Active = far >= DeadZone) joyStickArrow.Turn = MathF.Atan2(way.X, -way.Y) * 180 / MathF.PI;
        Steer(far < DeadZone ? default : way);
    }

    protected override void Release(Touch touch, bool lost)
    {
        isHeld = false;
        if (!isControl) return;
        joyStick.Active = isView;
        Centre();
    }

    /// <summary>The arrows, or W A S D, where one steers anyway; testers do so everywhere.</summary>
    void IFrame.Frame(double seconds)
    {
        if (!isHeld) joyStick.At = defaultPosition;
        float fades = 5 * (float)seconds;
        joyStick.Alpha += Math.Clamp((isHeld || direction != default ? 1 : Rests) - joyStick.Alpha, -fades, fades);
        if (!isControl || !isView && !Single.Cloud.IsAdmin) return;
        var input = World!.Input;
        float One(Key arrow, Key letter) => input.IsDown(arrow) || input.IsDown(letter) ? 1 : 0;
        var way = new Vector2(One(Key.Right, Key.D) - One(Key.Left, Key.A), One(Key.Down, Key.S) - One(Key.Up, Key.W));
        if (way != default && IsFree)
        {
            World.Keys.Focus = null; // or the arrows would lead that too
            Steer(Vector2.Normalize(way));
        }
        else if (steersByKey) Steer(default);
        steersByKey = way != default;
    }
}
