using static Single.Word.Label;

namespace Scene;

public partial class Mage
{
    void LayWardrobe(Control on, Area room)
    {
        const float gap = 26;
        on.Add(new Backdrop(Ground.Rose, "#ffc8e8"));
        on.Add(new Head(Menu_Costume, Button_CloseScene));
        var foot = room.CutBottom(150, 26);
        var menus = new Segments(foot.CutLeft(foot.W * .42f, 30).Inner(foot.W * .42f, 100), [Menu_Costume, Menu_Rank, Menu_Event], costumeMenu, Button_CostumeMenu, 38) { Name = "Menus" };
        on.Add(menus);
        Live(() => { for (int i = 0; i < 3; i++) menus.SetDot(i, i != costumeMenu && HasNew(i)); });
        Live(on.Add(new StatInfoPanel(foot, Logic.BuffStat.CostumeAtk, UpdateScene)).UpdatePanel);

        Skin[] skins = [.. Data.CostumeDataDic.Keys.Where(skin => Logic.GetCostumeInfo(skin).Menu == costumeMenu)];
        float wide = (room.W - 3 * gap) / 4;
        var scroll = on.Add(new Scroll { Name = "Costumes", Area = room, Across = true });
        scroll.Inner.Size = new(skins.Length * (wide + gap) - gap, room.H);
        foreach (var (skin, i) in skins.Select((skin, i) => (skin, i)))
        {
            var card = scroll.Inner.Add(new CostumeUI(new(i * (wide + gap), 0, wide, room.H)) { Name = $"{skin}" });
            card.SetCostume(skin);
            card.SetListener(() => Button_WearingCostume(skin));
            card.SetUpgradeListener(() => Button_UpgradeCostume(skin));
            Live(() => card.UpdateCostume(costumeIndex));
        }
        scroll.Offset = Math.Max(0, Array.FindIndex(skins, CanRaise)) * (wide + gap); // whoever calls is seen
        Live(Seen);
    }

    void OpenUpgrade(Skin skin, int level) => AppearPopup(new NextLevel(() => Button_GoUpgradeCostume(skin), (info, next) => info.SetCostumeInfo(skin, level + next))
        .For(Item.Name.BreakStone, Logic.costumeStatList[level].cost));

    /// <summary>The mage shows itself, and the new star lands.</summary>
    void Complete(Skin skin, int level) => Completion.Show(this, Word.GetCostumeName(skin),
        new("Mage", Logic.GetCostumeInfo(skin).ID, 2.6f, "Idle", "Idle2", "Skill6"), new(level - 2, level - 1, Logic.MaxCostumeUpgrade));
}
