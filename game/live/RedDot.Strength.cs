using static RedDot.Type;
using Menus = Single.Word.Label;

public partial class RedDot
{
    /// <summary>The menus that make the mage stronger. What lies there unused helps most in the first ones.</summary>
    static readonly (Type Dot, Menus Menu)[] strength =
    [
        (Growth, Menus.Menu_Growth), (Equipment, Menus.Menu_Equip), (Type.Skill, Menus.Menu_Skill), (Type.Summon, Menus.Menu_Dragons),
        (Mage, Menus.Menu_Mage), (RandomShop, Menus.Menu_RandomShop),
    ];

    /// <summary>Said to whoever was beaten, or too slow: where, and the way out of it that is open now. Without one, only time helps.</summary>
    public static string GetFellAt(string place, bool isLate)
    {
        int way = Array.FindIndex(strength, menu => RedDotCheck(menu.Dot));
        return way < 0 ? Word.GetFellAt(place, isLate) : Word.GetFellAt(place, isLate, strength[way].Menu);
    }
}
