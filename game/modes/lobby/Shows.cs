namespace Scene;

static class LobbyShows
{
    static IEnumerable<string> Tabs => Enum.GetNames<Battle.Menu>().Where(menu => menu != "None");

    /// <summary>Half a year on, with everything to claim; some tickets are used.</summary>
    [Show(nameof(Tabs))]
    static Node Lobby(string menu) => new global::Game.Shows.Visit(() =>
    {
        Data.StageIndex = Tool.ToEnum<Battle.Menu>(menu) >= Battle.Menu.Proof ? 1200 : 480;
        foreach (var (mode, own) in Data.contentsDic) (own.step, own.dayStep) = (mode >= GameManager.Game.Boss ? 6 : 31, mode is GameManager.Game.Gold or GameManager.Game.Coin ? 30 : -1);
        Battle.SetTicket(GameManager.Game.Gold, 3);
        Battle.SetTicket(GameManager.Game.Stone, 0);
        Data.IsBossDown = true;
        (Data.ProofBestStep, Data.ProofRewardIndex) = (21, 0);
    }, () => Doors.Go(Load.SceneName.Contents, then: () => Battle.battleMenu = Tool.ToEnum<Battle.Menu>(menu)));
}
