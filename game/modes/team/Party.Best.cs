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
        party.activeSkill = Data.SkillActiveDictionary.Keys.Where(spell => Worth(spell, wanted) > 0)
            .OrderByDescending(spell => Worth(spell, wanted)).FirstOrDefault(ActiveSkill.Name.None);

        party.summonList = [.. Data.SummonDictionary.Values.Where(dragon => dragon is { count: >= 0, level: >= 0 })
            .OrderByDescending(dragon => Damage(dragon, wanted)).Take(Places).Select(dragon => dragon.summonName)];
        party.leaderIndex = party.summonList.FirstOrDefault(Dragon.None);

        var items = Data.LabItemList.Index().Where(one => one.Item.itemCount >= 0).Select(one => one.Index).ToList();
        party.labItemIndex = items.OrderByDescending(item => Logic.LabItemInfoList[item].IsSkill).FirstOrDefault(-1);
    }

    /// <summary>A place stands empty that somebody could take.</summary>
    static bool IsThin(PartyInfo party) =>
        party.activeSkill == ActiveSkill.Name.None && Data.SkillActiveDictionary.Keys.Any(spell => Worth(spell, Element.None) > 0)
        || party.summonList.Count(dragon => dragon != Dragon.None) < Math.Min(Places, Data.SummonDictionary.Values.Count(dragon => dragon is { count: >= 0, level: >= 0 }));

    static float Worth(ActiveSkill.Name spell, Element wanted) => Data.SkillActiveDictionary.GetValueOrDefault(spell, -1) is >= 0 and var level
        ? Logic.GetActiveSkillData(spell, level)!.damageRate * (ActiveSkill.GetSkillElement(spell) == wanted ? 2 : 1) : 0;

    /// <summary>A spell calls only when it does so many times as much as the chosen one.</summary>
    const float Clearly = 1.2f;

    /// <summary>
    /// Whether this spell is the one to take along to the next stage of the road. It asks for the stage ahead, not for the one where he waits:
    /// he may have been thrown back from the first of a new place.
    /// </summary>
    public static bool IsStronger(ActiveSkill.Name spell, ActiveSkill.Name now)
    {
        var wanted = GetRecommendElement(GameManager.GetChapterInfo(GameManager.GetChapterIndex(Data.BestStageIndex + 1)).elementType);
        float worth = Worth(spell, wanted);
        return worth > Worth(now, wanted) * Clearly && Data.SkillActiveDictionary.Keys.All(other => Worth(other, wanted) <= worth);
    }

    /// <summary>The dragons who stay at home would do a quarter more where this team fights.</summary>
    public static bool IsOutgrown(PartyInfo party, Mode mode)
    {
        var foes = GameManager.GetGameElement(mode);
        var best = new PartyInfo(party);
        FillBest(best, foes);
        return Power(best) > 1.25f * Power(party);

        float Power(PartyInfo team) => team.summonList.Where(dragon => dragon >= 0).Sum(dragon => Damage(Data.SummonDictionary[dragon], GetRecommendElement(foes)));
    }

    static float Damage(Summon.Data dragon, Element wanted) =>
        Logic.GetSummonSkillInfo(dragon.summonName, dragon.level)!.GetDamageRate(dragon.limitBreak) * (1 + Logic.GetSummonAddDamagePer(dragon.summonName))
        * (Logic.GetSummonElement(dragon.summonName) == wanted ? 2 : 1);
}
