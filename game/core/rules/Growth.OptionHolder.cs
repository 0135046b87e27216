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

    /// <summary>What carries options. A place is a slot in one of three sets; of the pets each is a place, and they know no sets.</summary>
    public abstract class OptionHolder
    {
        public static readonly OptionHolder Acce = new AcceHolder(), Dark = new DarkHolder(), Pet = new PetHolder(), Destiny = new DestinyHolder();

        public static OptionHolder? Of(Menu tab) => tab switch { Menu.Acce => Acce, Menu.Dark => Dark, Menu.Pet => Pet, Menu.Destiny => Destiny, _ => null };

        protected abstract int Places { get; }
        /// <summary>By kind, in a hundred.</summary>
        public abstract double[] Rates { get; }
        /// <summary>By kind, where kinds are known by a picture.</summary>
        public virtual Item.Icon[] Icons => [];
        public abstract StatName NameOf(int kind);
        /// <summary>All values of a kind, the best one last.</summary>
        public abstract StatInfo[] Tiers(int set, int place, int kind);
        /// <summary>Glass dice for a throw.</summary>
        public abstract int RollCost(int place);
        protected abstract Option Read(int set, int place);
        protected abstract void Write(int set, int place, Option drawn);

        /// <summary>So many of the first kinds are the best: nobody throws one away by mistake.</summary>
        protected virtual int High => 2;
        public bool IsHigh(Option option) => option.Kind >= 0 && option.Kind < High;

        /// <summary>Nobody who knows them would take the other one: a rare one for a common one, or less of the same.</summary>
        public bool IsBetter(Option one, Option other) => one.Kind == other.Kind ? one.Tier > other.Tier : IsHigh(one) && !IsHigh(other);

        public StatInfo Stat(int set, int place, Option option) => option.IsNone ? new(StatName.None, 0) : Tiers(set, place, option.Kind)[option.Tier];

        public Option this[int set, int place]
        {
            get => Read(set, place);
            set { Write(set, place, value); UpdateLogic(); }
        }

        /// <summary>Lucky coins for the best value of a kind of one's choice.</summary>
        public double ChoiceCost(int place) => 24 / Rates.Min() * RollCost(place);

        /// <summary>Dice for so many throws are plenty.</summary>
        const int Plenty = 10;

        /// <summary>It is empty, and there are dice for it.</summary>
        public bool CanFill(int set, int place) => this[set, place].IsNone && Has(Single.Item.Name.OptionToken, RollCost(place));
        /// <summary>There are plenty of dice for one that isn't rare and at its best.</summary>
        public bool CanImprove(int set, int place) => !this[set, place].IsNone && CanBeBetter(set, place) && Has(Single.Item.Name.OptionToken, Plenty * RollCost(place));
        public bool CanChoose(int set, int place) => CanBeBetter(set, place) && Has(Single.Item.Name.LuckyCoin, ChoiceCost(place));

        bool CanBeBetter(int set, int place)
        {
            var own = this[set, place];
            return !IsHigh(own) || own != Best(set, place, own.Kind);
        }
        static bool Has(Single.Item.Name item, double count) => Single.Item.IsOrMore(item, count);

        public Option Roll(int set, int place)
        {
            int kind = Tool.GetRandomArrayIndex(Rates);
            return new(kind, Dice.Range(0, Tiers(set, place, kind).Length));
        }

        /// <summary>Whether dice can have brought it there, beside another one: a save may say anything.</summary>
        public bool Knows(int set, int place, Option option) =>
            set >= 0 && set < Data.DestinyIndexList.Count && place >= 0 && place < Places && !this[set, place].IsNone
            && option.Kind >= 0 && option.Kind < Rates.Length && option.Tier >= 0 && option.Tier < Tiers(set, place, option.Kind).Length;

        public Option Best(int set, int place, int kind) => new(kind, Tiers(set, place, kind).Length - 1);

        /// <summary>All that a set gives.</summary>
        public virtual void AddTo(PlayerStat sheet, int set)
        {
            for (int place = 0; place < Places; place++)
                if (this[set, place] is { IsNone: false } option) sheet.Add(Stat(set, place, option));
        }
    }

    /// <summary>What a set adds up to, by stat, in the order of the kinds.</summary>
    public static Dictionary<StatName, string> GetTotalOptionString(Menu presetMenu, int preset)
    {
        if (presetMenu == Menu.Pet || OptionHolder.Of(presetMenu) is not { } holder) return [];
        var sheet = new PlayerStat();
        holder.AddTo(sheet, Math.Min(preset, 2));
        return Enumerable.Range(0, holder.Rates.Length).Select(holder.NameOf).ToDictionary(stat => stat, stat => Word.GetStatValue(stat, sheet.GetStatObject(stat)));
    }
}
