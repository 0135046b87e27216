namespace Scene;

/// <summary>The challenges: a door to each side mode, with what waits behind it. Tickets come back while one looks.</summary>
public partial class Battle : SceneUI
{
    /// <summary>The tab on which it opens.</summary>
    public static Menu battleMenu;

    public override Load.SceneName sceneName => Load.SceneName.Contents;
    protected override Ground Ground => Ground.Blue;

    public override void UpdateMoneyArea()
    {
        if (battleMenu == Menu.Challenge) Item.SetMoneyArea(Goods.EngraveStone, Goods.SoulStone, Goods.Stone, Goods.Dia);
        else base.UpdateMoneyArea();
    }

    protected override void Start()
    {
        base.Start();
        Watch();
    }

    // ---- what is open
    /// <summary>Why a door is shut; null when it isn't.</summary>
    public static string? GetNeedText(Mode mode) => OpenCheck(mode) ? null
        : Of(mode).Opens >= 0 ? Word.GetNeedStage(OpenCount(mode)) : Word.GetNeedTutorial(OpenCount(mode));

    /// <summary>To the mode's door. One that is shut says there and then when it opens.</summary>
    public static void Visit(Mode mode)
    {
        if (GetNeedText(mode) is { } need) Popup.Refuse(need);
        else Doors.Go(SceneName.Contents, then: () => battleMenu = GetGameMenu(mode));
    }

    /// <summary>A tab opens with the first of its doors.</summary>
    static string? GetNeedText(Menu menu) => Array.Exists(Halls[menu], mode => GetNeedText(mode) == null) ? null : GetNeedText(Halls[menu][0]);

    /// <summary>What tickets are due behind the open tab are given now.</summary>
    protected override void LookAnew()
    {
        foreach (var mode in Halls[battleMenu]) RefillTicket(mode);
        base.LookAnew();
    }

    /// <summary>Who has no ticket left gets some for a clip.</summary>
    public static Word.Name EnterWord(Mode mode) =>
        GetTicketCount(mode) < 1 && !IsPassTicket(mode) && GetChargeTicketCount(mode) > 0 ? Word.Name.TicketCharge : Word.Name.Entrance;

    // ---- deeds
    void Button_ChangeMenu(int menu)
    {
        Click();
        battleMenu = (Menu)menu;
        LayMenu();
        UpdateScene();
    }

    void Button_StartBattle(Mode mode)
    {
        if (GetTicketCount(mode) > 0 || IsPassTicket(mode))
        {
            Sound.PlayUI(Sound.UI.UI_Decide);
            Party.nextGame = mode;
            AddScene(Load.SceneName.Party);
        }
        else if (GetChargeTicketCount(mode) < 1) Popup.Refuse(Word.Sentence.Popup_NoTicket);
        else Popup.AdCheckPopup(Word.GetAdTicketDis(GetChargeTicketCount(mode)), () =>
        {
            Sound.PlayUI(Sound.UI.UI_Decide);
            Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_ChargeTicket), 3);
            ChargeTicket(mode);
            UpdateScene();
        });
    }

    void Button_GetDayReward(Mode mode) => Show([GetDayReward(mode)]);
    void Button_GetAllDayReward() => Show([.. Halls.Values.SelectMany(doors => doors).Select(GetDayReward)]);

    static void Show(Popup.ItemInfo?[] rewards) => Got(120, Popup.OrganizeItemUI([.. rewards.OfType<Popup.ItemInfo>()]));
}
