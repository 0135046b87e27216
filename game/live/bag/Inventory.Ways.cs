using Scene;

/// <summary>Where materials are used.</summary>
public partial class Inventory
{
    /// <summary>Nothing as long as the guide leads, or when there is nowhere to go.</summary>
    public static Action? Way(Item.Name item)
    {
        if (Tutorial.IsGuide || !Item.SpecialDictionary.TryGetValue(item, out var special)) return null;
        return special.guide switch
        {
            Item.GuideType.Bingo => () => Go(SceneName.Bingo),
            Item.GuideType.SummonDraw => () => Go(SceneName.RandomShop, () => RandomShop.randomMenu = RandomShop.Menu.Summon),
            Item.GuideType.CharmDraw => () => GoOpen(GameManager.Contents.Charm, SceneName.RandomShop, () => RandomShop.randomMenu = RandomShop.Menu.Charm),
            Item.GuideType.Dark => () => GoOpen(GameManager.Contents.DarkStone, SceneName.Growth, () => Growth.MainMenu = Growth.Menu.Dark),
            Item.GuideType.Destiny => () => GoOpen(GameManager.Contents.Destiny, SceneName.Growth, () => Growth.MainMenu = Growth.Menu.Destiny),
            Item.GuideType.Lab => () => GoOpen(GameManager.Contents.Lab, SceneName.Growth, () => Growth.MainMenu = Growth.Menu.Lab),
            _ => null,
        };
    }

    /// <summary>Some things come long before their tab opens.</summary>
    static void GoOpen(GameManager.Contents tab, SceneName screen, Action? then)
    {
        if (GameManager.OpenCheck(tab)) Go(screen, then);
        else Popup.Refuse(Word.GetOpenNeed(tab));
    }
}
