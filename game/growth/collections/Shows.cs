namespace Scene;

static class CollectionShows
{
    /// <summary>From stage 800 on, with some of it done.</summary>
    [Show] static Node Collections() => new Game.Shows.Visit(() =>
    {
        GearShows.Owned(crafts: true, made: false);
        Data.StageIndex = 900;
        foreach (var (name, level) in Collection.Names.Zip([3, 2, 1, 2, 1, 0, 1, 0, 0, 4])) Data.collectionDictionary[name] = level;
    }, () => CanvasUI.AddScene(Load.SceneName.Collection));

    /// <summary>Rings and necklaces of the sixtieth day.</summary>
    [Show] static Node Jewelry() => new Game.Shows.Visit(() =>
    {
        GearShows.Owned(crafts: true, made: false);
        Data.StageIndex = 1900;
        foreach (var own in Data.charmDictionary.Values) (own.index, own.countList) = (9, [31, 24, 26, 18, 21, 14, 9, 11, 5, 6, 0, -1, -1]);
        (Charm.infoMenu, Charm.selectIndex) = (Charm.Menu.Combine, 9);
    }, () => CanvasUI.AddScene(Load.SceneName.Charm));
}
