using static RedDot.Type;
using Menus = Single.Word.Label;

public partial class RedDot
{
    /// <summary>What makes the mage stronger, and the menu where it is done. What a moment brings most stands first: gold can nearly always be spent.</summary>
    static readonly (Type[] Calls, Menus Menu)[] strength =
    [
        ([Equipment, Equip_Info], Menus.Menu_Equip), ([Type.Summon, Summon_Party], Menus.Menu_Dragons), ([Team], Menus.Menu_Party),
        ([Growth], Menus.Menu_Growth), ([Equipment], Menus.Menu_Equip), ([Type.Skill], Menus.Menu_Skill), ([Type.Summon], Menus.Menu_Dragons),
        ([Mage], Menus.Menu_Mage), ([RandomShop], Menus.Menu_RandomShop),
    ];

    /// <summary>What was named last. Whoever falls again hears of the next one: he may not have liked it, or not found it.</summary>
    static int named = -1;
    public static void Forget() => named = -1;

    /// <summary>Said to whoever was beaten, or too slow: where, and a way out of it that is open now. Without one, only time helps.</summary>
    public static string GetFellAt(string place, bool isLate)
    {
        int way = Enumerable.Range(1, strength.Length).Select(step => (named + step) % strength.Length).FirstOrDefault(Calls, -1);
        if (way < 0) return Word.GetFellAt(place, isLate);
        named = way;
        return Word.GetFellAt(place, isLate, strength[way].Menu);

        // challenges have teams of their own, which call at their doors
        static bool Calls(int way) => Array.TrueForAll(strength[way].Calls, RedDotCheck) && (strength[way].Menu != Menus.Menu_Party || GameManager.IsStage);
    }
}
