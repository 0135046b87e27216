using GameCamera;
using Monster;

/// <summary>Who wants to shake the picture asks here: the player may have switched that off.</summary>
public abstract partial class GameManager
{
    public static void ShakeCamera(float duration, float strength) { if (Single.Data.IsScreenShake) BattleCamera.ShakeCamera(duration, strength); }
    public static void ShakeCamera(CharacterEntity character, float duration, float strength) { if (Single.Data.IsScreenShake) BattleCamera.ShakeCharacterCamera(character, duration, strength); }
    public static void ShakeFriendCamera(FriendEntity entity, float duration, float strength) { if (Single.Data.IsScreenShake) BattleCamera.ShakeFriendCamera(entity, duration, strength); }
    public static void ShakeMonsterCamera(MonsterEntity monster, float duration, float strength) { if (Single.Data.IsScreenShake) BattleCamera.ShakeMonsterCamera(monster, duration, strength); }
}
