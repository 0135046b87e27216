using Skill;
using Dragon = Summon.Name;

namespace Scene;

/// <summary>The team of a player on his fourteenth day, before different fights.</summary>
static class TeamShows
{
    static readonly (Dragon Name, int Level, int Spare)[] dragons =
        [(Dragon.Fire_Fox, 4, 4), (Dragon.Light_DragonPet, 2, 2), (Dragon.Water_Bird, 3, 1), (Dragon.Nature_Cactus, 2, 2)];

    static IEnumerable<string> Fights => ["Stage", "Tower", "Treasure", "New"];

    [Show(nameof(Fights))]
    static Node Team(string name) => new global::Game.Shows.Visit(() =>
    {
        if (name == "New") return;
        Owned();
        foreach (var (mode, saved) in Data.contentsDic) (saved.step, saved.isAuto) = (Math.Min(31, Battle.GetMaxStep(mode)), 1);
    }, () => Doors.Go(Load.SceneName.Party, then: () => Party.nextGame = name == "New" ? Mode.Stage : Enum.Parse<Mode>(name)));

    internal static void Owned()
    {
        GearShows.Owned(crafts: false, made: false);
        Data.StageIndex = 520;
        Item.SetItem(Item.Name.Coin, 3862);
        foreach (var (dragon, level, spare) in dragons) (Data.SummonDictionary[dragon].level, Data.SummonDictionary[dragon].count) = (level, spare);
        Data.SkillActiveDictionary[ActiveSkill.Name.Water] = 5;
        (Data.LabItemList[2].itemCount, Data.LabItemList[2].itemLevel) = (0, 1);
        foreach (var party in Data.PartyDictionary.Values)
        {
            (party.summonList, party.leaderIndex) = ([.. dragons.Take(3).Select(one => one.Name)], Dragon.Fire_Fox);
            (party.activeSkill, party.labItemIndex, party.darkPresetIndex) = (ActiveSkill.Name.Water, 2, 1);
        }
    }
}
