using static Single.Logic;

namespace Scene
{
    public partial class Mage
    {
        public sealed record CostumeInfo(
            int Menu, int Grade, SkinStat SkinStat, SkinRoute Route, string ID, bool BuyAble,
            string[] AttackString, Single.Sound.SFX AttackSfx, string MoveString, string TeleportString, StatInfo[] HaveStat);
    }
}

public partial class BossPet
{
    /// <summary>`DropRange`: from how far the pet picks up what lies on the ground.</summary>
    public sealed record SkinInfo(
        int SkinMenu, int Grade, Scene.Mage.SkinStat SkinStat, bool BuyAble,
        StatInfo[] HaveStat, int BuyCost, Scene.Mage.SkinRoute Route, float DropRange);
}
