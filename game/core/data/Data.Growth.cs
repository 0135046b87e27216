using Scene;

namespace Single;

/// <summary>What the growth screens raise: accessories, dark stone, boss pets, destiny, laboratory.</summary>
public partial class Data
{
    const int LabTools = 5;

    public static Growth.AcceOptionData AcceOption { get; private set; } = new();
    public static Growth.DarkOptionData DarkOption { get; private set; } = new();
    public static readonly Dictionary<BossPet.Name, Growth.PetData> BossPetDataList = [];
    public static readonly Dictionary<BossPet.Skin, BossPet.SkinData> BossPetSkinDataDic = [];
    /// <summary>By preset: what each slot holds.</summary>
    public static readonly List<List<int>> DestinyIndexList = [];
    public static readonly List<int> LabToolList = [];
    public static readonly List<Growth.LabItemData> LabItemList = [];

    static void GetGrowthInfoData()
    {
        AcceOption = new()
        {
            optionList = Presets("AcceOptionData", Logic.MaxAcceOptionCount, -1).ConvertAll(Names<Growth.AcceOption>),
            optionIndexList = Presets("AcceOptionIndexData", Logic.MaxAcceOptionCount, 0),
        };
        DarkOption = new()
        {
            optionList = Presets("DarkOptionData", Logic.MaxDarkOptionCount, -1).ConvertAll(Names<Growth.DarkOption>),
            optionIndexList = Presets("DarkOptionIndexData", Logic.MaxDarkOptionCount, 0),
        };

        int pets = (int)BossPet.Name.NumOf, skins = (int)BossPet.Skin.NumOf;
        var option = Numbers("BossPetOptionData", pets, -1);
        var tier = Numbers("BossPetIndexData", pets);
        BossPetDataList.Clear();
        for (int i = 0; i < pets; i++)
            BossPetDataList[(BossPet.Name)i] = new() { option = (Growth.PetOption)option[i], optionIndex = tier[i] };
        var skin = Numbers("BossPetSkinLevelData", skins, i => i == (int)BossPet.Skin.None ? 0 : -1);
        BossPetSkinDataDic.Clear();
        for (int i = 0; i < skins; i++) BossPetSkinDataDic[(BossPet.Skin)i] = new() { Level = skin[i] };

        Replace(DestinyIndexList, Presets("DestinyIndexData", Logic.MaxDestinyCount, -1));
        Replace(LabToolList, Numbers("LabToolData", LabTools, -1).Take(LabTools));
        int items = Logic.MaxLabItemCount;
        Replace(LabItemList, Numbers("LabItemCountData", items, -1).Zip(Numbers("LabItemLevelData", items),
            (count, level) => new Growth.LabItemData { itemCount = count, itemLevel = level }).Take(items));
        SetData(DataSet.Growth);
    }

    /// <summary>A list for each of three presets.</summary>
    static List<List<int>> Presets(string key, int slots, int missing) => Lists(key, 3, _ => slots, _ => missing);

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
    }
}
