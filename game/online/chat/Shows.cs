static class ChatShows
{
    static readonly (string Who, int Place, int Costume, string Text)[] lines =
    [
        ("Mira", 1, 6, "The golem hates water dragons."), ("Mira", 1, 6, "Two of them, and it falls asleep."), ("Tomte", 3, 5, "Any tips for the Wishing Well?"),
        ("Pip", -1, 3, "Feed your brooch first."), ("Pip", -1, 3, "And bring a bird! <icon=Item/Dia> It flies ahead, sings to the others and finds whatever lies around in the grass, I promise."),
        ("Lumi", 38, 0, "Thanks, both of you!"), ("Lumi", 38, 0, "Off to the well now."),
    ];

    /// <summary>A quiet evening in the room; `--click 3,Chat` opens it.</summary>
    [Show] static Node Chatting() => new Game.Shows.Visit(() =>
    {
        Data.StageIndex = 461;
        (Cloud.Uid, Service.IsConnected, Cloud.ChatEnable) = ("Lumi", true, true);
    }, () =>
    {
        foreach (var (who, place, costume, text) in lines)
            Chat.Take(new(who, who, Wire.Role.Player, place, text, Scene.Rank.ToStringRankData(Scene.RankShows.Card(place == 1 ? 0 : costume)), DateTime.UtcNow, 1822 - place, "Global 03"));
    });
}
