using Skill;
using Party = Scene.Party;

namespace Single;

/// <summary>Who fights: the dragons, the loadouts, the mage's skills.</summary>
public partial class Data
{
    const int PartyPlaces = 4;

    public static readonly Dictionary<Summon.Name, Summon.Data> SummonDictionary = [];
    public static readonly Dictionary<Party.Game, Party.PartyInfo> PartyDictionary = [];
    // levels; -1 is a skill that was never learned
    public static readonly Dictionary<ActiveSkill.Name, int> SkillActiveDictionary = [];
    public static readonly Dictionary<PassiveSkill.Name, int> SkillPassiveDictionary = [];
    public static readonly Dictionary<SpecialSkill.Name, int> SkillSpecialDictionary = [];

    static void GetSummonInfoData()
    {
        int size = (int)Summon.Name.NumOf;
        var level = Amounts("SummonLevelData", size, _ => 0, summon => Logic.GetMaxSummonLevel((Summon.Name)summon));
        var count = Amounts("SummonCountData", size, _ => -1, Any);
        var limit = Flags("SummonLimitData", size);
        SummonDictionary.Clear();
        for (var summon = Summon.Name.Light_Magic; summon < Summon.Name.NumOf; summon++)
            SummonDictionary[summon] = new()
            {
                summonName = summon,
                level = level[(int)summon],
                count = count[(int)summon],
                limitBreak = limit[(int)summon],
            };
        SetData(DataSet.Summon);
    }

    static void SetSummonData()
    {
        Write("SummonLevelData", SummonDictionary, summon => summon.level);
        Write("SummonCountData", SummonDictionary, summon => summon.count);
        Write("SummonLimitData", SummonDictionary, summon => summon.limitBreak);
    }

    static void GetPartyInfoData()
    {
        int size = (int)Party.Game.NumOf;
        var leader = Choices("PartyLeaderData", size, _ => -1, _ => (int)Summon.Name.NumOf);
        var active = Choices("PartyActiveData", size, _ => -1, _ => (int)ActiveSkill.Name.NumOf);
        var places = Saved<List<int>?>("PartySummonData").ConvertAll(list => Math.Min(list?.Count ?? 0, PartyPlaces));
        var summons = Lists("PartySummonData", size, i => i < places.Count ? places[i] : 0, (_, _) => -1, (_, _) => (int)Summon.Name.NumOf - 1, true);
        var labItem = Choices("PartyLabItemData", size, _ => -1, _ => Logic.MaxLabItemCount);
        var acce = Choices("PartyAccePresetData", size, _ => 0, _ => Scene.Growth.OptionPresetCount);
        var dark = Choices("PartyDarkPresetData", size, _ => 0, _ => Scene.Growth.OptionPresetCount);
        var destiny = Choices("PartyDestinyPresetData", size, _ => 0, _ => Scene.Growth.OptionPresetCount);
        PartyDictionary.Clear();
        for (int i = 0; i < size; i++)
            PartyDictionary[(Party.Game)i] = new()
            {
                leaderIndex = (Summon.Name)leader[i],
                activeSkill = (ActiveSkill.Name)active[i],
                summonList = Names<Summon.Name>(summons[i]),
                labItemIndex = labItem[i],
                accePresetIndex = acce[i],
                darkPresetIndex = dark[i],
                destinyPresetIndex = destiny[i],
            };
        SetData(DataSet.Party);
    }

    static void SetPartyData()
    {
        Write("PartyLeaderData", PartyDictionary, party => party.leaderIndex);
        Write("PartyActiveData", PartyDictionary, party => party.activeSkill);
        WriteLists("PartySummonData", PartyDictionary, party => party.summonList);
        Write("PartyLabItemData", PartyDictionary, party => party.labItemIndex);
        Write("PartyAccePresetData", PartyDictionary, party => party.accePresetIndex);
        Write("PartyDarkPresetData", PartyDictionary, party => party.darkPresetIndex);
        Write("PartyDestinyPresetData", PartyDictionary, party => party.destinyPresetIndex);
    }

    static void GetSkillInfoData()
    {
        ReadLevels(SkillActiveDictionary, "SkillInfoData", ActiveSkill.Name.NumOf, _ => -1, skill => Logic.GetMaxActiveLevel(skill) - 1);
        ReadLevels(SkillPassiveDictionary, "SkillPassiveInfoData", PassiveSkill.Name.NumOf,
            i => BornLevel((PassiveSkill.Name)i), skill => Logic.GetMaxPassiveLevel(skill) - 1);
        ReadLevels(SkillSpecialDictionary, "SkillSpecialInfoData", SpecialSkill.Name.NumOf,
            i => BornLevel((SpecialSkill.Name)i), skill => Logic.GetMaxSpecialLevel(skill) - 1);
        SetData(DataSet.Skill);
    }

    // a few skills every mage knows from his first day on
    public static int BornLevel(PassiveSkill.Name skill) => skill == PassiveSkill.Name.Bounce ? 0 : -1;
    public static int BornLevel(SpecialSkill.Name skill) => skill <= SpecialSkill.Name.Teleport ? 0 : -1;

    static void SetSkillData()
    {
        Write("SkillInfoData", SkillActiveDictionary, level => level);
        Write("SkillPassiveInfoData", SkillPassiveDictionary, level => level);
        Write("SkillSpecialInfoData", SkillSpecialDictionary, level => level);
    }
}
