using System.Numerics;

namespace GameCamera;

/// <summary>Follows the fight. First shape: it stands still.</summary>
public partial class BattleCamera
{
    public static void SetControlMode(bool mode) { }
    public static void SetTargetEntity(Entity entity) { }
    public static void SetPosition(Vector3 pos) { }
    public static void SetBattleField(Vector3 field) { }
    public static void ShakeMonsterCamera(Monster.MonsterEntity monster, float duration, float strength) { }
    public static void ShakeCamera(float duration, float strength) { }
}
