/// <summary>Three days of presents, two each: taken, ready, still to come.</summary>
sealed class FirstDays : Dialog
{
    readonly Area[] cells;
    readonly List<Control> days = [];

    public FirstDays() : base(Word.Label.Login_First, 1840, 1110)
    {
        Name = "FirstDays";
        cells = Room.Columns(LoginCheck.AddRewardList.Count, 30);
        Update();
    }

    void Update()
    {
        foreach (var day in days) day.Destroy();
        days.Clear();
        Answer = null;
        for (int i = 0; i < cells.Length; i++) days.Add(Add(Day(i)));
    }

    Card Day(int index)
    {
        bool taken = Data.loginCheckAddReceiveList[index], ready = LoginCheck.IsPresentReady(index);
        var card = new Card(cells[index], taken ? "card-done" : ready ? "card-chosen" : "card", 30);
        var room = card.Room;
        card.Add(new Text(room.CutTop(74, 20), Word.GetLoginDay(index + 1), 56, Side.Centre, ready ? Theme.Price : Theme.Ink, loud: true));
        var deed = room.CutBottom(124, 24);
        if (ready)
        {
            Answer = card.Add(new Button(deed, Deed.Yes, Word.Label.Claim, em: 50) { Name = "Claim", Tap = () => Claim(index) });
            Answer.Add(new Dot(deed.W - 14, 12));
        }
        else card.Add(new Picture { Piece = taken ? "Sign/+check" : "Sign/+lock", Area = deed.Inner(90, 90), Alpha = .45f });
        var (reward1, count1, reward2, count2) = LoginCheck.AddRewardList[index];
        var two = room.Rows(2, 26);
        card.Add(new ItemUI(two[0], LoginCheck.GetItemInfo(reward1, count1)) { IsDone = taken });
        card.Add(new ItemUI(two[1], LoginCheck.GetItemInfo(reward2, count2)) { IsDone = taken });
        return card;
    }

    void Claim(int index)
    {
        LoginCheck.GetPresent(index);
        Update();
    }
}
