using static Single.Word.Label;

namespace Scene;

public partial class Battle
{
    static readonly Dictionary<Menu, (string Icon, Words Name, RedDot.Type Dot)> menus = new()
    {
        [Menu.Money] = ("Item/Gold", Contents_Riches, RedDot.Type.Contents_Money),
        [Menu.Dungeon] = ("Icon/DungeonAtk", Contents_Trials, RedDot.Type.Contents_Dungeon),
        [Menu.Challenge] = ("Entity/Dark_Clown", Contents_Duels, RedDot.Type.Contents_Challenge),
        [Menu.Proof] = ("Entity/None_BoxGhost", Word.Name.Battle_Proof, RedDot.Type.Contents_Proof),
        [Menu.Assault] = ("Item/LightCrystal", Word.Name.Battle_Assault, RedDot.Type.Contents_Assault),
    };

    Control? hall;
    Tabs? tabs;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Contents, Button_CloseScene, Button_ElementInfoPopUp));
        var side = room.CutLeft(336, 0).In(0, 18);
        var all = on.Add(new Button(side.CutBottom(124, 24).In(9, 0), Deed.No, ClaimAll, em: 40) { Name = "ClaimAll", IsDot = true, Tap = Button_GetAllDayReward });
        tabs = on.Add(new Tabs(side, [.. menus.Values.Select(menu => new Tab(menu.Icon, menu.Name))], (int)battleMenu, Button_ChangeMenu, 132, 24) { Name = "Tabs" });
        Live(() =>
        {
            all.Active = Halls[battleMenu].Any(IsObtainableDayReward);
            foreach (var (menu, (_, _, dot)) in menus)
            {
                string? need = GetNeedText(menu); // a boss who falls below may open it while one looks on
                tabs.SetLocked((int)menu, need ?? "", need != null);
                tabs.SetDot((int)menu, menu != battleMenu && need == null && RedDot.RedDotCheck(dot));
            }
        });
        hall = on.Add(new Control { Name = "Hall", Area = room }, 0); // the chosen tab lies over its edge
        LayMenu();
    }

    void LayMenu() => Fill(hall!, () =>
    {
        var room = hall!.Inside;
        if (battleMenu == Menu.Proof) { LayProof(room); return; }
        if (battleMenu == Menu.Assault) LayRaid(room.CutLeft(room.W * .64f, 30));
        if (battleMenu == Menu.Dungeon) Gains(room.CutBottom(124, 26));
        // who duels stands in a larger door than the others
        var areas = battleMenu == Menu.Challenge ? [room.CutLeft(room.W * .41f, 26), .. room.Columns(2, 26)] : room.Columns(Halls[battleMenu].Length, 26);
        foreach (var (mode, area) in Halls[battleMenu].Zip(areas))
        {
            var door = hall.Add(new BattlePanel(area, mode, Button_StartBattle, mode switch { Mode.Boss => Button_BossSweep, Mode.Assault => Button_AssaultSweepPopup, _ => Button_GetDayReward }) { Name = $"{mode}" });
            Live(door.Show);
        }
    });

    /// <summary>What the trials have brought so far.</summary>
    void Gains(Area room)
    {
        Logic.StatName[] stats = [Logic.StatName.DungeonDamage, Logic.StatName.DungeonDef];
        foreach (var (stat, area) in stats.Zip(room.Columns(2, 26)))
        {
            var glass = hall!.Add(new Glass(area, pad: 32));
            var line = glass.Room;
            var value = glass.Add(new White(line.CutRight(280, 20), "", 60, Side.Right, Theme.Mint));
            glass.Add(new White(line, Word.GetStatName(stat), 44));
            Live(() => value.Text = $"+{Tool.NumberToString(stat == Logic.StatName.DungeonDamage ? Logic.playerMainStat.dungeonDamage : Logic.playerMainStat.dungeonDef)}%");
        }
    }

    /// <summary>To the tab, and from there to the door.</summary>
    public override void UpdateTutorial()
    {
        if (GetGameMenu(WantedMode) is not (>= 0 and var menu)) return;
        PointAt(menu != battleMenu ? tabs?.Front<Engine.Button>($"{(int)menu}") : hall?.Find($"{WantedMode}")?.Find("Enter") as Control);
    }
}
