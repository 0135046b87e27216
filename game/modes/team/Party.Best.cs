using Skill;
using Dragon = Summon.Name;

namespace Scene;

public partial class Party
{
    const int Places = 4;

    /// <summary>Fills a loadout with whatever does the most damage there. Who is strong against the foes counts twice. The sets stay.</summary>
    public static void FillBest(PartyInfo party, Element foes)
    {
        var wanted = GetRecommendElement(foes);
        float Twice(Element element) => element == wanted ? 2 : 1;

        party.activeSkill = Data.SkillActiveDictionary.Where(spell => spell.Value >= 0)
            .Select(spell => (Name: spell.Key, Worth: Logic.GetActiveSkillData(spell.Key, spell.Value)!.damageRate * Twice(ActiveSkill.GetSkillElement(spell.Key))))
            .Where(spell => spell.Worth > 0).OrderByDescending(spell => spell.Worth).Select(spell => spell.Name).FirstOrDefault(ActiveSkill.Name.None);

        party.summonList = [.. Data.SummonDictionary.Values.Where(dragon => dragon is { count: >= 0, level: >= 0 })
            .OrderByDescending(dragon => Damage(dragon) * Twice(Logic.GetSummonElement(dragon.summonName))).Take(Places).Select(dragon => dragon.summonName)];
        party.leaderIndex = party.summonList.FirstOrDefault(Dragon.None);

        var items = Data.LabItemList.Index().Where(one => one.Item.itemCount >= 0).Select(one => one.Index).ToList();
        party.labItemIndex = items.OrderByDescending(item => Logic.LabItemInfoList[item].IsSkill).FirstOrDefault(-1);
    }

    static float Damage(Summon.Data dragon) =>
        Logic.GetSummonSkillInfo(dragon.summonName, dragon.level)!.GetDamageRate(dragon.limitBreak) * (1 + Logic.GetSummonAddDamagePer(dragon.summonName));
}
