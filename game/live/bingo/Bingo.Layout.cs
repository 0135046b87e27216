using static Single.Word.Label;

namespace Scene;

public partial class Bingo
{
    readonly List<(Card Card, Picture Ball, Text Number)> cells = [];
    /// <summary>While balls roll: what has been seen so far.</summary>
    bool[]? shown;
    Control? ball;
    Text? ballNumber;
    White? verdict;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Bingo, Button_CloseScene));
        var sheet = on.Add(new Sheet(room.CutLeft(room.W * .52f, 30), 44));
        LayCard(sheet, sheet.Room);

        var stage = on.Add(new Glass(room.CutTop(MathF.Min(660, room.H * .52f), 30), "night"));
        var view = stage.Add(new Control { Size = stage.Size, Clips = true });
        view.Add(new Rays(stage.Width / 2, stage.Height / 2 - 20, 760, "#ffe0a0", .35f));
        view.Add(new Twinkles(view.Inside.In(60), 30));
        float size = MathF.Min(430, stage.Height * .66f);
        ball = stage.Add(new Picture { Piece = "round-warn", Area = stage.Inside.Inner(size, size).Moved(0, -36) });
        ball.Add(new Picture { Piece = "glow", Area = ball.Inside.Inner(size * .8f, size * .8f).Moved(0, -8) });
        ballNumber = ball.Add(new Text(ball.Inside.Moved(0, -size * .02f), ballNumber?.Text ?? "?", size * .42f, Side.Centre, loud: true));
        verdict = stage.Add(new White(new(0, stage.Height - 110, stage.Width, 80), verdict is { Text: not "" } ? Bingo_Hit : "", 62, Side.Centre, Theme.Bright));

        var deeds = on.Add(new Sheet(room, 40));
        LayDeeds(deeds, deeds.Room);
    }

    void LayCard(Control on, Area card)
    {
        var prizes = card.CutRight(176, 60);
        var below = card.CutBottom(176, 30);
        prizes.CutBottom(176, 30);
        cells.Clear();
        foreach (var cell in card.Grid(Rows, Rows, 18, 18))
        {
            var paper = on.Add(new Card(cell, pad: 0) { Name = $"Cell{cells.Count}" });
            float size = MathF.Min(168, cell.H * .86f);
            cells.Add((paper, paper.Add(new Picture { Piece = "round-warn", Area = paper.Inside.Inner(size, size) }), paper.Add(new Text(paper.Inside.Moved(0, -4), "", 84, Side.Centre, loud: true))));
        }
        Live(ShowCard);
        foreach (var (line, place) in prizes.Rows(Rows, 18).Concat(below.Columns(Rows, 18)).Index())
        {
            if (line < Rows) on.Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f, Area = new Area(place.X - 30, place.MidY, 0, 0).Inner(46, 46) });
            var prize = on.Add(new ItemUI(place, Gift.Of(Logic.bingoRewardInfo[line].reward, Logic.bingoRewardInfo[line].count).Show()) { Name = $"Line{line}" });
            Live(() =>
            {
                bool open = IsOpen(line);
                (prize.IsDone, prize.IsDot, prize.IsSelect) = (Data.bingoInfoList[line], open, open);
                prize.Tap = open ? Button_ClearBingo : null;
            });
        }
    }

    void ShowCard()
    {
        if (Data.bingoNumberList.Count < MaxNumberCount) ResetNumber(); // his first card, also when he has just begun anew
        for (int i = 0; i < cells.Count; i++)
        {
            var (card, disc, number) = cells[i];
            bool hit = (shown ?? [.. Marked])[i];
            (card.Piece, disc.Active) = (hit ? "card-ready" : "card", hit);
            (number.Text, number.Ink) = ($"{Data.bingoNumberList[i] + 1}", hit ? Theme.White : "#b89ab0");
            (number.Rim, number.RimSize) = hit ? (Theme.WarmRim, .17f) : (default, 0);
        }
    }

    void LayDeeds(Control on, Area room)
    {
        var deeds = room.CutBottom(130, 22);
        var reset = on.Add(new Button(deeds.Inner(deeds.W * .7f, deeds.H), Deed.Yes, Bingo_New, "Sign/refresh", 50) { Name = "Reset", Tap = Button_ResetBingo, IsDot = true });
        var many = on.Add(new Round(deeds.CutLeft(116, 24), Deed.Plain, "Sign/pen") { Name = "HowMany", Tap = OpenCount });
        var one = on.Add(new Button(deeds.CutLeft(deeds.W * .36f, 24), Deed.No, "1", "Item/BingoToken", 50) { Name = "One", Tap = () => GoBingo(1) });
        var all = on.Add(new Button(deeds, Deed.Yes, "", em: 56) { Name = "Many", Tap = () => GoBingo(Affordable) });
        Live(() =>
        {
            bool full = IsBingoFull;
            many.Active = one.Active = all.Active = !full;
            reset.Active = full && !Data.bingoInfoList.Contains(false);
            one.Off(Word.GetLack(Item.Name.BingoToken), Affordable < 1);
            all.Off(Word.GetLack(Item.Name.BingoToken), Affordable < 2);
            all.IsDot = HasPlenty;
            all.Text = $"<icon=Item/BingoToken>{(Affordable < 2 ? Data.BingoMaxCount : Affordable)}";
        });
        Live(on.Add(new StatInfoPanel(room.CutTop(MathF.Min(150, room.H * .55f), 16), Logic.BuffStat.Bingo, UpdateScene)).UpdatePanel);
        var tip = on.Add(new Lines(room, Word.Sentence.StatInfo_BingoDamage, 38, Side.Centre, Theme.Soft, middle: true));
        var jar = on.Add(new Control { Area = room });
        jar.Add(new Picture { Piece = "Menu/Jar", Area = new(0, room.H / 2 - 40, 80, 80) });
        var title = jar.Add(new Caption(new(100, 0, room.W - 330, room.H), "", 38, Side.Left, Theme.Soft));
        var count = jar.Add(new Text(jar.Inside, "", 40, Side.Right, loud: true));
        Live(() =>
        {
            jar.Active = Jar.IsRunning && Data.jarMissionDic[Mission.Name.Bingo].clearCount < 1;
            tip.Active = !jar.Active;
            if (!jar.Active) return;
            int goal = Jar.GetTutorialMissionGoal(Mission.Name.Bingo);
            (title.Text, count.Text) = (Word.GetMissionTitle(Mission.Name.Bingo, goal), $"{Math.Min(goal, Jar.GetTutorialMissionCount(Mission.Name.Bingo))} / {goal}");
        });
    }

    void OpenCount()
    {
        Click();
        int chosen = Data.BingoMaxCount;
        var window = new Dialog(Shop_HowMany, 1300, 640) { Name = "Count" };
        window.Deeds(Word.Name.Confirm, () => { Click(); Data.BingoMaxCount = chosen; ClosePopup(); UpdateScene(); });
        var count = window.Add(new Text(window.Room.CutTop(130, 20), $"{chosen}", 110, Side.Centre, Theme.Price, loud: true));
        window.Add(new Amount(window.Room.Inner(window.Room.W, 100), 2, MaxBingoCount, chosen, many => count.Text = $"{chosen = (int)many}", tells: true) { Name = "Amount" });
        AppearPopup(window);
    }

    // ---- the ball
    void Spin()
    {
        (ballNumber!.Text, verdict!.Text) = ("?", "");
        ball!.Turn = 0;
        ball.Move(Change.Turn, new(-2160), 1, Ease.Even);
    }

    void ShowBall(int number, bool hit)
    {
        ball!.Turn = 0;
        ballNumber!.Text = $"{number + 1}";
        verdict!.Text = hit ? Word.GetLabel(Bingo_Hit) : "";
        if (hit) ball.Punch(.12f, .1);
    }

    void Mark(int cell)
    {
        ShowCard();
        cells[cell].Ball.Scale = new Vector2(1.5f);
        cells[cell].Ball.ScaleTo(1, .15);
    }
}
