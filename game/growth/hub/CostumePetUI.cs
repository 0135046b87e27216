/// <summary>A pet's costume: how it looks on who follows, what it is worth, and what can be done with it now.</summary>
public class CostumePetUI : Card
{
    readonly BossPet.Skin costume;
    readonly BossPet.SkinInfo info;
    readonly Controller.SkeletonControllerUI body;
    readonly StarGrid stars;
    readonly Text stat;
    readonly Button wear, smallWear, upgrade, buy;
    readonly Lines route;

    public Action? Wear { set => wear.Tap = smallWear.Tap = buy.Tap = value; }
    public Action? Upgrade { set => upgrade.Tap = value; }

    public CostumePetUI(Area area, BossPet.Skin skin, BossPet.Name pet) : base(area, pad: 22)
    {
        (costume, info) = (skin, Logic.bossPetSkinInfo[skin]);
        var room = Room;
        var deed = room.CutBottom(92, 14);
        stat = Add(new Text(room.CutBottom(40, 6), "", 30, Side.Centre, Theme.Soft));
        Add(new Caption(room.CutBottom(54, 4), Word.GetPetSkinName(skin), 42));
        stars = Add(new StarGrid(room.CutBottom(40, 12), Logic.MaxCostumeUpgrade));
        body = Add(new Controller.SkeletonControllerUI(BossPet.GetSkinKey(skin, pet)) { Area = room });
        body.SetLoopAnimation("Idle", 1);

        wear = Add(new Button(deed, Deed.No, Word.Label.Wear, em: 38) { Name = "Wear" });
        buy = Add(new Button(deed, Deed.No, $"<icon=Item/Coin>{Tool.NumberToString(info.BuyCost)}", em: 40) { Name = "Buy" });
        route = Add(new Lines(deed, Scene.Mage.GetCostumeRouteDis(info.Route) ?? "", 28, Side.Centre, Theme.Soft, middle: true));
        smallWear = Add(new Button(deed.CutLeft(deed.W * .54f, 12), Deed.No, Word.Label.Wear, em: 38) { Name = "SmallWear" });
        upgrade = Add(new Button(deed, Deed.Plain, "", em: 36) { Name = "Raise" });
    }

    /// <summary>`worn` is what the pet wears now.</summary>
    public void UpdateCostume(BossPet.Skin worn)
    {
        int level = Data.BossPetSkinDataDic[costume].Level;
        bool owned = costume == BossPet.Skin.None || level >= 0, on = worn == costume, grows = owned && info.SkinStat != Scene.Mage.SkinStat.None;
        Piece = on ? "card-chosen" : "card";
        body.Actor.Tint = owned || info.BuyAble ? Ink.White : Theme.Dark;
        (stars.Active, stars.Count) = (grows, level - 1);
        Logic.StatInfo[] worth = grows && level > 0 ? [.. info.HaveStat, Logic.costumeStatList[level - 1].stats[info.SkinStat]] : info.HaveStat;
        stat.Text = string.Join("  ", worth.Select(one => $"{Word.GetStatName(one.stat)} {Word.GetColorString(Word.GetStatValue(one), owned ? Theme.Good : Theme.Soft)}"));

        (wear.Active, smallWear.Active, upgrade.Active) = (owned && !grows, grows, grows);
        foreach (var button in new[] { wear, smallWear })
        {
            button.Text = on ? Word.GetName(Word.Name.InEquip) : Word.GetLabel(Word.Label.Wear);
            button.Off(Word.Name.InEquip, on);
        }
        bool full = level >= Logic.MaxCostumeUpgrade;
        upgrade.Text = full ? Word.GetLabel(Word.Label.Max) : $"<icon=Item/BreakStone>{(grows ? Logic.costumeStatList[level].cost : 0)}";
        upgrade.Off(Word.Sentence.Popup_NoFurther, full);
        buy.Active = !owned && info.BuyAble;
        buy.Off(Word.GetLack(Item.Name.Coin), !Item.IsOrMore(Item.Name.Coin, info.BuyCost));
        route.Active = !owned && !info.BuyAble;
    }
}
