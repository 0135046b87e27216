/// <summary>Three days of presents, two each: taken, ready, still to come.</summary>
sealed class FirstDays : Dialog
{
    readonly Area[] cells;
    readonly List<Control> days = [];
    int reached;

    public FirstDays() : base(Word.Label.Login_First, 1840, 1110)
    {
        Name = "FirstDays";
        cells = Room.Columns(LoginCheck.AddRewardList.Count, 30);
        Update();
    }

    protected override void Start() => Tick();

    /// <summary>Midnight may pass while they lie open.</summary>
    void Tick()
    {
        After(1, Tick);
        if (reached != Data.LoginAddIndex) Update();
        foreach (var (day, card) in days.Index()) if (card.Find<Text>("Wait") is { } wait) wait.Text = Wait(day);
    }

    /// <summary>Only the next one has a time: whoever stays away for a day finds the one after it later.</summary>
    static string Wait(int day) => day > Data.LoginAddIndex + 1 ? "" : Word.GetHourTime(TimeManager.RemainNextDayTime());

    void Update()
    {
        reached = Data.LoginAddIndex;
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
        else if (taken) card.Add(new Picture { Piece = "Sign/+check", Area = deed.Inner(90, 90), Alpha = .45f });
        else
        {
            card.Add(new Picture { Piece = "Sign/+lock", Area = deed.CutTop(70, 4).Inner(70, 70), Alpha = .45f });
            card.Add(new Text(deed, Wait(index), 40, Side.Centre, Theme.Soft, loud: true) { Name = "Wait" });
        }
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
