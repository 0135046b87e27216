using System.Numerics;
using Engine.Sound;
using Single.Manager;
using static Single.Sound;
using Title = Scene.Title;

namespace Tests.Frame;

public sealed class SoundTests : IDisposable
{
    readonly OwnPlayer player = new(speaks: Single.Word.Language.Korean);
    readonly World world = new();

    public SoundTests()
    {
        Dice.Seed(5);
        world.Root.Add(new Single.Sound());
        world.Advance(0);
    }

    public void Dispose()
    {
        world.Root.Destroy();
        Load.ClearSceneDictionary();
        Title.VoiceVolumeIndex = 0;
        Single.SaveMode.saveMode = Single.SaveMode.Mode.Normal;
        player.Dispose();
    }

    static List<SfxData> Playing(SFX sfx) => PlaySFXDic[sfx].FindAll(data => data.IsPlaying);

    [Fact]
    public void Every_name_has_its_sound()
    {
        var studio = new Studio(Path.Combine(Assets.Folder, "sound"));
        string[] names =
        [
            .. Enum.GetNames<BGM>().Except(["None"]), .. Enum.GetNames<SFX>().Except(["NumOf"]),
            .. Enum.GetNames<UI>(), .. Enum.GetNames<Single.Sound.Voice>().Except(["None"]),
        ];
        Assert.Equal(331, names.Length);
        Assert.All(names, name =>
        {
            studio.Make(studio[name]);
            Assert.True(studio[name].Made);
        });
    }

    [Theory]
    [InlineData(0, -80, -80)]
    [InlineData(1, -40, -20.92f)]
    [InlineData(5, -12.04f, 7.04f)]
    [InlineData(10, 0, 19.08f)]
    public void The_settings_become_decibels(int step, float decibels, float voice)
    {
        SetBGMVolume(step); SetSfxVolume(step); SetVoiceVolume(step);
        Assert.Equal([decibels, decibels, voice], [.. from bus in (string[])["BGM", "SFX", "Voice"] select MathF.Round(world.Mixer[bus].Decibels, 2)]);
    }

    [Theory]
    [InlineData(4, 1, new[] { .6f })]
    [InlineData(6, 1, new[] { .5f, .5f })]
    [InlineData(4, 3, new[] { .5f, .5f })]
    public void Equal_effects_close_by_become_one_that_is_louder(float apart, int steps, float[] volumes)
    {
        PlaySfx(SFX.Boom_Fire2, Vector3.Zero, .2f);
        world.Advance(steps * World.StepSeconds);
        PlaySfx(SFX.Boom_Fire2, new(apart, 0, 0), .2f);
        Assert.Equal(volumes, Playing(SFX.Boom_Fire2).Select(data => data.source.Volume));
    }

    [Fact]
    public void A_crowd_is_at_most_at_full_height()
    {
        for (int i = 0; i < 50; i++) PlaySfx(SFX.Hit_Monster);
        Assert.Equal([1], Playing(SFX.Hit_Monster).Select(data => data.source.Volume));
        world.Advance(.2); world.Advance(.2); world.Advance(.2); world.Advance(.2);
        PlaySfx(SFX.Hit_Monster);
        Assert.Single(PlaySFXDic[SFX.Hit_Monster]);
        Assert.Equal(.5f, PlaySFXDic[SFX.Hit_Monster][0].source.Volume);
    }

    [Fact]
    public void A_button_that_is_held_is_hardly_louder_than_a_click()
    {
        Single.Resource.Studio.Make(GetUI(UI.UI_GradeUpSound2).Clip!);
        SetSfxVolume(Loudest);
        float once = Loud(every: 2);
        Assert.InRange(once, -20, -5);
        Assert.InRange(Loud(Button.RepeatEach), once - 1, once + 4);

        float Loud(double every)
        {
            const int step = 2 * Pitch.Rate / 50;
            var sound = new float[100 * step];
            double next = 0;
            for (int i = 0; i < 100; i++)
            {
                if (i * World.StepSeconds >= next) { PlayUI(UI.UI_GradeUpSound2); next += every; }
                world.Advance(World.StepSeconds);
                world.Mixer.Read(sound.AsSpan(i * step, step));
            }
            return Loudness.Peak(sound);
        }
    }

    [Fact]
    public void Plus_and_minus_click()
    {
        var heard = new List<string>();
        world.Mixer.Started += source => heard.Add(source.Clip!.Name);
        var amount = new Amount(new(0, 0, 800, 100), 1, 9, 1, _ => { });
        amount.Find<Round>("More")!.Invoke();
        world.Advance(.2);
        amount.Find<Round>("Less")!.Invoke();
        Assert.Equal(["UI_Click", "UI_Click"], heard);
    }

    [Fact]
    public void Below_a_menu_the_battle_is_silent()
    {
        Load.AddSceneList(new(Load.SceneName.Stage));
        Load.AddSceneList(new(Load.SceneName.Party));
        PlaySfx(SFX.Boom_Fire);
        PlayBattleBGM(BGM.BGM_Stage4);
        Assert.Empty(Playing(SFX.Boom_Fire));
        Assert.Equal(BGM.None, playingBGM);
        PlaySfxUI(SFX.Boom_Fire);
        PlayBGM(BGM.BGM_Scene7);
        Assert.Single(Playing(SFX.Boom_Fire));
        Assert.Equal(BGM.BGM_Scene7, playingBGM);
        Assert.Equal((true, false), (CheckSound(false, true), CheckSound(false, false)));
        Single.SaveMode.saveMode = Single.SaveMode.Mode.Save;
        Assert.False(CheckSound(false, true));
    }

    [Fact]
    public void A_paused_track_goes_on_where_it_stopped()
    {
        PlayBGM(BGM.BGM_Stage4);
        world.Advance(.2);
        PlayBGM(BGM.BGM_Scene7);
        world.Advance(.2);
        PlayBGM(BGM.BGM_Stage4);
        world.Advance(.1);
        Assert.Equal((.3, .2), (Math.Round(GetBGM(BGM.BGM_Stage4).Position, 3), Math.Round(GetBGM(BGM.BGM_Scene7).Position, 3)));

        SetBGM(BGM.BGM_Title);
        Assert.Equal([BGM.BGM_Scene7, BGM.BGM_Title], PlayBGMDic.Keys.Order());
        world.Advance(.1);
        world.Mixer.Renew(); // other headphones
        world.Advance(.1);
        Assert.Equal([BGM.BGM_Title], PlayBGMDic.Keys);
        Assert.Equal(.2, GetBGM(BGM.BGM_Title).Position, 3);
    }

    [Fact]
    public void A_second_game_starts_in_silence()
    {
        Single.Resource.Studio.Make(Single.Resource.GetAudioClip("BGM/BGM_Stage2"));
        for (int game = 0; game < 3; game++)
        {
            Assert.Equal(-70, Loud());
            PlayBGM(BGM.BGM_Stage2);
            Assert.InRange(Loud(), -50, 0);
            world.Root.Clear();
            Loud();
            world.Root.Add(new Single.Sound());
        }

        float Loud()
        {
            var sound = new float[8 * Pitch.Rate];
            world.Mixer.Read(sound);
            return Loudness.Whole(sound);
        }
    }

    [Fact]
    public void The_mage_speaks_only_when_asked_to_and_in_Korean()
    {
        PlayVictoryVoice();
        Assert.Equal(Single.Sound.Voice.None, playingVoice);
        Title.VoiceVolumeIndex = 1;
        playedVictoryVoiceList.Clear();
        var said = new HashSet<Single.Sound.Voice>();
        for (int i = 0; i < 3; i++)
        {
            PlayVictoryVoice();
            Assert.True(said.Add(playingVoice));
            Assert.Single(PlayVoiceDic.Values, source => source.Playing);
        }
    }

    [Fact]
    public void On_a_stage_every_third_line_is_small_talk()
    {
        Title.VoiceVolumeIndex = 1;
        foreach (bool stage in (bool[])[true, false])
        {
            SetIdleVoice(stage, Entity.ElementType.Fire);
            var kinds = new List<string>();
            for (int i = 0; i < 6; i++)
            {
                PlayIdleVoice();
                kinds.Add(playingVoice.ToString().Split('_')[0]);
            }
            Assert.All(kinds.Where((_, i) => i % 3 != 2 || !stage), kind => Assert.Contains(kind, (string[])["Battle", "Fire"]));
            Assert.Equal(stage ? 2 : 0, kinds.Count(kind => kind == "Normal"));
        }
    }
}
