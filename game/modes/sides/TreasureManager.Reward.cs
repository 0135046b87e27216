using Tuned = Wire.Treasure;
using ItemInfo = Single.Popup.ItemInfo;

namespace Game;

/// <summary>What a hunt is worth. The server may tune it.</summary>
public partial class TreasureManager
{
    static readonly Tuned builtIn = new(Exp: 50, Gold: 25, Stone: 50, Dia: 10, Bingo: 5, Option: 10, Heal: 5, OffsetStage: 100);
    static Tuned Tuning => Cloud.TreasureData ?? builtIn;

    /// <summary>Pays the kills and the maps.</summary>
    public static ItemInfo[] GetReward(int stage, int normalKill, int bossKill, int ticket)
    {
        var (row, tuning) = (GetStageInfo(stage), Tuning);
        var gifts = new List<Gift>();
        if (normalKill > 0)
        {
            gifts.Add(Gift.Exp(Logic.GetLastExp(row.exp * normalKill * 100 * tuning.Exp * .01)));
            gifts.Add(Gift.Of(Item.Name.Gold, Logic.GetLastGold(row.gold * normalKill * 200 * tuning.Gold * .01)));
        }
        if (bossKill > 0) gifts.Add(Gift.Of(Item.Name.Dia, bossKill * tuning.Dia));
        int bingo = 0, option = 0;
        for (int map = 0; map < ticket; map++) (bingo, option) = (bingo + Roll(tuning.Bingo), option + Roll(tuning.Option));
        gifts.Add(Gift.Of(Item.Name.Stone, Logic.GetLastStone(row.stone * ticket * 220 * tuning.Stone * .01)));
        gifts.Add(Gift.Of(Item.Name.BingoToken, bingo));
        gifts.Add(Gift.Of(Item.Name.OptionToken, option));
        return [.. gifts.Select(gift => gift.Give())];
    }

    static int Roll(int most) => most < 1 ? 0 : Dice.Range(1, most + 1);
}
