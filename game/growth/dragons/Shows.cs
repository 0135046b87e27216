using Dragon = Summon.Name;

namespace Scene;

/// <summary>The meadow at different times of a player's life, and what opens over it.</summary>
static class DragonShows
{
    static readonly int[] levels = [0, 1, 2, 1, 0, 4, 2, 1, 2, 1, 3, 1, 0, 2, 0, 1, 2, 0, 3, 2, 1, 0, 0, 1, 0],
        spares = [0, 1, 2, 0, 0, 4, 1, 0, 2, 1, 1, 3, 0, 1, -1, 2, 0, 1, 2, 2, 1, 0, -1, 1, 0];

    static readonly Dictionary<string, string?> pages = new()
    {
        ["New"] = null, ["Grade"] = "GradeUp", ["Limit"] = "LimitUp", ["Spares"] = "Spare", ["Remove"] = "Break",
        ["Broken"] = null, ["Rise"] = "Yes", ["Choice"] = null,
    };

    static IEnumerable<string> Pages => pages.Keys;

    [Show(nameof(Pages))]
    static Node Dragons(string name) => new global::Game.Shows.Visit(() =>
    {
        if (name != "New") Owned(months: name is not ("Grade" or "Choice"), broken: name == "Broken");
    }, () =>
    {
        SummonInfo.gameMenu = Party.Game.Stage1;
        SummonInfo.selectIndex = name == "New" ? Dragon.None : name == "Grade" ? Dragon.Fire_Fox : Talker;
        CanvasUI.AddScene(name == "Choice" ? Load.SceneName.SummonSelect : Load.SceneName.SummonInfo);
        if (name == "Remove") Press("Spare", .6);
        if (name == "Rise") Press("LimitUp", .6);
        if (pages[name] is { } deed) Press(deed, name is "Remove" or "Rise" ? 1.1 : .6);
    });

    /// <summary>The guide shows a new player how somebody comes along.</summary>
    [Show]
    static Node DragonsGuide() => new global::Game.Shows.Visit(() =>
    {
        Data.TutorialIndex = Tutorial.FirstOpenIndex(Tutorial.Mission.PartySummon);
        foreach (var dragon in new[] { Dragon.Light_Warrior, Dragon.Fire_Fox, Dragon.Nature_Golem }) Data.SummonDictionary[dragon].count = 1;
    }, () =>
    {
        (SummonInfo.gameMenu, SummonInfo.selectIndex) = (Party.Game.Stage1, Dragon.Fire_Fox);
        CanvasUI.AddScene(Load.SceneName.SummonInfo);
    });

    static void Press(string deed, double after) => App.Globals.After(after, () => App.World.Root.Front<Engine.Button>(deed)?.Invoke());

    static void Owned(bool months, bool broken)
    {
        TeamShows.Owned();
        Item.SetItem(Item.Name.BreakStone, 348);
        Item.SetItem(Item.Name.SummonChoiceTicket, 1);
        foreach (var (i, dragon) in Logic.summonNameList.Index())
        {
            var own = Data.SummonDictionary[dragon];
            (own.level, own.count) = (Math.Min(levels[i] + (months ? 3 : 0), Logic.GetMaxSummonLevel(dragon)), spares[i]);
        }
        var star = Data.SummonDictionary[Talker];
        if (months) (star.level, star.count, star.limitBreak) = (Logic.GetMaxSummonLevel(Talker), 4, broken);
    }

    /// <summary>Of all who can break their limits the one with most to tell.</summary>
    static Dragon Talker => Logic.summonNameList.Where(dragon => Logic.GetSummonInfo(dragon)!.isLimitBreak)
        .MaxBy(dragon => Word.GetSummonSkillDis(dragon, Logic.GetMaxSummonLevel(dragon), true).Length);
}
