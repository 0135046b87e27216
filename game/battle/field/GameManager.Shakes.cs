using GameCamera;
using Monster;

/// <summary>Who wants to shake the picture asks here: the player may have switched that off.</summary>
public abstract partial class GameManager
{
    static bool Shakes => Single.Data.IsScreenShake;

    public static void ShakeCamera(float duration, float strength)
    {
        if (Shakes) BattleCamera.ShakeCamera(duration, strength);
    }

    public static void ShakeCamera(CharacterEntity mage, float duration, float strength)
    {
        if (Shakes) BattleCamera.ShakeCharacterCamera(mage, duration, strength);
    }

    public static void ShakeMonsterCamera(MonsterEntity monster, float duration, float strength)
    {
        if (Shakes) BattleCamera.ShakeMonsterCamera(monster, duration, strength);
    }

    public static void ShakeFriendCamera(FriendEntity friend, float duration, float strength)
    {
        if (Shakes) BattleCamera.ShakeFriendCamera(friend, duration, strength);
    }
}
