using System.Numerics;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The system's window: its size, its mode, whether anybody can see it.</summary>
sealed unsafe partial class Window : IDisposable
{
    const SDL_WindowFlags Unseen = SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    /// <summary>Never shown: a second thread may carry pictures to the card in its name.</summary>
    readonly SDL_Window* helper;
    readonly SDL_GLContextState* helperContext;
    readonly bool synchronised;
    bool virtualDisplay, awake;
    float refresh;

    /// <summary>Without a size it opens as the player left it.</summary>
    public Window(string title, (int Width, int Height)? size)
    {
        // letters that an input method still works on are drawn by the game, at the caret
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        // or SDL itself would keep the monitor on as long as the program runs
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        // who comes from another window means what he clicks
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) UseVirtual();
        XServer.Bear();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        // a hold of its own: the driver's threads may end after the last window, and still clean up in it
        SDL_GL_LoadLibrary((byte*)null);
        remembers = size == null && !virtualDisplay;
        (normal, var mode) = size is { } given ? (Middle(Room(SDL_GetPrimaryDisplay()), given.Width, given.Height), default) : Recall();
        window = Open(title, normal, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | mode);
        if (window == null) throw new Trouble($"The window can't be opened ({SDL_GetError()}).");
        context = SDL_GL_CreateContext(window);
        if (context == null) throw new Trouble($"The graphics driver offers no OpenGL 3.3 ({SDL_GetError()}). A newer driver may.");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1);
        helper = SDL_CreateWindow(title, 1, 1, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (helper != null) helperContext = SDL_GL_CreateContext(helper);
        SDL_GL_MakeCurrent(window, context);
        if (remembers) Bound();
        synchronised = SDL_GL_SetSwapInterval(1);
        Look();
    }

    /// <summary>For the thread that asks: a context that shares its pictures with the window's. On a Mac only the first thread may have one.</summary>
    public bool Assist() => !OperatingSystem.IsMacOS() && helperContext != null && SDL_GL_MakeCurrent(helper, helperContext);

    void UseVirtual()
    {
        virtualDisplay = true;
        string why = SDL_GetError() ?? "";
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new Trouble($"There is no display ({why}).");
        Faults.Say("There is no display: the game plays on a virtual one that nobody sees, until Ctrl+C.");
    }

    /// <summary>
    /// The monitor may go dark, unless somebody has turned to the game: a computer on which it only runs beside the work still locks itself
    /// when he leaves. An X server without a desktop's session doesn't take the ban back: there it is never spoken.
    /// </summary>
    void KeepAwake(bool now)
    {
        if (now == awake || SDL_GetCurrentVideoDriver() == "x11" && Environment.GetEnvironmentVariable("DBUS_SESSION_BUS_ADDRESS") is null or "") return;
        awake = now;
        if (now) SDL_DisableScreenSaver(); else SDL_EnableScreenSaver();
    }

    SDL_WindowFlags Flags => SDL_GetWindowFlags(window);
    public bool Seen => !virtualDisplay && (Flags & Unseen) == 0;
    public bool Focused => (Flags & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;

    public Vector2 Pixels { get { int w, h; SDL_GetWindowSizeInPixels(window, &w, &h); return new(Math.Max(1, w), Math.Max(1, h)); } }

    /// <summary>
    /// What to keep to for so many frames a second. Where swapping waits for a screen of just this pace, the clock beside it has to be a
    /// little faster, or the two would fall out of step again and again.
    /// </summary>
    public double Beat(double rate) => synchronised && Math.Abs(refresh - rate) < rate * .03 ? rate * 1.05 : rate;

    void Look() => refresh = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window)) is var mode && mode != null ? mode->refresh_rate : 0;

    bool Full
    {
        get => (Flags & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set => SDL_SetWindowFullscreen(window, value);
    }

    public void Hide() => SDL_HideWindow(window);

    public void Show()
    {
        SDL_GL_SwapWindow(window);
        Snap = exposed = false;
    }

    public void Dispose()
    {
        if (remembers) Remember();
        if (helperContext != null) SDL_GL_DestroyContext(helperContext);
        if (helper != null) SDL_DestroyWindow(helper);
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
    }
}
