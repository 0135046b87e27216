using Engine.Sound;

namespace Tests.Engines;

public class SongTests
{
    /// <summary>What is made beside the game is there by then, also on a busy machine.</summary>
    const int Patience = 60_000;

    static readonly Studio studio = new(Path.Combine(Assets.Folder, "sound"));

    static Clip Made(string name)
    {
        studio.Make(studio[name]);
        return studio[name];
    }

    static float Loud(Mixer mixer, double seconds = 1)
    {
        var sound = new float[(int)(seconds * Pitch.Rate) * 2];
        mixer.Read(sound);
        return Loudness.Whole(sound);
    }

    [Fact]
    public void The_music_never_ends()
    {
        var mixer = new Mixer();
        var clip = Made("BGM_Stage2");
        var source = new Source(mixer, "BGM") { Clip = clip };
        source.Play();
        source.Position = clip.Song!.Seconds - 8;
        for (int i = 0; i < 4; i++) Assert.InRange(Loud(mixer, 4), -40, 0);
        mixer.Advance(1e6);
        Assert.True(source.Playing);
        source.Position = 1e6;
        Assert.InRange(Loud(mixer, 4), -40, 0);
    }

    [Fact]
    public void Each_round_sounds_like_the_last_also_from_the_tape()
    {
        var mixer = new Mixer();
        var clip = Made("BGM_Stage2");
        new Source(mixer, "BGM") { Clip = clip }.Play();
        int round = 2 * Block.Size * clip.Song!.Round;
        var sound = new float[4 * round];
        mixer.Read(sound.AsSpan(0, 2 * round + round / 3));
        Assert.True(SpinWait.SpinUntil(() => mixer.Tape != null, Patience));
        mixer.Read(sound.AsSpan(2 * round + round / 3));
        // the first round is reached through the intro
        Assert.InRange(Difference(round, 2 * round), 0, 2e-3f);
        Assert.InRange(Difference(2 * round, 3 * round), 0, 2e-3f);

        float Difference(int from, int to)
        {
            float most = 0;
            for (int i = 0; i < round; i++) most = MathF.Max(most, MathF.Abs(sound[from + i] - sound[to + i]));
            return most;
        }
    }

    [Fact]
    public void A_song_that_is_still_being_made_is_heard_as_soon_as_it_is_there()
    {
        var mixer = new Mixer();
        var clip = new Studio(Path.Combine(Assets.Folder, "sound"))["BGM_Stage2"];
        new Source(mixer, "BGM") { Clip = clip }.Play();
        Assert.Equal(-70, Loud(mixer, .01));
        Assert.True(SpinWait.SpinUntil(() => clip.Made, Patience));
        mixer.Advance(1);
        Assert.InRange(Loud(mixer, 4), -40, 0);
    }

    [Fact]
    public void One_song_gives_way_to_the_next()
    {
        var mixer = new Mixer();
        var sources = new[] { "BGM_Stage2", "BGM_Contents4", "BGM_Stage2", "BGM_Title", "BGM_Scene7" }
            .Select(name => new Source(mixer, "BGM") { Clip = Made(name), Fade = .5f }).ToList();
        foreach (var source in sources) source.Play();
        foreach (var source in sources.SkipLast(1)) source.Stop();
        Loud(mixer, 2); // more than can play at once: the last one has to wait for its turn, not to be lost
        sources[^1].Position = 20;
        Assert.InRange(Loud(mixer, 3), -40, 0);
        sources[^1].Stop();
        Loud(mixer);
        Assert.Equal(-70, Loud(mixer));
    }

    [Fact]
    public void Something_damaged_or_missing_is_named_once_and_silent()
    {
        var folder = Directory.CreateTempSubdirectory();
        File.WriteAllText(Path.Combine(folder.FullName, "some.fx"), """
            good
              sine .1
            bad
              sine .1 pitsch 300
            round
              round 1
            """);
        File.WriteAllText(Path.Combine(folder.FullName, "bent.song"), "song Bent\nform A\npart lead flute\n[A]\nchords C\nlead c2\n");
        var told = new List<string>();
        var (tell, own) = (Faults.Tell, new Studio(folder.FullName));
        Faults.Tell = told.Add;
        try
        {
            var mixer = new Mixer();
            foreach (var name in (string[])["good", "bad", "round", "none", "bent", "bad"])
            {
                own.Make(own[name]);
                new Source(mixer, "SFX") { Clip = own[name] }.Play();
            }
            Assert.Equal(["bad", "round", "none", "bent"], told.Select(fault => fault.Split(' ', ':')[1]));
            Assert.True(Loud(mixer, .1) > -40);
        }
        finally
        {
            Faults.Tell = tell;
            folder.Delete(true);
        }
    }
}
