using System.Diagnostics;
using Engine;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Opens pages, and tells the game when no browser has come.</summary>
sealed class Browser
{
    /// <summary>Who looks for a browser any longer has started it, and ends with it.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    readonly Input input;
    /// <summary>The last page, until it is known whether it has opened.</summary>
    (string Page, Task<bool> Opens)? asked;

    public Browser(Input input)
    {
        this.input = input;
        input.Browse = page => asked = (page, OperatingSystem.IsLinux() ? Seek(page) : Task.FromResult<bool>(SDL_OpenURL(page)));
    }

    /// <summary>Each turn.</summary>
    public void Listen()
    {
        if (asked is not { Opens.IsCompleted: true } last) return;
        asked = null;
        if (last.Opens is not { IsCompletedSuccessfully: true, Result: true }) input.Unopened(last.Page);
    }

    /// <summary>
    /// SDL is content as soon as somebody looks for a browser: only his end tells that there is none. In a session of its own the browser
    /// outlives the game and its terminal, and it has no use for what was preloaded to lie over the game.
    /// </summary>
    static async Task<bool> Seek(string page)
    {
        using var seeker = Process.Start(new ProcessStartInfo("sh", ["-c", "LD_PRELOAD= exec setsid xdg-open \"$0\" </dev/null >/dev/null 2>&1", page]))!;
        await Task.WhenAny(seeker.WaitForExitAsync(), Task.Delay(Patience));
        return !seeker.HasExited || seeker.ExitCode == 0;
    }
}
