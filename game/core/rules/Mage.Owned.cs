using static Single.Data;

namespace Scene;

public partial class Mage
{
    /// <summary>Once is enough.</summary>
    public static void AddCostume(Skin skin)
    {
        if (CostumeDataDic[skin].IsActive) return;
        (CostumeDataDic[skin].Level, CostumeDataDic[skin].IsFirst) = (0, true);
        Single.Logic.UpdateLogic();
    }
}
