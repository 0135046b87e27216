/// <summary>Who plays in the gallery: a mage on the evening of her fourteenth day. Nothing of her is kept.</summary>
static class Lumi
{
    static readonly (Item.Name Item, double Count)[] owned =
    [
        (Item.Name.Gold, 33_000_000), (Item.Name.Stone, 9568), (Item.Name.Dia, 12480), (Item.Name.Coin, 3862), (Item.Name.LuckyCoin, 126),
        (Item.Name.BlackCoin, 22), (Item.Name.SoulStone, 64), (Item.Name.BreakStone, 348), (Item.Name.BingoToken, 47), (Item.Name.OptionToken, 184),
        (Item.Name.SummonToken, 8), (Item.Name.StageEquipTicket, 296), (Item.Name.HighEquipTicket, 62), (Item.Name.SpecialEquipTicket, 18),
        (Item.Name.LastEquipTicket, 2),
    ];

    /// <summary>She takes the place of whoever played before.</summary>
    public static void Plays()
    {
        App.ReadRules().Wait();
        Data.Forget();
        Storage.UseNew();
        Data.InitLocalData();
        Data.LoadData(null);
        Logic.UpdateLogic();
        foreach (var (item, count) in owned) Item.SetItem(item, count);
        (Cloud.Uid, Cloud.NickName) = ("0011f6559b274de99807474670b969c6", "Lumi");
    }
}
