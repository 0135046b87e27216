using static SDL.SDL3;

namespace Desktop;

/// <summary>Lets frames follow each other evenly, and says how long each one lasted.</summary>
sealed unsafe class Pace
{
    const ulong Second = 1_000_000_000;

    ulong last = SDL_GetTicksNS(), next;

    /// <summary>Seconds since it was asked before.</summary>
    public double Lap()
    {
        ulong now = SDL_GetTicksNS();
        double seconds = (now - last) / (double)Second;
        last = now;
        return seconds;
    }

    public void Wait(double rate)
    {
        next += (ulong)(Second / rate);
        ulong now = SDL_GetTicksNS();
        if (now < next) SDL_DelayPrecise(next - now);
        else if (now > next + Second / 6) next = now;
    }

    /// <summary>For a window in the background: rough, but it sleeps well. What the player does there wakes it, though never more than `most` times a second.</summary>
    public void Doze(double rate, double most)
    {
        SDL_WaitEventTimeout(null, (int)(1000 / rate));
        ulong now = SDL_GetTicksNS(), soonest = last + (ulong)(Second / most);
        if (now < soonest) SDL_DelayNS(soonest - now);
        next = SDL_GetTicksNS();
    }

    /// <summary>For a window that can't be seen. Some drivers look for events a thousand times a second while one waits for them.</summary>
    public void Sleep(double rate)
    {
        SDL_DelayNS((ulong)(Second / rate));
        next = SDL_GetTicksNS();
    }
}
