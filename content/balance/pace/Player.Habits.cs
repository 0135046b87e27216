using Scene;
using Single;
using Kind = Tutorial.Mission;

namespace Pace;

/// <summary>
/// How somebody spends: well; only what the guide asks for, and now and then he looks around; or badly: his armor
/// first and his weapon far behind, no point in wisdom, gems for dragons, and pieces combined that a spell would have needed.
/// </summary>
enum Habit { Sensible, Guided, Careless }

sealed partial class Player
{
    /// <summary>Levels by which a careless player's weapon lags behind his armor.</summary>
    const int ArmorAhead = 15;
    readonly Habit habit;

    /// <summary>So many minutes with nothing but the guide, and he looks around.</summary>
    const double Patience = 10;
    double looked;
    bool looks;

    void LookUp() { if (looks = Time - looked > Patience) looked = Time; }

    /// <summary>He would spend on this now.</summary>
    bool Minds(params ReadOnlySpan<Kind> asked) =>
        habit != Habit.Guided || looks || Tutorial.Now is not { mission: var mission } || asked.Contains(mission);

    /// <summary>Dragons cost as much as a hundred pieces.</summary>
    void SpendGemsOnDragons()
    {
        while (Pay(Item.Name.Dia, RandomShop.SummonDrawCost)) RandomShop.DrawSummon(1, 1);
    }
}
