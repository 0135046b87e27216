using Scene;
using Single;
using Single.Manager;

namespace Tests.Frame;

/// <summary>Somebody makes the game his own.</summary>
public class SettingsTests
{
    static Play Open(Word.Language speaks = Word.Language.English, Action? given = null)
    {
        var game = Play.New(given: given, speaks: speaks);
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Configure);
        return game.Run(seconds: .5);
    }

    static T In<T>(Play game, string row, string name) where T : Control => game.Find(row)!.Find<T>(name)!;

    static Play Account(Play game)
    {
        In<Engine.Button>(game, "Tabs", "1").Invoke();
        return game.Run(seconds: .1);
    }

    [Fact]
    public void Moving_the_slider_of_a_muted_sound_lets_it_be_heard_again()
    {
        using var game = Open();
        In<Engine.Button>(game, "Setting_Effect", "Mute").Invoke();
        Assert.Equal((true, 0, 5), (Data.SFXVolumeMute, Configure.SFXVolumeIndex, Data.SFXVolumeIndex));
        In<Slide>(game, "Setting_Effect", "Slide").Value = 7;
        Assert.Equal((false, 7, 7), (Data.SFXVolumeMute, Configure.SFXVolumeIndex, Data.SFXVolumeIndex));
        Assert.False(In<Engine.Button>(game, "Setting_Effect", "Unmute").Active);
    }

    /// <summary>Without the guide no further door would open.</summary>
    [Fact]
    public void Only_missions_that_come_after_the_guide_can_be_hidden()
    {
        using var game = Open();
        Data.IsHideMissions = true;
        Assert.Null(game.Find("Setting_Mission"));
        game.Press(Key.Escape).Run(seconds: 1.5);
        Assert.NotNull(game.Find("GuideStrip"));
        (Data.TutorialIndex, Data.JarIndex) = (Logic.TutorialMissionList.Count, 0);
        game.Run(seconds: 1.5);
        Assert.Null(game.Find("GuideStrip"));
        CanvasUI.AddScene(Load.SceneName.Configure);
        game.Run(seconds: .5);
        In<Switch>(game, "Setting_Mission", "Switch").Invoke();
        game.Press(Key.Escape).Run(seconds: 1.5);
        Assert.NotNull(game.Find("GuideStrip"));
    }

    /// <summary>The settings belong to the player, what is heard to the device.</summary>
    [Fact]
    public void What_was_chosen_on_one_computer_is_heard_on_the_next()
    {
        using var game = Play.New(given: () => (Data.BGMVolumeMute, Data.SFXVolumeIndex) = (true, 2));
        game.Run(seconds: .5).World.End();
        foreach (string key in (string[])["BGMVolumeIndex", "SFXVolumeIndex"]) Storage.Preferences.Remove(key); // it has never heard of him
        game.Restart().Login();
        Assert.Equal((0, 2, -80), (Configure.BGMVolumeIndex, Configure.SFXVolumeIndex, game.World.Mixer["BGM"].Decibels));
    }

    [Fact]
    public void Only_Korean_has_voices()
    {
        using (var game = Open()) Assert.Null(game.Find("Setting_Voice"));
        using (var game = Open(Word.Language.Korean)) Assert.NotNull(game.Find("Setting_Voice"));
    }

    [Fact]
    public void The_picture_follows_at_once()
    {
        using var game = Open();
        In<Segments>(game, "Setting_Frame", "Choice").On = 2;
        Assert.Equal(120, game.World.FrameRate);
        In<Segments>(game, "Setting_Quality", "Choice").On = 0;
        Assert.Equal((0, null), (Configure.GraphicsIndex, game.Find("Setting_Damage"))); // the weakest shows no numbers anyway
        In<Segments>(game, "Setting_Quality", "Choice").On = 1;
        Assert.NotNull(game.Find("Setting_Damage"));
        Configure.SetGraphics(3);
        Assert.Equal(1, Configure.GraphicsIndex);
        Configure.SetFrameRate(-1);
        Assert.Equal(300, game.World.FrameRate);
    }

    [Fact]
    public void Another_language_is_there_at_once_and_stays()
    {
        using var game = Open();
        game.Click("Setting_Language").Run(seconds: .3).Click("German").Run(seconds: .3);
        Assert.Equal(Word.Language.German, Word.language);
        Assert.Equal((int)Word.Language.German, Configure.LocalLanguage);
        Assert.Equal("Einstellungen", game.Find("Head")!.Children.OfType<Label>().First().Text);
        Assert.Null(game.Find("Languages"));
        game.Press(Key.Escape).Run(seconds: .5);
        Assert.Null(game.Find("Tabs"));
    }

    [Fact]
    public void Back_in_the_fight_nothing_speaks_the_old_language()
    {
        Assert.Empty(Read(Word.Language.English).Except(Read(Word.Language.German)));

        static List<string> Read(Word.Language before)
        {
            using var game = Open(before);
            Word.SetLanguage(Word.Language.German);
            game.Press(Key.Escape).Run(seconds: .5);
            return [.. Eye.Texts(game.World.Root)];
        }
    }

    [Fact]
    public void All_of_it_can_be_done_without_a_mouse()
    {
        using var game = Open();
        void To(string name)
        {
            for (int i = 0; game.World.Keys.Focus?.Name != name; i++)
            {
                Assert.True(i < 40, $"the keyboard never comes to {name}");
                game.Press(Key.Tab);
            }
            game.Press(Key.Enter).Run(seconds: .5);
        }
        To("1");
        To("RemoveAccount");
        Assert.Equal("No", game.World.Keys.Focus?.Name); // one sees what Enter would do: it stays
        game.Press(Key.Enter).Run(seconds: .5);
        Assert.Equal((null, "RemoveAccount"), (game.Find("Remove"), game.World.Keys.Focus?.Name));
        To("0");
        To("Setting_Language");
        To("German");
        Assert.Equal(Word.Language.German, Word.language);
        To("Back");
        Assert.Null(game.Find("Tabs"));
    }

    [Fact]
    public void Whoever_opens_a_screen_by_key_sees_where_he_is()
    {
        using var game = Play.New(given: () =>
        {
            (Data.TutorialIndex, Data.StageIndex) = (Logic.TutorialMissionList.Count, 400);
            for (int i = 0; i < Data.loginCheckAddReceiveList.Count; i++) Data.loginCheckAddReceiveList[i] = true;
        });
        game.Run(seconds: 1);
        for (int i = 0; game.World.Keys.Focus?.Name != "Equip"; i++) { Assert.True(i < 60); game.Press(Key.Tab); }
        game.Press(Key.Enter).Run(seconds: 1);
        Assert.True(game.World.Keys.Shows);
        Assert.IsType<Equipment>(game.World.Keys.Focus!.Above<SceneUI>());
        int open = Load.Count;
        game.Press(Key.Enter).Run(seconds: .5);
        Assert.Equal(open, Load.Count); // it isn't the way back
        game.Press(Key.Escape).Run(seconds: .5);
        Assert.Equal("Equip", game.World.Keys.Focus?.Name);
    }

    [Fact]
    public void The_account_says_where_the_adventure_lies()
    {
        using (var game = Open()) Assert.NotNull(Account(game).Find("Alone"));
        using var there = Open(given: () =>
        {
            Host.Go(new("http://127.0.0.1:9"));
            Service.Look();
        });
        Assert.Equal((null, "127.0.0.1:9"), (Account(there).Find("Alone"), there.Find<Label>("Server")?.Text));
    }

    /// <summary>Or he would believe that nobody reminds him any more.</summary>
    [Fact]
    public void A_switch_of_which_the_server_has_not_heard_turns_back()
    {
        using var game = Open();
        (PushManager.Reminder, Configure.AppPush, Service.Failures) = (new StartTests.Bell(), 1, 3);
        In<Switch>(Account(game), "Setting_Push", "Switch").Invoke();
        game.Run(seconds: 8);
        PushManager.Reminder = null;
        Assert.Equal((1, true), (Configure.AppPush, In<Switch>(game, "Setting_Push", "Switch").On));
    }

    [Fact]
    public void An_account_goes_after_a_tick_the_own_name_and_a_last_question()
    {
        using var game = Open();
        Cloud.NickName = "Lumi";
        Account(game).Click("RemoveAccount").Run(seconds: .3).Click("Yes").Run(seconds: .3);
        Assert.NotNull(game.Find("Remove")); // not without the tick
        game.Click("Understand").Click("Yes").Run(seconds: .5);
        game.World.Input.Type("Lu");
        game.Click("Yes").Run(seconds: .5);
        // what was written and refused stands there again, with the reason, and one writes on
        Assert.Equal(("Lu", Word.GetSentence(Word.Sentence.Popup_RemoveAccountFail)), (game.Find<Field>("Field")!.Text, game.Find<Field>("Field")!.Wrong));
        game.Click("Field"); // in its middle, beside the letters
        game.World.Input.Type("mi");
        game.Click("Yes").Run(seconds: .5);
        Assert.Equal((null, true), (game.Find("Letter"), game.Find("Question") != null));
        game.Press(Key.Enter).Run(seconds: .5); // stays
        Assert.NotNull(game.Find("Tabs"));
    }
}
