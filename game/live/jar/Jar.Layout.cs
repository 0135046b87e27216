using Controller;
using Scene;
using static Single.Word.Label;

namespace Single;

public partial class Jar
{
    Control? content;
    SkeletonControllerUI? figure;
    readonly List<(Mission.Name Mission, MissionInfoUI Row)> rows = [];

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Jar, Button_CloseScene));
        content = on.Add(new Control { Name = "Content", Area = room });
        LayJar();
    }

    void LayJar() => Fill(content!, () =>
    {
        var room = content!.Inside;
        var frame = content.Add(new Sheet(room.CutLeft(room.W * .39f, 30), 22));
        var land = frame.Add(new Vista(frame.Room, "Stage_Nature_1", 14, 14, .6f));
        land.Scene.Add(new Glow(land.Width / 2, land.Height * .55f, 560, "#fff0a8", .6f));
        figure = land.Stand("Jar", Data.JarFree ? "Skin" : "Skin1", land.Height * .26f, land.Height / 560);
        rows.Clear();
        if (IsRunning) LayRunning(frame, room); else LayStart(content.Add(new Sheet(room, 60)));
    });

    /// <summary>Before the first stage: all that a jar holds, and what it costs to open one.</summary>
    void LayStart(Sheet on)
    {
        var room = on.Room;
        on.Add(new Lines(room.CutTop(150, 20), Data.JarFree ? Word.Sentence.AdMissionStart : Word.Sentence.JarResetDis, 66, Side.Centre, loud: true, middle: true));
        if (!Data.JarFree) on.Add(new Lines(room.CutTop(130, 34), Word.Sentence.Product_JarReset, 40, Side.Centre, Theme.Soft));
        var start = on.Add(new Button(room.CutBottom(160, 24).Inner(760, 160), Deed.Yes, Jar_Open, "Menu/Jar", 60) { Name = "Start", Tap = Button_JarStart });
        if (!Data.JarFree)
        {
            var cost = on.Add(new CostPanel(room.CutBottom(80, 24), 48, Side.Centre));
            cost.SetItemIcon(Item.Name.JarReset);
            Live(() => cost.CheckItemCostText(Item.Name.JarReset, 1));
        }
        Live(() => start.IsDot = Data.JarFree || Item.IsOrMore(Item.Name.JarReset, 1));
        var well = on.Add(new Well(room, 60));
        var kinds = Enum.GetValues<Reward>();
        foreach (var (kind, place) in kinds.Zip(well.Room.Inner(well.Room.W, MathF.Min(well.Room.H, 380)).Squares(kinds.Length, 60)))
            well.Add(new ItemUI(place, Gift.Of(kind, Total(kind)).Show()));
    }

    void LayRunning(Sheet frame, Area room)
    {
        frame.Add(new Ribbon(Word.GetJarMissionTitle(Data.JarIndex), frame.Width / 2, -20, 620, 58));
        var claim = frame.Add(new Button(new(frame.Width * .2f, frame.Height - 190, frame.Width * .6f, 140), Deed.Yes, Claim, "Menu/Event", 52) { Name = "Claim", Tap = Button_GetReward });
        var sheet = content!.Add(new Sheet(room, 48));
        var inside = sheet.Room;
        if (Data.JarIndex + 1 < Stages.Count) LayNext(sheet.Add(new Well(inside.CutBottom(MathF.Min(250, inside.H * .22f), 30), 26)));

        var prize = sheet.Add(new Card(inside.CutTop(MathF.Min(230, inside.H * .24f), 28), "card-ready", 26));
        var line = prize.Room;
        prize.Add(new ItemUI(line.CutLeft(line.H, 32), StageGift.Show()));
        prize.Add(new Caption(line.CutTop(line.H * .55f, 0), Word.GetMissionTitle(Mission.Name.AllClear, MissionList.Count), 48, Side.Left));
        Bar[] lamps = [.. line.Columns(MissionList.Count, 14).Select(place => prize.Add(new Bar(place.Inner(place.W, 36), "gold", paper: true)))];
        foreach (var ((mission, i), place) in MissionList.Select((mission, i) => (mission, i)).Zip(inside.Rows(MissionList.Count, 18)))
            rows.Add((mission, sheet.Add(new MissionInfoUI(place.Inner(place.W, MathF.Min(place.H, 190)),
                new(mission, Stage.missionCount[i], Mission.Reward.Dia, GetMissionDiaCount(Data.JarFree)), () => GetMissionReward(mission)))));
        Live(() =>
        {
            foreach (var (mission, row) in rows) row.Show(Data.jarMissionDic[mission]);
            for (int i = 0; i < lamps.Length; i++) lamps[i].ShareTo(i < ClearCount ? 1 : 0);
            claim.Off(Word.GetMissionTitle(Mission.Name.AllClear, MissionList.Count), !IsJarClear);
            claim.IsDot = IsJarClear;
            figure!.SetLoopAnimation(IsJarClear ? "Idle4" : ClearCount > 0 ? "Idle1" : "Idle", 1);
        });
    }

    static void LayNext(Well on)
    {
        var room = on.Room;
        on.Add(new Caption(room.CutLeft(260, 20), Jar_Next, 40, Side.Left, Theme.Soft));
        foreach (var (stage, place) in Stages.Skip(Data.JarIndex + 1).Zip(room.Squares(5, 26))) on.Add(new ItemUI(place, Gift.Of(stage.reward, stage.rewardCount).Show()));
    }
}
