using static Single.Data;

namespace Scene;

public partial class Mage
{
    /// <summary>It has a next star, and there are splinters for it.</summary>
    public static bool CanRaise(Skin skin) => CostumeDataDic[skin].Level is >= 0 and var level && level < Single.Logic.MaxCostumeUpgrade
        && Single.Logic.GetCostumeInfo(skin).SkinStat != SkinStat.None
        && Single.Item.IsOrMore(Single.Item.Name.BreakStone, Single.Logic.costumeStatList[level].cost);

    /// <summary>Once is enough.</summary>
    public static void AddCostume(Skin skin)
    {
        if (CostumeDataDic[skin].IsActive) return;
        (CostumeDataDic[skin].Level, CostumeDataDic[skin].IsFirst) = (0, true);
        Single.Logic.UpdateLogic();
    }
}
