using static Scene.CharacterSkill;

namespace Scene;

/// <summary>The skills of a player on his fourteenth day.</summary>
static class SkillShows
{
    static readonly Dictionary<string, (Menu Tab, int Index)> pages = new()
    {
        ["Active"] = (Menu.Active, 0), ["NotLearned"] = (Menu.Active, 4), ["Passive"] = (Menu.Passive, 2), ["Special"] = (Menu.Special, 1),
    };

    static IEnumerable<string> Pages => pages.Keys;

    [Show(nameof(Pages))]
    static Node Skills(string name) => new Game.Shows.Visit(() =>
    {
        (skillMenu, skillIndex) = pages[name];
        GearShows.Owned(crafts: false, made: false);
        foreach (var (index, level) in new[] { 5, 4, 3, 1, -1 }.Index()) new Trick(Menu.Active, index).Level = level;
        foreach (var (index, level) in new[] { 2, 1, 5, 3, -1, 0 }.Index()) new Trick(Menu.Passive, index).Level = level;
        foreach (var (index, level) in new[] { 3, 2, 1, -1, 0, -1, -1 }.Index()) new Trick(Menu.Special, index).Level = level;
        Data.PartyDictionary[gameMenu].activeSkill = Skill.ActiveSkill.Name.Water;
    }, () => CanvasUI.AddScene(Load.SceneName.Skill));
}
