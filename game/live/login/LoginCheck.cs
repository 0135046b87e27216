using Scene;

namespace Single;

/// <summary>The login board: a day further each day.</summary>
public partial class LoginCheck : SceneUI
{
    public override Load.SceneName sceneName => Load.SceneName.LoginCheck;
    protected override Ground Ground => Ground.Amber;
    public override void UpdateMoneyArea() => Item.SetMoneyArea(Item.Name.BingoToken, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);

    protected override void Start()
    {
        base.Start();
        if (HasPresent) AppearPopup(new FirstDays());
    }

    void Button_AddRewardPopup()
    {
        Click();
        AppearPopup(new FirstDays());
    }

    void Button_GetReward() => Got(60, GetRewards());

    void Button_BuyReset()
    {
        Click();
        if (!Item.IsOrMore(Item.Name.LoginReset, 1)) { GoShop(Shop.Menu.Etc); return; }
        if (!Restart()) return;
        Popup.SystemPopUp(Word.GetSentence(Word.Sentence.LoginResetDis), 3);
        UpdateScene();
    }
}
