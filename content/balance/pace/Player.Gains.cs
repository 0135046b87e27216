using Character;
using Single;

namespace Pace;

/// <summary>What each currency makes of the mage over a night: whatever lies in the purse has to buy a step that is felt.</summary>
sealed partial class Player
{
    /// <summary>Of the last night: so many times as strong were his blows by each.</summary>
    public Dictionary<string, double> Gains { get; private set; } = [];

    /// <summary>By day nobody weighs it.</summary>
    double strength;

    static double Strength()
    {
        Logic.UpdateLogic();
        var sheet = Logic.playerMainStat;
        return (Power().Attack + sheet.addDamage) * PlayerCharacter.GetTotalAts(sheet);
    }

    /// <summary>All that came since the last one was bought by this.</summary>
    void Credit(string currency)
    {
        if (strength == 0) return;
        double now = Strength();
        Gains[currency] = Gains.GetValueOrDefault(currency, 1) * now / strength;
        strength = now;
    }
}
