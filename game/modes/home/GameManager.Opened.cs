/// <summary>What has just opened is told once.</summary>
public abstract partial class GameManager
{
    static readonly Dictionary<Contents, string> pictures = new()
    {
        [Contents.Craft] = "Menu/Equip", [Contents.Boss] = "Entity/Dark_Clown", [Contents.Collection] = "Menu/Collection",
        [Contents.DarkStone] = "Menu/DarkStone", [Contents.Proof] = "Menu/Contents", [Contents.Destiny] = "Menu/Destiny",
        [Contents.SummonLimit] = "Menu/StarBreak", [Contents.Lab] = "Item/LightCrystal", [Contents.Charm] = "Menu/Charm",
    };

    /// <summary>Tells of the first thing that has just opened.</summary>
    public static void FirstOpenCheck(OpenType type)
    {
        foreach (var (contents, open) in Logic.contentsOpenInfo)
        {
            if (open.type != type || !IsFirstOpen(type, open.count)) continue;
            Tell(contents);
            return;
        }
        if (type == OpenType.Stage && IsFirstOpen(type, Scene.Collection.OpenStage)) Tell(Contents.Collection, $" {Scene.Collection.FirstLate} – {Scene.Collection.Names[^1]}");
    }

    /// <summary>`part`: so much more of it.</summary>
    static void Tell(Contents contents, string part = "")
    {
        if (Word.ContentsOpenTitle(contents) is not { } title) return;
        Sound.PlayUI(Sound.UI.UI_NewInformation);
        Popup.UnLockPopUp(title + part, pictures.GetValueOrDefault(contents, ""), Word.ContentsOpenDis(contents), Way(contents));
    }

    /// <summary>To where one begins with it. Gear is crafted where it opens.</summary>
    static Action? Way(Contents contents) => contents switch
    {
        Contents.Craft => null,
        Contents.Collection => () => Doors.Go(SceneName.Collection),
        Contents.SummonLimit => () => Doors.Go(SceneName.SummonInfo),
        Contents.Charm => () => Doors.Go(SceneName.RandomShop, then: () => Scene.RandomShop.randomMenu = Scene.RandomShop.Menu.Charm),
        _ => () => Scene.Battle.Visit(Scene.Battle.OpenedBy(contents)),
    };
}
