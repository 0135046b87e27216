using System.Numerics;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Passes on what the player does.</summary>
unsafe partial class Window
{
    /// <summary>
    /// Nanoseconds from press to press. Some windows tell of a very short click twice, some milliseconds apart: no hand clicks again so soon. X11
    /// dates a click by when it is read: there all that wait in a slow frame are one.
    /// </summary>
    const ulong Echo = 10_000_000;
    ulong pressed;

    Area? writing;
    bool exposed;

    /// <summary>The player wants a picture of what he sees.</summary>
    public bool Snap { get; private set; }
    /// <summary>What it shows may be lost, or is wanted anew, until it is shown again.</summary>
    public bool Stale => Snap || exposed;

    /// <summary>Hands all that waits to the game, and sets up the input method where it writes.</summary>
    public void Listen(World world)
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            try { Pass(e, world); }
            catch (Exception fault) when (Faults.Outlived(fault)) { }
        }
        Write(world.Input.Writing);
        KeepAwake(Seen && Focused);
    }

    void Pass(in SDL_Event e, World world)
    {
        if (e.Type is >= SDL_EventType.SDL_EVENT_WINDOW_FIRST and <= SDL_EventType.SDL_EVENT_WINDOW_LAST && e.window.windowID != SDL_GetWindowID(window))
            return; // of the helper, which nobody sees
        var input = world.Input;
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED: world.End(); break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION: input.Move(Pixel(e.motion.x, e.motion.y)); break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT && e.button.timestamp - pressed > Echo:
                pressed = e.button.timestamp;
                input.Move(Pixel(e.button.x, e.button.y));
                input.Press();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                input.Move(Pixel(e.button.x, e.button.y));
                input.Release();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL: input.Wheel(new(e.wheel.x, e.wheel.y)); break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN: Press(e.key, input); break;
            case SDL_EventType.SDL_EVENT_KEY_UP: input.Release(Keys.Of(e.key.scancode, e.key.key), Keys.Of(e.key.mod)); break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: input.Type(e.text.GetText() ?? ""); break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING: input.Compose(e.edit.GetText() ?? "", Math.Max(0, e.edit.start)); break;
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED: Look(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED: exposed = true; break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESIZED or SDL_EventType.SDL_EVENT_WINDOW_MOVED: Placed(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: input.Release(); break;
        }
    }

    void Press(in SDL_KeyboardEvent e, Input input)
    {
        var key = Keys.Of(e.scancode, e.key);
        var held = Keys.Of(e.mod);
        if (key == Key.F11 || key == Key.Enter && held == Held.Alt) { if (!e.repeat) Full = !Full; }
        else if (key == Key.F12) Snap = true;
        else if (key != Key.None) input.Press(key, held, e.repeat);
    }

    Vector2 Pixel(float x, float y) => new Vector2(x, y) * SDL_GetWindowPixelDensity(window);

    void Write(Area? field)
    {
        if (field == writing) return;
        if (field is not { } at) SDL_StopTextInput(window);
        else
        {
            float density = SDL_GetWindowPixelDensity(window);
            var place = new SDL_Rect { x = (int)(at.X / density), y = (int)(at.Y / density), w = (int)(at.W / density), h = (int)(at.H / density) };
            if (writing == null) SDL_StartTextInput(window);
            SDL_SetTextInputArea(window, &place, 0);
        }
        writing = field;
    }

    /// <summary>The system's clipboard in place of the plain text that the game has without a window.</summary>
    public static void Lend(Input input)
    {
        input.Paste = () => SDL_GetClipboardText() ?? "";
        input.Copy = text => SDL_SetClipboardText(text);
    }
}
