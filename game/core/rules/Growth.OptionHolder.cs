using static Single.Logic;

namespace Scene;

public partial class Growth
{
    /// <summary>An option as it was drawn: what it raises, and which of its values.</summary>
    public readonly record struct Option(int Kind, int Tier)
    {
        public static readonly Option None = new(-1, 0);
        public bool IsNone => Kind < 0;
    }

    /// <summary>An option that dice have brought beside another one. It waits until the player has decided, also through the end of the program.</summary>
    public readonly record struct Thrown(Menu Tab, int Set, int Place, Option Option);

    /// <summary>
    /// What carries options: the accessory, the dark stone and destiny in slots, in three sets of them, and every pet one for itself.
    /// </summary>
    public sealed class OptionHolder
    {
        public static readonly OptionHolder Acce = new(() => AcceOptionRates, AcceOptionCostList, high: 2,
            kind => ConvertStatName((AcceOption)kind), (_, slot, kind) => GetAcceOption(slot, (AcceOption)kind),
            (set, slot) => new((int)Data.AcceOption.optionList[set][slot], Data.AcceOption.optionIndexList[set][slot]),
            (set, slot, drawn) => (Data.AcceOption.optionList[set][slot], Data.AcceOption.optionIndexList[set][slot]) = ((AcceOption)drawn.Kind, drawn.Tier));

        public static readonly OptionHolder Dark = new(() => DarkOptionRates, darkOptionCostList, high: 2,
            kind => ConvertStatName((DarkOption)kind), (_, slot, kind) => GetDarkOption(slot, (DarkOption)kind),
            (set, slot) => new((int)Data.DarkOption.optionList[set][slot], Data.DarkOption.optionIndexList[set][slot]),
            (set, slot, drawn) => (Data.DarkOption.optionList[set][slot], Data.DarkOption.optionIndexList[set][slot]) = ((DarkOption)drawn.Kind, drawn.Tier));

        public static readonly OptionHolder Pet = new(() => PetOptionRates, petOptionCostList, high: 1,
            kind => ConvertStatName((PetOption)kind), (_, pet, kind) => GetBossPetOption((BossPet.Name)pet, (PetOption)kind),
            (_, pet) => Data.BossPetDataList[(BossPet.Name)pet] is var own ? new((int)own.option, own.optionIndex) : default,
            (_, pet, drawn) => (Data.BossPetDataList[(BossPet.Name)pet].option, Data.BossPetDataList[(BossPet.Name)pet].optionIndex) = ((PetOption)drawn.Kind, drawn.Tier));

        /// <summary>A sign has no values of its own: it raises the level of its kind in the set.</summary>
        public static readonly OptionHolder Destiny = new(() => destinyPerList, [], high: 2,
            kind => destinyStatNameList[kind], (set, slot, kind) =>
                [GetDestinyStat(kind, GetDestinyLevel(set, kind) + (Data.DestinyIndexList[set][slot] == kind ? 0 : 1))],
            (set, slot) => new(Data.DestinyIndexList[set][slot], 0),
            (set, slot, drawn) => Data.DestinyIndexList[set][slot] = drawn.Kind) { Icons = destinyIconList };

        public static OptionHolder? Of(Menu tab) => tab switch { Menu.Acce => Acce, Menu.Dark => Dark, Menu.Pet => Pet, Menu.Destiny => Destiny, _ => null };

        readonly Func<double[]> rates;
        readonly int[] costs;
        readonly int high;
        readonly Func<int, StatName> nameOf;
        readonly Func<int, int, int, StatInfo[]> tiers;
        readonly Func<int, int, Option> read;
        readonly Action<int, int, Option> write;

        OptionHolder(Func<double[]> rates, int[] costs, int high, Func<int, StatName> nameOf, Func<int, int, int, StatInfo[]> tiers,
            Func<int, int, Option> read, Action<int, int, Option> write) =>
            (this.rates, this.costs, this.high, this.nameOf, this.tiers, this.read, this.write) = (rates, costs, high, nameOf, tiers, read, write);

        /// <summary>By kind, in a hundred.</summary>
        public double[] Rates => rates();
        /// <summary>By kind, where kinds are known by a picture.</summary>
        public Item.Icon[] Icons { get; private init; } = [];
        public StatName NameOf(int kind) => nameOf(kind);
        /// <summary>The best kinds: nobody throws one away by mistake.</summary>
        public bool IsHigh(Option option) => option.Kind >= 0 && option.Kind < high;

        /// <summary>Nobody who knows them would take the other one: a rare one for a common one, or less of the same.</summary>
        public bool IsBetter(Option one, Option other) => one.Kind == other.Kind ? one.Tier > other.Tier : IsHigh(one) && !IsHigh(other);

        // a place is a slot, or a pet; pets know no sets

        /// <summary>All values of a kind, the best one last.</summary>
        public StatInfo[] Tiers(int set, int place, int kind) => tiers(set, place, kind);
        public StatInfo Stat(int set, int place, Option option) => option.IsNone ? new(StatName.None, 0) : tiers(set, place, option.Kind)[option.Tier];

        public Option this[int set, int place]
        {
            get => read(set, place);
            set { write(set, place, value); UpdateLogic(); }
        }

        /// <summary>Glass dice for a throw.</summary>
        public int RollCost(int place) => costs.Length > 0 ? costs[place] : DestinyOptionCost;
        /// <summary>Lucky coins for the best value of a kind of one's choice.</summary>
        public double ChoiceCost(int place) => 24 / Rates.Min() * RollCost(place);

        /// <summary>Dice for so many throws are plenty.</summary>
        const int Plenty = 10;

        /// <summary>It is empty, and there are dice for it.</summary>
        public bool CanFill(int set, int place) => this[set, place].IsNone && Has(Single.Item.Name.OptionToken, RollCost(place));
        /// <summary>There are plenty of dice for one that isn't rare and at its best.</summary>
        public bool CanImprove(int set, int place) => !this[set, place].IsNone && CanBeBetter(set, place) && Has(Single.Item.Name.OptionToken, Plenty * RollCost(place));
        public bool CanChoose(int set, int place) => CanBeBetter(set, place) && Has(Single.Item.Name.LuckyCoin, ChoiceCost(place));

        bool CanBeBetter(int set, int place) => this[set, place] is var own && !(IsHigh(own) && own.Tier + 1 == Tiers(set, place, own.Kind).Length);
        static bool Has(Single.Item.Name item, double count) => Single.Item.IsOrMore(item, count);

        public Option Roll(int set, int place)
        {
            int kind = Tool.GetRandomArrayIndex(Rates);
            return new(kind, Dice.Range(0, Tiers(set, place, kind).Length));
        }

        /// <summary>Whether dice can have brought it there, beside another one: a save may say anything.</summary>
        public bool Knows(int set, int place, Option option) =>
            set >= 0 && set < Data.DestinyIndexList.Count && place >= 0 && place < (costs.Length > 0 ? costs.Length : MaxDestinyCount) && !this[set, place].IsNone
            && option.Kind >= 0 && option.Kind < Rates.Length && option.Tier >= 0 && option.Tier < Tiers(set, place, option.Kind).Length;

        public Option Best(int set, int place, int kind) => new(kind, Tiers(set, place, kind).Length - 1);
    }

    /// <summary>What a set adds up to, by stat, in the order of the kinds.</summary>
    public static Dictionary<StatName, string> GetTotalOptionString(Menu presetMenu, int preset)
    {
        preset = Math.Min(preset, 2);
        var sheet = new PlayerStat();
        IEnumerable<StatName> names = destinyStatNameList;
        if (presetMenu == Menu.Destiny)
            for (int kind = 0; kind < destinyStatNameList.Length; kind++)
            {
                if (GetDestinyLevel(preset, kind) is > 0 and var level) sheet.Add(GetDestinyStat(kind, level));
            }
        else if (presetMenu is Menu.Acce or Menu.Dark)
        {
            var holder = presetMenu == Menu.Acce ? OptionHolder.Acce : OptionHolder.Dark;
            int slots = presetMenu == Menu.Acce ? MaxAcceOptionCount : MaxDarkOptionCount;
            for (int slot = 0; slot < slots; slot++)
                if (holder[preset, slot] is { IsNone: false } option) sheet.Add(holder.Stat(preset, slot, option));
            names = Enumerable.Range(0, holder.Rates.Length).Select(holder.NameOf);
        }
        else return [];
        return names.ToDictionary(stat => stat, stat => Word.GetStatValue(stat, sheet.GetStatObject(stat)));
    }
}
