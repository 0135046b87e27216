namespace Scene;

/// <summary>Six ways to grow under one roof. Each has a page, which knows nothing of the others.</summary>
public partial class Growth : WearUI
{
    // how the screen opens: on which tab, and whose loadout takes what is chosen
    public static Menu MainMenu;
    public static Party.Game gameMenu = Party.Game.Stage1;

    readonly Dictionary<Menu, Page> pages;

    public override Load.SceneName sceneName => Load.SceneName.Growth;
    Page Now => pages[MainMenu];
    static Party.Game Campaign => Party.GetPartyType(GameManager.Game.Stage, -1);

    public Growth()
    {
        // from the team screen one comes for an invention; the sets are that screen's own matter
        pages = ScreenManager.IsOpen(Load.SceneName.Party) ? new() { [Menu.Lab] = new LabPage(this) } : new()
        {
            [Menu.Acce] = new AccePage(this), [Menu.Interact] = new InteractPage(this), [Menu.Pet] = new PetPage(this),
            [Menu.Dark] = new DarkPage(this), [Menu.Destiny] = new DestinyPage(this), [Menu.Lab] = new LabPage(this),
        };
        if (Data.ThrownOption is { } thrown) MainMenu = thrown.Tab;
        if (!pages.ContainsKey(MainMenu) || !OpenCheck(MainMenu)) MainMenu = pages.Keys.First();
    }

    protected override void Start()
    {
        base.Start();
        AskAgain();
        Watch();
    }

    // ---- draws
    bool isSecret;

    /// <summary>What is drawn belongs to the player at once. The screen keeps its face until the show is over.</summary>
    bool DealSecretly(Price price, Action draw, Sound.UI sound)
    {
        isSecret = true;
        isSecret = Deal(price, draw, sound);
        return isSecret;
    }

    void Reveal()
    {
        isSecret = false;
        UpdateScene();
    }

    public override void UpdateScene() { if (!isSecret) base.UpdateScene(); }
    protected override void LookAnew() { if (!isSecret) base.LookAnew(); }

    public override void UpdateMoneyArea() => Item.SetMoneyArea(Now.Money);

    // ---- what is open
    public static int OpenCount(Menu menu) => menu switch
    {
        Menu.Interact => Tutorial.FirstOpenIndex(Tutorial.Mission.InteractLevelUp),
        Menu.Pet => GameManager.GetOpenCount(GameManager.Contents.Boss),
        Menu.Dark => GameManager.GetOpenCount(GameManager.Contents.DarkStone),
        Menu.Destiny => GameManager.GetOpenCount(GameManager.Contents.Destiny),
        Menu.Lab => GameManager.GetOpenCount(GameManager.Contents.Lab),
        _ => 0,
    };

    public static bool OpenCheck(Menu menu) => menu switch
    {
        Menu.Acce => true,
        Menu.Interact => Data.TutorialIndex >= OpenCount(menu),
        _ => Data.BestStageIndex + 1 >= OpenCount(menu),
    };

    public static string GetNeedText(Menu menu) => menu switch
    {
        Menu.Acce => "",
        Menu.Interact => Word.GetNeedTutorial(OpenCount(menu)),
        _ => Word.GetNeedStage(OpenCount(menu)),
    };

    void Button_SelectMenu(Menu menu)
    {
        if (menu == MainMenu) return;
        Click();
        Keep(); // or its tab would go on calling for what was chosen there
        MainMenu = menu;
        LayPage();
        UpdateScene();
    }

    void Button_InfoPopup()
    {
        Click();
        Popup.HelpPopUp(leaves[MainMenu].Tab.Name, Now.Help);
    }

    // ---- the way out
    /// <summary>First out of a part of the page.</summary>
    public override bool EndSceneCheck() => Now.Leave() && base.EndSceneCheck();
    public override void GoClosePopup() { if (!OnPopup || rolling is not { Destroyed: false } open || open.LeaveChoice()) base.GoClosePopup(); }

    void Keep() => Tell(() =>
    {
        bool changed = false;
        foreach (var page in pages.Values) changed |= page.Keep();
        if (changed) Logic.UpdateLogic();
    }, Now.NewSet is var (old, now) ? [leaves[MainMenu].Tab.Name.ToString(), $"{Word.GetLabel(Word.Label.Option_Set)} {now + 1}", .. Changed(old, now)] : []);

    /// <summary>The first of the perks that grow or fade by it, but for those that attack and health tell of.</summary>
    static IEnumerable<string> Changed(int old, int set)
    {
        var before = GetTotalOptionString(MainMenu, old);
        return GetTotalOptionString(MainMenu, set)
            .Where(perk => perk.Value != before[perk.Key] && perk.Key is not (Logic.StatName.AcceDef or Logic.StatName.DarkStoneDamage or Logic.StatName.DestinyDamage or Logic.StatName.DestinyDef))
            .Take(1).Select(perk => $"{Word.GetStatName(perk.Key)} {before[perk.Key]} → {perk.Value}");
    }

    /// <summary>What was chosen here goes into the fight.</summary>
    public override void EndScene()
    {
        Keep();
        Tutorial.UpdateTutorial();
        base.EndScene();
    }

    void Open(Control window)
    {
        AppearPopup(window);
        CheckTutorial();
    }

    public override void ClosePopup()
    {
        base.ClosePopup();
        CheckTutorial();
    }

    /// <summary>To nothing that lies below an open window.</summary>
    public override void UpdateTutorial()
    {
        if (OnPopup) { PointAt(OptionWanted); return; }
        Menu? wanted = Tutorial.Asks(Tutorial.Mission.AcceFirstGrade) || Tutorial.Asks(Tutorial.Mission.AcceGrade) || Tutorial.Asks(Tutorial.Mission.GetAcceOption)
            ? Menu.Acce : Tutorial.Asks(Tutorial.Mission.InteractLevelUp) ? Menu.Interact : null;
        if (wanted is { } menu) PointAt(menu == MainMenu ? Now.Wanted : tabs?.Find<Control>($"{(int)menu}"));
    }

    static int optionChangeCount;

    /// <summary>The first changes of a run are saved at once, of the later ones every tenth.</summary>
    public static void AddChangeOptionCount()
    {
        optionChangeCount++;
        Cloud.SetSaveTime(optionChangeCount % 10 == 0 || optionChangeCount is 1 or 2 or 3 or 5 or 7 or 15 ? .5f : 30);
    }
}
