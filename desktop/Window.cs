using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The system's window: its size, its mode, whether anybody can see it.</summary>
sealed unsafe partial class Window : IDisposable
{
    const SDL_WindowFlags Unseen = SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;

    public Window(string title, int width, int height)
    {
        // letters that an input method still works on are drawn by the game, at the caret
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new Trouble($"There is no display to open a window on ({SDL_GetError()}).");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        window = SDL_CreateWindow(title, width, height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null) throw new Trouble($"The window can't be opened ({SDL_GetError()}).");
        context = SDL_GL_CreateContext(window);
        if (context == null) throw new Trouble($"The graphics driver offers no OpenGL 3.3 ({SDL_GetError()}). Its newest version may.");
        SDL_SetWindowMinimumSize(window, 320, 180);
        SDL_DisableScreenSaver();
        Synchronised = SDL_GL_SetSwapInterval(1);
    }

    /// <summary>Swapping waits for the screen.</summary>
    public bool Synchronised { get; }
    SDL_WindowFlags Flags => SDL_GetWindowFlags(window);
    public bool Seen => (Flags & Unseen) == 0;
    public bool Focused => (Flags & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;

    public Vector2 Pixels { get { int w, h; SDL_GetWindowSizeInPixels(window, &w, &h); return new(Math.Max(1, w), Math.Max(1, h)); } }

    /// <summary>How often the screen shows something new, or 0 when it doesn't tell.</summary>
    public float Refresh => SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window)) is var mode && mode != null ? mode->refresh_rate : 0;

    public bool Full
    {
        get => (Flags & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set => SDL_SetWindowFullscreen(window, value);
    }

    public void Show() => SDL_GL_SwapWindow(window);

    public void Dispose()
    {
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_Quit();
    }
}
