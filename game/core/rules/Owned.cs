using static Single.Data;

// What isn't counted like an item comes to the player here. A count of -1 was never got: the first copy is the thing itself, and none to spare.
namespace Scene;

public partial class SummonInfo
{
    public static void AddSummon(Summon.Name summon, int count)
    {
        SummonDictionary[summon].count += count;
        SetReservationData(DataSet.Summon, 0);
    }
}

public partial class Mage
{
    /// <summary>Once is enough.</summary>
    public static void AddCostume(Skin skin, bool isFirst)
    {
        if (CostumeDataDic[skin].IsActive) return;
        (CostumeDataDic[skin].Level, CostumeDataDic[skin].IsFirst) = (0, isFirst);
        Single.Logic.UpdateLogic();
        SetReservationData(DataSet.Costume, 0);
    }
}
