namespace Scene;

/// <summary>Once a dragon is grown, copies are good for its limit break only: the others become splinters of stars, and those a ticket of choice.</summary>
public partial class SummonInfo
{
    const int RemoveNormalStone = 10, RemoveChaosStone = 100, ExchangeTicketCost = 200;

    public static int GetRemoveStone(Summon.Name summon) => Logic.IsChaosSummon(summon) ? RemoveChaosStone : RemoveNormalStone;

    void Button_RemovePopup()
    {
        if (!IsOwned || !IsGrown) return;
        Click();
        AppearPopup(new SpareWindow(this));
    }

    /// <summary>How many; from there one comes back to here.</summary>
    void Button_RemoveSummon()
    {
        if (GetCount(selectIndex) < 1) { Popup.Refuse(Word.Sentence.Popup_NoSummon); return; }
        Click();
        ClosePopup();
        AppearPopup(new RemoveWindow(Button_StartRemoveSummon));
        AddPopupCloseAction(() => AppearPopup(new SpareWindow(this)));
    }

    void Button_StartRemoveSummon(int count)
    {
        bool breaks = Logic.GetSummonInfo(selectIndex)!.isLimitBreak && !Own.limitBreak;
        if (breaks && GetCount(selectIndex) - count < LimitBreakSummonCost) Popup.CheckPopup(Word.Info.Popup_LimitWarning, () => RemoveSummon(count), loses: true);
        else RemoveSummon(count);
    }

    void RemoveSummon(int count)
    {
        if (count < 1 || !PaySummon(selectIndex, count)) return;
        ClosePopup();
        Got(30, [Gift.Of(Goods.BreakStone, GetRemoveStone(selectIndex) * count).Give()]);
    }

    void Button_ExchangeSummon() =>
        Popup.CheckCostPopup(Word.Info.Popup_Exchange, () =>
        {
            if (Item.PayItem(Goods.BreakStone, ExchangeTicketCost)) Got(30, [Gift.Of(Goods.SummonChoiceTicket, 1).Give()]);
        }, Popup.GetItemUI(Goods.BreakStone, ExchangeTicketCost, Popup.Frame.Item));
}
