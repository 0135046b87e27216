using Character;
using Single;

namespace Pace;

/// <summary>What each currency makes of the mage: whatever lies in the purse has to buy a step that is felt.</summary>
sealed partial class Player
{
    /// <summary>So many times as strong were his blows by each, and so many times as many he could stand.</summary>
    Dictionary<string, (double Blows, double Life)> gains = [];
    (double Blows, double Life) strength;

    /// <summary>Since it was asked the last time.</summary>
    public Dictionary<string, (double Blows, double Life)> TakeGains()
    {
        var taken = gains;
        gains = [];
        return taken;
    }

    static (double Blows, double Life) Strength()
    {
        Logic.UpdateLogic();
        var sheet = Logic.playerMainStat;
        var (attack, hp) = Power();
        return ((attack + sheet.addDamage) * PlayerCharacter.GetTotalAts(sheet), hp / (1 - PlayerCharacter.GetTotalEvasion(sheet) / 100));
    }

    /// <summary>All that came since the last one was bought by this.</summary>
    void Credit(string currency)
    {
        var now = Strength();
        var (blows, life) = gains.GetValueOrDefault(currency, (1, 1));
        gains[currency] = (blows * now.Blows / strength.Blows, life * now.Life / strength.Life);
        strength = now;
    }
}
