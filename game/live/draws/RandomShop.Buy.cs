namespace Scene;

/// <summary>How many, for what price, and then the show.</summary>
public partial class RandomShop
{
    /// <summary>What one draw costs, the first that one has, what a purchase holds at most, and how many at once are worth a dot.</summary>
    sealed record Offer(Word.Name Title, int Most, int Many, int Coins, Tutorial.Mission Wanted, params (Goods Item, int Cost)[] Prices)
    {
        /// <summary>Nothing when the player can't pay for so many.</summary>
        public (Goods Item, int Cost)? Price(int count) =>
            Array.Find(Prices, price => Item.IsOrMore(price.Item, (double)count * price.Cost)) is { Cost: > 0 } found ? found : null;
    }

    static readonly Offer[] offers =
    [
        new(Word.Name.EquipDraw, 1000, 100, 1, Tutorial.Mission.WeaponDraw, (Goods.Dia, EquipDrawCost)),
        new(Word.Name.SummonDraw, 10, 5, SummonCoinCount, Tutorial.Mission.DrawSummon, (Goods.SummonToken, 1), (Goods.Dia, SummonDrawCost)),
        new(Word.Name.CharmDraw, 1000, 10, CharmCoinCount, Tutorial.Mission.None, (Goods.CharmToken, 1), (Goods.Dia, CharmDrawCost)),
    ];

    static Offer Now => offers[(int)randomMenu];

    /// <summary>So much of its own money lies unspent that the draw calls: eggs hatch dragons, gems are for gear.</summary>
    public static bool HasPlenty(Menu menu)
    {
        var offer = offers[(int)menu];
        return Item.IsOrMore(offer.Prices[0].Item, offer.Many * offer.Prices[0].Cost);
    }

    /// <summary>Plenty of gems help most where the weakest piece is: whoever only draws staffs falls to the first large paw.</summary>
    bool IsNeedier(Equipment.Equip slot) => HasPlenty(Menu.Equip) && slot == Equipment.Slots.MinBy(Wealth) && Wealth(slot).CompareTo(Wealth(equipIndex)) < 0;

    /// <summary>Where all are as good, spare ones count: much is paid with those of grade L.</summary>
    static (Item.Grade, int) Wealth(Equipment.Equip slot) => (BestGrade(slot), Equipment.GetCount(slot, Equipment.PieceL));

    static Item.Grade BestGrade(Equipment.Equip slot) => Equipment.GetGrade(Math.Max(Data.equipDictionary[slot].index, Equipment.BetterPiece(slot)));

    /// <summary>The draw's level, by what is being shown: told when that is over.</summary>
    bool hasRisen;

    /// <summary>Asks how many; the guide knows how many it wants.</summary>
    void Button_CostBox()
    {
        if (Now.Price(1) is not { } price) return;
        Click();
        Popup.CostSliderPopup(Word.GetName(Now.Title), price.Item, price.Cost, Now.Most, (count, text) => text.Text = Word.GetDrawCount(count),
            count => Buy(price, count), Math.Max(1, Tutorial.GetTutorialInfoCount(Now.Wanted) - Tutorial.ClearCount));
    }

    void Buy((Goods Item, int Cost) price, int count)
    {
        if (!Item.PayItem(price.Item, (double)count * price.Cost)) return;
        ClosePopup();
        Draw(count, price);
    }

    void Button_FreeBox()
    {
        if (!HasFreeDraw(randomMenu)) return;
        Popup.AdCheckPopup(() =>
        {
            if (!HasFreeDraw(randomMenu)) return; // a clip lasts a while
            if (randomMenu == Menu.Equip)
            {
                Data.IsDayEquipDraw = true;
                Mission.AddCount(Mission.Name.EquipDayDraw, 1);
                Draw(FreeEquipDrawCount, null);
            }
            else
            {
                Data.IsDaySummonDraw = true;
                Data.DaySummonDrawCount++;
                Draw(FreeSummonDrawCount, null);
            }
        });
    }

    void Draw(int count, (Goods Item, int Cost)? price)
    {
        int level = Data.RandomLevel;
        var prizes = randomMenu switch
        {
            Menu.Equip => Prize.Of(equipIndex, DrawEquip(equipIndex, count)),
            Menu.Summon => Prize.Of(DrawSummon(summonIndex, count)),
            _ => Prize.Of(DrawCharm(count)),
        };
        Logic.UpdateLogic();
        Cloud.SetSaveTime(.5f);
        // jewels are paid with seals again as long as they last
        if (randomMenu == Menu.Charm && price != null) price = Now.Price(count) ?? Now.Prices[^1];
        var show = new DrawShow(randomMenu, GetSummonElement(summonIndex), prizes, count, count * Now.Coins)
        {
            Close = ClosePopup, Finished = () => PopupCloseEnable(true), Again = price is { } same ? (same.Item, same.Cost * count, () => Buy(same, count)) : null,
        };
        hasRisen = Data.RandomLevel > level;
        Item.CloseMoneyArea();
        Popup.FadeOut(.2f, () =>
        {
            OpenPopup(show);
            PopupCloseEnable(false);
            Popup.FadeIn(.2f);
        });
    }

    void Button_GetTicket(bool charm)
    {
        int tickets = TakeTickets(charm);
        if (tickets < 1)
        {
            Popup.SystemPopUp(Word.GetWordDis(charm ? Word.Info.Item_CombineCharmTicket : Word.Info.Item_CombineEquipTicket), 3);
            return;
        }
        Got(.5f, [Gift.Of(charm ? Goods.CombineCharmTicket : Goods.CombineEquipTicket, tickets).Give()]);
    }
}
