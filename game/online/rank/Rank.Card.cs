using System.Text.Json;
using System.Text.Json.Serialization;
using Skill;

namespace Scene;

public partial class Rank
{
    public sealed record Piece(int Index, int Level, int Star);
    public sealed record Spell(ActiveSkill.Name Name, int Level);
    public sealed record Dragon(Summon.Name Name, int Level, bool LimitBreak);

    /// <summary>What somebody wears and whom he takes along, as his game tells the others.</summary>
    public sealed record StageInfo(int Hammer, int Interact, int Sweep, int Archer, int Level, Mage.Skin Costume, int CostumeLevel,
        Piece Weapon, Piece Armor, Spell ActiveSkill, Dragon[] SummonList, BossPet.Name BossPet, BossPet.Skin BossPetSkin, int BossPetLevel);

    const int MostDragons = 4, MostLevel = 9999;
    static readonly Dragon empty = new(Summon.Name.None, -1, false);

    static readonly StageInfo plain = new(0, 1, 1, 1, 1, Mage.Skin.Costume1, 0, new(0, 0, -1), new(0, 0, -1), new(Skill.ActiveSkill.Name.None, -1), [],
        global::BossPet.Name.None, global::BossPet.Skin.None, 0);

    /// <summary>The player's own.</summary>
    public static StageInfo GetRankData()
    {
        var party = Party.GetPartyInfo(GameManager.Game.Stage);
        return new(Level(SpecialSkill.Name.Hammer), Level(SpecialSkill.Name.Element) + 1, Level(SpecialSkill.Name.Sweep) + 1, Level(SpecialSkill.Name.Archer) + 1,
            Data.PlayerLevel + 1, (Mage.Skin)Data.CostumeIndex, Data.CostumeDataDic.Values.Max(one => one.Level),
            Worn(Equipment.Equip.Weapon), Worn(Equipment.Equip.Armor),
            new(party.activeSkill, party.activeSkill < 0 ? -1 : Data.SkillActiveDictionary[party.activeSkill]),
            [.. party.summonList.Select(dragon => dragon < 0 ? new Dragon(dragon, 0, false)
                : new(dragon, Data.SummonDictionary[dragon].level, Data.SummonDictionary[dragon].limitBreak))],
            (BossPet.Name)Data.BossPetIndex, (BossPet.Skin)Data.BossPetSkinIndex, Data.BossPetSkinDataDic.Values.Max(one => one.Level));

        static int Level(SpecialSkill.Name skill) => Data.SkillSpecialDictionary[skill];
        static Piece Worn(Equipment.Equip slot) =>
            new(Data.equipDictionary[slot].index, Data.equipAddDictionary[slot].level, Data.equipAddDictionary[slot].transcend);
    }

    public static string ToStringRankData(StageInfo info) => JsonSerializer.Serialize(info, Cards.Default.StageInfo);

    /// <summary>Of somebody else, who may have written anything: whatever this build doesn't know is shown as a beginner's.</summary>
    public static StageInfo ConvertRankData(string data)
    {
        try { return JsonSerializer.Deserialize(data, Cards.Default.StageInfo) is { } info ? Known(info) : plain; }
        catch (JsonException) { return plain; }
    }

    static StageInfo Known(StageInfo info)
    {
        bool spell = Logic.skillActiveInfoList.ContainsKey(info.ActiveSkill.Name), pet = info.BossPet is >= 0 and < global::BossPet.Name.NumOf;
        return new(Step(info.Hammer), Step(info.Interact), Step(info.Sweep), Step(info.Archer), Math.Clamp(info.Level, 1, MostLevel),
            Data.CostumeDataDic.ContainsKey(info.Costume) ? info.Costume : Mage.Skin.Costume1, Math.Clamp(info.CostumeLevel, 0, Logic.MaxCostumeUpgrade),
            Worn(info.Weapon), Worn(info.Armor),
            spell ? info.ActiveSkill with { Level = Math.Clamp(info.ActiveSkill.Level, 0, Logic.GetMaxActiveLevel(info.ActiveSkill.Name) - 1) } : plain.ActiveSkill,
            [.. info.SummonList.Take(MostDragons).Select(Known)],
            pet ? info.BossPet : plain.BossPet, pet && Logic.bossPetSkinInfo.ContainsKey(info.BossPetSkin) ? info.BossPetSkin : plain.BossPetSkin,
            Math.Clamp(info.BossPetLevel, 0, Logic.MaxCostumeUpgrade));

        static Dragon Known(Dragon? one) => one == null || !Logic.summonNameList.Contains(one.Name) ? empty
            : new(one.Name, Math.Clamp(one.Level, 0, Logic.GetMaxSummonLevel(one.Name)), one.LimitBreak && Logic.GetSummonInfo(one.Name)!.isLimitBreak);
        static int Step(int level) => Math.Clamp(level, 0, 99);
        static Piece Worn(Piece one) =>
            new(Math.Clamp(one.Index, 0, Equipment.PieceW), Math.Clamp(one.Level, 0, Logic.MaxEquipLevel), Math.Clamp(one.Star, -1, 9));
    }
}

[JsonSourceGenerationOptions(JsonSerializerDefaults.Web, RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true)]
[JsonSerializable(typeof(Rank.StageInfo))]
// by names of their own: all these are called Name or Skin
[JsonSerializable(typeof(ActiveSkill.Name), TypeInfoPropertyName = "SpellName"), JsonSerializable(typeof(Summon.Name), TypeInfoPropertyName = "DragonName")]
[JsonSerializable(typeof(BossPet.Name), TypeInfoPropertyName = "PetName"), JsonSerializable(typeof(BossPet.Skin), TypeInfoPropertyName = "PetSkin")]
[JsonSerializable(typeof(Mage.Skin), TypeInfoPropertyName = "Costume")]
sealed partial class Cards : JsonSerializerContext;
