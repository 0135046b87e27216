using Single;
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
        Seen();
    }

    void OpenUpgrade(Skin skin, int level)
    {
        int cost = Logic.costumeStatList[level].cost;
        var window = new Dialog(Upgrade, 1700, 820) { Name = "Upgrade" };
        var yes = window.Deeds(Upgrade, () => Button_GoUpgradeCostume(skin), icon: "Sign/up");
        yes.Off(Word.Sentence.Popup_NoItem, !Item.IsOrMore(Item.Name.BreakStone, cost));
        var price = window.Add(new CostPanel(window.Room.CutBottom(80, 20), 46, Side.Centre));
        price.SetItemIcon(Item.Name.BreakStone);
        price.CheckItemCostText(Item.Name.BreakStone, cost);
        window.Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f, Area = window.Room.Inner(64, 64) });
        foreach (var (half, next) in window.Room.Columns(2, 100).Zip([0, 1]))
        {
            var card = window.Add(new Card(half, next == 1 ? "card-chosen" : "card", 30));
            card.Add(new SkillInfoUI(card.Room)).SetCostumeInfo(skin, level + next);
        }
        AppearPopup(window);
    }

    /// <summary>The mage shows itself, and the new star lands.</summary>
    void Complete(Skin skin, int level)
    {
        var window = new Dialog(Word.GetCostumeName(skin), 1200, 1000) { Name = "Complete" };
        window.Add(new Rays(600, 480, 460));
        var stars = window.Add(new StarGrid(window.Room.CutBottom(110, 10), Logic.MaxCostumeUpgrade) { Count = level - 2 });
        var land = window.Add(new Vista(window.Room, "Stage_Nature_0", 14, 14, .6f));
        var mage = land.Stand("Mage", Logic.GetCostumeInfo(skin).ID, 60, 1.9f);
        mage.SetIdleAnimation("Idle2", 1);
        AppearPopup(window);
        window.After(.4, () => mage.SetAnimation("Skill6", 1));
        window.After(1.1, () =>
        {
            Sound.PlayUI(Sound.UI.UI_GradeUpSound);
            stars.Count = level - 1;
            if (stars.GetStar(level - 1) is { } star) { star.Scale = new(2.4f); star.ScaleTo(1, .25); }
        });
    }
}
