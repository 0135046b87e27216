using static Single.Data;

namespace Single;

public partial class LoginCheck
{
    const int Week = 7;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Word.Label.Menu_Login, Button_CloseScene));
        var side = room.CutRight(MathF.Min(820, room.W * .3f), 30);
        var sheet = on.Add(new Sheet(room, 38));
        int days = Logic.loginCheckInfo.Count;
        foreach (var (i, cell) in sheet.Room.Grid(Week, (days + Week - 1) / Week, 18, 18).Take(days).Index())
            Live(sheet.Add(new Day(cell, i, Button_GetReward)).Show);
        Claim(on, side);
    }

    void Claim(Control on, Area side)
    {
        var frame = on.Add(new Sheet(side.CutTop(side.H * .46f, 44), 16));
        var view = frame.Add(new Vista(frame.Room, "Stage_Nature_0", 40, 14, .55f));
        view.Stand("Mage", null, 84, 1.6f, -side.W * .16f);
        view.Stand("Summon/Nature_Sprout", null, 76, 1.9f, side.W * .2f).Mirrored = true;
        view.Add(new White(new(30, 14, view.Width - 190, 60), Tags.Escape(Cloud.NickName), 44));
        var day = view.Add(new Control { Name = "Today", Area = new(0, view.Height - 74, view.Width, 118) });
        Live(() =>
        {
            day.Clear();
            day.Add(new Ribbon(Word.GetLoginDay(LoginIndex + 1), day.Width / 2, 0, day.Width - 60));
        });
        var presents = view.Add(new Round(new(view.Width - 134, 20, 114, 114), Deed.Plain, "Menu/Event") { Name = "Presents", Tap = Button_AddRewardPopup });
        var waits = presents.Add(new Dot(presents.Width - 12, 8));
        Live(() => (presents.Active, waits.Active) = (loginCheckAddReceiveList.Contains(false), HasPresent));

        var sheet = on.Add(new Sheet(side));
        var room = sheet.Room;
        var deed = room.CutBottom(150, 24);
        var claim = sheet.Add(new Button(deed, Deed.Yes, Word.Label.Claim, em: 54) { Name = "Claim", Tap = Button_GetReward });
        var restart = sheet.Add(new Button(deed, Deed.Yes, "", above: Word.Info.Item_LoginReset) { Name = "Restart", Tap = Button_BuyReset });
        Live(() =>
        {
            (claim.Active, restart.Active) = (!IsEmpty, IsEmpty);
            claim.IsDot = IsReady;
            claim.Off(new(Word.GetNextDay), !IsReady);
            restart.IsDot = Item.IsOrMore(Item.Name.LoginReset, 1);
            restart.Text = Word.GetEnough(Item.Name.LoginReset, 1);
        });

        sheet.Add(new Text(room.CutTop(56, 16), Word.Label.Login_Total, 42, loud: true));
        var all = Popup.OrganizeItemUI([.. Logic.loginCheckInfo.Select(one => GetItemInfo(one.reward, one.count)),
            .. Logic.loginCheckSpecialInfo.Select(one => GetItemInfo(one.reward, one.count))]);
        int inRow = (all.Length + 1) / 2;
        float size = MathF.Min((room.W - (inRow - 1) * 14) / inRow, (room.H - 14) / 2);
        for (int i = 0; i < all.Length; i++)
            sheet.Add(new ItemUI(new(room.X + i % inRow * (size + 14), room.Y + i / inRow * (size + 14), size, size), all[i]));
    }

    /// <summary>One day: its present, and what it gives besides. The weeks end with the best. Before its time a click tells what it will be.</summary>
    sealed class Day : Engine.Button
    {
        static readonly Looks[] looks = [new("card"), new("card-ready"), new("card-chosen", "card-chosen"), new("card-done")];

        readonly int index, extra;
        readonly Action claim;
        readonly Item.Name item;
        readonly Control inside;
        readonly Text title;
        readonly Picture tick;

        public Day(Area area, int index, Action claim)
        {
            (Name, Area) = ($"Day{index + 1}", area);
            (this.index, this.claim) = (index, claim);
            extra = Logic.loginCheckSpecialInfo.FindIndex(one => one.index == index);
            var room = Inside.In(12, 14);
            title = Add(new Text(room.CutTop(44, 0), Word.GetLoginDay(index + 1), 34, Side.Centre, loud: true));
            inside = Add(new Control { Area = room });
            var (reward, count) = Logic.loginCheckInfo[index];
            var face = GetItemInfo(reward, count);
            var more = extra < 0 ? null : GetItemInfo(Logic.loginCheckSpecialInfo[extra].reward, Logic.loginCheckSpecialInfo[extra].count);
            item = more is { itemName: not Item.Name.None and var best } ? best : face.itemName;
            float size = MathF.Min(room.H, room.W) * (more == null ? 1 : .74f);
            var at = inside.Inside.Inner(size, size);
            inside.Add(Plain(face, more == null ? at : at.Moved(-size * .3f, 0), more == null));
            if (more != null) inside.Add(Plain(more, at.Moved(size * .16f, 0), true));
            tick = Add(new Picture { Piece = "Sign/+check", Area = room.Inner(92, 92), Alpha = .8f });
            Looks = looks[0];
            Show();
        }

        /// <summary>Without its frame: the card is one.</summary>
        static ItemUI Plain(Popup.ItemInfo of, Area at, bool counted) =>
            new(at, new() { icon = of.icon, level = -1, count = counted ? of.count : -1, isUnitCount = of.isUnitCount }) { Solid = false };

        public void Show()
        {
            bool taken = index < LoginRewardIndex && (extra < 0 || loginCheckReceiveList[extra]), ready = !taken && index <= LoginIndex;
            Looks = looks[taken ? 3 : ready ? 2 : extra >= 0 ? 1 : 0];
            Tap = ready ? claim : () => Popup.ActiveItemInfoPopup(item, Heart);
            (tick.Active, inside.Alpha, title.Ink) = (taken, taken ? .4f : 1, ready ? Theme.Price : taken ? Theme.Soft : Theme.Ink);
        }
    }

    [Show] static Node LoginBoard()
    {
        Lumi.Plays();
        (LoginIndex, LoginRewardIndex) = (13, 12);
        loginCheckReceiveList[0] = true;
        for (int i = 0; i < loginCheckAddReceiveList.Count; i++) loginCheckAddReceiveList[i] = true;
        return new LoginCheck();
    }
}
