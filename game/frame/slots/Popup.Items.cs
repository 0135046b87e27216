using Type = Single.Popup.ItemInfo.Type;

namespace Single;

/// <summary>What a slot shows of each kind of thing. An amount below 0 is not shown.</summary>
public partial class Popup
{
    /// <summary>Anything but an item: a click opens no card of it.</summary>
    static ItemInfo Of(Type type, Sprite? frame, Sprite? icon = null, Sprite? badge = null, int level = 0, double count = -1) =>
        new() { type = type, itemName = Item.Name.None, frame = frame, icon = icon, infoIcon = badge, level = level, count = count };

    public static ItemInfo GetItemUI(Item.Name item, double count, Frame frame) => new()
    {
        itemName = item, frame = Resource.GetFrame(frame), icon = Resource.GetItemIcon(item), count = count,
        text = Item.GetItemLevelString(item), isUnitCount = Item.IsUnitCount(item),
    };

    public static ItemInfo GetIconUI(Item.Icon icon, double count, Frame frame)
    {
        var info = Of(Type.Item, Resource.GetFrame(frame), Resource.GetIcon(icon), count: count);
        info.isUnitCount = Item.IsUnitCount(icon);
        return info;
    }

    public static ItemInfo GetStatIconUI(Item.Icon icon, double count, Frame frame) => GetIconUI(icon, count, frame);

    public static ItemInfo GetLabToolUI(int tool, int level)
    {
        var info = Of(Type.Item, Resource.GetGradeFrame(Item.Grade.B), Resource.GetLabToolIcon(tool));
        info.text = level < 0 ? "" : $"{level + 1}";
        return info;
    }

    public static ItemInfo GetEquipUI(Scene.Equipment.Equip equip, int index, int count) =>
        Graded(index < 0 ? Item.Grade.U : Scene.Equipment.GetGrade(index), Resource.GetEquipIcon(equip, index), count);

    public static ItemInfo GetCharmUI(Scene.Charm.Type charm, int index, int count) =>
        Graded(index < 0 ? Item.Grade.None : Scene.Equipment.GetGrade(index), Resource.GetCharmIcon(charm, index), count);

    static ItemInfo Graded(Item.Grade grade, Sprite? icon, int count) =>
        Of(Type.Equip, Resource.GetGradeFrame(grade), icon, Resource.GetGradeText(grade), count: count);

    public static ItemInfo GetSummonUI(Summon.Name summon, int level, int count, bool isLimitBreak, bool isBuff)
    {
        if (summon == Summon.Name.None)
            return Of(Type.Summon, Resource.GetElementFrame(Element.None, false), level: level, count: count);
        var element = Logic.GetSummonElement(summon);
        return Of(Type.Summon, Resource.GetElementFrame(element, isBuff), Resource.GetSummonIcon(summon, isLimitBreak),
            Resource.GetElementIcon(element), Scene.SummonInfo.GetStarLevel(level, isLimitBreak), count);
    }

    /// <summary>Nothing for a name that the monster table doesn't know.</summary>
    public static ItemInfo? GetMonsterUI(string monster, bool isBuff) =>
        Logic.monsterSpawnInfoList.TryGetValue(monster, out var stat) ? GetFriendUI(monster, stat.elementType, -1, isBuff) : null;

    public static ItemInfo GetFriendUI(string friend, Element element, int count, bool isBuff) =>
        Of(Type.Monster, Resource.GetElementFrame(element, isBuff), Resource.GetEntityIcon(friend), Resource.GetElementIcon(element), count: count);

    public static ItemInfo GetBossPetUI(BossPet.Name pet, Frame frame) =>
        Of(Type.BossPet, Resource.GetFrame(frame), pet < 0 ? null : Resource.GetBossPetIcon(pet));

    public static ItemInfo GetCostumeUI(Scene.Mage.Skin skin, int level) =>
        Of(Type.Costume, CostumeFrame(Logic.GetCostumeInfo(skin).Grade), Resource.GetCostumeIcon(skin), level: level);

    public static ItemInfo GetPetSkinUI(BossPet.Skin skin, BossPet.Name pet, int level) =>
        Of(Type.Costume, CostumeFrame(Logic.bossPetSkinInfo[skin].Grade), Resource.GetPetSkinIcon(skin, pet), level: level);

    static Sprite CostumeFrame(int grade) =>
        Resource.GetFrame(grade switch { 2 => Frame.Costume3, 1 => Frame.Costume2, _ => Frame.Costume1 });

    public static ItemInfo GetLabItemUI(int item, int level, int count) => Of(Type.LabItem,
        Logic.LabItemInfoList[item].Grade switch { 0 => Resource.GetGradeFrame(Item.Grade.B), 1 => Resource.GetGradeFrame(Item.Grade.U), _ => null },
        Resource.GetLabItemIcon(item), level: level, count: count);

    // of skills and states the frame is the picture itself

    public static ItemInfo GetActiveSkillUI(Skill.ActiveSkill.Name skill, int level) => skill == Skill.ActiveSkill.Name.None
        ? Of(Type.ActiveSkill, Resource.GetActiveSkillIcon(skill, level), level: -1)
        : Of(Type.ActiveSkill, Resource.GetActiveSkillIcon(skill, level), null,
            Resource.GetElementIcon(Skill.ActiveSkill.GetSkillElement(skill)), level);

    public static ItemInfo GetPassiveSkillUI(Skill.PassiveSkill.Name skill, int level) =>
        Of(Type.PassiveSkill, Resource.GetPassiveSkillIcon(skill), level: level);
    public static ItemInfo GetSpecialSkillUI(Skill.SpecialSkill.Name skill, int level) =>
        Of(Type.SpecialSkill, Resource.GetSpecialSkillIcon(skill), level: level);
    public static ItemInfo GetStateUI(Skill.State.Name state, int count) =>
        Of(Type.State, Resource.GetStateIcon(state), level: -1, count: count);

    /// <summary>Adds up what looks the same; the first of them stays. The list itself is changed.</summary>
    public static ItemInfo[] OrganizeItemUI(List<ItemInfo> items)
    {
        for (int last = items.Count - 1; last > 0; last--)
        {
            var first = items.Find(items[last].IsEqualItem)!;
            if (first == items[last]) continue;
            first.count += items[last].count;
            items.RemoveAt(last);
        }
        return [.. items];
    }
}
