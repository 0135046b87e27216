using Scene;
using static Single.Data;
using static Single.Word.Label;
using Group = Single.Store.Name;
using ShopItem = Scene.Shop.ShopItem;

namespace Single.Manager;

/// <summary>What the account has done so far, and what the game has noted of itself.</summary>
public sealed partial class TestManager
{
    static readonly Group[] groups =
    [
        Group.RemoveADs, Group.GrowthPack, Group.BeginnerPack, Group.LovePack, Group.LegendPack, Group.ChaosPack, Group.Pack1, Group.Pack2, Group.Pack3,
        Group.Option, Group.Dia1, Group.Dia2, Group.Dia3, Group.JarReset, Group.LuckyReset, Group.LoginReset, Group.NameChangeTicket, Group.SweepDia,
        Group.SweepOption, Group.SweepEquip, Group.Costume, Group.LimitBox, Group.Achieve, Group.UpdatePack1, Group.UpdatePack2, Group.UpdatePack3,
        Group.CharmPack1, Group.CharmPack2, Group.AllInOnePack,
    ];

    static readonly ShopItem[] plums = [ShopItem.LoginReset, ShopItem.LuckyReset, ShopItem.JarReset, ShopItem.FreeBlackCoin];
    static readonly ShopItem[] coins = [.. Enum.GetValues<ShopItem>().SkipLast(1).Except(plums)];

    /// <summary>What each counter is called, and how much it says.</summary>
    public static readonly (Words Name, Func<string> Value)[] Statistics =
    [
        (Test_Created, () => Word.GetDateTime(TimeManager.ConvertLocalTime(DateTime.FromOADate(GetLog(DataLog.CreateDay))))),
        Log(Event_VisitDay, DataLog.LoginCount),
        (Test_Played, () => Days(TimeManager.onlinePlayTime)),
        Log(With(Named(Goods.Dia), Word.Name.Use), DataLog.UseDia),
        Log(With(Named(Goods.BreakStone), Word.Name.Use), DataLog.UseBreakStone),
        Log(Word.Name.EquipDraw, DataLog.EquipDraw),
        Log(With(Of(Item.Grade.U), Claim), DataLog.EquipGetU),
        Log(With(Of(Item.Grade.U), Break), DataLog.EquipBreakU),
        Log(With(Named(Goods.LastEquipTicket), Word.Name.Use), DataLog.UseLastEquipTicket),
        Log(With(Named(Goods.EquipChoiceTicket), Word.Name.Use), DataLog.UseEquipChoiceTicket),
        Log(With(Of(Item.Grade.L), Claim), DataLog.EquipGetL),
        Log(With(Of(Item.Grade.L), Combine), DataLog.EquipCombineL),
        Log(With(Of(Item.Grade.L), Exchange), DataLog.EquipExchangeL),
        Log(Word.Name.SummonDraw, DataLog.SummonDraw),
        Log(Test_Saves, DataLog.AutoSaveCount),
        Log(Test_Paid, DataLog.PurchasePrice),
        .. groups.Select(group => (With(Menu_Shop, new Words(() => NameOf(group))), (Func<string>)(() => $"{Shop.GetBuyLogCount(group)}"))),
        .. plums.Select(item => Bought(Word.Name.Shop_Menu_7, item)),
        .. coins.Select(item => Bought(Word.Name.Shop_Menu_6, item)),
        (Test_Absent, () => Days(TimeSpan.FromSeconds(GetLogCount(DataLog.OfflineTime)))),
        Log(With(Word.Name.LabTool, Word.Label.Draw), DataLog.LabToolDraw),
        Log(Word.Name.CharmDraw, DataLog.CharmDraw),
        Log(With(Named(Goods.WonderCrate), Word.Name.Use), DataLog.UseWonderCrate),
        Log(With(Named(Goods.WonderCrate), Named(Goods.LastEquipTicket)), DataLog.GetWonderCrateTicket),
        Log(With(Named(Goods.TreasureMap), Word.Name.Use), DataLog.UseTreasureMap),
    ];

    static (Words, Func<string>) Log(Words name, DataLog log) => (name, () => Tool.NumberToString(GetLogCount(log)));
    static (Words, Func<string>) Bought(Words menu, ShopItem item) =>
        (With(menu, new Words(() => Word.GetShopItemName(item))), () => $"{Shop.GetBuyLogCount(item)}");
    static Words Of(Item.Grade grade) => new(() => Word.GetGrade(grade));
    static string Days(TimeSpan time) => time.ToString(@"dd\.hh\:mm\:ss");

    /// <summary>Of products that differ by a number only, what they have in common.</summary>
    static string NameOf(Group group) => group switch
    {
        Group.Costume => Word.GetLabel(Menu_Costume),
        Group.LimitBox => string.Format(Word.GetName(Word.Name.Item_LimitBox), "").Trim(),
        Group.Achieve => string.Format(Word.GetName(Word.Name.Product_Achieve), "").Trim(),
        Group.AllInOnePack => string.Format(Word.GetName(Word.Name.Product_AllinOnePack), "").Trim(),
        _ => Word.GetShopProductName(Tool.ToEnum<Shop.ProductItem>($"{group}")),
    };

    static void OpenInfoPopup() => Show(Setting_Account, 3, 42, Statistics, (row, area) =>
    {
        var line = new Control { Size = area.Size };
        string value = row.Value();
        line.Add(new Text(area.CutRight(Typeset.Measure(value, 30, true) + 4), value, 30, Side.Right, loud: true));
        line.Add(new Text(area, row.Name, 28, ink: Theme.Soft));
        return line;
    });

    static void OpenLog() => Show(Test_Log, 1, 100, [.. Faults.Last.Reverse()], (fault, area) => new Lines(area, Tags.Escape(fault), 28));

    static void Show<T>(Words title, int columns, float tall, IReadOnlyList<T> all, Func<T, Area, Control> make)
    {
        var window = new Dialog(title, 2060, 1200) { Name = "TestInfo" };
        var room = window.Room;
        room.CutRight(30, 0);
        if (all.Count == 0) window.Say("–");
        window.Add(new Listing<T>(() => all, make) { Area = room, Columns = columns, Tall = tall, Gap = 32 });
        Popup.AppearPopup(window);
    }
}
