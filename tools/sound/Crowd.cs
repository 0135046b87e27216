using System.Diagnostics;
using System.Numerics;
using Engine;
using Engine.Sound;
using static Single.Sound;

namespace Listen;

/// <summary>So many hits a second among 60 monsters; skills and missiles between them.</summary>
sealed class Crowd
{
    const int Seconds = 10;

    /// <summary>What is heard beside the hits, and how often a second at most.</summary>
    static readonly (SFX Sfx, float Often)[] others =
    [
        (SFX.Boom_Fire, 8), (SFX.Boom_Ice2, 6), (SFX.Boom_Ice4, 6), (SFX.Skill_Sound4, 8), (SFX.Gun_Sound2, 6), (SFX.Impact_Sound2, 2),
        (SFX.Impact_Sound9, 4), (SFX.Sword_Sound, 4), (SFX.Action_Sound4, 2.5f), (SFX.Hit_Guard, 6), (SFX.Hit_Chr, 8), (SFX.Buff_Sound2, 1),
        (SFX.Buff_Sound10, .7f), (SFX.Boom_Sound5, 1), (SFX.Boom_Fire2, .7f), (SFX.Boom_Thunder2, .4f), (SFX.Boom_Sound2, .4f),
        (SFX.Cast_Wind5, .4f), (SFX.Boom_Water, .4f), (SFX.Skill_Sound3, .3f),
    ];

    readonly World world = new();
    readonly int hits;
    readonly BGM music;

    public float[] Sound { get; } = new float[2 * Seconds * Pitch.Rate];
    /// <summary>Milliseconds of work for one second of sound.</summary>
    public double Work { get; private set; }

    public Crowd(int hits, BGM music)
    {
        (this.hits, this.music) = (hits, music);
        Dice.Seed(3);
        world.Root.Add(new Single.Sound());
        SetBGMVolume(10);
        SetSfxVolume(10);
        foreach (var (sfx, _) in others) Prepare($"SFX/{sfx}");
        Prepare("SFX/Hit_Monster");
        Prepare($"BGM/{music}");
        Play(Seconds); // once for the compiler
        Work = Play(Seconds) / Seconds;
        world.Root.Destroy();
    }

    static void Prepare(string key) => Single.Resource.Studio.Make(Single.Resource.GetAudioClip(key));

    double Play(int seconds)
    {
        SetBGM(music);
        const int block = 2 * Pitch.Rate / 50;
        float busy = MathF.Sqrt(hits / 400f);
        var watch = new Stopwatch();
        for (int step = 0; step < seconds * 50; step++)
        {
            for (int i = Count(hits / 50f); i > 0; i--) PlaySfx(SFX.Hit_Monster, Somewhere(), .1f);
            foreach (var (sfx, often) in others) for (int i = Count(often * busy / 50); i > 0; i--) PlaySfx(sfx, Somewhere(), .2f);
            world.Advance(World.StepSeconds);
            watch.Start();
            world.Mixer.Read(Sound.AsSpan(step * block, block));
            watch.Stop();
        }
        return watch.Elapsed.TotalMilliseconds;
    }

    static int Count(float expected) => (int)(expected + Dice.Range(0f, .999f));
    static Vector3 Somewhere() => new(Dice.Range(-12f, 12f), 0, Dice.Range(-6f, 6f));
}
