static partial class Shows
{
    static Control MoneyOver(params Item.Name[] items)
    {
        Lumi.Plays();
        var bar = new MoneyManager();
        bar.baseArea.Add(new Backdrop());
        bar.SetMoneyArea(items);
        return bar;
    }

    [Show] static Node Money() => MoneyOver(Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);
    [Show] static Node MoneyFour() => MoneyOver(Item.Name.Coin, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);
}
