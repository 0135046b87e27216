using Scene;
using Skill;
using static Single.Data;

namespace Single.Manager;

/// <summary>What a case took away is also taken off: nobody wears, leads or counts what he doesn't have.</summary>
public sealed partial class TestManager
{
    static void TakeOff()
    {
        foreach (var slot in equipDictionary.Values)
            if (slot.countList[slot.index] < 0) slot.index = slot.countList.FindLastIndex(count => count >= 0);
        foreach (var jewels in charmDictionary.Values)
            if (jewels.index >= 0 && jewels.countList[jewels.index] < 0) jewels.index = -1;
        foreach (var dragon in SummonDictionary.Values) if (dragon.count < 0) (dragon.level, dragon.limitBreak) = (0, false);
        foreach (var party in PartyDictionary.Values) TakeOff(party);
        foreach (var mode in contentsDic.Values) mode.dayStep = Math.Min(mode.dayStep, mode.step);
        foreach (var (pet, own) in BossPetDataList) if (!Logic.IsPetOpen(pet)) (own.option, own.optionIndex) = (Growth.PetOption.None, 0);
        if (!Logic.IsPetOpen((BossPet.Name)BossPetIndex)) BossPetIndex = -1;
        if (!CostumeDataDic[(Mage.Skin)CostumeIndex].IsActive) CostumeIndex = 0;
        if (!BossPetSkinDataDic[(BossPet.Skin)BossPetSkinIndex].IsActive) BossPetSkinIndex = 0;
        for (int set = 0; set < AcceOption.optionList.Count; set++)
        {
            Close(AcceOption.optionList[set], Growth.AcceOption.None, AcceOption.optionIndexList[set], Growth.AcceOptionLevelList, AcceLevel);
            Close(DarkOption.optionList[set], Growth.DarkOption.None, DarkOption.optionIndexList[set], Growth.darkOptionLevelList, DarkLevel);
        }
        if (abilityDictionary.Values.Sum() > Logic.GetStatPoint(Data.PlayerLevel))
            foreach (var ability in abilityDictionary.Keys) abilityDictionary[ability] = 0;
        foreach (var stat in StatLevelDictionary.Keys)
            while (StatLevelDictionary[stat] > 0 && Logic.GetStatExp(stat) < 0) StatLevelDictionary[stat]--;
    }

    static void TakeOff(Party.PartyInfo party)
    {
        for (int place = 0; place < party.summonList.Count; place++)
            if (IsGone(party.summonList[place])) party.summonList[place] = Summon.Name.None;
        if (IsGone(party.leaderIndex)) party.leaderIndex = party.summonList.FirstOrDefault(dragon => dragon >= 0, Summon.Name.None);
        if (party.activeSkill >= 0 && SkillActiveDictionary[party.activeSkill] < 0) party.activeSkill = ActiveSkill.Name.None;
        if (party.labItemIndex >= 0 && LabItemList[party.labItemIndex].itemCount < 0) party.labItemIndex = -1;
    }

    static bool IsGone(Summon.Name dragon) => dragon >= 0 && SummonDictionary[dragon].count < 0;

    /// <summary>Slots that this level hasn't opened yet are empty.</summary>
    static void Close<T>(List<T> slots, T none, List<int> tiers, int[] opens, int level)
    {
        for (int slot = 0; slot < slots.Count; slot++) if (level < opens[slot]) (slots[slot], tiers[slot]) = (none, 0);
    }

    /// <summary>The fight goes on with what there is now.</summary>
    static void Refresh()
    {
        TakeOff();
        SetAllData();
        Logic.UpdateLogic();
        GameManager.UpdatePlayerActiveSkill();
        GameManager.UpdatePlayerPassiveSkill();
        GameManager.UpdatePlayerSpecialSkill();
        GameManager.UpdatePlayerLabItem();
        GameManager.UpdatePlayerBossPet();
        GameManager.UpdatePlayerCostume();
        GameManager.UpdatePlayerSummon();
        Load.Reopen();
    }
}
