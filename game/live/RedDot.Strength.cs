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

    /// <summary>Said to whoever was beaten, or too slow: where, and the way out of it that is open now. Without one, only time helps.</summary>
    public static string GetFellAt(string place, bool isLate)
    {
        // challenges have teams of their own, which call at their doors
        int way = Array.FindIndex(strength, each => Array.TrueForAll(each.Calls, RedDotCheck) && (each.Menu != Menus.Menu_Party || GameManager.IsStage));
        return way < 0 ? Word.GetFellAt(place, isLate) : Word.GetFellAt(place, isLate, strength[way].Menu);
    }
}
