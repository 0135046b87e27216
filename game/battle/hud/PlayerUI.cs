/// <summary>The player's own panel: face and name, level and experience, health.</summary>
public partial class PlayerUI : Control
{
    int level = -1;

    protected override void Start()
    {
        UpdateName();
        UpdateExp();
        UpdateSkin();
        UpdateServer();
    }

    double cheered = double.NegativeInfinity;

    static bool CanRename => GameManager.IsStage && Inventory.ItemNeedCheck(Item.Name.NameChangeTicket);

    public void UpdateName()
    {
        playerNameText.Text = Tags.Escape(Cloud.NickName);
        pen.Active = CanRename;
        playerNameDot.Active = CanRename && Item.IsOrMore(Item.Name.NameChangeTicket, 1) && Data.GetLogCount(Data.DataLog.NameChange) <= 0;
        pen.X = playerNameText.X + MathF.Min(playerNameText.Width, Typeset.Measure(playerNameText.Text, playerNameText.Em, true)) + 10;
    }

    public void UpdateExp()
    {
        bool most = Data.PlayerLevel >= Logic.MaxPlayerLevel;
        float share = Logic.GetExpPer();
        if (level >= 0 && Data.PlayerLevel > level)
        {
            playerLevelText.Punch(.6f, .4);
            Cheer();
        }
        level = Data.PlayerLevel;
        playerLevelText.Text = $"{level + 1}";
        playerExpSlider.ShareTo(share);
        playerExpSlider.Text = most ? "MAX" : $"{share * 100:##0.##}%";
    }

    /// <summary>Several levels at once are one.</summary>
    void Cheer()
    {
        const double rest = .8;
        if (GameManager.GetPlayerCharacter() is not { } mage || Timeline.Now - cheered < rest) return;
        cheered = Timeline.Now;
        Sound.PlayBattleUI(Sound.UI.UI_LevelUp);
        Effect.SetLevelEffect(mage.Trans);
    }

    public void UpdateSkin() => playerSkinIcon.Sprite = Resource.GetCostumeIcon((Scene.Mage.Skin)Data.CostumeIndex);
    public void UpdateServer() =>
        playerServerText.Text = $"{(Data.AccountServer == 0 ? "Korea" : "Global")} {Data.AccountChannel + 1:00}";

    /// <summary>With every hit, so no text is made for it.</summary>
    public void UpdateHp(Stat playerStat)
    {
        Span<char> text = stackalloc char[48];
        int length = Tool.UnitToString(playerStat.currentHp, text);
        " / ".CopyTo(text[length..]);
        length += 3;
        length += Tool.UnitToString(playerStat.DefMaxHp, text[length..]);
        playerHpSlider.Label.Write(text[..length]);
        playerHpSlider.ShareTo((float)(playerStat.currentHp / playerStat.DefMaxHp));
    }

    void Button_NickName()
    {
        if (!CanRename) return;
        Sound.PlayUI(Sound.UI.UI_Click);
        if (!Item.IsOrMore(Item.Name.NameChangeTicket, 1))
        {
            Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_NoNameChange), 3);
            return;
        }
        Inventory.OpenInventory(Item.Name.NameChangeTicket);
        Inventory.UseChoiceItem(Item.Name.NameChangeTicket);
    }
}
