using Grade = Single.Item.Grade;

namespace Scene;

public partial class Equipment
{
    /// <summary>Of a piece of equipment or a charm. There are two pieces of grade U.</summary>
    public static Grade GetGrade(int index) => index switch
    {
        >= 0 and <= (int)Grade.U => (Grade)index,
        (int)Grade.U + 1 => Grade.U,
        _ => Grade.W,
    };

    /// <summary>How far the better forged of weapon and armor is.</summary>
    public static int HighUpgradeLevel => Single.Data.equipAddDictionary.Values.Select(slot => slot.level).DefaultIfEmpty().Max();

    public static int GetCount(Equip equip, int index) => Single.Data.equipDictionary[equip].countList[index];

    /// <summary>The first copy of a piece is the piece itself, and none to spare.</summary>
    public static void AddEquip(Equip equip, int index, int count)
    {
        Single.Data.equipDictionary[equip].countList[index] += count;
        Single.Data.SetReservationData(Single.Data.DataSet.Equip, 0);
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
    public static bool IsTranscendOpen => Single.Data.equipDictionary.Values.All(slot => slot.countList[14] >= 0);
}
