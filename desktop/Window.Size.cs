using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The window comes back as the player left it.</summary>
unsafe partial class Window
{
    const SDL_WindowFlags Modes = SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;

    readonly bool remembers;
    /// <summary>Where it lies, and how large, while neither maximised nor full.</summary>
    SDL_Rect normal;

    /// <summary>What the system's own bars leave of a screen.</summary>
    static SDL_Rect Room(SDL_DisplayID screen)
    {
        SDL_Rect room;
        return SDL_GetDisplayUsableBounds(screen, &room) && room is { w: > 0, h: > 0 } ? room : new() { w = 1600, h = 900 };
    }

    /// <summary>Below it nothing can be read.</summary>
    static (int Width, int Height) Least(SDL_Rect room) => (Math.Min(960, room.w), Math.Min(540, room.h));

    void Bound()
    {
        var (width, height) = Least(Room(SDL_GetPrimaryDisplay()));
        SDL_SetWindowMinimumSize(window, width, height);
    }

    static (SDL_Rect, SDL_WindowFlags) Recall()
    {
        var store = Storage.Preferences;
        var last = new SDL_Rect { x = store.Get("WindowX", 0), y = store.Get("WindowY", -1), w = store.Get("WindowWidth", 0), h = store.Get("WindowHeight", 0) };
        // the middle of its upper edge: there one can take hold of it
        var grip = new SDL_Point { x = last.x + last.w / 2, y = last.y };
        var room = Room(last.w > 0 ? SDL_GetDisplayForPoint(&grip) : SDL_GetPrimaryDisplay());
        // at first four fifths of the screen, and never more than fits today's
        int height = Math.Min(room.h, room.w * 9 / 16) * 4 / 5;
        var mode = store.Get("WindowMaximised", false) ? SDL_WindowFlags.SDL_WINDOW_MAXIMIZED : 0;
        if (store.Get("WindowFull", false)) mode |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        var (leastWidth, leastHeight) = Least(room);
        last.w = Math.Clamp(last.w > 0 ? last.w : height * 16 / 9, leastWidth, room.w);
        last.h = Math.Clamp(last.h > 0 ? last.h : height, leastHeight, room.h);
        // its screen may be gone, or smaller than it was
        return (SDL_PointInRect(&grip, &room) ? last : Middle(room, last.w, last.h), mode);
    }

    static SDL_Rect Middle(SDL_Rect room, int width, int height) =>
        new() { x = room.x + (room.w - width) / 2, y = room.y + (room.h - height) / 2, w = width, h = height };

    /// <summary>It appears where it belongs, also on another screen than the first.</summary>
    static SDL_Window* Open(string title, SDL_Rect at, SDL_WindowFlags flags)
    {
        var wanted = SDL_CreateProperties();
        SDL_SetStringProperty(wanted, SDL_PROP_WINDOW_CREATE_TITLE_STRING, title);
        SDL_SetNumberProperty(wanted, SDL_PROP_WINDOW_CREATE_X_NUMBER, at.x);
        SDL_SetNumberProperty(wanted, SDL_PROP_WINDOW_CREATE_Y_NUMBER, at.y);
        SDL_SetNumberProperty(wanted, SDL_PROP_WINDOW_CREATE_WIDTH_NUMBER, at.w);
        SDL_SetNumberProperty(wanted, SDL_PROP_WINDOW_CREATE_HEIGHT_NUMBER, at.h);
        SDL_SetNumberProperty(wanted, SDL_PROP_WINDOW_CREATE_FLAGS_NUMBER, (long)flags);
        var window = SDL_CreateWindowWithProperties(wanted);
        SDL_DestroyProperties(wanted);
        return window;
    }

    void Remember()
    {
        var store = Storage.Preferences;
        store.Set("WindowX", normal.x);
        store.Set("WindowY", normal.y);
        store.Set("WindowWidth", normal.w);
        store.Set("WindowHeight", normal.h);
        store.Set("WindowMaximised", (Flags & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0);
        store.Set("WindowFull", Full);
    }

    void Placed()
    {
        if ((Flags & (Modes | SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) != 0) return;
        SDL_Rect now;
        SDL_GetWindowPosition(window, &now.x, &now.y);
        SDL_GetWindowSize(window, &now.w, &now.h);
        normal = now;
    }
}
