using GameCamera;
using Monster;

namespace Game;

/// <summary>How a fight is looked at. A crowd shares the picture with the mage. For a boss the scenery closes in while the mage runs to him, and from his entrance on the picture is theirs.</summary>
public partial class StageManager
{
    const float Closing = 10, Room = 4, BothSeen = 30, Ahead = 3, Up = 2.5f;
    /// <summary>So far from the middle the mage may be.</summary>
    const float MostBeside = 8;

    /// <summary>How far it looks beside the mage.</summary>
    Vector3 crowd;
    /// <summary>From his entrance until the next step.</summary>
    bool close;

    public override float ViewRate => close ? .78f + .1f * Data.StageZoomIndex : CameraSizeRate;

    /// <summary>Half the way to the middle of those who are near: or they would fight under the panels, beside an empty meadow.</summary>
    Vector3 ToCrowd()
    {
        float sum = 0;
        int many = 0;
        foreach (var foe in Field.monsterList)
            if (foe.isAlive && foe.Position.X - player!.Position.X is var apart && MathF.Abs(apart) < BothSeen) (sum, many) = (sum + apart, many + 1);
        if (many == 0) return default;
        float middle = sum / many;
        return new(Math.Clamp(middle / 2, -MostBeside, MostBeside) - MathF.CopySign(Ahead, middle), 0, 0);
    }

    /// <summary>Under the banner.</summary>
    void LookAtMage()
    {
        BattleCamera.SetBattleField(player!.Position);
        BattleCamera.SetCameraOffset(4.5f * Vector3.UnitZ);
    }

    void LookAtFight()
    {
        var boss = bossMode && Field.monsterList is [BossEnemy one, ..] ? one : null;
        close |= boss is { IsSeen: true };

        // nobody may stand behind it
        float deepest = MathF.Max(player!.Position.Z, boss?.Position.Z ?? 0);
        float closing = bossMode || close ? Math.Clamp(Closing + Room - deepest, 0, Closing) : 0;
        Scenery.Camera.Closing = float.Lerp(Scenery.Camera.Closing, closing, .04f);

        crowd = Vector3.Lerp(crowd, bossMode || close ? default : ToCrowd(), .03f);
        if (!bossMode && !close) BattleCamera.SetCameraOffset(crowd);
        else if (boss != null && boss.Foot.X - player.Position.X is var apart && MathF.Abs(apart) < BothSeen)
            // the middle between them: it follows the mage, and looks a little ahead of him by itself
            BattleCamera.SetCameraOffset(new(MathF.Sign(apart) * MathF.Max(MathF.Abs(apart) / 2 - Ahead, 0), 0, Up));
    }
}
