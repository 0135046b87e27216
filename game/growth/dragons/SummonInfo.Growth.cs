namespace Scene;

/// <summary>Spare copies make a dragon grow, star by star; the last star takes splinters too.</summary>
public partial class SummonInfo
{
    int upgradeLevel;

    void Button_UpgradePopup()
    {
        if (!IsOwned || IsGrown) return;
        Click();
        upgradeLevel = Own.level + 1;
        AppearPopup(new GradeWindow(this));
        CheckTutorial();
    }

    void Button_AddUpgradeLevel(int add)
    {
        int next = upgradeLevel + add;
        if (next <= Own.level || next > Logic.GetMaxSummonLevel(selectIndex)) return;
        Click();
        upgradeLevel = next;
        UpdateScene();
    }

    void Button_Upgrade()
    {
        if (!IsUpgradeEnable(selectIndex, upgradeLevel)) return;
        int copies = GetUpgradeCount(selectIndex, upgradeLevel), levels = upgradeLevel - Own.level;
        Rise(new(() => PaySummon(selectIndex, copies)), () => Own.level = upgradeLevel, levels, saveWithin: 30);
    }

    void Button_LimitPopup()
    {
        if (!IsLimitBreakOpen) return;
        Click();
        AppearPopup(new LimitWindow(this));
        UpdateScene();
    }

    void Button_LimitBreakSummon()
    {
        if (!IsLimitBreakEnable(selectIndex)) return;
        int stones = Logic.GetSummonInfo(selectIndex)!.needBreakStone;
        Rise(new(() => PaySummon(selectIndex, LimitBreakSummonCost) && Item.PayItem(Goods.BreakStone, stones)), () => Own.limitBreak = true, 1, saveWithin: .5f);
    }

    void Rise(Price price, Action grow, int steps, float saveWithin)
    {
        string before = Summon.GetSkinName(selectIndex, Own.level, Own.limitBreak);
        if (!Deal(price, grow, Sound.UI.UI_RevolutionSound, (Mission.Name.SummonGradeUp, steps), saveWithin)) return;
        isChange = isGrown = true;
        ClosePopup();
        LayDetail();
        int stars = GetStarLevel(Own.level, Own.limitBreak);
        Completion.Show(this, Own.limitBreak ? Word.Sentence.LimitUpComplete : Word.Sentence.GradeUpComplete,
            new($"Summon/{selectIndex}", before, 2.3f, "Idle", "Idle", "Upgrade", Summon.GetSkinName(selectIndex, Own.level, Own.limitBreak)),
            new(-1, stars, stars + 1, Own.limitBreak), Word.GetSummonName(selectIndex));
    }

    public override void ClosePopup()
    {
        base.ClosePopup();
        UpdateScene();
    }
}
