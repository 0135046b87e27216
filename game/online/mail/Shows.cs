static class MailShows
{
    /// <summary>A parcel of each kind of letter.</summary>
    [Show] static Node Mail() => new Game.Shows.Visit(() =>
    {
        (Data.StageIndex, Service.IsConnected) = (461, true);
        PostManager.Take(new(
        [
            Letter("Yesterday’s best", 6, ("Dia", 160)),
            Letter("Thank you for waiting so patiently while we mended the windmill", 29, [.. Enum.GetNames<PostBox.Reward>()[..12].Select((kind, i) => (kind, i * 1500 + 1))]),
            Letter("Update gift", 13, ("Dia", 5000), ("SummonToken", 5), ("OptionToken", 50), ("BingoToken", 30), ("LuckyReset", 1)),
            Letter("Day 14", 9999, ("LastEquipTicket", 1), ("SummonToken", 10)),
            Letter("From the Harvest Fair", .8, ("SpecialEquipTicket", 3), ("LuckyCoin", 5), ("HighEquipTicket", 8)),
        ]));
    }, PostBox.OpenPostBox);

    static Wire.Mail Letter(string title, double days, params (string Item, int Count)[] items) =>
        new(title, new() { ["English"] = title }, items.ToDictionary(one => one.Item, one => one.Count), TimeManager.ServerTime.AddDays(days));
}
