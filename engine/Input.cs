using System.Numerics;

namespace Engine;

public enum Key
{
    None, Escape, Enter, Tab, Space, Back, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9, F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

[Flags]
public enum Held { None = 0, Shift = 1, Control = 2, Alt = 4 }

/// <summary>What the driver tells of pointer and keys, in pixels. The canvases hear it; the rest of the game may ask.</summary>
public sealed partial class Input
{
    readonly HashSet<Key> down = [];

    public Vector2 Pointer { get; private set; }
    public bool Pressed { get; private set; }
    public Held Held { get; private set; }
    public bool IsDown(Key key) => down.Contains(key);

    public event Action? Moved, PointerDown, PointerUp;
    /// <summary>Notches, up and to the right are positive.</summary>
    public event Action<Vector2>? Wheeled;
    /// <summary>The key, and whether it repeats because it is held.</summary>
    public event Action<Key, bool>? KeyDown;
    /// <summary>Letters that are final.</summary>
    public event Action<string>? Typed;
    /// <summary>Letters that an input method still works on, with the caret in them.</summary>
    public event Action<string, int>? Composed;

    public void Move(Vector2 pointer) { Pointer = pointer; Moved?.Invoke(); }
    public void Press() { Pressed = true; PointerDown?.Invoke(); }
    public void Release() { if (Pressed) { Pressed = false; PointerUp?.Invoke(); } }
    public void Wheel(Vector2 notches) => Wheeled?.Invoke(notches);
    public void Press(Key key, Held held = Held.None, bool repeats = false) { Held = held; down.Add(key); KeyDown?.Invoke(key, repeats); }
    public void Release(Key key, Held held = Held.None) { Held = held; down.Remove(key); }
    public void Type(string text) => Typed?.Invoke(text);
    public void Compose(string text, int caret) => Composed?.Invoke(text, caret);

    /// <summary>Where a text field is being written, in pixels; null when none is. The driver shows the input method there.</summary>
    public Area? Writing { get; set; }
    /// <summary>Shows a page outside of the game. If no browser opens for it, <see cref="Unopened"/> hears so, perhaps some frames later.</summary>
    public Action<string> Browse { get; set; } = _ => { };
    public Action<string> Unopened { get; set; } = _ => { };
    /// <summary>The system's clipboard, when there is a window; a plain text otherwise.</summary>
    public Func<string> Paste { get; set; }
    public Action<string> Copy { get; set; }

    public Input()
    {
        string clipboard = "";
        Paste = () => clipboard;
        Copy = text => clipboard = text;
    }
}
