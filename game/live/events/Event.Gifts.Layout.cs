using Controller;
using Scene;
using static Single.Data;
using static Single.Word.Label;

namespace Single;

/// <summary>Pages that give for time, visits and loyalty.</summary>
public partial class Event
{
    SkeletonControllerUI? mage, target;

    void LayThanks(Area room)
    {
        var step = Logic.eventThanksStepInfo[EventThanksStep];
        var last = page!.Add(new Card(room.CutRight(room.W * .26f, 40), "card-ready", 34));
        var head = room.CutTop(70, 20);
        var today = page.Add(new Text(head, "", 44, loud: true));
        Live(() => today.Text = Word.GetDayRewardCount(EventThanksDayCount, step.dayCount));
        page.Add(new Text(head, $"{Word.GetLabel(Event_LuckyRound)} {EventThanksStep + 1} / {Logic.MaxEventThanksStep}", 40, Side.Right, Theme.Soft));
        foreach (var (i, cell) in room.Grid((Logic.MaxEventThanksIndex + 1) / 2, 2, 20, 24).Take(Logic.MaxEventThanksIndex).Index())
        {
            var card = page.Add(new Card(cell, pad: 22));
            var inside = card.Room;
            var deed = inside.CutBottom(104, 18);
            card.Add(new ItemUI(inside.Squares(1, 0)[0], GetItemInfo(Logic.eventThanksInfo[i])));
            var bolt = card.Add(new Picture { Piece = "Sign/+lock", Alpha = .4f, Area = deed.Inner(60, 60) });
            Follow(card, deed, () => i < EventThanksIndex ? Present.Taken : i == EventThanksIndex && IsThanksReady ? Present.Ready : Present.Waits, Button_GetThanksReward, bolt);
        }
        var prize = last.Room;
        last.Add(new Rays(last.Width / 2, last.Height / 2 - 60, 420, "#ffc86a", .5f));
        last.Add(new Caption(prize.CutTop(120, 20), Event_LuckyEnd, 46));
        var claim = last.Add(new Button(prize.CutBottom(130, 30), Deed.Yes, Claim, em: 50) { Name = "Round", Tap = Button_GetThanksStepReward });
        Live(() => { claim.IsDot = IsThanksRound; claim.Off(Event_LuckyEnd, !IsThanksRound); });
        last.Add(new ItemUI(prize.Inner(400, 400).Squares(1, 0)[0], GetItemInfo(step.reward)));
    }

    void LayLucky(Area room)
    {
        var view = page!.Add(new Vista(room.CutTop(room.H * .23f, 40), "Stage_Water_2", 300, 16, .45f));
        view.Stand("Mage", null, 26, view.Height / 310, 190 - view.Width / 2);
        view.Stand("Summon/Water_Axolotl", null, 22, view.Height / 300, 420 - view.Width / 2).Mirrored = true;
        var time = view.Add(new White(new(0, view.Height * .16f, view.Width - 60, view.Height * .46f), "", 104, Side.Right, Theme.Bright));
        view.Add(new White(new(0, view.Height * .64f, view.Width - 60, 56), Event_LuckyTime, 44, Side.Right));
        Live(() => time.Text = Word.GetColorHourTime(LuckyTime));

        var ladder = ladders[Menu.Lucky];
        int count = ladder.Length();
        if (ladder.Paid() >= count) { LayLuckyAgain(room); return; }
        var cells = room.Columns(count, 14);
        var bar = page.Add(new Bar(new(room.X + cells[0].W / 2, room.Y + 60, room.W - cells[0].W, 32), "gold", paper: true));
        Live(() => bar.Share = Math.Max(0, Enumerable.Range(0, count).Count(ladder.IsReached) - 1f) / (count - 1));
        foreach (var (i, column) in cells.Index())
        {
            var cell = column;
            var mark = page.Add(new Picture { Area = new Area(cell.MidX, room.Y + 76, 0, 0).Inner(92, 92) });
            var sign = page.Add(new Picture { Area = new Area(cell.MidX, room.Y + 73, 0, 0).Inner(46, 46) });
            cell.CutTop(140, 0);
            var goal = page.Add(new Text(cell.CutTop(60, 18), Word.GetHour(ladder.Step(i).Goal), 42, Side.Centre, loud: true));
            Live(() =>
            {
                var now = ladder.State(i);
                (mark.Piece, sign.Piece) = (Round(now), now == Present.Taken ? "Sign/check" : "Sign/clock");
                goal.Ink = now is Present.Reached or Present.Ready ? Theme.Price : Theme.Ink;
            });
            var card = page.Add(new Card(cell, pad: 16));
            Gifts(card, card.Room, ladder, i);
        }
    }

    static string Round(Present now) => now switch { Present.Waits => "round-plain", Present.Taken => "round-off", _ => "round-yes" };

    /// <summary>Everything that the next round holds, for a ticket.</summary>
    void LayLuckyAgain(Area room)
    {
        var reset = page!.Add(new Button(room.CutBottom(150, 20).Inner(760, 150), Deed.Yes, "", above: Word.Info.Item_LuckyReset) { Name = "Reset", Tap = Button_ResetLucky });
        Live(() =>
        {
            reset.IsDot = Item.IsOrMore(Item.Name.LuckyReset, 1);
            reset.Text = Word.GetEnough(Item.Name.LuckyReset, 1);
        });
        var all = Popup.OrganizeItemUI([.. Logic.eventLuckyInfo.SelectMany(row => new[] { row.reward1, row.reward2 }).Select(GetItemInfo)]);
        foreach (var (place, item) in room.Inner(room.W, MathF.Min(room.H, 280)).Squares(all.Length, 30).Zip(all)) page.Add(new ItemUI(place, item));
    }

    void LayVisits(Area room)
    {
        var view = page!.Add(new Vista(room.CutLeft(room.W * .27f, 40), "Stage_Nature_0", 40, 14, .68f));
        view.Stand("Mage", null, view.Height * .2f, view.Width / 300, -view.Width * .04f).SetLoopAnimation("Meet", 1);
        view.Add(new White(new(30, 36, view.Width - 60, 60), Event_VisitDay, 46, Side.Centre)); // above its number, which may be 1
        var days = view.Add(new White(new(0, 90, view.Width, 170), "", 170, Side.Centre, Theme.Bright) { Name = "Days" });
        Live(() => days.Text = $"{EventWillLogin}");
        var ladder = ladders[Menu.Will];
        int half = (ladder.Length() + 1) / 2;
        var cells = room.Grid(2, half, 22, 16);
        for (int i = 0; i < ladder.Length(); i++)
            Line(cells[i % half * 2 + i / half], ladder, i, Word.GetSplitDis(Word.Sentence.LoginDay, ladder.Step(i).Goal));
    }

    void LayPractice(Area room)
    {
        var view = page!.Add(new Vista(room.CutLeft(room.W * .45f, 44), "ContentsProof", 420, 14, .66f));
        mage = view.Stand("Mage", null, view.Height * .2f, view.Width / 500, -view.Width * .2f);
        target = view.Stand("Target", null, view.Height * .2f, view.Width / 560, view.Width * .2f);
        page.Add(new Ribbon(Word.GetSplitDis(Word.Sentence.DayMissionCount, EventLogin2Count), view.Area.MidX, view.Area.Bottom - 108, view.Width - 60, 50));
        var ladder = ladders[Menu.Login2];
        foreach (var (i, cell) in room.Rows(ladder.Shown, 16).Index()) Line(cell, ladder, ladder.First + i, $"{ladder.Step(ladder.First + i).Goal}");
    }

    /// <summary>A present in one line: what for, what, and whether it is there.</summary>
    void Line(Area cell, Ladder ladder, int step, string goal)
    {
        var card = page!.Add(new Card(cell, pad: 14));
        var room = card.Room;
        foreach (var gift in ladder.Step(step).Gifts) card.Add(new ItemUI(room.CutLeft(room.H, 18), GetItemInfo(gift)));
        var deed = room.CutRight(MathF.Min(240, room.W * .5f), 14).Inner(240, 96);
        var asked = card.Add(new Text(room, goal, 46, loud: true));
        Live(() => asked.Ink = step < ladder.Paid() ? "#a88aa0" : Theme.Ink);
        Follow(card, deed, () => ladder.State(step), Button_GetRewards, ready: "card-ready");
    }

    void LayGifts(Area room)
    {
        page!.Add(new Caption(room.CutTop(100, 20), Event_GiftDis, 42, ink: Theme.Soft));
        int count = Logic.eventLoginInfo.Count;
        var cells = room.Grid(count / 2 + 1, 2, 24, 28);
        for (int i = 0; i < count; i++)
        {
            int gift = i;
            bool done = eventLoginReceiveList[i], ready = !done && !IsEventLogin;
            var card = page.Add(new CardButton(cells[i]) { Name = $"Gift{i}", Tap = () => Button_GetLoginReward(gift) });
            if (done) card.Off(Word.Sentence.Popup_GiftTaken); else card.Off(new(Word.GetNextDay), !ready);
            var inside = card.Room;
            foreach (var (place, what) in inside.CutBottom(MathF.Min(146, inside.H * .4f), 8).Squares(3, 18).Zip(Logic.eventLoginInfo[i]))
                card.Add(new ItemUI(place, GetItemInfo(what)) { IsDone = done, Solid = false });
            card.Add(new Picture { Sprite = Resource.GetLarge("Menu/Event"), Alpha = done ? .35f : 1, Area = inside.Squares(1, 0)[0] });
            if (ready) card.Add(new Dot(card.Width - 16, 16));
        }
        var last = page.Add(new Card(cells[count], "card-ready", 20));
        var about = last.Room;
        last.Add(new Rays(last.Width / 2, last.Height / 2, 300, "#ffc86a", .5f));
        last.Add(new Caption(about.CutTop(50, 4), Word.GetCostumeName(Mage.Skin.Costume6), 40));
        last.Add(new SkeletonControllerUI("Mage", Logic.GetCostumeInfo(Mage.Skin.Costume6).ID) { Area = about }).SetLoopAnimation("Idle", 1);
    }

    void LayStamps(Area room)
    {
        var head = room.CutTop(150, 34);
        page!.Add(new Picture { Piece = "Menu/PostBox", Area = head.CutLeft(150, 30) });
        var ladder = ladders[eventMenu];
        var ink = ladder.IsReached(ladder.Length() - 1) ? Theme.OnPaper(Resource.GetColor(Resource.CustomColor.OrangeRed)) : Theme.Price;
        page.Add(new Text(head.CutRight(240, 20), $"{StoreBuyCount}", 120, Side.Right, ink, loud: true));
        page.Add(new Caption(head, Store.IsOpen ? Event_StampDis : Word.Sentence.Popup_NoMoney, 44, Side.Left, Theme.Soft));
        foreach (var (k, cell) in room.Grid(5, 2, 22, 26).Index())
        {
            int i = ladder.First + k;
            var card = page.Add(new Card(cell, pad: 22));
            var inside = card.Room;
            var mark = card.Add(new Picture { Area = inside.CutTop(92, 18).Inner(92, 92) });
            Live(() => mark.Piece = Round(ladder.State(i)));
            card.Add(new White(mark.Area.Moved(0, -4), $"{ladder.Step(i).Goal}", 50, Side.Centre));
            Gifts(card, inside, ladder, i);
        }
    }

    void Gifts(Card card, Area room, Ladder ladder, int step)
    {
        var deed = room.CutBottom(96, 18);
        var gifts = ladder.Step(step).Gifts;
        foreach (var (place, gift) in (room.H > room.W ? room.Rows(gifts.Length, 18) : room.Columns(gifts.Length, 14)).Zip(gifts))
            card.Add(new ItemUI(place.Squares(1, 0)[0], GetItemInfo(gift)));
        Follow(card, deed, () => ladder.State(step), Button_GetRewards);
    }
}
