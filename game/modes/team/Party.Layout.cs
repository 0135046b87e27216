using static Single.Word.Label;

namespace Scene;

public partial class Party
{
    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Party, Button_CloseScene));
        var frame = on.Add(new Sheet(room.CutLeft(room.W * .396f, 30), Vista.Mat));
        LayScene(frame, frame.Room);
        LayDragons(on.Add(new Sheet(room.CutTop(MathF.Min(540, room.H * .45f), 28)) { Pin = default }));
        var left = room.CutLeft(room.W * .483f, 30);
        LayGear(on.Add(new Sheet(left)));
        LaySets(on.Add(new Sheet(room)));
        LayWorth(on.Add(new Sheet(left) { Name = "Worth" }));
    }

    /// <summary>Mage and leader, where they are going.</summary>
    void LayScene(Control on, Area area)
    {
        var yard = on.Add(new Vista(area, PlaceOf(nextGame), 8, 14, .6f));
        var leader = yard.Scene.Add(new Control { Area = new Area(area.W * .49f, area.H - 880, area.W * .48f, 560) });
        yard.Stand("Mage", Logic.GetCostumeInfo((Mage.Skin)Data.CostumeIndex).ID, 290, 2.2f, -area.W * .18f).SetIdleAnimation("Idle", 1);

        var top = on.Add(new Glass(area.In(30, 26).CutTop(110), pad: 0));
        var title = top.Room;
        // what beats what, as the help shows it
        var wins = top.Add(new Control { Area = title.CutLeft(250, 0) });
        var strong = wins.Add(new Picture { Area = new(16, 5, 100, 100) });
        wins.Add(new White(new(116, 20, 52, 70), "→", 46, Side.Centre));
        var weak = wins.Add(new Picture { Area = new(168, 19, 72, 72) });
        top.Add(new Round(title.CutRight(116, 0).Inner(78, 78), Deed.Plain, "Sign/help") { Name = "Help", Tap = Button_BattleInfo });
        var name = top.Add(new White(title, "", 54));

        Live(() =>
        {
            name.Text = GetGameTitle(nextGame, Step);
            var there = GameManager.GetGameElement(nextGame);
            var best = GetRecommendElement(there);
            wins.Active = best != Entity.ElementType.None;
            (strong.Sprite, weak.Sprite) = (Resource.GetElementIcon(best), Resource.GetElementIcon(there));
            ClearRig();
            if (Team.leaderIndex == Summon.Name.None) return;
            var dragon = Data.SummonDictionary[Team.leaderIndex];
            GetSummonRig(Team.leaderIndex, Summon.GetSkinName(Team.leaderIndex, dragon.level, dragon.limitBreak), leader).Stands = true;
        });
        if (IsStart) LayDeeds(on, area.In(50, 26).CutBottom(150)); else LayTeams(on, area.In(30, 26).CutBottom(120));
    }

    static string PlaceOf(Mode mode) => mode switch
    {
        <= Mode.Stage => global::Game.StageManager.Background(GameManager.GetChapterInfo(GameManager.GetChapterIndex(Data.StageIndex))),
        _ => Battle.PlaceOf(mode),
    };

    void LayDeeds(Control on, Area foot)
    {
        var auto = on.Add(new Knob(foot.X + 60, foot.Y + 66, 112, Deed.Plain, "Sign/up", Battle_Advance) { Name = "Auto", Tap = Button_Auto });
        var fast = on.Add(new Knob(foot.Right - 60, foot.Y + 66, 112, Deed.Plain, "Sign/fast", Battle_Fast) { Name = "Fast", Tap = Button_FastAuto });
        var enter = on.Add(new Button(foot.Inner(MathF.Min(620, foot.W - 280), 148), Deed.Yes, Word.Name.Entrance, em: 70) { Name = "Enter", Tap = Button_GoBattleScene });
        Live(() =>
        {
            enter.IsDot = !IsThin(Team) && (nextGame == Mode.Treasure || RedDot.IsTime(RedDot.Type.Contents_Step) && Battle.IsStepReady(nextGame));
            int now = Battle.GetAuto(nextGame);
            bool open = Battle.IsAutoOpen(nextGame);
            (auto.Active, auto.Deed) = (open && now < 2, now == 1 ? Deed.Yes : Deed.Plain);
            (fast.Active, fast.Deed) = (open && (now == 2 || now == 1 && Battle.IsFastAutoOpen(nextGame)), now == 2 ? Deed.Yes : Deed.Plain);
        });
    }

    /// <summary>The campaign fights on already: here one chooses which of its teams does.</summary>
    void LayTeams(Control on, Area area)
    {
        string team = Word.GetLabel(Menu_Party);
        on.Add(new Segments(area, [$"{team} 1", $"{team} 2", $"{team} 3"], tempStagePreset, Button_SelectTeam, 46) { Name = "Teams" });
    }
}
