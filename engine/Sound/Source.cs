using System.Numerics;

namespace Engine.Sound;

/// <summary>
/// Plays one clip. Where it stands follows the game's time, whether a device listens or not; the device's thread looks at it for each
/// block and catches up by itself.
/// </summary>
public sealed class Source
{
    /// <summary>Seconds that the device may be behind: a hidden game runs an eighth ahead, and the device asks for a tenth at once.</summary>
    const double Behind = .25;

    readonly Mixer mixer;
    volatile bool runs;
    volatile int starts;
    double begun, from;

    public Source(Mixer mixer, string bus)
    {
        (this.mixer, Bus) = (mixer, mixer[bus]);
        mixer.Take(this);
    }

    public Bus Bus { get; internal set; }
    public Clip? Clip { get; set; }
    public float Volume { get; set; } = 1;
    public bool Loop { get; set; }
    /// <summary>Where in the world it sounds; without a place it is heard everywhere alike.</summary>
    public Vector3? Place { get; set; }
    /// <summary>Seconds in which it goes, and in which a song comes back.</summary>
    public float Fade { get; set; } = .01f;

    public bool Playing => Lasts(0);
    /// <summary>Started anew, it cuts nothing off: the device has come to its end, too.</summary>
    public bool Free => !Lasts(Behind);

    bool Lasts(double late) => runs && Clip is { } clip && (Loop || Reached < clip.Seconds + late);

    /// <summary>Seconds from the start of the clip.</summary>
    public double Position
    {
        get => !runs ? from : Playing ? Reached : 0;
        set { if (Playing) Start(value); else (runs, from) = (false, value); }
    }

    public void Play() => Start(0);

    public void Pause() => (from, runs) = (Position, false);

    /// <summary>Goes on from where it was paused.</summary>
    public void Resume() { if (!Playing) Start(from); }

    public void Stop() => (runs, from) = (false, 0);

    /// <summary>Plays its clip once more, beside what already sounds.</summary>
    public void PlayOnce()
    {
        var spare = mixer.Spare(Bus);
        (spare.Clip, spare.Volume, spare.Place) = (Clip, Volume, Place);
        spare.Play();
    }

    void Start(double position)
    {
        (begun, from) = (mixer.Now, position);
        (Wait, runs) = (mixer.Ahead, true);
        starts++;
        mixer.Stir(this);
    }

    internal int Starts => starts;
    internal bool Runs => runs;
    internal double From => from;
    /// <summary>Seconds between its start and its first sound.</summary>
    internal double Wait { get; private set; }
    /// <summary>Seconds since it was started, at whatever place.</summary>
    internal double Age => mixer.Now - begun;
    double Reached => from + Age;
}
