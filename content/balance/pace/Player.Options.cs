using Scene;
using Single;
using static Scene.Growth;
using static Single.Item;

namespace Pace;

/// <summary>Random options: glass dice fill empty slots first, and then whichever holds the least.</summary>
sealed partial class Player
{
    /// <summary>What the rare kind is worth at its best.</summary>
    const int Full = 14;

    /// <summary>A place of the first set, or a pet's.</summary>
    sealed record Slot(OptionHolder Holder, int Place)
    {
        public int Price => Holder.RollCost(Place);
        public double Choice => Holder.ChoiceCost(Place);
        public Option Now { get => Holder[0, Place]; set => Holder[0, Place] = value; }
        public int Worth => Rate(Now);

        /// <summary>The first kind is the rare one. Of the signs damage and ward are both rare, and a common one is worth little, but more than none.</summary>
        public int Rate(Option option) => option.IsNone ? -1
            : Holder == OptionHolder.Destiny ? Holder.IsHigh(option) ? Full : 0
            : option.Kind == 0 ? 10 + option.Tier : option.Tier;
    }

    static IEnumerable<Slot> OptionSlots() =>
    [
        .. Places(OptionHolder.Acce, AcceOptionLevelList.Count(level => Data.AcceLevel >= level)),
        .. Places(OptionHolder.Dark, darkOptionLevelList.Count(level => Data.DarkLevel >= level)),
        .. Places(OptionHolder.Pet, Battle.GetStep(GameManager.Game.Boss)),
        .. Places(OptionHolder.Destiny, Data.DestinyLevel),
    ];

    static IEnumerable<Slot> Places(OptionHolder holder, int open) => Enumerable.Range(0, open).Select(place => new Slot(holder, place));

    void RollOptions()
    {
        ChooseOptions();
        while (Count(Name.OptionToken) > 0)
        {
            if (OptionSlots().MinBy(slot => (slot.Worth, slot.Price)) is not { } worst || worst.Worth >= Full || !Pay(Name.OptionToken, worst.Price)) return;
            var rolled = worst.Holder.Roll(0, worst.Place);
            if (worst.Rate(rolled) > worst.Worth) worst.Now = rolled;
        }
    }

    /// <summary>Lucky coins buy the rare kind at its best.</summary>
    static void ChooseOptions()
    {
        while (OptionSlots().Where(slot => slot.Worth < Full).Where(slot => slot.Choice <= Count(Name.LuckyCoin)).MaxBy(slot => slot.Choice) is { } slot
            && Pay(Name.LuckyCoin, slot.Choice)) slot.Now = slot.Holder.Best(0, slot.Place, 0);
    }
}
