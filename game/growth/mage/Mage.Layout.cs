using Controller;
using static Single.Logic;
using static Single.Word.Label;

namespace Scene;

public partial class Mage
{
    Control? content, plus;
    Button? confirm;
    White? played;
    SkeletonControllerUI? figure;

    protected override void Lay(Control on, Area room)
    {
        content = on.Add(new Control { Name = "Content", Size = on.Size, Pin = Pin.All });
        LayMode();
    }

    void LayMode() => Fill(content!, () =>
    {
        var room = Head.Below(content!.Size);
        if (costumeMode) { LayWardrobe(content, room); return; }
        content.Add(new Head(Menu_Mage, Button_CloseScene));
        LayFigure(content, room.CutLeft(room.W * .335f, 30));
        var sheet = content.Add(new Sheet(room.CutLeft(room.W * .49f, 30), 40));
        LayPoints(sheet, sheet.Room);
        sheet = content.Add(new Sheet(room, 40));
        var inside = sheet.Room;
        var head = inside.CutTop(76, 14);
        sheet.Add(new Round(head.CutRight(74), Deed.Plain, "Sign/help") { Name = "About", Tap = () => { Click(); Popup.StatHelpPopUp(); } });
        sheet.Add(new Text(head, Mage_Stat, 50, loud: true));
        LaySheet(sheet, inside);
    });

    void LayFigure(Control on, Area area)
    {
        var frame = on.Add(new Sheet(area, Vista.Mat));
        var land = frame.Add(new Vista(frame.Room, "Stage_Nature_0", 14, 14, .6f));
        figure = land.Stand("Mage", GetCostumeInfo(costumeIndex).ID, 330, 2.7f, -30);
        figure.SetLoopAnimation("Idle4", 1);
        var touch = frame.Add(new Engine.Button { Name = "Figure", Area = frame.Room.In(60, 320), Unseen = true, Tap = Button_MageTouch });
        touch.Corner = 40;

        var glass = frame.Add(new Glass(frame.Room.In(20).CutTop(176), pad: 22));
        var line = glass.Room.CutTop(50, 6);
        var level = glass.Add(new Tag("", line.X, line.MidY, 44, true));
        var share = glass.Add(new White(line, "", 36, Side.Right));
        var bar = glass.Add(new Bar(new(line.X, line.Bottom + 8, line.W, 28), "gold"));
        var time = line.Moved(0, 92);
        played = glass.Add(new White(time.CutRight(220, 12), "", 32, Side.Right, Theme.Faint, thick: .12f));
        glass.Add(new White(time, Event_LuckyTime, 32, ink: Theme.Faint, thick: .12f));
        Live(() =>
        {
            level.Text = $"Lv.{Tool.NumberToString(Data.PlayerLevel + 1)}";
            double exp = Data.PlayerLevel < MaxPlayerLevel ? GetExpPer() : 1;
            share.Text = $"{exp * 100:##0.##}%";
            bar.ShareTo((float)exp);
            ShowTime();
        });
        var wardrobe = frame.Add(new Button(new(frame.Room.Right - 330, frame.Room.Y + 216, 310, 96), Deed.Plain, Menu_Costume, em: 40) { Name = "Costume", Tap = Button_Costume });
        Live(() => wardrobe.IsDot = RedDot.RedDotCheck(RedDot.Type.Mage_Costume));
        foreach (var (slot, place) in Equipment.Slots.Zip(frame.Room.In(24).CutBottom(180).Squares(4, 22)))
        {
            var piece = frame.Add(new ItemUI(place) { IsButton = false });
            Live(() => piece.SetWornInfo(slot));
        }
    }

    void ShowTime() { if (played is { Destroyed: false }) played.Text = Tool.ToStringTime(TimeManager.playTime); }

    bool touchIdleMode;

    void Button_MageTouch()
    {
        Click();
        touchIdleMode = !touchIdleMode;
        if (!touchIdleMode) { figure!.SetLoopAnimation("Idle4", 1); return; }
        figure!.SetIdleAnimation("Idle", 1);
        figure!.SetAnimation("Select", 1);
    }

    void LayPoints(Sheet on, Area room)
    {
        var head = room.CutTop(96, 22);
        var left = on.Add(new Text(head.CutRight(180), "", 88, Side.Right, Theme.Price, loud: true) { Name = "Left" });
        on.Add(new Caption(head, Mage_Point, 42, Side.Left, Theme.Soft));
        var deeds = room.CutBottom(128, 20);
        var two = deeds.Columns(2, 24);
        var cancel = on.Add(new Button(two[0], Deed.No, Word.Name.Cancel, em: 44) { Name = "Cancel", Tap = Button_CancelStat });
        confirm = on.Add(new Button(two[1], Deed.Yes, Word.Name.Confirm, em: 50) { Name = "Confirm", Tap = Button_ConfirmStat });
        var reset = on.Add(new Button(deeds.Inner(deeds.W * .6f, deeds.H), Deed.Plain, Mage_Reset, "Sign/refresh", 44) { Name = "Reset", Tap = Button_ResetStat });
        var many = on.Add(new Button(room.CutBottom(92, 26), Deed.Plain, Mage_PointMany, "Sign/more", 38) { Name = "Many", Tap = Button_OpenAbilityPanel });
        Live(() =>
        {
            left.Text = Tool.NumberToString(Left);
            (cancel.Active, confirm!.Active, reset.Active) = (IsPending, IsPending, !IsPending && Spent > 0);
            confirm.IsDot = IsPending;
            many.Off(Word.Sentence.NeedPoint, Earned < 1); // what is spent can be moved
        });
        plus = null;
        foreach (var (ability, place) in AbilityList.Zip(room.Rows(AbilityList.Length, 18)))
        {
            var card = on.Add(new Card(place, pad: 22));
            var inside = card.Room;
            inside = inside.Inner(inside.W, MathF.Min(inside.H, 130));
            card.Add(new Picture { Sprite = Resource.GetStatIcon(ability), Area = inside.CutLeft(inside.H, 26).Square });
            var more = card.Add(new Round(inside.CutRight(112, 16), Deed.Yes, "Sign/plus") { Name = $"{ability}", Repeats = true, Tap = () => Button_AddStat(ability) });
            var dot = more.Add(new Dot(96, 14, 34));
            var title = inside.CutTop(inside.H * .44f, 2);
            string name = Word.GetStatName(ability);
            card.Add(new Caption(title.CutLeft(Typeset.Measure(name, 38, true) + 4, 16), name, 38, Side.Left, Theme.Soft));
            card.Add(new Caption(title, Word.GetStatLine(abilityDictionary[ability]), 32, Side.Right, Theme.Good));
            var count = card.Add(new Text(inside, "", 54, loud: true));
            Live(() =>
            {
                // what costumes and the like give besides
                int bonus = (int)playerMainStat.GetStatObject(ability), pending = points[ability] - Data.abilityDictionary[ability];
                count.Text = $"{points[ability]}" + (bonus < 1 ? "" : $" <size=80%>{Word.GetColorString($"(+{bonus})", Theme.Good)}</size>");
                card.Piece = pending != 0 ? "card-ready" : "card";
                more.Off(Word.Sentence.NeedPoint, Left < 1);
                dot.Active = Left > 0 && ability == AbilityList.MinBy(each => each == Logic.StatName.Wisdom ? points[each] / 3 : points[each]);
                if (dot.Active) plus = more;
            });
        }
    }

    void Button_AbilityInfo()
    {
        var window = new Dialog(Mage_PointGives, 1300, 900) { Name = "Abilities" };
        var well = window.Add(new Well(window.Room, 40));
        foreach (var (ability, row) in AbilityList.Zip(well.Room.Rows(AbilityList.Length, 18)))
        {
            var room = row;
            well.Add(new Picture { Sprite = Resource.GetStatIcon(ability), Area = room.CutLeft(room.H, 30).Square });
            well.Add(new Caption(room.CutLeft(room.W * .4f), Word.GetStatName(ability), 44, Side.Left));
            well.Add(new Text(room, Word.GetStatLine(abilityDictionary[ability]), 40, Side.Right, Theme.Good, loud: true));
        }
        AppearPopup(window);
    }

    /// <summary>Many at once, with a slider for each. Closing it drops what is pending.</summary>
    void Button_OpenAbilityPanel()
    {
        Click();
        var window = new Dialog(Mage_PointMany, 1700, 1080) { Name = "Many" };
        var ok = window.Deeds(Word.Name.Confirm, () => { Button_ConfirmStat(); ClosePopup(); });
        var left = window.Add(new Text(window.Room.CutTop(80, 16), "", 50, Side.Centre, Theme.Price, loud: true));
        Live(window, () => { left.Text = Word.GetPair(Word.GetLabel(Mage_Point), Left); ok.Off(Shop_HowMany, Spent < 1); });
        foreach (var (ability, row) in AbilityList.Zip(window.Room.Rows(AbilityList.Length, 18)))
        {
            var card = window.Add(new Card(row, pad: 20) { Name = $"{ability}" });
            var room = card.Room;
            card.Add(new Picture { Sprite = Resource.GetStatIcon(ability), Area = room.CutLeft(room.H, 24).Square });
            card.Add(new Caption(room.CutLeft(260, 20), Word.GetStatName(ability), 40, Side.Left));
            var count = card.Add(new Text(room.CutRight(150, 24), "", 50, Side.Right, loud: true));
            var amount = card.Add(new Amount(room.Inner(room.W, 96), 0, Math.Max(1, Earned), points[ability], many => Slider_AllAbilityChange(ability, (int)many)) { Name = "Amount" });
            Live(window, () =>
            {
                count.Text = $"{points[ability]}";
                amount.Slide.Most = Math.Max(1, Earned); // a new level may come meanwhile
                amount.Slide.Set(points[ability]);
                amount.Find<Round>("Less")!.Off(Word.Sentence.Popup_NoFurther, points[ability] < 1);
                amount.Find<Round>("More")!.Off(Word.Sentence.NeedPoint, Left < 1);
            });
        }
        SetPopupCloseAction(DropPending);
        AppearPopup(window);
    }
}
