using Engine;
using SDL;

namespace Desktop;

/// <summary>
/// The system's keys as the game names them. Letters go by what is printed on them, so that Ctrl+Z is where the player's keyboard
/// has it; where that is no Latin letter, by their place.
/// </summary>
static class Keys
{
    static readonly Dictionary<SDL_Scancode, Key> places = new()
    {
        [SDL_Scancode.SDL_SCANCODE_ESCAPE] = Key.Escape,
        [SDL_Scancode.SDL_SCANCODE_AC_BACK] = Key.Escape,
        [SDL_Scancode.SDL_SCANCODE_RETURN] = Key.Enter,
        [SDL_Scancode.SDL_SCANCODE_KP_ENTER] = Key.Enter,
        [SDL_Scancode.SDL_SCANCODE_TAB] = Key.Tab,
        [SDL_Scancode.SDL_SCANCODE_SPACE] = Key.Space,
        [SDL_Scancode.SDL_SCANCODE_BACKSPACE] = Key.Back,
        [SDL_Scancode.SDL_SCANCODE_DELETE] = Key.Delete,
        [SDL_Scancode.SDL_SCANCODE_LEFT] = Key.Left,
        [SDL_Scancode.SDL_SCANCODE_RIGHT] = Key.Right,
        [SDL_Scancode.SDL_SCANCODE_UP] = Key.Up,
        [SDL_Scancode.SDL_SCANCODE_DOWN] = Key.Down,
        [SDL_Scancode.SDL_SCANCODE_HOME] = Key.Home,
        [SDL_Scancode.SDL_SCANCODE_END] = Key.End,
        [SDL_Scancode.SDL_SCANCODE_PAGEUP] = Key.PageUp,
        [SDL_Scancode.SDL_SCANCODE_PAGEDOWN] = Key.PageDown,
    };

    public static Key Of(SDL_Scancode place, SDL_Keycode letter)
    {
        if (letter is >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z) return Key.A + (int)(letter - SDL_Keycode.SDLK_A);
        if (places.TryGetValue(place, out var key)) return key;
        return place switch
        {
            >= SDL_Scancode.SDL_SCANCODE_A and <= SDL_Scancode.SDL_SCANCODE_Z when letter > (SDL_Keycode)127 => Key.A + (int)(place - SDL_Scancode.SDL_SCANCODE_A),
            >= SDL_Scancode.SDL_SCANCODE_1 and <= SDL_Scancode.SDL_SCANCODE_9 => Key.D1 + (int)(place - SDL_Scancode.SDL_SCANCODE_1),
            SDL_Scancode.SDL_SCANCODE_0 => Key.D0,
            >= SDL_Scancode.SDL_SCANCODE_F1 and <= SDL_Scancode.SDL_SCANCODE_F12 => Key.F1 + (int)(place - SDL_Scancode.SDL_SCANCODE_F1),
            _ => Key.None,
        };
    }

    public static Held Of(SDL_Keymod mod) =>
        ((mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0 ? Held.Shift : 0)
        | ((mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0 ? Held.Control : 0)
        | ((mod & SDL_Keymod.SDL_KMOD_ALT) != 0 ? Held.Alt : 0);
}
