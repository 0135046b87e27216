namespace Scene;

static class MageShows
{
    /// <summary>The mage of the fourteenth day, and what hangs in the wardrobe.</summary>
    [Show] static Node MageScreen() => new Game.Shows.Visit(() =>
    {
        GearShows.Owned(crafts: false, made: false);
        Data.PlayerLevel = 257;
        Item.SetItem(Item.Name.BreakStone, 348);
        foreach (var (ability, points) in Scene.Mage.AbilityList.Zip([60, 20, 30, 14])) Data.abilityDictionary[ability] = points;
        (Data.CostumeDataDic[Scene.Mage.Skin.Costume1].Level, Data.CostumeDataDic[Scene.Mage.Skin.Costume4].Level) = (3, 1);
    }, () => CanvasUI.AddScene(Load.SceneName.Mage));

    /// <summary>What a new player is told first.</summary>
    [Show] static Node MagePoints() => new Game.Shows.Visit(() => (Data.PlayerLevel, Data.TutorialIndex) = (4, Tutorial.FirstOpenIndex(Tutorial.Mission.UseAbilityPoint)),
        () => CanvasUI.AddScene(Load.SceneName.Mage));
}
