namespace Scene;

static class BingoShows
{
    [Show] static Node BingoCard() => new Game.Shows.Visit(() =>
    {
        GearShows.Owned(crafts: false, made: false);
        Item.SetItem(Item.Name.BingoToken, 47);
        (Data.JarFree, Data.JarIndex) = (true, 3);
        Data.jarMissionDic[Mission.Name.Bingo].count = 18;
        Bingo.ResetNumber();
        foreach (int cell in (int[])[0, 1, 2, 3, 5, 7, 8, 10, 13, 15]) Data.bingoActiveList[cell] = true;
    }, () => CanvasUI.AddScene(Load.SceneName.Bingo));
}
