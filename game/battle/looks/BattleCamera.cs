using System.Numerics;

namespace GameCamera;

/// <summary>Follows the fight. First shape: it stands still.</summary>
public partial class BattleCamera
{
    public static void SetControlMode(bool mode) { }
    public static void ShakeCamera(float duration, float strength) { }
}
