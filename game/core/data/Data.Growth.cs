using System.Runtime.CompilerServices;
using Scene;

namespace Single;

/// <summary>What the growth screens raise: accessories, dark stone, boss pets, destiny, laboratory.</summary>
public partial class Data
{
    public static Growth.AcceOptionData AcceOption { get; private set; } = new();
    public static Growth.DarkOptionData DarkOption { get; private set; } = new();
    public static readonly Dictionary<BossPet.Name, Growth.PetData> BossPetDataList = [];
    public static readonly Dictionary<BossPet.Skin, BossPet.SkinData> BossPetSkinDataDic = [];
    /// <summary>By preset: what each slot holds.</summary>
    public static readonly List<List<int>> DestinyIndexList = [];
    /// <summary>Dice were thrown, and the player hasn't decided yet.</summary>
    public static Growth.Thrown? ThrownOption { get; set; }
    public static readonly List<int> LabToolList = [];
    public static readonly List<Growth.LabItemData> LabItemList = [];

    static void GetGrowthInfoData()
    {
        var (acce, acceTiers) = Options("Acce", Logic.AcceOptionList);
        AcceOption = new() { optionList = acce, optionIndexList = acceTiers };
        var (dark, darkTiers) = Options("Dark", Logic.DarkOptionList);
        DarkOption = new() { optionList = dark, optionIndexList = darkTiers };

        // a boss that left the table takes his pet's option along
        static Dictionary<Growth.PetOption, Logic.StatInfo[]> Drawn(int pet) => pet < Logic.PetOptionList.Count ? Logic.PetOptionList[pet] : [];
        int pets = (int)BossPet.Name.NumOf, skins = (int)BossPet.Skin.NumOf;
        var option = Choices("BossPetOptionData", pets, _ => -1, pet => Drawn(pet).Count);
        var tier = Choices("BossPetIndexData", pets, _ => 0, pet => Tiers(Drawn(pet), option[pet]));
        BossPetDataList.Clear();
        for (int i = 0; i < pets; i++)
            BossPetDataList[(BossPet.Name)i] = new() { option = (Growth.PetOption)option[i], optionIndex = tier[i] };
        var skin = Amounts("BossPetSkinLevelData", skins, i => i == (int)BossPet.Skin.None ? 0 : -1, _ => Logic.MaxCostumeUpgrade);
        BossPetSkinDataDic.Clear();
        for (int i = 0; i < skins; i++) BossPetSkinDataDic[(BossPet.Skin)i] = new() { Level = skin[i] };

        Replace(DestinyIndexList, Lists("DestinyIndexData", Growth.OptionPresetCount, _ => Logic.MaxDestinyCount, (_, _) => -1,
            (_, _) => Growth.destinyStatNameList.Length - 1, true));
        Replace(LabToolList, Amounts("LabToolData", Growth.LabToolMaxCount, _ => -1, _ => Logic.LabToolInfoList.Count - 1));
        int items = Logic.MaxLabItemCount;
        Replace(LabItemList, Amounts("LabItemCountData", items, _ => -1, Any)
            .Zip(Amounts("LabItemLevelData", items, _ => 0, Logic.LabItemLevelInfo.GetMaxLevel),
                (count, level) => new Growth.LabItemData { itemCount = count, itemLevel = level }));
        ThrownOption = Saved<int>("ThrownOptionData") is [var tab, var preset, var place, var kind, var value] && new Growth.Option(kind, value) is var thrown
            && Growth.OptionHolder.Of((Growth.Menu)tab)?.Knows(preset, place, thrown) == true ? new((Growth.Menu)tab, preset, place, thrown) : null;
        SetData(DataSet.Growth);
    }

    /// <summary>For each preset the kind of each slot, and its tier.</summary>
    static (List<List<K>>, List<List<int>>) Options<K>(string kind, List<Dictionary<K, Logic.StatInfo[]>> slots) where K : struct, Enum
    {
        var kinds = Lists($"{kind}OptionData", Growth.OptionPresetCount, _ => slots.Count, (_, _) => -1, (_, slot) => slots[slot].Count - 1, true);
        var tiers = Lists($"{kind}OptionIndexData", Growth.OptionPresetCount, _ => slots.Count, (_, _) => 0,
            (preset, slot) => Tiers(slots[slot], kinds[preset][slot]) - 1, true);
        return (kinds.ConvertAll(Names<K>), tiers);
    }

    static int Tiers<K>(Dictionary<K, Logic.StatInfo[]> kinds, int kind) where K : struct, Enum =>
        kinds.TryGetValue(Unsafe.BitCast<int, K>(kind), out var tiers) ? tiers.Length : int.MaxValue;

    static void SetGrowthData()
    {
        WriteLists("AcceOptionData", AcceOption.optionList);
        WriteLists("AcceOptionIndexData", AcceOption.optionIndexList);
        WriteLists("DarkOptionData", DarkOption.optionList);
        WriteLists("DarkOptionIndexData", DarkOption.optionIndexList);
        Write("BossPetOptionData", BossPetDataList, pet => pet.option);
        Write("BossPetIndexData", BossPetDataList, pet => pet.optionIndex);
        Write("BossPetSkinLevelData", BossPetSkinDataDic, skin => skin.Level);
        WriteLists("DestinyIndexData", DestinyIndexList);
        Write("LabToolData", LabToolList);
        Write("LabItemCountData", LabItemList, item => item.itemCount);
        Write("LabItemLevelData", LabItemList, item => item.itemLevel);
        if (!Begin()) return;
        if (ThrownOption is var (tab, preset, place, thrown)) foreach (int part in (ReadOnlySpan<int>)[(int)tab, preset, place, thrown.Kind, thrown.Tier]) Put(part);
        End("ThrownOptionData");
    }
}
