using Grade = Single.Item.Grade;

namespace Scene;

public partial class Equipment
{
    public static readonly Equip[] Slots = [Equip.Weapon, Equip.Armor, Equip.Hat, Equip.Shoes];

    /// <summary>Grades J to S have one piece each, from 0 on; these follow.</summary>
    public const int PieceL = 11, PieceU = 12, BetterU = 13, PieceW = 14;

    /// <summary>Of a piece of equipment or a charm. There are two pieces of grade U.</summary>
    public static Grade GetGrade(int index) => index switch
    {
        >= 0 and <= PieceU => (Grade)index,
        BetterU => Grade.U,
        _ => Grade.W,
    };

    /// <summary>How far the better forged of weapon and armor is.</summary>
    public static int HighUpgradeLevel => Single.Data.equipAddDictionary.Values.Select(slot => slot.level).DefaultIfEmpty().Max();

    public static int GetCount(Equip equip, int index) => Single.Data.equipDictionary[equip].countList[index];

    /// <summary>Some copy of it was there once. What is left is the piece itself and those to spare.</summary>
    public static bool IsOwned(Equip equip, int index) => GetCount(equip, index) >= 0;
    public static bool IsLock(Equip equip, int index) => Single.Data.equipDictionary[equip].lockList[index];

    /// <summary>The first copy of a piece is the piece itself, and none to spare.</summary>
    public static void AddEquip(Equip equip, int index, int count)
    {
        Single.Data.equipDictionary[equip].countList[index] += count;
        if (count < 1) return;
        switch (GetGrade(index))
        {
            case Grade.L:
                Single.Data.AddLogCount(Single.Data.DataLog.EquipGetL, count);
                break;
            case Grade.U:
                Single.Data.AddLogCount(Single.Data.DataLog.EquipGetU, count);
                Mission.AddCount(Mission.Name.GetSpecialEquip, count);
                break;
        }
    }

    /// <summary>Every slot has had its last piece.</summary>
    public static bool IsTranscendOpen => Single.Data.equipDictionary.Values.All(slot => slot.countList[PieceW] >= 0);
}
