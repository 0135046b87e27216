namespace Single.Manager;

/// <summary>The numbers of a fight. Nothing to show them: nothing happens.</summary>
public partial class FontManager
{
    public static void SetFont(BattleFont.Name kind, double amount, Entity entity, bool isElement) { }
}
