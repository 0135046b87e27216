using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The window comes back as the player left it.</summary>
unsafe partial class Window
{
    const SDL_WindowFlags Modes = SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;

    readonly bool remembers;
    /// <summary>While neither maximised nor full.</summary>
    (int Width, int Height) normal;

    static SDL_Rect Screen
    {
        get
        {
            SDL_Rect room;
            return SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room) && room is { w: > 0, h: > 0 } ? room : new() { w = 1600, h = 900 };
        }
    }

    /// <summary>Below it nothing can be read.</summary>
    static (int Width, int Height) Least(SDL_Rect room) => (Math.Min(960, room.w), Math.Min(540, room.h));

    void Bound()
    {
        var (width, height) = Least(Screen);
        SDL_SetWindowMinimumSize(window, width, height);
    }

    static ((int, int), SDL_WindowFlags) Recall()
    {
        var room = Screen;
        // at first four fifths of the screen, and never more than fits today's
        int height = Math.Min(room.h, room.w * 9 / 16) * 4 / 5;
        var store = Storage.Preferences;
        var mode = store.Get("WindowMaximised", false) ? SDL_WindowFlags.SDL_WINDOW_MAXIMIZED : 0;
        if (store.Get("WindowFull", false)) mode |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        var least = Least(room);
        int w = Math.Clamp(store.Get("WindowWidth", height * 16 / 9), least.Width, room.w);
        int h = Math.Clamp(store.Get("WindowHeight", height), least.Height, room.h);
        return ((w, h), mode);
    }

    void Remember()
    {
        Storage.Preferences.Set("WindowWidth", normal.Width);
        Storage.Preferences.Set("WindowHeight", normal.Height);
        Storage.Preferences.Set("WindowMaximised", (Flags & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0);
        Storage.Preferences.Set("WindowFull", Full);
    }

    void Resized(int width, int height) { if ((Flags & (Modes | SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) == 0) normal = (width, height); }
}
