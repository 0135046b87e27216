namespace Single;

public partial class SaveMode
{
    /// <summary>The slots, in the order in which they are seen.</summary>
    static readonly Reward[] order =
    [
        Reward.Exp, Reward.Gold, Reward.Stone, Reward.StageEquipTicket,
        Reward.BingoToken, Reward.HighEquipTicket, Reward.TreasureMap, Reward.CharmToken,
    ];

    readonly Control panel;
    readonly Controller.SkeletonControllerUI rig;
    readonly White stageText, timeText, killText;
    readonly Dictionary<Reward, ItemUI> rewardList = [];
    readonly Fill shade;
    /// <summary>How long one still has to hold.</summary>
    readonly Bar holdBar;

    public override bool Shown => panel.Active && base.Shown;

    public SaveMode()
    {
        (Name, Depth, Solid) = ("SaveMode", 1100, true);
        panel = baseArea.Add(new Control { Name = "Panel", Size = Design, Pin = Pin.All, Active = false });
        panel.Add(new Fill { Size = Design, Pin = Pin.All, Ink = "#1c1a58", Below = "#100d36" });
        panel.Add(new Pattern { File = "Place/Menu-pattern.webp", Size = Design, Pin = Pin.All, Tint = Ink.White.Fade(.35f) });
        panel.Add(new Glow(Design.X * .26f, Design.Y * .1f, Design.X * .6f, "#5a6ad8", .47f));
        var middle = panel.Add(new Control { Size = Design, Pin = Pin.Middle });
        middle.Add(new Twinkles(new(30, 60, 1450, 620), 44));
        rig = middle.Add(new Controller.SkeletonControllerUI("PowerSave") { Area = new(110, 210, 1330, 940) });

        var room = new Area(1540, 130, 1300, 1180);
        stageText = middle.Add(new White(room.CutTop(80, 24), "", 62, Side.Centre));
        timeText = middle.Add(new White(room.CutTop(140, 14), "", 130, Side.Centre, Theme.Bright));
        killText = middle.Add(new White(room.CutTop(56, 36), "", 42, Side.Centre, Theme.Faint));
        holdBar = middle.Add(new Bar(room.CutBottom(30, 12).Inner(560, 30), "violet") { Alpha = 0 });
        middle.Add(new White(room.CutBottom(60, 30), Word.Label.SaveMode_Wake, 46, Side.Centre, Theme.Faint));
        var night = middle.Add(new Glass(room, "night", 40));
        foreach (var (cell, reward) in night.Room.Grid(4, 2, 26, 26).Zip(order))
            rewardList[reward] = night.Add(new ItemUI(cell, GetRewardInfo(reward)) { Solid = false });
        shade = overArea.Add(new Fill { Size = Design, Pin = Pin.All, Ink = Ink.Black, Alpha = Darkest });
    }

    public static Popup.ItemInfo GetRewardInfo(Reward kind) => Gift.Of(kind, 0).Show();

    void UpdateUI()
    {
        drawTime = 0;
        stageText.Text = Game.StageManager.GetStageNameTitle(Data.StageIndex);
        killText.Text = Word.GetKillCount(saveKill);
        foreach (var (kind, slot) in rewardList) slot.SetInfo(Gift.Of(kind, saveReward.GetValueOrDefault(kind)).Show());
        rewardList[Reward.CharmToken].Active = GameManager.OpenCheck(GameManager.Contents.Charm);
    }
}
