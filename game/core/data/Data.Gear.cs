using Scene;

namespace Single;

/// <summary>Equipment, charms, and the collections that swallow them.</summary>
public partial class Data
{
    public static readonly Dictionary<Equipment.Equip, Equipment.EquipData> equipDictionary = [];
    /// <summary>Of weapon and armor only.</summary>
    public static readonly Dictionary<Equipment.Equip, Equipment.EquipAddData> equipAddDictionary = [];
    public static readonly Dictionary<Charm.Type, Charm.CharmData> charmDictionary = [];
    /// <summary>How far each collection is.</summary>
    public static readonly Dictionary<Collection.Name, int> collectionDictionary = [];

    static void GetEquipInfoData()
    {
        const int slots = 4, forged = 2;
        int Pieces(int slot) => Logic.equipDictionary[(Equipment.Equip)slot].Length;
        var index = Choices("EquipIndexData", slots, _ => 0, Pieces);
        var counts = Lists("EquipCountData", slots, Pieces, (_, piece) => piece == 0 ? 0 : -1, (_, piece) => Any(piece));
        var locks = Lists("EquipLockData", slots, Pieces, (_, _) => 0, (_, _) => 1);
        equipDictionary.Clear();
        for (int i = 0; i < slots; i++)
            equipDictionary[(Equipment.Equip)i] = new() { index = index[i], countList = counts[i], lockList = Flags(locks[i]) };

        var level = Amounts("EquipLevelData", forged, _ => 0, _ => Logic.MaxEquipLevel);
        var exp = Amounts("EquipExpData", forged, _ => 0, Any);
        var transcend = Amounts("EquipTranscendData", forged, _ => -1, i => Logic.equipTranscendDictionary[(Equipment.Equip)i].Length - 1);
        equipAddDictionary.Clear();
        for (int i = 0; i < forged; i++)
            equipAddDictionary[(Equipment.Equip)i] = new() { level = level[i], exp = exp[i], transcend = transcend[i] };
        SetData(DataSet.Equip);
    }

    static void SetEquipData()
    {
        Write("EquipIndexData", equipDictionary, slot => slot.index);
        WriteLists("EquipCountData", equipDictionary, slot => slot.countList);
        WriteLists("EquipLockData", equipDictionary, slot => slot.lockList);
        Write("EquipLevelData", equipAddDictionary, slot => slot.level);
        Write("EquipExpData", equipAddDictionary, slot => slot.exp);
        Write("EquipTranscendData", equipAddDictionary, slot => slot.transcend);
    }

    static void GetCharmInfoData()
    {
        const int types = 2;
        int Pieces(int type) => Logic.charmDictionary[(Charm.Type)type].Length;
        var index = Choices("CharmIndexData", types, _ => -1, Pieces);
        var counts = Lists("CharmCountData", types, Pieces, (_, _) => -1, (_, piece) => Any(piece));
        var locks = Lists("CharmLockData", types, Pieces, (_, _) => 0, (_, _) => 1);
        charmDictionary.Clear();
        for (int i = 0; i < types; i++)
            charmDictionary[(Charm.Type)i] = new() { index = index[i], countList = counts[i], lockList = Flags(locks[i]) };
        SetData(DataSet.Charm);
    }

    static void SetCharmData()
    {
        Write("CharmIndexData", charmDictionary, charm => charm.index);
        WriteLists("CharmCountData", charmDictionary, charm => charm.countList);
        WriteLists("CharmLockData", charmDictionary, charm => charm.lockList);
    }

    static void GetCollectionData()
    {
        ReadLevels(collectionDictionary, "CollectionInfoData", Collection.Name.J + 1, _ => 0, name => Logic.collectionDictionary[name].Length);
        SetData(DataSet.Collection);
    }

    static void SetCollectionData() => Write("CollectionInfoData", collectionDictionary, level => level);
}
