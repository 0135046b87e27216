using System.Globalization;

namespace Single.Manager;

/// <summary>The testers' panel, above all screens: any state of the game within two clicks. Nobody else ever has it.</summary>
public sealed partial class TestManager : Canvas, IFrame
{
    internal static TestManager? instance { get; private set; }
    /// <summary>Only the fight itself is seen.</summary>
    static bool screenMode;

    Menu testMenu;
    Case caseIndex;

    /// <summary>After each sign-in: the role came with it.</summary>
    public static void OpenTest()
    {
        if (!Cloud.IsAdmin) return;
        instance ??= App.Globals.Add(new TestManager());
        instance.mainButton.Active = !instance.testMainPanel.Active;
    }

    public override bool Shown => base.Shown && Cloud.CloudStart;

    protected override void Leave() => (instance, screenMode) = (null, false);

    /// <summary>The one way to every case: for testers, and a number arrives finite, whole and within what it takes. False: nothing has happened.</summary>
    public static bool Do(Row row, double n = 0)
    {
        if (!Cloud.IsAdmin || !double.IsFinite(n)) return false;
        if (row.Asks?.Invoke() is { } limits)
        {
            if (row.Refuses && n < limits.Least) return false;
            n = Math.Clamp(Math.Truncate(n), limits.Least, limits.Most);
        }
        row.Do(n);
        if (GetMenu(row.Case) is Menu.Battle or Menu.Growth) Refresh(); else Load.UpdateLastScene();
        if (row.Asks != null) Popup.SystemPopUp($"{row.Name} {Short(n)}", 3);
        return true;
    }

    // ---- what its buttons do
    void Button_OpenMenu()
    {
        Sound.PlayUI(Sound.UI.UI_Click);
        Open(Menu.Item);
    }

    internal void Open(Menu menu)
    {
        mainButton.Active = false;
        testMainPanel.Active = true;
        testMainPanel.At = mainButton.At;
        testMainPanel.At = testMainPanel.Home;
        Button_CloseFieldPanel();
        tabs.Choose((int)menu);
        Button_SelectMenu(menu);
        Follow(testButtonList[0].Button);
    }

    void Button_SelectMenu(Menu menu)
    {
        testMenu = menu;
        LayCases();
    }

    void Button_SelectTest(Row row)
    {
        Sound.PlayUI(Sound.UI.UI_Click);
        caseIndex = row.Case;
        if (row.Asks != null) OpenFieldPanel();
        else
        {
            Button_CloseFieldPanel();
            Do(row);
            ShowCases();
        }
    }

    void Button_Confirm()
    {
        var row = Of(caseIndex);
        if (caseIndex == Case.LoadUserData) Borrow(field.Text);
        else if (!double.TryParse(field.Text, NumberStyles.Float, CultureInfo.InvariantCulture, out double n) || !Do(row, n))
        {
            field.Wrong = RangeOf(row);
            return;
        }
        CloseMenu();
    }

    void Button_Ready(Action ready)
    {
        if (!Cloud.IsAdmin) return;
        Sound.PlayUI(Sound.UI.UI_Decide);
        CloseMenu();
        ready();
    }

    void CloseMenu()
    {
        (mainButton.Active, testMainPanel.Active) = (true, false);
        Follow(mainButton);
    }

    /// <summary>Whoever came by key goes on from there.</summary>
    void Follow(Control to) { if (World!.Keys is { Shows: true } keys) keys.Return(to, true); }

    /// <summary>Escape closes it before anything below. False: it isn't open.</summary>
    public static bool Back()
    {
        if (instance is not { Shown: true, testMainPanel.Active: true } panel) return false;
        if (panel.testFieldPanel.Active) panel.Button_CloseFieldPanel(); else panel.CloseMenu();
        return true;
    }

    void IFrame.Frame(double seconds)
    {
        if (sign.Active != Data.IsBorrowed) sign.Active = Data.IsBorrowed;
        if (!Cloud.IsAdmin && (mainButton.Active || testMainPanel.Active)) Retire();
        if (screenMode) ShowScreen(false); // also what has come since
    }

    /// <summary>The role has fallen: what it had switched on falls with it.</summary>
    void Retire()
    {
        if (screenMode) SwitchScreen();
        if (GameManager.IsPlayerNoDie) SwitchNoDie();
        Popup.RemoveDebugText("RichMode");
        while (Data.gameSpeedIndex != 1) NextSpeed();
        mainButton.Active = testMainPanel.Active = false;
    }

    // ---- pictures without anything before them
    void SwitchScreen()
    {
        if (Load.Base == null) return;
        screenMode = !screenMode;
        ShowScreen(!screenMode);
    }

    void ShowScreen(bool on)
    {
        mainButton.Alpha = on ? 1 : 0; // it still opens the panel
        if (Load.Base is { } screen) screen.canvasArea.Active = on;
        if (on) Item.OpenMoneyArea(); else Item.CloseMoneyArea();
    }
}
