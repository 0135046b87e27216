namespace Engine;

/// <summary>A movement of a figure: a row of keys for everything that changes, and events that the game's rules wait for.</summary>
public sealed class Motion
{
    /// <summary>Keys stand on frames of this many a second.</summary>
    public const int Rate = 60;

    readonly Moment[] keys;
    readonly Cue[] events;
    readonly Track[] tracks;

    internal Motion(string name, double seconds, bool loops = false, Cue[]? events = null, Track[]? tracks = null, Moment[]? keys = null)
    {
        (Name, Seconds, Loops) = (name, seconds, loops);
        (this.events, this.tracks, this.keys) = (events ?? [], tracks ?? [], keys ?? []);
        ChangesOrder = this.tracks.Any(t => t.Slot % Slot.Count == Slot.Layer);
    }

    public string Name { get; }
    public double Seconds { get; }
    /// <summary>Drawn so that its end meets its beginning.</summary>
    public bool Loops { get; }
    /// <summary>By rising time.</summary>
    public ReadOnlySpan<Cue> Events => events;

    /// <summary>By rising slot.</summary>
    internal ReadOnlySpan<Track> Tracks => tracks;
    /// <summary>Some part comes to the front, or goes behind others.</summary>
    internal bool ChangesOrder { get; }

    /// <summary>The value of a track, and where its search goes on the next time.</summary>
    internal float Value(in Track track, float frame, ref ushort cursor)
    {
        int at = track.First + cursor;
        if (keys[at].Frame > frame) at = track.First;
        while (at < track.Last && keys[at + 1].Frame <= frame) at++;
        cursor = (ushort)(at - track.First);
        ref readonly var a = ref keys[at];
        if (at == track.Last) return a.Value;
        ref readonly var b = ref keys[at + 1];
        return a.Value + (b.Value - a.Value) * (frame - a.Frame) / (b.Frame - a.Frame);
    }
}

public readonly record struct Cue(string Name, double At);

/// <summary>Keys First to Last (both counted) of one thing that a bone does.</summary>
readonly record struct Track(int Slot, int First, int Last);

readonly record struct Moment(float Frame, float Value);
