namespace Scene;

public partial class Mission
{
    const float RowTall = 124, RowGap = 14;

    Control? content;
    Tabs? tabs;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Word.Label.Menu_Mission, Button_CloseScene));
        var side = room.CutLeft(336, 0).In(0, 18);
        Tab[] all = [new("Menu/Mission", Word.Label.Mission_Day), new("Menu/Growth", Word.Label.Mission_Repeat), new("Menu/Rank", Word.Label.Mission_Achieve)];
        tabs = on.Add(new Tabs(side, all, (int)missionMenu, Button_SwitchMenu, 140, 26) { Name = "Tabs" });
        Live(() =>
        {
            tabs.SetLocked((int)Menu.Achieve, Word.GetNeedStage(OpenCount(Menu.Achieve)), !OpenCheck(Menu.Achieve));
            tabs.SetDot(0, missionMenu != Menu.Day && (RedDot.RedDotCheck(RedDot.Type.Mission_Day) || SurprisePackCheck()));
            tabs.SetDot(1, missionMenu != Menu.Repeat && RedDot.RedDotCheck(RedDot.Type.Mission_Repeat));
            tabs.SetDot(2, missionMenu != Menu.Achieve && RedDot.RedDotCheck(RedDot.Type.Mission_Achieve));
        });
        content = on.Add(new Control { Name = "Content", Area = room }, 0); // the chosen tab lies over its edge
        LayMenu();
    }

    static bool HasOffer => missionMenu == Menu.Day && SurprisePackCheck();

    /// <summary>An offer comes, and runs out, while one looks on: then the missions have all the room.</summary>
    protected override void LookAnew()
    {
        if (HasOffer != (content!.Find("SurprisePack") != null)) LayMenu();
        base.LookAnew();
    }

    void LayMenu() => Fill(content!, () =>
    {
        var room = content!.Inside;
        if (HasOffer) Offer(content, room.CutRight(780, 30));
        var sheet = content.Add(new Sheet(room));
        if (missionMenu == Menu.Achieve) Trophies(sheet);
        else Rows(sheet);
    });

    void Rows(Sheet sheet)
    {
        bool day = missionMenu == Menu.Day;
        var room = sheet.Room;
        if (day)
        {
            var line = room.CutTop(56, 18);
            sheet.Add(new Picture { Piece = "Sign/+clock", Alpha = .55f, Area = line.CutLeft(44, 18).Inner(44, 44) });
            var reset = sheet.Add(new Text(line, "", 38, ink: Theme.Soft));
            Live(() => reset.Text = Word.GetResetTime(TimeManager.RemainNextDayTime()));
        }
        room.CutRight(30, 0);
        var list = sheet.Add(new Scroll { Name = "List", Area = room });
        var table = day ? Logic.missionDayInfo : Logic.missionRepeatInfo;
        var rows = table.ConvertAll(row => list.Inner.Add(new MissionInfoUI(new(0, 0, room.W, RowTall), row, Button_GetReward)));
        list.Length = rows.Count * (RowTall + RowGap) - RowGap;
        Live(() =>
        {
            for (int i = 0; i < rows.Count; i++)
                rows[i].Show(day ? Data.dayMissionDic[table[i].mission] : Data.repeatMissionList[i], repeats: !day);
            // what is ready comes first, what is done last
            float y = 0;
            foreach (var row in rows.OrderBy(row => row.IsRewardAble ? 0 : row.Piece == "card-done" ? 2 : 1))
            {
                row.Y = y;
                y += RowTall + RowGap;
            }
        });
    }

    /// <summary>The next one in the light, the others as shadows.</summary>
    void Trophies(Sheet sheet)
    {
        var room = sheet.Room;
        if (Store.IsOpen && Shop.GetBuyCount(Store.Name.Achieve) is var pack && pack < Logic.MaxAchieveIndex) Pack(sheet, room.CutTop(250, 24), pack);
        var none = sheet.Add(new Nothing(room, "Menu/Rank", Word.Label.Event_End));
        Live(() => none.Active = Data.AchieveIndex >= Logic.MaxAchieveIndex);
        var list = sheet.Add(new Scroll { Name = "List", Area = room, Across = true });
        float wide = MathF.Max(580, room.H * .66f); // so that who stands there fills his card
        Live(() =>
        {
            if (list.Inner.Children.Count == Logic.MaxAchieveIndex - Data.AchieveIndex) { ((Trophy?)list.Inner.Children.FirstOrDefault())?.Show(); return; }
            list.Inner.Clear();
            for (int i = Data.AchieveIndex; i < Logic.MaxAchieveIndex; i++)
                list.Inner.Add(new Trophy(new((i - Data.AchieveIndex) * (wide + 24), 0, wide, room.H - 20), i, Button_GetReward));
            list.Length = list.Inner.Children.Count * (wide + 24) - 24;
        });
    }

    /// <summary>What a trophy brings, many times over: one after the other, and only for trophies that were won.</summary>
    void Pack(Control on, Area area, int index)
    {
        Shop.Offer pack = GetPackageName(index);
        var card = on.Add(new Card(area, "card-ready", 30) { Name = "Pack" });
        var room = card.Room;
        var buy = card.Add(new Button(room.CutRight(430, 40).Inner(430, 150), Deed.Yes, pack.Price, em: 54) { Name = "BuyPack", Tap = () => Popup.BuyPopup(pack, BuyComplete) });
        Live(() => buy.Off(Word.GetNeedAchieveClear(index), index >= Data.AchieveIndex));
        var items = pack.Content;
        foreach (var (cell, item) in room.CutRight(items.Length * (room.H - 10), 40).Squares(items.Length, 18).Zip(items)) card.Add(new ItemUI(cell, item));
        card.Add(new Picture { Sprite = pack.Icon, Area = room.CutLeft(room.H * 1.5f, 40).Square });
        card.Add(new Caption(room.CutTop(room.H / 2, 0), pack.Title, 46, Side.Left));
        card.Add(new Text(room, $"{Logic.achieveRewardsInfo[index].multiple * 100}%", 54, ink: Theme.Price, loud: true));
    }

    void Offer(Control on, Area area)
    {
        const Shop.ProductItem pack = Shop.ProductItem.SurprisePack;
        var card = on.Add(new Card(area, "card-chosen", 34) { Name = "SurprisePack" });
        var room = card.Room;
        card.Add(new Button(room.CutBottom(150, 40), Deed.Yes, Store.GetCostText(pack)) { Name = "Buy", Tap = () => Popup.BuyPopup(pack, BuyComplete) });
        var slots = room.CutBottom(230, 30);
        foreach (var (cell, item) in slots.Squares(3, 20).Zip(Shop.GetProductItem(pack))) card.Add(new ItemUI(cell, item));
        var left = card.Add(new Text(room.CutBottom(60, 20), "", 40, Side.Centre, Theme.Price));
        card.Add(new Text(room.CutBottom(80, 0), Word.GetShopProductName(pack), 54, Side.Centre, loud: true));
        card.Add(new Picture { Sprite = Shop.GetProductIcon(pack), Area = room.Square });
        Live(() => left.Text = Word.GetSplitDis(Word.Sentence.WaitProduct, Word.GetHourTime(TimeManager.GetRemainTime(TimeManager.TimeType.SurprisePack))));
    }

    /// <summary>A boss to be beaten, and what that brings.</summary>
    sealed class Trophy : Card
    {
        readonly Button? claim, go;

        public Trophy(Area area, int index, Action getReward) : base(area, index == Data.AchieveIndex ? "card-chosen" : "card-done", 30)
        {
            Name = $"Trophy{index}";
            bool next = index == Data.AchieveIndex;
            var room = Room;
            Add(new Caption(room.CutTop(60, 0), Word.GetBossPetName((BossPet.Name)index), 46) { Alpha = next ? 1 : .6f });
            Add(new Text(room.CutTop(46, 4), Word.GetAchiveTitle(index, false), 34, Side.Centre, Theme.Soft) { Alpha = next ? 1 : .6f });
            var deed = room.CutBottom(130, 24);
            if (next)
            {
                claim = Add(new Button(deed, Deed.Yes, Word.Label.Claim) { Name = "Claim", Tap = getReward, IsDot = true });
                go = Add(new Button(deed, Deed.No, Word.Label.Go) { Name = "Go", Tap = () => Battle.Visit(GameManager.Game.Boss) });
            }
            else Add(new Button(deed, Deed.Yes, Word.Label.Claim)).Off(Word.GetNeedAchieveClear(index - 1));
            var prizes = Logic.achieveRewardsInfo[index].rewards;
            foreach (var (cell, prize) in room.CutBottom(room.W * .19f, 20).Squares(prizes.Count, 8).Zip(prizes)) Add(new ItemUI(cell, Gift.Of(prize.reward, prize.count).Show()));
            if (next) Add(new Glow(room.MidX, room.MidY, room.W * .55f, "#ffd25e", .6f));
            var boss = Add(new Controller.SkeletonControllerUI(Logic.GetBossInfo(index).bossName) { Area = room.In(30, 10), Stands = true });
            if (next) boss.SetLoopAnimation("Idle", 1); else boss.SetColor("#3a2a66");
            Show();
        }

        public void Show()
        {
            if (claim == null) return;
            claim.Active = IsAchieveReady;
            go!.Active = !claim.Active;
        }
    }
}
