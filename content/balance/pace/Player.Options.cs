using Scene;
using Single;
using Util.Static;
using static Single.Item;

namespace Pace;

/// <summary>Random options: glass dice fill empty slots first, and then whichever holds the least.</summary>
sealed partial class Player
{
    /// <summary>Kinds are numbers: the first of each family is the rare one.</summary>
    readonly record struct Slot(int Price, int Kind, int Tier, double[] Chances, Func<int, int> Tiers, Action<int, int> Set)
    {
        public int Worth => Rate(Kind, Tier);
        public static int Rate(int kind, int tier) => kind < 0 ? -1 : kind == 0 ? 10 + tier : tier;
    }

    static readonly double[] AcceChances = Chances("AcceOptionInfo"), DarkChances = Chances("DarkOptionInfo"), PetChances = Chances("BossPetOptionInfo");
    static readonly double[] DestinyChances = [3, 3, 47, 47];

    static double[] Chances(string table) => [.. CsvReader.Read(table).Select(row => (double)row["등장 확률"])];

    static IEnumerable<Slot> OptionSlots()
    {
        var (acce, acceTiers) = (Data.AcceOption.optionList[0], Data.AcceOption.optionIndexList[0]);
        for (int i = 0; i < acce.Count && Data.AcceLevel >= Growth.AcceOptionLevelList[i]; i++)
        {
            int slot = i;
            yield return new(1 + i / 2, (int)acce[i], acceTiers[i], AcceChances, kind => Logic.GetAcceOption(slot, (Growth.AcceOption)kind).Length,
                (kind, tier) => (acce[slot], acceTiers[slot]) = ((Growth.AcceOption)kind, tier));
        }
        var (dark, darkTiers) = (Data.DarkOption.optionList[0], Data.DarkOption.optionIndexList[0]);
        for (int i = 0; i < dark.Count && Data.DarkLevel >= Growth.darkOptionLevelList[i]; i++)
        {
            int slot = i;
            yield return new(2 + i / 2, (int)dark[i], darkTiers[i], DarkChances, kind => Logic.GetDarkOption(slot, (Growth.DarkOption)kind).Length,
                (kind, tier) => (dark[slot], darkTiers[slot]) = ((Growth.DarkOption)kind, tier));
        }
        for (var pet = BossPet.Name.Shark; (int)pet < Data.contentsDic[GameManager.Game.Boss].step; pet++)
        {
            var (name, own) = (pet, Data.BossPetDataList[pet]);
            yield return new(2 + (int)pet, (int)own.option, own.optionIndex, PetChances,
                kind => Logic.GetBossPetOption(name, (Growth.PetOption)kind).Length,
                (kind, tier) => (own.option, own.optionIndex) = ((Growth.PetOption)kind, tier));
        }
        var engraved = Data.DestinyIndexList[0];
        for (int i = 0; i < Data.DestinyLevel; i++)
        {
            int slot = i;
            // damage and ward are both rare here; a common stone is worth little, but more than none
            yield return new(10, engraved[i] < 2 ? 0 : 1, engraved[i] < 2 ? 4 : 0, DestinyChances, _ => 1, (kind, _) => engraved[slot] = kind);
        }
    }

    void RollOptions()
    {
        ChooseOptions();
        while (Count(Name.OptionToken) > 0)
        {
            var worst = OptionSlots().DefaultIfEmpty().MinBy(slot => (slot.Worth, slot.Price));
            if (worst.Chances == null || worst.Worth >= 14 || !Pay(Name.OptionToken, worst.Price)) return;
            int kind = Tool.GetRandomArrayIndex(worst.Chances), tier = Dice.Range(0, worst.Tiers(kind));
            if (worst.Chances == DestinyChances ? kind < 2 : Slot.Rate(kind, tier) > worst.Worth) worst.Set(kind, tier);
        }
    }

    /// <summary>Lucky coins buy the rare kind at its best.</summary>
    static void ChooseOptions()
    {
        while (true)
        {
            double coins = Count(Name.LuckyCoin);
            var slot = OptionSlots().Where(slot => slot.Worth < 14 && Choice(slot) <= coins).DefaultIfEmpty().MaxBy(Choice);
            if (slot.Chances == null || !Pay(Name.LuckyCoin, Choice(slot))) return;
            slot.Set(0, slot.Tiers(0) - 1);
        }

        static double Choice(Slot slot) => slot.Chances == null ? 0 : slot.Chances == DestinyChances ? 80 : 24 / slot.Chances.Min() * slot.Price;
    }
}
