using System.Numerics;
using Engine.Sound;

namespace Tests.Engines;

public class MixerTests
{
    readonly Mixer mixer = new();
    /// <summary>Half a second of the same value, so that what is read is the gain.</summary>
    readonly Clip flat = new("flat", Enumerable.Repeat(.1f, Pitch.Rate / 2).ToArray());

    Source New(string bus = "SFX") => new(mixer, bus) { Clip = flat };

    /// <summary>What both ears hear after so many seconds of the device's time, as shares of the clip.</summary>
    (float Left, float Right) Listen(double seconds = .01)
    {
        var sound = new float[(int)(seconds * Pitch.Rate) * 2];
        mixer.Read(sound);
        return (MathF.Round(sound[^2] * 10, 3), MathF.Round(sound[^1] * 10, 3));
    }

    [Fact]
    public void A_clip_runs_with_the_games_time_also_when_nobody_listens()
    {
        var source = New();
        source.Play();
        mixer.Advance(.2);
        Assert.Equal(.2, source.Position, 6);
        source.Pause();
        mixer.Advance(5);
        Assert.False(source.Playing);
        source.Resume();
        mixer.Advance(.2);
        Assert.Equal(.4, source.Position, 6);
        mixer.Advance(.2);
        Assert.False(source.Playing);
        Assert.Equal(0, source.Position);
    }

    [Fact]
    public void What_nobody_could_hear_in_time_stays_unheard()
    {
        New().Play();
        mixer.Advance(.4);
        Assert.Equal((0, 0), Listen());
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(-12.04f, .25f)]
    [InlineData(19.08f, 9)]
    [InlineData(-80, 0)]
    public void A_group_is_set_in_decibels(float decibels, float heard)
    {
        mixer["Voice"].Decibels = decibels;
        New("Voice").Play();
        var (left, right) = Listen();
        Assert.Equal(heard > 1 ? Ceiling.Keep(heard / 10) * 10 : heard, left, 2);
        Assert.Equal(left, right);
    }

    [Fact]
    public void Steps_taken_at_once_are_heard_one_after_the_other()
    {
        var world = new World();
        world.Root.Add(new Beats(() => new Source(world.Mixer, "SFX") { Clip = new("beat", [1]) }.Play()));
        world.Advance(.12); // six steps, as in a hidden window
        var sound = new float[2 * Pitch.Rate / 5];
        world.Mixer.Read(sound);
        var beats = Enumerable.Range(0, sound.Length / 2).Where(i => sound[2 * i] > .1f).ToArray();
        Assert.Equal(6, beats.Length);
        Assert.All(beats.Zip(beats.Skip(1), (a, b) => b - a), apart => Assert.InRange(apart, .017 * Pitch.Rate, .023 * Pitch.Rate));
    }

    sealed class Beats(Action beat) : Node, IStep
    {
        public void Step() => beat();
    }

    /// <summary>Sound after sound without a gap, from a game that looks up eight times a second.</summary>
    [Fact]
    public void A_hidden_game_cuts_nothing_off()
    {
        var world = new World();
        var source = new Source(world.Mixer, "SFX") { Clip = new("even", Enumerable.Repeat(.1f, Pitch.Rate / 10).ToArray()) };
        int step = 0;
        world.Root.Add(new Beats(() => { if (step++ % 5 == 0) source.PlayOnce(); }));
        var sound = new float[2 * Pitch.Rate * 12 / 100];
        int heard = 0;
        for (int look = 0; look < 50; look++)
        {
            world.Advance(.12);
            world.Mixer.Read(sound);
            heard += sound.Count(x => x > .05f);
        }
        Assert.InRange(heard / 50f / sound.Length, .95f, 1);
    }

    [Fact]
    public void Few_soft_sounds_are_lifted_and_a_crowd_stays_as_it_is()
    {
        mixer["SFX"].Lift = 12;
        var source = New();
        (source.Loop, source.Volume) = (true, .01f);
        source.Play();
        Assert.InRange(Listen(3).Left, .038f, .042f);
        source.Volume = 2;
        Assert.InRange(Listen(3).Left, 1.9f, 2.3f);
        source.Volume = .01f;
        Assert.InRange(Listen(10).Left, .038f, .042f);
    }

    [Fact]
    public void Once_more_sounds_beside_the_first()
    {
        var source = New();
        source.PlayOnce();
        Listen(.1);
        source.PlayOnce();
        Assert.Equal((2, 2), Listen());
    }

    [Fact]
    public void No_take_is_heard_twice_in_a_row()
    {
        var clip = new Clip("takes", [.1f], [.2f], [.3f]);
        var heard = new List<float>();
        for (int i = 0; i < 50; i++)
        {
            new Source(mixer, "SFX") { Clip = clip }.Play();
            var sound = new float[2 * Block.Size];
            mixer.Read(sound);
            heard.Add(MathF.Round(sound.Max(), 2));
        }
        Assert.Equal(3, heard.Distinct().Count());
        Assert.DoesNotContain(heard.Zip(heard.Skip(1)), pair => pair.First == pair.Second);
    }

    [Fact]
    public void Four_that_begin_together_are_twice_as_high_as_one()
    {
        for (int i = 0; i < 4; i++) New().Play();
        Assert.Equal((2, 2), Listen());
    }

    [Fact]
    public void A_place_is_heard_from_its_side_and_fades_with_distance()
    {
        mixer.Listener = new(50, 0, 0);
        var source = New();
        source.Place = new Vector3(60, 0, 0);
        source.Play();
        var (left, right) = Listen();
        Assert.True(right > left && left > .3f, $"{left} {right}");
        source.Place = new Vector3(-50, 0, 0);
        var far = Listen();
        Assert.True(far.Left < .3f && far.Right < far.Left, $"{far}");
    }

    [Fact]
    public void Stopping_fades_and_never_clicks()
    {
        var source = New();
        source.Play();
        Listen();
        source.Stop();
        var sound = new float[2 * Pitch.Rate / 50];
        mixer.Read(sound);
        Assert.Equal(0, sound[^1]);
        for (int i = 2; i < sound.Length; i++) Assert.True(MathF.Abs(sound[i] - sound[i - 2]) < .001f);
    }

    [Fact]
    public void A_device_that_is_closed_is_left_and_the_next_one_entered_softly()
    {
        var source = New();
        source.Loop = true;
        source.Play();
        Listen();
        var sound = new float[2 * 2 * Pitch.Rate];
        mixer.Closing = true;
        mixer.Read(sound.AsSpan(0, sound.Length / 2));
        Assert.Equal(0, sound[sound.Length / 2 - 1]);
        mixer.Closing = false;
        mixer.Read(sound.AsSpan(sound.Length / 2));
        Assert.Equal(.1f, sound[^1], 4);
        for (int i = 2; i < sound.Length; i++) Assert.True(MathF.Abs(sound[i] - sound[i - 2]) < .0001f);
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        var source = New();
        source.Place = new Vector3(3, 0, 0);
        var sound = new float[960];
        for (int i = 0; i < 2; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int n = 0; n < 100; n++) { source.Play(); source.PlayOnce(); mixer.Advance(.6); mixer.Read(sound); }
            if (i > 0) Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        }
    }
}
