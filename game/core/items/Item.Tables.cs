using Util.Static;

namespace Single;

public partial class Item
{
    /// <summary>`isChoice`: its use begins with a choice, and is paid after it. Without a `maxCount` any number can be held.</summary>
    public sealed record Info(Type itemType, int priority, bool isChoice, NeedType NeedType, int NeedCount, double maxCount, bool isRateInfo);

    public sealed record SpecialInfo(SpecialType type, TimeSpan waitTime, Scene.Shop.ProductItem product, int needCount, GuideType guide);

    public static Dictionary<Name, Info> ItemDictionary { get; private set; } = [];
    public static Dictionary<Name, SpecialInfo> SpecialDictionary { get; private set; } = [];
    // the weight of each piece of equipment, by ticket
    public static List<double> EquipStageTicketRateList { get; private set; } = [];
    public static List<double> EquipHighTicketRateList { get; private set; } = [];
    public static List<double> EquipSpecialTicketRateList { get; private set; } = [];
    // boxes that give all they hold, and boxes of which one entry is drawn
    public static Dictionary<Name, Dictionary<Name, double>> LevelBoxInfoDic { get; private set; } = [];
    public static Dictionary<Name, Dictionary<Name, double>> WaitBoxInfoDic { get; private set; } = [];
    public static Dictionary<Name, List<(Name item, double count, double chance)>> RandomBoxInfoDic { get; private set; } = [];

    internal static void Load()
    {
        ItemDictionary = Logic.Keyed<Name, Info>("ItemInfo", "이름", row => new(
            itemType: row["종류"].As<Type>(),
            priority: row["우선순위"],
            isChoice: row["후불"],
            NeedType: row["사용 조건"].As<NeedType>(),
            NeedCount: row["조건 카운트"],
            maxCount: row["보유갯수 제한"],
            isRateInfo: row["확률 정보"]));
        SpecialDictionary = Logic.Keyed<Name, SpecialInfo>("ItemSpecialInfo", "이름", row => new(
            type: row["종류"].As<SpecialType>(),
            waitTime: TimeSpan.FromSeconds((int)row["대기 시간"]),
            product: row["상품 이름"].As<Scene.Shop.ProductItem>(),
            needCount: row["조건 카운트"],
            guide: row["가이드 종류"].As<GuideType>()));

        var tickets = Logic.Read("EquipContentsTicketInfo");
        EquipStageTicketRateList = tickets.ConvertAll(row => (double)row["스테이지"]);
        EquipHighTicketRateList = tickets.ConvertAll(row => (double)row["최상급"]);
        EquipSpecialTicketRateList = tickets.ConvertAll(row => (double)row["스페셜"]);

        LevelBoxInfoDic = Logic.Keyed<Name, Dictionary<Name, double>>("LevelBoxInfo", "아이템", row => WithBoxes(row, ["획득 상자", "추가 상자"], new()
        {
            [Name.Dia] = row["다이아"],
            [Name.Coin] = row["코인"],
            [Name.BingoToken] = row["빙고 티켓"],
        }));
        WaitBoxInfoDic = Logic.Keyed<Name, Dictionary<Name, double>>("WaitBoxInfo", "아이템", row => WithBoxes(row, ["획득 상자"], new()
        {
            [Name.Dia] = row["다이아"],
            [Name.OptionToken] = row["옵션 변경권"],
            [Name.SummonToken] = row["정령 티켓"],
            [Name.HighEquipTicket] = row["최상급 소환권"],
        }));
        RandomBoxInfoDic = new()
        {
            [Name.WonderCrate] = Logic.Rows("ItemRandomBoxInfo", row =>
                (row["WonderCrate 아이템"].As<Name>(), (double)row["WonderCrate 갯수"], (double)row["WonderCrate 확률"])),
        };
    }

    /// <summary>A box may hold one more of each kind that these columns name.</summary>
    static Dictionary<Name, double> WithBoxes(Row row, string[] columns, Dictionary<Name, double> content)
    {
        foreach (string column in columns)
            if (row[column].As<Name>() is var box && box != Name.None && !content.TryAdd(box, 1))
                throw new TableException(row, column, $"the box holds {box} twice");
        return content;
    }
}
