using Controller;
using Scene;
using static Single.Word.Label;
using Dots = RedDot.Type;

namespace Single;

public partial class Event
{
    /// <summary>A tab, and the page behind it.</summary>
    sealed record Leaf(string Icon, Words Name, Dots? Dot, Action<Event, Area> Lay)
    {
        public Func<bool> IsOpen { get; init; } = () => true;
        /// <summary>All of it was given. It stands behind the others then.</summary>
        public Func<bool> IsOver { get; init; } = () => false;
        /// <summary>What is done in turns shows one at a time: the next one is another page. Presents in a row know that by themselves.</summary>
        public Func<int>? Part { get; init; }
        /// <summary>Where one stands when it is over.</summary>
        public Menu Next { get; init; } = Menu.Lucky;
    }

    static readonly Dictionary<Menu, Leaf> leaves = new()
    {
        [Menu.Package] = new("Menu/Event", Event_Package, null, (board, room) => board.LayPackages(room)) { IsOpen = () => Store.IsOpen, Part = () => Packages.Count(pack => pack.IsSold) },
        [Menu.BattleMission] = new("Menu/Contents", Word.Name.Event_BattleMission, Dots.Event_Battle, (board, room) => board.LayBattles(room)) { IsOver = () => !HasBattleSet, Part = () => Data.EventBattleIndex },
        [Menu.Sweep] = new("Skill/Special/Sweep", Event_Broom, Dots.Event_Sweep, (board, room) => board.LaySweep(room)) { IsOver = () => EventSweepEnd, Part = () => Data.EventSweepIndex },
        [Menu.Thanks] = new("Menu/Chest", Event_Thanks, Dots.Event_Thanks, (board, room) => board.LayThanks(room)) { IsOver = () => IsThanksDone, Part = () => Data.EventThanksStep },
        [Menu.Lucky] = new("Item/LuckyReset", Event_Lucky, Dots.Event_Lucky, (board, room) => board.LayLucky(room)) { Part = () => Data.EventLuckyIndex / Logic.MaxEventLuckyIndex },
        [Menu.Will] = new("Item/LoginReset", Event_Visit, Dots.Event_Will, (board, room) => board.LayVisits(room)) { IsOpen = () => Data.EventWillIndex < Logic.eventWillInfo.Count },
        [Menu.Login] = new("Menu/Login", Event_Gift, Dots.Event_Login, (board, room) => board.LayGifts(room))
        {
            IsOpen = () => LoginClearStep == 0, Part = () => Data.IsEventLogin ? 1 : 0, Next = Menu.Login2,
        },
        [Menu.Login2] = new("Skill/Passive/NormalDamage", Event_Practice, Dots.Event_Login2, (board, room) => board.LayPractice(room)) { IsOpen = () => LoginClearStep == 1 },
        [Menu.PayBack] = new("Menu/PostBox", Event_Stamp, Dots.Event_PayBack, (board, room) => board.LayStamps(room))
        {
            IsOpen = () => PaybackClearStep == 0 && HasStamps, Next = Menu.PayBack2,
        },
        [Menu.PayBack2] = new("Menu/PostBox", Event_Stamp, Dots.Event_PayBack2, (board, room) => board.LayStamps(room)) { IsOpen = () => PaybackClearStep == 1 && HasStamps },
    };

    static readonly (Ink Top, Ink Bottom)[] packs = [("#8fe0ff", "#4a86e8"), ("#c0a8ff", "#6a5ae0"), ("#ffd27a", "#ff8f5a")];

    Control? side;
    Sheet? page;
    Menu[] open = [];
    (Menu Page, int Part) laid;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Event, Button_CloseScene));
        var edge = room.CutLeft(396, 0).In(0, 10);
        page = on.Add(new Sheet(room, 36) { Name = "Board" });
        side = on.Add(new Control { Area = edge }); // the chosen tab reaches into the page
        LayTabs();
        LayPage();
    }

    static IEnumerable<Menu> Open => leaves.Keys.Where(OpenCheck).OrderBy(menu => leaves[menu].IsOver());

    /// <summary>Only what is open has a tab.</summary>
    void LayTabs() => Fill(side!, () =>
    {
        open = [.. Open];
        float tall = MathF.Min(148, side!.Height / open.Length);
        var all = side.Add(new Tabs(side.Inside, [.. open.Select(menu => new Tab(leaves[menu].Icon, leaves[menu].Name))], Array.IndexOf(open, eventMenu),
            i => Button_ChangeMenu(open[i]), tall - 20, 20) { Name = "Tabs" });
        Live(() => { for (int i = 0; i < open.Length; i++) all.SetDot(i, open[i] != eventMenu && MenuDotCheck(open[i])); });
    });

    int Part => leaves[eventMenu].Part?.Invoke() ?? ladders.GetValueOrDefault(eventMenu)?.First ?? 0;

    void LayPage() => Fill(page!, () =>
    {
        (laid, mage, target) = ((eventMenu, Part), null, null);
        var leaf = leaves[eventMenu];
        if (leaf.IsOver()) page!.Add(new Nothing(page.Room, leaf.Icon, Event_End)); else leaf.Lay(this, page!.Room);
    });

    static Shop.Offer[] Packages => [Shop.ProductItem.UpdatePack1, Shop.ProductItem.UpdatePack2, Shop.ProductItem.UpdatePack3];

    void LayPackages(Area room)
    {
        foreach (var (i, cell) in room.Columns(Packages.Length, 26).Index()) page!.Add(new Shop.Parcel(cell, Packages[i], packs[i], BuyPackageEnd));
    }

    void LayBattles(Area room)
    {
        if (!IsBattleRunning) { LayBattleStart(room); return; }
        foreach (var (mission, row) in room.Rows(BattleMissionCount, 30).Index())
        {
            var mode = BattleSet.missionList[mission];
            var (have, goal) = BattleCount(mission);
            var card = page!.Add(new Card(row, pad: 26));
            var inside = card.Room;
            var view = card.Add(new Vista(inside.CutLeft(inside.W * .25f, 40), $"{Battle.Of(mode).Scene}"));
            view.Scene.Add(new SkeletonControllerUI(Battle.GetFoe(mode, Math.Max(1, have))) { Area = view.Inside.In(30, 24), Mirrored = true }).SetLoopAnimation("Idle", 1);
            var deed = inside.CutRight(380, 40).Inner(380, 130);
            card.Add(new ItemUI(inside.CutRight(200, 40).Inner(200, 200), GetItemInfo(BattleSet.missionRewardList[mission])));
            card.Add(new Text(inside.CutTop(54, 8), $"{Word.GetLabel(Event_Mission)} {mission + 1}", 36, ink: Theme.Soft, loud: true));
            card.Add(new Caption(inside.CutTop(70, 10), Word.GetBattleName(mode), 56, Side.Left));
            card.Add(new Lines(inside, Word.GetNeedBattleClear(goal, Math.Min(have, goal), true), 42));
            var go = card.Add(new Button(deed, Deed.No, Go, em: 52) { Name = "Go", Tap = Take });
            Follow(card, deed, () => Data.eventBattleReceiveList[mission] ? Present.Taken : IsBattleReached(mission) ? Present.Ready : Present.Waits, Take, go, "card-ready");

            void Take() => Button_GetBattleReward(mission);
        }
    }

    /// <summary>The next three, and what they bring.</summary>
    void LayBattleStart(Area room)
    {
        page!.Add(new Lines(room.CutTop(room.H * .26f, 20), Word.Sentence.AdMissionStart, 66, Side.Centre, loud: true, middle: true));
        page.Add(new Button(room.CutBottom(170, 40).Inner(760, 150), Deed.Yes, Go, "Menu/Contents", 56) { Name = "Start", IsDot = true, Tap = Button_StartBattleMission });
        foreach (var (place, gift) in room.Inner(1100, 300).Squares(BattleMissionCount, 60).Zip(BattleSet.missionRewardList)) page.Add(new ItemUI(place, GetItemInfo(gift)));
    }

    void LaySweep(Area room)
    {
        var view = page!.Add(new Vista(room.CutLeft(room.W * .45f, 48), "Stage_Fire_0", 240, 14, .7f));
        var mage = view.Stand("Mage", null, view.Height * .2f, 2.2f, -view.Width * .2f);
        mage.SetLoopAnimation("Attack2", .7f);
        view.Stand("Fire_Horn", null, view.Height * .22f, 1.6f, view.Width * .22f).Mirrored = true;
        page.Add(new Ribbon(Event_Broom, view.Area.MidX, view.Area.Bottom - 110, MathF.Min(760, view.Width), 60));

        var tier = Logic.eventSweepInfo[Data.EventSweepIndex];
        page.Add(new Caption(room.CutTop(64, 14), Event_BroomCount, 46, Side.Left, Theme.Soft));
        var count = page.Add(new Text(room.CutTop(90, 14), "", 68, loud: true));
        var bar = page.Add(new Bar(room.CutTop(56, 36), "sky", paper: true));
        var deeds = room.CutBottom(136, 28);
        page.Add(new Button(deeds.CutLeft(260, 24), Deed.Plain, Odds, "Sign/help", 40) { Name = "Odds", Tap = () => { Click(); Popup.GetRateInfoPopup(Item.Name.SpecialEquipTicket); } });
        var claim = page.Add(new Button(deeds, Deed.Yes, Claim, em: 54) { Name = "Claim", Tap = Button_GetSweepReward });
        var well = page.Add(new Well(room.CutBottom(MathF.Min(250, room.H * .32f), 28), 24));
        foreach (var (place, next) in well.Room.Squares(5, 26).Zip(Logic.eventSweepInfo.Skip(Data.EventSweepIndex + 1))) well.Add(new ItemUI(place, GetItemInfo(next.reward)));
        var prize = page.Add(new Card(room, "card-chosen", 30));
        prize.Add(new Glow(prize.Width / 2, prize.Height / 2, 240, "#ffe27a", .8f));
        prize.Add(new ItemUI(prize.Room.Squares(1, 0)[0], GetItemInfo(tier.reward)));
        Live(() =>
        {
            int have = Math.Min(Data.EventSweepCount, tier.killCount);
            count.Text = $"{Tool.NumberToString(have)} {Word.GetColorString($"/ {Tool.NumberToString(tier.killCount)}", Theme.Soft)}";
            bar.Share = (float)have / tier.killCount;
            claim.Off(Word.GetPair(Word.GetLabel(Event_BroomCount), $"{Tool.NumberToString(have)} / {Tool.NumberToString(tier.killCount)}"), !IsSweepReady);
            claim.IsDot = IsSweepReady;
        });
    }

    static bool EventSweepEnd => Data.EventSweepIndex >= Logic.MaxEventSweepIndex;

    enum Present { Waits, Reached, Ready, Taken }

    /// <summary>A card with a present shows how far that is: to be taken, done with, or something else before.</summary>
    void Follow(Card card, Area deed, Func<Present> state, Action take, Control? before = null, string ready = "card-chosen")
    {
        var claim = card.Add(new Button(deed, Deed.Yes, Claim, em: MathF.Min(52, deed.H * .4f)) { Name = "Claim", IsDot = true, Tap = take });
        var tick = card.Add(new Picture { Piece = "Sign/+check", Alpha = .5f, Area = deed.Inner(86, 86) });
        Live(() =>
        {
            var now = state();
            card.Piece = now switch { Present.Waits => "card", Present.Taken => "card-done", _ => ready };
            (claim.Active, tick.Active) = (now == Present.Ready, now == Present.Taken);
            if (before != null) before.Active = now == Present.Waits;
            foreach (var gift in card.Children.OfType<ItemUI>()) gift.IsDone = now == Present.Taken;
        });
    }
}
