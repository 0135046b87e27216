using Single;
using Single.Manager;
using static Single.Manager.TestManager;

namespace Tests.Admin;

/// <summary>A tester presses the buttons of his panel. Whatever he asks for, the game that results can be played.</summary>
public class CaseTests
{
    static void HaveAll() { OddTests.Own(); Item.StampTimes(); }

    static Play Open(Action? given = null)
    {
        var game = Play.New(given: given);
        Cloud.AdminIndex = 1;
        OpenTest();
        return game.Run(seconds: .2);
    }

    /// <summary>By clicks alone. The text goes into the field, if there is one.</summary>
    static Play Press(Play game, Case now, string text)
    {
        game.Click("TestButton").Click(game.Find("TestMenus")!.Find<Control>($"{(int)GetMenu(now)}")!).Click($"{now}");
        if (Of(now).Asks != null || now == Case.LoadUserData)
        {
            game.World.Input.Type(text);
            game.Click("ConfirmTest");
        }
        if (now == Case.DataReset) game.Run(seconds: .4).Click("Yes");
        return game.Run(seconds: .1);
    }

    public static TheoryData<bool, Case> Cases()
    {
        var all = new TheoryData<bool, Case>();
        foreach (bool old in (bool[])[false, true])
            for (Case now = 0; now < Case.NumOf; now++) all.Add(old, now);
        return all;
    }

    [Theory, MemberData(nameof(Cases))]
    public void Whatever_is_asked_for_can_be_saved_and_played(bool old, Case now)
    {
        foreach (string text in Of(now).Asks == null ? [""] : (string[])["0", "-1", "20000000000", "1e999", "much"])
        {
            using var game = Open(old ? HaveAll : null);
            string before = Data.ToJson()!;
            Press(game, now, text);
            if (text is "1e999" or "much") Assert.True(game.Find("ConfirmTest") != null && before.Length == Data.ToJson()!.Length, $"{text} did something");
            game.Run(seconds: 1);
            Data.SaveLocalData();
            Assert.True(Data.Settle());
            game.Kill().Until(() => GameManager.IsStage && game.Monsters.Count > 0, atMost: 3);
            Assert.Empty(game.Told);
            Assert.False(File.Exists(Storage.PathOf("unreadable")), $"{text} left what no table knows");
        }
    }
}
