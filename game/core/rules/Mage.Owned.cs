using static Single.Data;

namespace Scene;

public partial class Mage
{
    /// <summary>Once is enough.</summary>
    public static void AddCostume(Skin skin, bool isFirst)
    {
        if (CostumeDataDic[skin].IsActive) return;
        (CostumeDataDic[skin].Level, CostumeDataDic[skin].IsFirst) = (0, isFirst);
        Single.Logic.UpdateLogic();
    }
}
