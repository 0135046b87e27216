using Scene;

/// <summary>The door of a side mode: who waits there, how far one is, what a win brings, and the tickets.</summary>
public sealed class BattlePanel : Sheet
{
    readonly Mode mode;
    readonly Vista scene;
    readonly Picture element;
    readonly Text level, stage, tickets, time;
    readonly Control rewards;
    readonly Round day;
    readonly White dayTime;
    readonly Button enter;
    readonly Button? raidSweep;
    int shown = -1;

    public BattlePanel(Area area, Mode mode, Action<Mode> start, Action<Mode> claim) : base(area, 32)
    {
        this.mode = mode;
        var room = Room;
        scene = Add(new Vista(room.CutTop(MathF.Max(room.H * .42f, room.H - 690), 74), Battle.PlaceOf(mode)));
        element = scene.Add(new Picture { Area = new(10, 10, 84, 84) });
        day = scene.Add(new Round(new(scene.Width - 102, 10, 92, 92), Deed.Yes, "Menu/Event") { Name = "Day", Tap = () => claim(mode) });
        day.Add(new Dot(day.Width - 10, 6) { Name = "Dot" });
        dayTime = day.Add(new White(new(-90, 88, 186, 40), "", 30, Side.Right));
        Add(new Ribbon(Word.GetBattleName(mode), area.W / 2, scene.Area.Bottom - 44, MathF.Min(area.W - 34, 760), 50));

        level = Add(new Text(room.CutTop(64, 0), "", 54, Side.Centre, loud: true));
        stage = Add(new Text(room.CutTop(46, 8), "", 36, Side.Centre, loud: true));
        var deeds = room.CutBottom(128, 20);
        if (mode == Mode.Boss && Data.IsBossDown)
        {
            string cost = $"<icon={Resource.GetItemIcon(Item.Name.Dia).Name}> {Tool.NumberToString(Battle.BossSweepCost(Battle.GetStep(mode)))}";
            Add(new Button(deeds.CutLeft(deeds.W * .42f, 16), Deed.No, cost, em: 44, above: Word.Label.Skip) { Name = "Sweep", Tap = () => claim(mode) });
        }
        if (mode == Mode.Assault && Battle.RaidSweep > 0)
            raidSweep = Add(new Button(deeds.CutLeft(deeds.W * .42f, 16), Deed.No, Word.Label.Skip, "Sign/fast", 44) { Name = "Sweep", Tap = () => claim(mode) });
        enter = Add(new Button(deeds, Deed.Yes, Word.Name.Entrance, em: 52) { Name = "Enter", Tap = () => start(mode) });
        var well = Add(new Well(room.CutBottom(84, 22), 0));
        var line = well.Inside.In(24, 6);
        well.Add(new Picture { Piece = "Menu/Key", Area = line.CutLeft(72, 14).Inner(72, 72) });
        time = well.Add(new Text(line, "", 34, Side.Right, Theme.Soft));
        tickets = well.Add(new Text(line, "", 44, loud: true));
        rewards = Add(new Control { Area = room.Inner(room.W, MathF.Min(room.H, 180)) });
    }

    public void Show()
    {
        int step = Math.Min(Battle.GetStep(mode), Battle.GetMaxStep(mode));
        if (step != shown) ShowStep(step);
        ShowStage(Battle.GetStandardStage(mode, step));
        day.Active = Battle.GetGameMenu(mode) == Battle.Menu.Money && Battle.GetStep(mode) > 0;
        day.Off(Word.Sentence.HalfDayRewardDis, !Battle.IsObtainableDayReward(mode));
        day.Find("Dot")!.Active = day.Enabled;
        enter.Refuse = null;
        enter.Enabled = true;
        enter.IsDot = RedDot.IsTime(RedDot.Type.Contents_Step) && Battle.IsStepReady(mode);
        if (Battle.GetNeedText(mode) is { } need) enter.Off(need);
        else if (Battle.GetStep(mode) > step) enter.Off(Word.Sentence.Popup_EndStep);
        ShowTickets();
        if (raidSweep == null) return;
        raidSweep.IsDot = Battle.IsSweepReady;
        raidSweep.Off(Word.Sentence.Popup_NoTicket, Battle.GetTicketCount(mode) < 1);
    }

    void ShowStep(int step)
    {
        shown = step;
        scene.Scene.Find("Foe")?.Destroy();
        string foe = Battle.GetFoe(mode, step);
        scene.Scene.Add(new Controller.SkeletonControllerUI(foe) { Name = "Foe", Area = scene.Inside.In(40, 34), Mirrored = true }).SetLoopAnimation("Idle", 1);
        element.Sprite = Resource.GetElementIcon(Battle.GetElement(mode, step));
        level.Text = Word.GetLevel(step);

        rewards.Clear();
        var items = Battle.GetRewardInfo(mode, step);
        float size = MathF.Min(rewards.Height, (rewards.Width - 20 * (items.Length - 1)) / Math.Max(1, items.Length)), x = (rewards.Width - (size + 20) * items.Length + 20) / 2;
        foreach (var item in items)
        {
            rewards.Add(new ItemUI(new(x, (rewards.Height - size) / 2, size, size), item) { IsDone = Battle.GetStep(mode) > step });
            x += size + 20;
        }
    }

    /// <summary>How hard the duels are, red when nobody of the player's has been that far. Of a door that is shut, what opens it.</summary>
    void ShowStage(int as_)
    {
        bool duels = Battle.Of(mode).Opens >= 0, open = Battle.OpenCheck(mode);
        stage.Active = duels || !open;
        stage.Ink = duels && as_ > Data.BestStageIndex + 1 ? Theme.Bad : Theme.Soft;
        stage.Text = open ? Word.GetSplitDis(Word.Sentence.AsHardAs, Game.StageManager.GetStageNameTitle(as_))
            : duels ? Word.GetLock(Battle.OpenCount(mode)) : $"<icon=Sign/+lock> {Battle.GetNeedText(mode)}";
    }

    void ShowTickets()
    {
        int count = Battle.GetTicketCount(mode), most = Battle.GetMaxTicket(mode, false);
        bool free = Battle.IsPassTicket(mode);
        tickets.Text = free ? Word.GetLabel(Word.Label.Free) : $"{count} / {most}";
        tickets.Ink = count < 1 && !free ? Theme.Bad : Theme.Ink;
        time.Text = free ? "" : count >= most ? Word.GetLabel(Word.Label.Contents_Full)
            : Battle.RemainTicketTime(mode) is { } left ? $"+1  {Word.GetTime(left)}" : Word.GetHourTime(Single.Manager.TimeManager.RemainNextDayTime());
        dayTime.Text = day.Enabled ? "" : Word.GetHourTime(Single.Manager.TimeManager.RemainNextHalfDayTime());
        enter.Text = Word.GetName(Battle.EnterWord(mode));
    }
}
