using GameCamera;
using Monster;

namespace Game;

/// <summary>How a boss is looked at: the scenery closes in while the mage runs to him, and from his entrance on the picture is theirs.</summary>
public partial class StageManager
{
    const float Closing = 10, Room = 4;

    /// <summary>Close from his entrance until the next step.</summary>
    public override float ViewRate => close || Unpacks ? CloseUp + .1f * Data.StageZoomIndex : CameraSizeRate;

    void LookAtBoss()
    {
        var boss = bossMode && Field.monsterList is [BossEnemy one, ..] ? one : null;
        close |= boss is { IsSeen: true };

        // nobody may stand behind it
        float deepest = MathF.Max(player!.Position.Z, boss?.Position.Z ?? 0);
        float closing = bossMode || close || Unpacks ? Math.Clamp(Closing + Room - deepest, 0, Closing) : 0;
        Scenery.Camera.Closing = float.Lerp(Scenery.Camera.Closing, closing, .04f);

        if (!close) BattleCamera.SetCameraOffset(default);
        else if (boss != null) BattleCamera.SetCameraOffset(2.5f * Vector3.UnitZ);
    }
}
