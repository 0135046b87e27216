namespace Scene;

/// <summary>Twelve costumes: what the mage wears in the fight, and stars that give stats for good.</summary>
public partial class Mage
{
    bool costumeMode;
    int costumeMenu;
    /// <summary>Worn when the screen closes.</summary>
    Skin costumeIndex = (Skin)Data.CostumeIndex;

    void Button_Costume() { Click(); costumeMode = true; Look(); }

    void Look()
    {
        LayMode();
        UpdateScene();
    }

    void Button_CostumeMenu(int menu) { Click(); costumeMenu = menu; Look(); }

    /// <summary>They have been seen now.</summary>
    void Seen()
    {
        foreach (var (skin, own) in Data.CostumeDataDic) if (Logic.GetCostumeInfo(skin).Menu == costumeMenu) own.IsFirst = false;
    }

    static bool HasNew(int menu) => Data.CostumeDataDic.Any(one => (one.Value.IsFirst || CanRaise(one.Key)) && Logic.GetCostumeInfo(one.Key).Menu == menu);

    void Button_WearingCostume(Skin skin)
    {
        if (skin == costumeIndex) return;
        if (Data.CostumeDataDic[skin].IsActive)
        {
            Sound.PlayUI(Sound.UI.UI_Decide);
            (costumeIndex, touchIdleMode) = (skin, false);
            UpdateScene();
        }
        else if (IsBuyAbleCostume(skin) && !Store.IsOpen) Popup.BuyPopup(Shop.ShopItem.SecretCostume, UpdateScene); // for coins there is only a surprise
        else if (IsBuyAbleCostume(skin)) { Click(); GoShop(Shop.Menu.Costume); }
        else if (IsCostumeWaiting(skin)) { Click(); PostBox.OpenPostBox(); }
    }

    void Button_UpgradeCostume(Skin skin)
    {
        int level = Data.CostumeDataDic[skin].Level;
        if (level < 0 || level >= Logic.MaxCostumeUpgrade) return;
        Click();
        OpenUpgrade(skin, level);
    }

    void Button_GoUpgradeCostume(Skin skin)
    {
        var own = Data.CostumeDataDic[skin];
        if (own.Level < 0 || own.Level >= Logic.MaxCostumeUpgrade) return;
        if (!Deal((Item.Name.BreakStone, Logic.costumeStatList[own.Level].cost), () => own.Level++, Sound.UI.UI_RevolutionSound)) return;
        ClosePopup();
        Complete(skin, own.Level);
    }

    // ---- looks that come and go with the rank
    internal const int RankStage = 1819;

    /// <summary>`rank` below 1: there is no answer yet, and nothing changes.</summary>
    public static void CheckRankCostume(int rank)
    {
        bool tooEarly = Data.BestStageIndex < RankStage;
        if (!tooEarly && rank < 1) return;
        void Hold(Skin skin, int last) => Data.CostumeDataDic[skin].Level = !tooEarly && rank <= last ? 0 : -1;
        Hold(Skin.Costume7, 1);
        Hold(Skin.Costume8, 3);
        Data.BossPetSkinDataDic[BossPet.Skin.Angel].Level = !tooEarly && rank <= 10 ? 0 : -1;
        bool undressed = !Data.CostumeDataDic[(Skin)Data.CostumeIndex].IsActive;
        bool bare = Data.BossPetSkinIndex == (int)BossPet.Skin.Angel && Data.BossPetSkinDataDic[BossPet.Skin.Angel].Level < 0;
        if (undressed) Data.CostumeIndex = (int)Skin.Costume1;
        if (bare) Data.BossPetSkinIndex = (int)BossPet.Skin.None;
        Logic.UpdateLogic();
        if (undressed) GameManager.UpdatePlayerCostume();
        if (bare) GameManager.UpdatePlayerBossPet();
    }

    /// <summary>Out of the wardrobe first, then out of the screen.</summary>
    public override bool EndSceneCheck()
    {
        if (!costumeMode) return true;
        costumeMode = false;
        Look();
        return false;
    }

    public override void EndScene()
    {
        // a rank's costume may have gone meanwhile
        if (GameManager.IsStage && (int)costumeIndex != Data.CostumeIndex && Data.CostumeDataDic[costumeIndex].IsActive)
        {
            Data.CostumeIndex = (int)costumeIndex;
            GameManager.UpdatePlayerCostume();
            Logic.UpdateLogic();
            Cloud.SetSaveTime(60);
        }
        Tutorial.UpdateTutorial();
        base.EndScene();
    }
}
