using Skill;

namespace Single;

/// <summary>Pictures are named after the members of the game's enumerations.</summary>
public static partial class Resource
{
    /// <summary>The same name always gives the same object.</summary>
    public static Sprite GetSprite(string key) => Assets.Sprite(key);
    /// <summary>Where it fills a card. Some are drawn for that, too.</summary>
    public static Sprite GetLarge(string key) => Assets.Sprite(Assets.HasSprite("Large/" + key) ? "Large/" + key : key);

    public static Sprite GetItemIcon(Item.Name item) => GetSprite("Item/" + item switch
    {
        >= Item.Name.LevelBox1 and <= Item.Name.LevelBox40 or >= Item.Name.LevelBox41 and <= Item.Name.LevelBox50 => "LevelBox",
        >= Item.Name.WaitBox1 and <= Item.Name.WaitBox5 => "WaitBox",
        _ => item,
    });

    public static Sprite GetIcon(Item.Icon icon) => GetSprite($"Icon/{icon}");
    public static Sprite GetFrame(Popup.Frame frame) => GetSprite(frame == Popup.Frame.Item ? "slot-none" : $"Frame/{frame}");

    /// <summary>Three letters share a frame, which has the name of another letter.</summary>
    public static Sprite GetGradeFrame(Item.Grade grade) => GetSprite("slot-" + grade switch
    {
        < Item.Grade.J => "none",
        <= Item.Grade.H => "C",
        <= Item.Grade.E => "B",
        <= Item.Grade.B => "A",
        <= Item.Grade.L => "S",
        Item.Grade.U => "U",
        _ => "W",
    });

    public static Sprite GetGradeText(Item.Grade grade) => GetSprite($"Equipment/Grade/Text/{grade}");

    public static Sprite GetEquipIcon(Scene.Equipment.Equip equip, int index) =>
        equip == Scene.Equipment.Equip.None || index < 0 ? GetIcon(Item.Icon.None) : GetSprite($"Equipment/Icon/{equip}/{equip}_{index + 1}");

    public static Sprite? GetCharmIcon(Scene.Charm.Type charm, int index) =>
        charm == Scene.Charm.Type.None ? GetIcon(Item.Icon.None) : index < 0 ? null : GetSprite($"Icon/Charm/{charm}/{charm}_{index + 1}");

    public static Sprite GetElementIcon(Element element) => GetSprite($"Element/{element}");
    public static Sprite GetElementFrame(Element element, bool buff) =>
        GetSprite(buff ? $"Frame/Element/{element}_Buff" : element == Element.None ? "Frame/Element/None_Board" : $"board-{element}");
    public static Sprite? GetSummonIcon(Summon.Name summon, bool isLimitBreak) =>
        summon == Summon.Name.None ? null : GetSprite($"Summon/{summon}{(isLimitBreak ? "1" : "")}");
    public static Sprite GetBossPetIcon(BossPet.Name pet) => GetSprite($"BossPet/{pet}");
    public static Sprite GetPetSkinIcon(BossPet.Skin skin, BossPet.Name pet) =>
        skin == BossPet.Skin.None ? GetBossPetIcon(pet) : GetSprite($"BossPet/{skin}");
    public static Sprite GetCostumeIcon(Scene.Mage.Skin costume) => GetSprite($"Icon/{costume}");
    public static Sprite GetLabToolIcon(int index) => GetSprite($"Icon/Lab/Tool/{index + 1}");
    public static Sprite GetLabItemIcon(int index) => GetSprite($"Icon/Lab/Item/{index + 1}");

    const string Nothing = "Skill/Active/None";

    public static Sprite GetActiveSkillIcon(ActiveSkill.Name skill, int level) =>
        GetSprite("Skill/Active/" + Spell(skill, level));
    static string Spell(ActiveSkill.Name skill, int level) =>
        skill == ActiveSkill.Name.None ? "None" : $"{skill}_{ActiveSkill.GetSkillStep(level) + 1}";
    public static Sprite GetPassiveSkillIcon(PassiveSkill.Name skill) =>
        GetSprite(skill == PassiveSkill.Name.None ? Nothing : $"Skill/Passive/{skill}");
    public static Sprite GetSpecialSkillIcon(SpecialSkill.Name skill) =>
        GetSprite(skill == SpecialSkill.Name.None ? Nothing : $"Skill/Special/{skill}");
    public static Sprite GetStateIcon(State.Name state) => GetSprite($"HUD/State/{state}");

    public static Sprite GetEntityIcon(string monster) => GetSprite("Entity/" + monster);
    public static Sprite? GetStatIcon(Logic.StatName ability) =>
        ability is >= Logic.StatName.Wisdom and <= Logic.StatName.Luck ? GetSprite($"Stat/{ability}") : null;
    public static Sprite GetStoreIcon(Scene.Shop.Icon icon) => GetSprite($"Store/{icon}");

    public static Sprite GetChatRankFrame(int rank, bool isAdmin) =>
        GetSprite("Frame/Rank/" + (isAdmin ? "Admin" : rank switch { 1 => "Rank1", 2 or 3 => "Rank2", _ => "UnRank" }));
}
