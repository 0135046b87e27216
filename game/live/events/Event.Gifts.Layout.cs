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
        if (IsThanksDone) { page!.Add(new Lines(room, Event_End, 60, Side.Centre, Theme.Soft, middle: true)); return; }
        var step = Logic.eventThanksStepInfo[EventThanksStep];
        var last = page!.Add(new Card(room.CutRight(room.W * .26f, 40), "card-ready", 34));
        var head = room.CutTop(70, 20);
        page.Add(new Text(head, Word.GetDayRewardCount(EventThanksDayCount, step.dayCount), 44, loud: true));
        page.Add(new Text(head, $"{Word.GetLabel(Event_LuckyRound)} {EventThanksStep + 1} / {Logic.MaxEventThanksStep}", 40, Side.Right, Theme.Soft));
        foreach (var (i, cell) in room.Grid((Logic.MaxEventThanksIndex + 1) / 2, 2, 20, 24).Take(Logic.MaxEventThanksIndex).Index())
        {
            bool done = i < EventThanksIndex, ready = i == EventThanksIndex && IsThanksReady;
            var card = Present(page, cell, done, ready, 22);
            var inside = card.Room;
            var deed = inside.CutBottom(104, 18);
            if (done || ready) Deed(card, deed, ready, done, Button_GetThanksReward);
            else card.Add(new Picture { Piece = "Sign/+lock", Alpha = .4f, Area = deed.Inner(60, 60) });
            card.Add(new ItemUI(inside.Squares(1, 0)[0], GetItemInfo(Logic.eventThanksInfo[i])) { IsDone = done });
        }
        var prize = last.Room;
        last.Add(new Rays(last.Width / 2, last.Height / 2 - 60, 420, "#ffc86a", .5f));
        last.Add(new Caption(prize.CutTop(120, 20), Event_LuckyEnd, 46));
        var claim = last.Add(new Button(prize.CutBottom(130, 30), global::Deed.Yes, Claim, em: 50) { Name = "Round", IsDot = IsThanksRound, Tap = Button_GetThanksStepReward });
        claim.Off(Event_LuckyEnd, !IsThanksRound);
        last.Add(new ItemUI(prize.Inner(400, 400).Squares(1, 0)[0], GetItemInfo(step.reward)));
    }

    void LayLucky(Area room)
    {
        var view = page!.Add(new Vista(room.CutTop(room.H * .23f, 40), "Stage_Water_2", 300, 16, .45f));
        view.Stand("Mage", null, 26, view.Height / 310, 190 - view.Width / 2);
        view.Stand("Summon/Water_Axolotl", null, 22, view.Height / 300, 420 - view.Width / 2).Mirrored = true;
        var time = view.Add(new White(new(0, view.Height * .16f, view.Width - 60, view.Height * .46f), "", 104, Side.Right, Theme.Bright));
        view.Add(new White(new(0, view.Height * .64f, view.Width - 60, 56), Event_LuckyTime, 44, Side.Right));
        void ShowTime() => time.Text = Word.GetColorHourTime(LuckyTime);
        ShowTime();

        var ladder = ladders[Menu.Lucky];
        int count = ladder.Length();
        if (ladder.Paid() >= count) { tick = ShowTime; LayLuckyAgain(room); return; }
        var cells = room.Columns(count, 14);
        var bar = page.Add(new Bar(new(room.X + cells[0].W / 2, room.Y + 60, room.W - cells[0].W, 32), "gold", paper: true));
        int reached = Enumerable.Range(0, count).Count(ladder.IsReached);
        bar.Share = Math.Max(0, reached - 1f) / (count - 1);
        for (int i = 0; i < count; i++)
        {
            var (hours, gifts) = ladder.Step(i);
            var cell = cells[i];
            bool done = i < ladder.Paid(), ready = !done && i < reached;
            page.Add(new Picture { Piece = done ? "round-off" : ready ? "round-yes" : "round-plain", Area = new Area(cell.MidX, room.Y + 76, 0, 0).Inner(92, 92) });
            page.Add(new Picture { Piece = done ? "Sign/check" : "Sign/clock", Area = new Area(cell.MidX, room.Y + 73, 0, 0).Inner(46, 46) });
            cell.CutTop(140, 0);
            page.Add(new Text(cell.CutTop(60, 18), Word.GetHour(hours), 42, Side.Centre, ready ? Theme.Price : Theme.Ink, loud: true));
            Gifts(Present(page, cell, done, ready, 16), gifts, done, ready, i == ladder.Paid());
        }
        tick = () =>
        {
            ShowTime();
            if (reached < count && ladder.IsReached(reached)) UpdateScene();
        };
    }

    /// <summary>Everything that the next round holds, for a ticket.</summary>
    void LayLuckyAgain(Area room)
    {
        page!.Add(new Button(room.CutBottom(150, 20).Inner(760, 150), global::Deed.Yes, $"<icon={Resource.GetItemIcon(Item.Name.LuckyReset).Name}> 1", above: Word.Info.Item_LuckyReset)
        {
            Name = "Reset", IsDot = Item.IsOrMore(Item.Name.LuckyReset, 1), Tap = Button_ResetLucky,
        });
        var all = Popup.OrganizeItemUI([.. Logic.eventLuckyInfo.SelectMany(row => new[] { row.reward1, row.reward2 }).Select(GetItemInfo)]);
        foreach (var (place, item) in room.Inner(room.W, MathF.Min(room.H, 280)).Squares(all.Length, 30).Zip(all)) page.Add(new ItemUI(place, item));
    }

    void LayVisits(Area room)
    {
        var view = page!.Add(new Vista(room.CutLeft(room.W * .27f, 40), "Stage_Nature_0", 40, 14, .68f));
        view.Stand("Mage", null, view.Height * .2f, view.Width / 300, -view.Width * .04f).SetLoopAnimation("Meet", 1);
        view.Add(new White(new(0, 30, view.Width, 170), $"{EventWillLogin}", 170, Side.Centre, Theme.Bright));
        view.Add(new White(new(30, 200, view.Width - 60, 60), Event_VisitDay, 46, Side.Centre));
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
        const int shown = 7;
        var ladder = ladders[Menu.Login2];
        int first = Math.Clamp(ladder.Paid() - 2, 0, ladder.Length() - shown);
        foreach (var (i, cell) in room.Rows(shown, 16).Index()) Line(cell, ladder, first + i, $"{ladder.Step(first + i).Goal}");
    }

    /// <summary>A present in one line: what for, what, and whether it is there.</summary>
    void Line(Area cell, Ladder ladder, int step, string goal)
    {
        bool done = step < ladder.Paid(), ready = !done && ladder.IsReached(step);
        var card = page!.Add(new Card(cell, done ? "card-done" : ready ? "card-ready" : "card", 14));
        var room = card.Room;
        foreach (var gift in ladder.Step(step).Gifts) card.Add(new ItemUI(room.CutLeft(room.H, 18), GetItemInfo(gift)) { IsDone = done });
        var deed = room.CutRight(MathF.Min(240, room.W * .5f), 14).Inner(240, 96);
        if (done || ready && step == ladder.Paid()) Deed(card, deed, ready, done, Button_GetRewards);
        card.Add(new Text(room, goal, 46, ink: done ? "#a88aa0" : Theme.Ink, loud: true));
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
            card.Off(Word.Sentence.Popup_FreeTaken, !ready);
            var inside = card.Room;
            foreach (var (place, what) in inside.CutBottom(MathF.Min(146, inside.H * .4f), 8).Squares(3, 18).Zip(Logic.eventLoginInfo[i]))
                card.Add(new ItemUI(place, GetItemInfo(what)) { IsDone = done, Solid = false });
            card.Add(new Picture { Sprite = Resource.GetSprite("Store/Gift"), Alpha = done ? .35f : 1, Area = inside.Squares(1, 0)[0] });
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
        page.Add(new Text(head.CutRight(240, 20), $"{StoreBuyCount}", 120, Side.Right, Theme.Price, loud: true));
        page.Add(new Caption(head, Store.IsOpen ? Event_StampDis : Word.Sentence.Popup_NoMoney, 44, Side.Left, Theme.Soft));
        var ladder = ladders[eventMenu];
        const int shown = 10;
        int first = Math.Clamp(ladder.Paid() / 5 * 5, 0, ladder.Length() - shown);
        foreach (var (k, cell) in room.Grid(5, 2, 22, 26).Index())
        {
            int i = first + k;
            var (goal, gifts) = ladder.Step(i);
            bool done = i < ladder.Paid(), ready = !done && ladder.IsReached(i);
            var card = Present(page, cell, done, ready, 22);
            var inside = card.Room;
            var mark = inside.CutTop(92, 18).Inner(92, 92);
            card.Add(new Picture { Piece = done ? "round-off" : ready ? "round-yes" : "round-plain", Area = mark });
            card.Add(new White(mark.Moved(0, -4), $"{goal}", 50, Side.Centre));
            Gifts(card, gifts, done, ready, i == ladder.Paid(), inside);
        }
    }

    static Card Present(Control on, Area cell, bool done, bool ready, float pad) =>
        on.Add(new Card(cell, done ? "card-done" : ready ? "card-chosen" : "card", pad));

    void Gifts(Card card, RewardInfo[] gifts, bool done, bool ready, bool first, Area? within = null)
    {
        var room = within ?? card.Room;
        var deed = room.CutBottom(96, 18);
        if (ready && first) Deed(card, deed, ready, done, Button_GetRewards);
        foreach (var (place, gift) in (room.H > room.W ? room.Rows(gifts.Length, 18) : room.Columns(gifts.Length, 14)).Zip(gifts))
            card.Add(new ItemUI(place.Squares(1, 0)[0], GetItemInfo(gift)) { IsDone = done });
    }
}
