using static Single.Popup;

/// <summary>Shows things by their names.</summary>
public partial class ItemUI
{
    public void SetItemInfo(Item.Name item, double count) => SetInfo(GetItemUI(item, count, Frame.Item));
    public void SetIconInfo(Item.Icon icon, double count) => SetInfo(GetIconUI(icon, count, Frame.Item));

    public void SetEquipInfo(Scene.Equipment.Equip equip, int index, int count, bool isViewLock)
    {
        SetInfo(GetEquipUI(equip, index, count));
        IsLock = isViewLock && Data.equipDictionary[equip].lockList[index];
    }

    /// <summary>What one wears there, and how it was forged.</summary>
    public void SetWornInfo(Scene.Equipment.Equip slot)
    {
        int worn = Data.equipDictionary[slot].index;
        SetEquipInfo(slot, worn, -1, false);
        if (Data.equipAddDictionary.GetValueOrDefault(slot) is { } forged) SetEquipAddInfo(forged.level, worn == Scene.Equipment.PieceW ? forged.transcend : -1);
    }

    public void SetCharmInfo(Scene.Charm.Type charm, int index, int count, bool isViewLock)
    {
        SetInfo(GetCharmUI(charm, index, count));
        IsLock = isViewLock && Data.charmDictionary[charm].lockList[index];
    }

    public void SetSummonInfo(Summon.Name summon, int level, bool limitBreak, int count) =>
        SetInfo(GetSummonUI(summon, level, count, limitBreak, false));
    public void SetMonsterInfo(string name) => SetInfo(GetMonsterUI(name, false));
    public void SetFiendInfo(string name, Entity.ElementType element) => SetInfo(GetFriendUI(name, element, -1, false));
    public void SetBossPetInfo(BossPet.Name pet) => SetInfo(GetBossPetUI(pet, Frame.Item));

    // their first level has no star
    public void SetCostumeInfo(Scene.Mage.Skin skin, int level) => SetInfo(GetCostumeUI(skin, level - 1));
    public void SetBossPetSkinInfo(BossPet.Skin skin, BossPet.Name pet, int level) => SetInfo(GetPetSkinUI(skin, pet, level - 1));

    public void SetLabToolInfo(int tool, int level) => SetInfo(GetLabToolUI(tool, level));
    public void SetLabItemInfo(int item, int level, int count) => SetInfo(GetLabItemUI(item, level, count));
    public void SetActiveSkillInfo(Skill.ActiveSkill.Name skill, int level) => SetInfo(GetActiveSkillUI(skill, level));
    public void SetPassiveSkillInfo(Skill.PassiveSkill.Name skill, int level) => SetInfo(GetPassiveSkillUI(skill, level));
    public void SetSpecialSkillInfo(Skill.SpecialSkill.Name skill, int level) => SetInfo(GetSpecialSkillUI(skill, level));
}
