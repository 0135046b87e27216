using System.Numerics;

namespace Engine.Sound;

/// <summary>Where the device's thread is in the clip of a source.</summary>
sealed class Head(Source source)
{
    /// <summary>An effect that could not be heard within this time, as it wasn't made yet or nobody listened, is not heard at all.</summary>
    const double Late = .25;
    /// <summary>Blocks within which equal sounds melt into one.</summary>
    const int Together = 12;
    /// <summary>Units around the listener in which all is equally loud; about what the camera sees.</summary>
    const float Near = 20;
    /// <summary>Units to the side from where a sound is as far left or right as it gets. No ear is ever quite empty.</summary>
    const float Aside = 8, Side = .6f;

    Clip? clip;
    float[]? sound;
    int starts, at, wait;
    long begun;
    float fader, share, loudLeft, loudRight;
    bool awake;

    /// <summary>Nobody will play it again.</summary>
    public bool Gone { get; private set; }

    public void Leave()
    {
        source.Stop();
        Gone = true;
    }

    /// <summary>Whether it began to play the same at about the same moment.</summary>
    public bool Joins(Head other) => other != this && sound != null && clip == other.clip && Math.Abs(begun - other.begun) < Together;

    /// <summary>Whether there is something to do again.</summary>
    public bool Wake() => !awake && (awake = source.Starts != starts);

    /// <summary>Adds a block. Without anything left to do it sleeps.</summary>
    public bool Play(Mixer mixer)
    {
        if (source.Starts != starts) Start(mixer);
        if (sound == null) return awake = source.Starts != starts; // a clip may still be in the making

        bool runs = source.Runs && source.Starts == starts;
        if (wait > 0)
        {
            wait = runs ? wait - 1 : 0;
            if (!runs) sound = null;
            return true;
        }
        fader = runs ? 1 : Math.Max(0, fader - Block.Seconds / source.Fade);
        var (left, right) = Ears(mixer.Listener);
        for (int done = 0; done < Block.Size && at < sound.Length;)
        {
            int samples = Math.Min(Block.Size - done, sound.Length - at);
            source.Bus.Left[done..].Add(sound.AsSpan(at, samples), loudLeft, left * fader);
            source.Bus.Right[done..].Add(sound.AsSpan(at, samples), loudRight, right * fader);
            (at, done) = (at + samples, done + samples);
            if (at == sound.Length && source.Loop) at = 0;
        }
        (loudLeft, loudRight) = (left * fader, right * fader);
        if (at == sound.Length || fader == 0) sound = null;
        return true;
    }

    void Start(Mixer mixer)
    {
        int now = source.Starts;
        clip = source.Clip;
        if (clip == null || !source.Runs) starts = now;
        else if (clip.Song is { } song)
        {
            if (mixer.Begin(source, song)) starts = now;
        }
        else if (clip.Takes != null)
        {
            starts = now;
            if (source.Age > Late && !source.Loop) return;
            sound = clip.Next();
            at = (int)(source.From * Pitch.Rate) % sound.Length;
            wait = (int)(source.Wait / Block.Seconds);
            begun = mixer.Blocks + wait;
            // equal waves would pile up: ten of them shall be as loud as ten different sounds
            int others = mixer.Joined(this);
            share = MathF.Sqrt(others + 1) - MathF.Sqrt(others);
            fader = 1;
            (loudLeft, loudRight) = Ears(mixer.Listener);
        }
        else clip.Want();
    }

    (float Left, float Right) Ears(Vector3 listener)
    {
        float loud = source.Volume * share;
        if (source.Place is not { } place) return (loud, loud);
        var way = place - listener;
        float side = Math.Clamp(way.X / Aside, -1, 1) * Side;
        loud *= Math.Min(1, Near / Math.Max(1, way.Length()));
        return (loud * Math.Min(1, 1 - side), loud * Math.Min(1, 1 + side));
    }
}
