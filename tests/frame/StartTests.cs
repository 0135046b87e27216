using Scene;
using Single;
using Single.Manager;

namespace Tests.Frame;

/// <summary>Somebody starts the game and clicks himself into the first fight.</summary>
public class StartTests
{
    [Fact]
    public void A_few_clicks_lead_from_a_first_start_into_the_fight()
    {
        using var game = Play.Fresh();
        game.Title();
        game.Run(seconds: .5).Begin();
        game.Until(() => global::Game.StageManager._stageManager != null, atMost: 2).Run(seconds: 2).Unpack();
        Assert.NotEmpty(game.Monsters);
        Assert.False(Popup.IsBlocked);
        Assert.Equal(1, Load.Count);
    }

    /// <summary>The game's name is above the middle. The window gets its shape while they can be read.</summary>
    [Theory, InlineData(2560, 1080), InlineData(1024, 768)]
    public void At_the_title_messages_lie_between_its_name_and_its_buttons(int wide, int tall)
    {
        using var game = Play.Fresh();
        game.Login();
        Title.SetLoginActive(true);
        Popup.SystemPopUp("one\ntwo", 9);
        game.Run(seconds: .3).World.Screen = new(wide, tall);
        game.Run(seconds: .3);
        var canvas = game.Find("Messages")!;
        float ways = MathF.Min(game.Find("Ways")!.In(canvas).Y, game.Find("Start")!.In(canvas).Y);
        Assert.Equal(2, canvas.Children.Count);
        Assert.All(canvas.Children.Cast<Control>(), toast => Assert.True(toast.In(canvas).Y > canvas.Span.Y / 2 && toast.In(canvas).Bottom < ways));
    }

    /// <summary>On a disk that can only be read there isn't even a folder.</summary>
    [Fact]
    public void Who_has_no_place_for_his_files_plays_all_the_same()
    {
        using var game = Play.Fresh();
        string file = Path.Combine(Storage.Folder, "file");
        File.WriteAllText(file, "");
        Storage.Use(Path.Combine(file, "folder"));
        game.Login();
        Assert.True(Cloud.IsCloud);
        Storage.UseNew();
        Assert.Contains(game.Told, fault => fault.Contains("can't be written"));
    }

    internal sealed class Bell : IReminder
    {
        public DateTime? Due { get; private set; }
        public void Set(DateTime at, string title, string text) => Due = at;
        public void Drop() => Due = null;
    }

    static void SetPages(string address) => Configure.Pages["TermsURL"] = Configure.Pages["PrivacyURL"] = address;

    /// <summary>What stands behind them is asked for. Where there is nothing, nobody is asked.</summary>
    [Fact]
    public void In_Korea_the_terms_come_first()
    {
        using var game = Play.Fresh(Word.Language.Korean);
        PushManager.Reminder = new Bell();
        SetPages("https://example.com");
        game.Title().Run(seconds: 1);
        PushManager.Reminder = null;
        SetPages("");
        game.Click("Yes"); // not yet: nothing is agreed to
        Assert.False(Configure.Terms);
        game.Press(Key.Escape).Run(seconds: .2); // and there is no way round
        game.Click("Terms1").Click("Push").Click("Terms2").Click("Yes").Run(seconds: 1);
        Assert.Equal((true, 1, false), (Configure.Terms, Configure.AppPush, Configure.NightAppPush));
        Assert.True(Cloud.IsCloud);
        Assert.NotNull(game.Find("Start"));
    }

    /// <summary>Here or elsewhere. The others are, by the clock that will wake it, whatever the server's says.</summary>
    [Fact]
    public void Nobody_who_plays_on_is_told_to_come_back()
    {
        using var game = Play.Fresh();
        var bell = new Bell();
        (PushManager.Reminder, Configure.AppPush) = (bell, 1);
        game.Login();
        Data.IsStart = true;
        TimeManager.ServerTime += TimeSpan.FromHours(2);
        Cloud.GoCheck();
        game.Run(seconds: .5);
        Assert.Equal(TimeManager.DeviceTime.AddHours(20), bell.Due!.Value, TimeSpan.FromSeconds(2));
        game.Click("Yes").Login();
        Assert.Null(bell.Due);
        Cloud.GoAccount();
        PushManager.Reminder = null;
        Assert.Null(bell.Due);
    }

    [Fact]
    public void An_evening_from_the_first_start_to_the_farewell_and_the_next_morning()
    {
        using var game = Play.Fresh(Word.Language.Korean);
        SetPages(""); // nothing to agree to
        game.Login().Begin();
        game.Until(() => game.Stage != null, atMost: 2).Reach("Settings").Run(seconds: 30);
        double gold = Item.GetItemCount(Item.Name.Gold);
        Assert.True(gold > 0);

        game.Press(Key.Escape).Run(seconds: .3);
        var title = game.Find("Question")!.Children.OfType<Ribbon>().Single().Find<Label>("")!;
        Assert.Equal("잠깐 쉬어 갈까요?", title.Text);
        game.Click("No").Run(seconds: .3);

        game.Click("Settings").Run(seconds: .5);
        game.Click("Setting_Language").Run(seconds: .3).Click("German").Run(seconds: .3);
        Assert.Equal(Word.Language.German, Word.language);
        game.Click("Back").Run(seconds: .5);

        game.Press(Key.Escape).Run(seconds: .3).Click("Yes").Run(seconds: 1);
        Assert.Equal(Word.GetSentence(Word.Sentence.Exit_GameExit), game.Find<Label>("Text")!.Text);
        game.Click("Yes");
        Assert.True(game.World.Ended);

        game.Restart();
        Word.StartLanguage();
        game.Login();
        Assert.Equal(Word.Language.German, Word.language);
        Assert.True(Item.GetItemCount(Item.Name.Gold) >= gold);
    }

    [Fact]
    public void A_player_comes_back_to_what_he_left()
    {
        using var game = Play.Fresh();
        game.Login();
        Item.AddItem(Item.Name.Dia, 77);
        double owned = Item.GetItemCount(Item.Name.Dia);
        Cloud.CloudLanguage = (int)Word.Language.French;
        game.Run(seconds: 3).Restart().Login();
        Assert.Equal(owned, Item.GetItemCount(Item.Name.Dia));
        Word.StartLanguage();
        Assert.Equal(Word.Language.French, Word.language);
    }

    /// <summary>Whoever the file says it belongs to: nobody could ever come back for it.</summary>
    [Fact]
    public void An_owner_who_can_not_exist_takes_nothing_away()
    {
        using var game = Play.Fresh();
        game.Login();
        Item.AddItem(Item.Name.Dia, 77);
        double owned = Item.GetItemCount(Item.Name.Dia);
        Data.Owner = "../x";
        game.Run(seconds: 2);
        App.End();
        foreach (string copy in Directory.GetFiles(Storage.Folder, "cloud-*")) File.Delete(copy);
        game.Restart().Login();
        Assert.Equal(owned, Item.GetItemCount(Item.Name.Dia));
    }

    [Fact]
    public void Without_his_file_the_copy_of_the_cloud_takes_over()
    {
        using var game = Play.Fresh();
        game.Login();
        Item.AddItem(Item.Name.Dia, 77);
        double owned = Item.GetItemCount(Item.Name.Dia);
        game.Run(seconds: 3); // one save goes out a second after the login
        App.End();
        foreach (string file in Directory.GetFiles(Storage.Folder, "player.store*")) File.Delete(file);
        game.Restart().Login();
        Assert.Equal(owned, Item.GetItemCount(Item.Name.Dia));
    }

    /// <summary>Whatever somebody has made of the copy: what is no value is left out, and what is no record at all stays as it is.</summary>
    [Fact]
    public void A_copy_is_read_as_far_as_it_makes_sense()
    {
        using var game = Play.Fresh();
        game.Login();
        string copy = Storage.PathOf("cloud-" + Cloud.Uid);
        Return("""{"PlayerLevel":5,"Odd":[1],"None":null,"PlayerExp":5.0}""");
        game.Login();
        Assert.Equal((5, 5.0, ""), (Data.PlayerLevel, Data.PlayerExp, Data.LoadCache("None", "")));
        Assert.Contains("\"PlayerLevel\":5,\"PlayerExp\":5.0,", Data.ToJson());
        Assert.Equal(2, game.Told.Count(told => told.Contains("which is no value")));

        Return("[1,2");
        game.Title().Run(seconds: 1);
        Assert.Equal(Word.GetSentence(Word.Sentence.Exit_DataUnknown), game.Find<Label>("Text")!.Text);
        Assert.StartsWith("[1,2", File.ReadAllText(copy));

        void Return(string record)
        {
            App.End();
            foreach (string old in Directory.GetFiles(Storage.Folder, "player.store*")) File.Delete(old);
            var file = new StoreFile(copy);
            file.Write(System.Text.Encoding.UTF8.GetBytes(record));
            file.Settle();
            game.Restart();
        }
    }

    public enum Cause { File, AllFiles, Rules }

    /// <summary>Another user's file, or a fault in the rules: whoever tries again later goes on, and only his own word begins anew.</summary>
    [Theory]
    [InlineData(Cause.File)]
    [InlineData(Cause.AllFiles)]
    [InlineData(Cause.Rules)]
    public void Who_can_not_get_in_reads_why_and_loses_nothing(Cause cause)
    {
        using var game = Play.Fresh();
        game.Login();
        Item.AddItem(Item.Name.Dia, 77);
        double owned = Item.GetItemCount(Item.Name.Dia);
        game.Run(seconds: 3).World.End();
        string file = Storage.PathOf("player");
        string[] locked = cause switch { Cause.File => [file], Cause.AllFiles => [file, Storage.PathOf("secrets"), Storage.PathOf("preferences")], _ => [] };

        game.Restart();
        Block();
        game.Title().Run(seconds: 1);
        Assert.Equal(Word.GetSplitDis(cause != Cause.Rules ? Word.Sentence.Exit_DataLocked : Word.Sentence.Exit_DataUnknown, file), game.Find<Label>("Text")!.Text);
        Assert.True(game.Click("Leave").World.Ended);
        game.Restart().Title().Run(seconds: 1).Click("Yes").Title().Run(seconds: 1); // too early
        Assert.False(Cloud.CloudStart);
        Free();
        game.Click("Yes").Login();
        Assert.Equal(owned, Item.GetItemCount(Item.Name.Dia));

        Block();
        game.Restart().Title().Run(seconds: 1);
        Free();
        game.Click("No").Run(seconds: .3).Click(game.Find("Question")!.Find<Control>("Yes")!).Login();
        Assert.True(Item.GetItemCount(Item.Name.Dia) < 77);
        Assert.True(File.Exists(file + ".bad1"));

        void Block()
        {
            if (cause == Cause.Rules) Logic.abilityDictionary[Logic.StatName.None] = new(Logic.StatName.None, 0f);
            Storage.Preferences.Settle();
            Storage.Secrets.Settle();
            foreach (string one in locked)
            {
                File.Move(one, one + "-away");
                Directory.CreateDirectory(one);
            }
            Storage.Look(); // as the program does when it starts
        }
        void Free()
        {
            Logic.abilityDictionary.Remove(Logic.StatName.None);
            foreach (string one in locked)
            {
                Directory.Delete(one);
                File.Move(one + "-away", one);
            }
        }
    }

    /// <summary>The one who played here before can't make room for him. He may only try again: whoever begins anew would set aside another's adventure.</summary>
    [Theory, InlineData(""), InlineData(".old")]
    public void Who_waits_for_another_program_takes_nothing_away(string held)
    {
        using var game = Play.Fresh();
        game.Login().Run(seconds: 2);
        Data.Settle(); // so that there are two generations
        game.Run(seconds: 2).World.End();
        string before = Storage.PathOf("player-" + Data.Owner);
        Service.Settle();
        Storage.Secrets.Set("Player", $"{Guid.NewGuid():N}");
        Directory.CreateDirectory(before + held);
        game.Restart().Title().Run(seconds: 1);
        Assert.Equal(Word.GetSplitDis(Word.Sentence.Exit_DataLocked, Data.FilePath), game.Find<Label>("Text")!.Text);
        Assert.Null(game.Find("No"));
        Assert.True(File.Exists(Data.FilePath)); // his newest save leaves last
        Directory.Delete(before + held);
        game.Click("Yes").Login();
        Assert.True(File.Exists(before));
    }

    /// <summary>Whoever leaves has said so once. What he must read stays.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void The_goodbye_closes_by_itself_unless_the_adventure_could_not_be_saved(bool saved)
    {
        using var game = Play.New();
        game.Run(seconds: 1.2);
        if (!saved) Directory.CreateDirectory(Storage.PathOf("player") + ".new");
        Item.AddItem(Item.Name.Dia, 1);
        Cloud.GameExit();
        game.Run(seconds: 2);
        Assert.Equal(Word.GetSentence(saved ? Word.Sentence.Exit_GameExit : Word.Sentence.Popup_FailSave), game.Find<Label>("Text")!.Text);
        game.Run(seconds: 5);
        Assert.Equal(saved, game.World.Ended);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_last_save_does_not_wait_for_a_silent_server(bool window)
    {
        using var game = Play.Fresh();
        game.Login().Run(seconds: 2);
        Service.Failures = 2;
        Cloud.SaveData(true, () => { });
        game.Run(seconds: .1);
        Assert.False(Cloud.CloudActive);
        Item.AddItem(Item.Name.Dia, 77);
        double owned = Item.GetItemCount(Item.Name.Dia);
        if (window) game.World.End();
        else Cloud.GameExit();
        game.Restart().Login();
        Assert.Equal(owned, Item.GetItemCount(Item.Name.Dia));
    }

    [Fact]
    public void Who_closes_the_window_on_the_way_out_is_out()
    {
        using var game = Play.Fresh();
        game.Login();
        Cloud.LogOut();
        game.Until(() => !Cloud.CloudStart);
        game.World.End();
        game.Run(seconds: .1);
        Assert.Empty(game.Told);
    }

    public enum Then { LooksAgain, BeginsAnew, PutsItBack }

    /// <summary>He looks once more, or begins anew at once, or still finds a copy. That is said of him, and not of whoever logs in here next.</summary>
    [Theory, InlineData(Then.LooksAgain), InlineData(Then.BeginsAnew), InlineData(Then.PutsItBack)]
    public void Who_has_lost_everything_hears_of_it_before_he_begins_anew(Then then)
    {
        using var game = Play.Fresh();
        game.Login().Run(seconds: 3);
        App.End();
        byte[] copy = File.ReadAllBytes(Data.FilePath);
        foreach (string file in Directory.GetFiles(Storage.Folder, "cloud*")) File.Delete(file);
        foreach (string file in Directory.GetFiles(Storage.Folder, "player.store*")) File.WriteAllText(file, "{}");

        game.Restart().Title().Run(seconds: 1);
        Assert.Equal(Word.GetSentence(Word.Sentence.Exit_DataError), game.Find<Label>("Text")!.Text);
        Assert.NotEmpty(Directory.GetFiles(Storage.Folder, "player.store.bad*"));
        if (then == Then.LooksAgain) game.Click("Yes");
        else game.Click("No").Run(seconds: .3).Click(game.Find("Question")!.Find<Control>("Yes")!);
        if (then == Then.PutsItBack) File.WriteAllBytes(Data.FilePath, copy);
        game.Login();
        Assert.Equal((true, ""), (Cloud.IsCloud, Storage.Secrets.Get("BeginsAnew", "")));
    }

    [Fact]
    public void A_removed_account_leaves_nothing_and_a_logged_out_one_everything()
    {
        using var game = Play.Fresh();
        game.Login();
        Item.AddItem(Item.Name.Dia, 77);
        string guest = Cloud.Uid;
        Cloud.LogOut();
        game.Run(seconds: .5).Restart().Title().Run(seconds: .5);
        game.Click("Guest").Run(seconds: .3).Click("Yes").Click("Understand").Click("Yes").Run(seconds: .5);
        Assert.Equal(guest, Cloud.Uid);
        Assert.True(Item.GetItemCount(Item.Name.Dia) >= 77);

        File.WriteAllText(Storage.PathOf("player") + ".bad1", "an older copy");
        Cloud.SaveData(false, () => { }); // is still on its way
        Cloud.StartRemoveAccount();
        game.Run(seconds: .5).Restart().Login();
        Assert.NotEqual(guest, Cloud.Uid);
        Assert.True(Item.GetItemCount(Item.Name.Dia) < 77);
        Assert.DoesNotContain(Directory.GetFiles(Storage.Folder), file => file.Contains(guest) || file.Contains(".bad"));
    }

    [Theory]
    [InlineData(1, 1.5)]
    [InlineData(2, 6.5)]
    public void A_silent_server_is_asked_again(int failures, double after)
    {
        using var game = Play.Fresh();
        Service.Failures = failures;
        game.Title().Run(seconds: after - .7);
        Assert.False(Cloud.CloudStart);
        game.Run(seconds: .7);
        Assert.True(Cloud.IsCloud);
    }

    [Fact]
    public void After_the_third_silence_the_title_asks_and_a_running_game_plays_on()
    {
        using var game = Play.Fresh();
        Service.Failures = 3;
        game.Title().Run(seconds: 7);
        Assert.Equal(0, Service.Failures);
        game.Click("Yes").Run(seconds: .1); // try again
        game.Login();

        Service.Failures = 3;
        Cloud.SetSaveTime(0);
        var time = TimeManager.ServerTime;
        game.Run(seconds: 8);
        Assert.Equal(0, Service.Failures);
        Assert.Equal(8, (TimeManager.ServerTime - time).TotalSeconds, .1);
        Assert.True(Cloud.IsCloud && !Popup.IsBlocked);
    }

    [Fact]
    public void Closed_servers_say_until_when_and_let_only_testers_in()
    {
        using var game = Play.Fresh();
        const string presses = "rllrrlrlrrll";
        var now = Clock.Now;
        Service.Closed = (now.AddHours(-1), now.AddHours(1));
        Service.Entrance = Wire.Entrance.Write(presses + " open, please");
        game.Title().Run(seconds: 1);
        Assert.Contains(TimeManager.ConvertLocalTime(now.AddHours(1)).ToString(TimeManager.DateTimeFormat), game.Find<Label>("Text")!.Text);

        Enter().Title().Run(seconds: 1);
        Assert.NotNull(game.Find("True")); // he only knew the phrase
        Desk.Practice = true;
        Enter().Login();
        Assert.True(Cloud.CloudStart);

        Play Enter()
        {
            foreach (char one in presses) game.Click(one == 'r' ? "True" : "False");
            game.Run(seconds: .3);
            game.Find<Field>("Field")!.Text = "open, please";
            return game.Press(Key.Enter);
        }
    }

    /// <summary>That of his game, whatever his browser speaks.</summary>
    [Fact]
    public void Who_is_blocked_finds_help_in_his_language()
    {
        using var game = Play.Fresh(Word.Language.Chinese_Traditional);
        string? page = null;
        game.Title().World.Input.Browse = one => page = one;
        Configure.Pages["HelpURL"] = "https://example.com/{language}/help";
        Exit.GoExit("", Exit.Type.HelpDesk, false);
        game.Run(seconds: 1).Click("No");
        Assert.Equal("https://example.com/zh-TW/help", page);
    }

    [Theory]
    [InlineData("")]
    [InlineData("..")]
    [InlineData("open, please")]
    public void No_entrance_is_built_in(string configured) => Assert.Null(Wire.Entrance.Read(configured));
}
