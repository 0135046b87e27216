/*
 * Makes text keys out of enum members and indices and looks them up, in the name table through
 * Named or in the info table through Titled. The keys are put together at run time, so renaming an
 * enum member also changes the key it asks for, and a missing text shows up only when it is asked
 * for. Indices count from 0, while the numbers in the keys count from 1.
 */
using static Tool;
using Type = Scene.Charm.Type;

namespace Single;

/// <summary>What things are called: the keys of the tables are the names of their members.</summary>
public partial class Word
{
    static string Named(string key) => GetName(ToEnum<Name>(key));
    static string Titled(string key) => GetWordInfo(ToEnum<Info>(key));

    public static string GetSummonName(Summon.Name summon) => Named($"{summon}");
    /// <summary>
    /// None goes straight to its own name, because the prefix would make it Stat_None.
    /// </summary>
    public static string GetStatName(Logic.StatName stat) =>
        stat == Logic.StatName.None ? GetName(Name.None) : Named($"Stat_{stat}");
    public static string GetEquipTypeName(Scene.Equipment.Equip equip) => Named($"Equip_{equip}");
    public static string GetCharmTypeName(Type charm) => Named($"Charm_{charm}");
    /// <summary>
    /// The type is the prefix of the key itself, so index 0 asks for the type's name followed by
    /// _1.
    /// </summary>
    public static string GetCharmName(Type type, int index) => Named($"{type}_{index + 1}");
    public static string GetElementName(Entity.ElementType element) => Named($"Element_{element}");
    public static string GetBossPetName(BossPet.Name pet) => Named($"BossPet_{pet}");
    public static string GetPetSkinName(BossPet.Skin skin) => Named($"PetSkin_{skin}");
    public static string GetLabToolName(int index) => Named($"Lab_Tool{index + 1}");
    public static string GetLabItemName(int index) => Named($"Lab_Item{index + 1}");
    public static string GetBattleName(GameManager.Game game) => Named($"Battle_{game}");
    /// <summary>
    /// None has no title and gives null, which a caller has to expect.
    /// </summary>
    public static string? ContentsOpenTitle(GameManager.Contents contents) =>
        contents == GameManager.Contents.None ? null : Named($"Contents_{contents}");
    /// <summary>What it is good for, and how one begins.</summary>
    public static string ContentsOpenDis(GameManager.Contents contents) => GetSentence(ToEnum<Sentence>($"Open_{contents}"));
    /// <summary>
    /// Adds the menu's value to the first name: value 2 gives the third one. The names must
    /// therefore stand in a row, in the order of the menus; the costumes below follow the same
    /// rule.
    /// </summary>
    public static string GetShopMenuName(Scene.Shop.Menu menu) => GetName(Name.Shop_Menu_1 + (int)menu);
    public static string GetCostumeName(Scene.Mage.Skin skin) => GetName(Name.Costume_1 + (int)skin);

    /// <summary>Nine places come again and again, and the number goes on.</summary>
    public static string GetChapterName(int chapter) => $"{Named($"Chapter_{GameManager.GetChapterInfo(chapter).Place + 1}")} {chapter + 1}";

    /// <summary>With how far it is forged; below 0 without.</summary>
    public static string GetEquipName(Scene.Equipment.Equip equip, int index, int upgrade)
    {
        // Index 2 asks for the key ending in _3. An upgrade of 0 still shows as +0, since only a
        // negative one leaves the number away.
        string name = Named($"{equip}_{index + 1}");
        return upgrade < 0 ? name : $"{name} {Hot(GetSizeString($"+{upgrade}", 50))}";
    }

    /// <summary>Brands are called the same everywhere.</summary>
    public static string GetLoginName(Cloud.Login way) => way == Cloud.Login.Mage ? GetLabel(Label.Title_Password) : $"{way}";

    /// <summary>
    /// The key holds the step that the level has reached, counted from 1, so levels of the same
    /// step share a name. GetActiveSkillDis makes the same key, which keeps name and description in
    /// step.
    /// </summary>
    public static string GetActiveSkillName(Skill.ActiveSkill.Name skill, int level) =>
        Titled($"Active_{skill}_{Skill.ActiveSkill.GetSkillStep(level) + 1}");
    public static string GetPassiveSkillName(Skill.PassiveSkill.Name skill) => Titled($"Passive_{skill}");
    public static string GetSpecialSkillName(Skill.SpecialSkill.Name skill) => Titled($"Special_{skill}");
}
