using Skin = Scene.Mage.Skin;
using SkinStat = Scene.Mage.SkinStat;

/// <summary>A costume on its mage, what it is worth, and what can be done with it now.</summary>
public class CostumeUI : Sheet
{
    static readonly string[] places = ["Stage_Nature_0", "Stage_Nature_1", "Stage_Water_0", "Stage_Fire_1", "Stage_Water_1", "ContentsRuins"];

    readonly Caption titleText;
    readonly Gain statText, addStatText;
    readonly Lines routeText;
    readonly Button wearButton, subWearButton, subUpgradeButton, buyButton;
    readonly StarGrid starLevel;
    readonly Area scene;
    readonly Control vista, veil, band, lockMark;

    public Skin costume { get; private set; }

    public CostumeUI(Area area) : base(area, 32)
    {
        var room = Room;
        scene = room.CutTop(room.H * .58f, 22);
        vista = Add(new Control());
        veil = Add(new Fill { Area = scene.In(5), Ink = new(0x2a, 0x1a, 0x52, 66) });
        band = Add(new Tag(Word.Name.InEquip, scene.Right - 14, scene.Y + 40, 36, true, Side.Right));
        lockMark = Add(new Picture { Piece = "Sign/lock", Area = new Area(scene.Right - 56, scene.Y + 56, 0, 0).Inner(74, 74) });

        titleText = Add(new Caption(room.CutTop(60, 6), "", 48));
        starLevel = Add(new StarGrid(room.CutTop(54, 14)));
        var deed = room.CutBottom(112, 14);
        var card = Add(new Card(room, pad: 12));
        var rows = card.Inside.In(30, 8).Rows(2, 0);
        statText = card.Add(new Gain(rows[0], em: 34));
        addStatText = card.Add(new Gain(rows[1], em: 34));

        wearButton = Add(new Button(deed, Deed.No, Word.Label.Wear, em: 42) { Name = "Wear" });
        var two = deed;
        subWearButton = Add(new Button(two.CutLeft(two.W * .46f, 14), Deed.No, Word.Label.Wear, em: 42) { Name = "SubWear" });
        subUpgradeButton = Add(new Button(two, Deed.Yes, "", "Item/BreakStone", 46) { Name = "Upgrade" });
        buyButton = Add(new Button(deed, Deed.Yes, Word.Name.Buy, em: 48) { Name = "Buy" });
        routeText = Add(new Lines(deed, "", 30, Side.Centre, Theme.Soft, middle: true));
    }

    public void SetCostume(Skin skin)
    {
        costume = skin;
        titleText.Text = Word.GetCostumeName(skin);
        vista.Clear();
        var land = vista.Add(new Vista(scene, places[(int)skin % places.Length], 4 + 3 * (int)skin));
        land.Stand("Mage", Logic.GetCostumeInfo(skin).ID, 46, scene.H / 290, -20);
    }

    /// <summary>`index` is what the mage wears now.</summary>
    public void UpdateCostume(Skin index)
    {
        var info = Logic.GetCostumeInfo(costume);
        int level = Data.CostumeDataDic[costume].Level;
        bool owned = level >= 0, worn = index == costume, grows = owned && info.SkinStat != SkinStat.None, full = level >= Logic.MaxCostumeUpgrade;
        band.Active = worn;
        starLevel.Count = grows ? level - 1 : -1;
        starLevel.Active = info.SkinStat != SkinStat.None;
        Write(statText, info.HaveStat is [var first, ..] ? first : null);
        Write(addStatText, grows && level >= 1 ? Logic.costumeStatList[level - 1].stats[info.SkinStat] : null);
        statText.Value.Ink = owned ? Theme.Ink : Theme.Soft; // not his yet
        // one alone stands in the middle
        statText.Shift = addStatText.Active ? default : new(0, statText.Height / 2);
        addStatText.Shift = statText.Active ? default : new(0, -statText.Height / 2);

        (wearButton.Active, subWearButton.Active, subUpgradeButton.Active) = (owned && !grows, grows, grows);
        wearButton.Off(Word.Name.InEquip, worn);
        subWearButton.Off(Word.Name.InEquip, worn);
        subUpgradeButton.Off(Word.Sentence.Popup_NoFurther, full);
        subUpgradeButton.IsDot = Scene.Mage.CanRaise(costume);
        subUpgradeButton.Deed = subUpgradeButton.IsDot ? Deed.Yes : Deed.No;
        subUpgradeButton.Text = full ? Word.GetLabel(Word.Label.Max) : $"<icon=Item/BreakStone>{(grows ? Logic.costumeStatList[level].cost : 0)}";

        bool waits = !owned && Scene.Mage.IsCostumeWaiting(costume);
        buyButton.Active = !owned && (waits || Scene.Mage.IsBuyAbleCostume(costume));
        veil.Active = lockMark.Active = !owned && !buyButton.Active; // wares are shown in the light
        buyButton.Deed = waits || !Store.IsOpen ? Deed.No : Deed.Yes; // only money is yellow
        buyButton.Text = waits ? Word.GetLabel(Word.Label.Claim) : Store.IsOpen ? Word.GetName(Word.Name.Buy)
            : Word.GetShopItemName(Scene.Shop.ShopItem.SecretCostume); // for coins there is only a surprise
        routeText.Text = owned || buyButton.Active ? "" : Scene.Mage.GetCostumeRouteDis(info.Route) ?? "";
    }

    static void Write(Gain row, Logic.StatInfo? stat)
    {
        row.Active = stat != null;
        if (stat == null) return;
        row.NameLabel.Text = Word.GetStatName(stat.stat);
        row.Set(Word.GetStatValue(stat));
    }

    public void SetListener(Action action) => wearButton.Tap = subWearButton.Tap = buyButton.Tap = action;
    public void SetUpgradeListener(Action action) => subUpgradeButton.Tap = action;
}
