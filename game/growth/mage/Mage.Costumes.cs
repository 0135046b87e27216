namespace Scene;

/// <summary>What a costume is worth, and how one comes to it.</summary>
public partial class Mage
{
    public static string GetCostumeAbilityDis(Skin skin) =>
        Logic.GetCostumeInfo(skin).HaveStat is { Length: > 0 } stats ? string.Join("\n", stats.Select(Word.GetStatLine)) : "-";

    public static string? GetCostumeRouteDis(SkinRoute route) => route switch
    {
        SkinRoute.EventLogin => Word.GetSentence(Word.Sentence.SkinRoute_EventLogin),
        SkinRoute.Rank1 => Word.GetSplitDis(Word.Sentence.SkinRoute_First, Game.StageManager.GetStageTitle(RankStage)),
        SkinRoute.Rank3 => ByRank(3),
        SkinRoute.Rank10 => ByRank(10),
        _ => null,
    };

    /// <summary>Among the first who reach the stage where the board begins.</summary>
    static string ByRank(int rank) => Word.GetSplitDis(Word.Sentence.SkinRoute_Rank, rank, Game.StageManager.GetStageTitle(RankStage));

    /// <summary>For sale, not owned, and not waiting in the mailbox.</summary>
    public static bool IsBuyAbleCostume(Skin skin) =>
        Logic.GetCostumeInfo(skin).BuyAble && !Data.CostumeDataDic[skin].IsActive && !IsCostumeWaiting(skin);

    public static bool IsCostumeWaiting(Skin skin) =>
        Tool.TryToEnum<Shop.ProductItem>($"{skin}", out var product) && Data.shopProductList.Contains(product);
}
