using GameCamera;
using Monster;

namespace Game;

/// <summary>How a fight is looked at. A crowd shares the picture with the mage. For a boss the scenery closes in while the mage runs to him, and from his entrance on the picture is theirs.</summary>
public partial class StageManager
{
    const float Closing = 10, Room = 4, BothSeen = 30, Ahead = 3, Up = 2.5f;
    /// <summary>So far it looks ahead of the mage at most: a crowd comes to him, a boss makes his entrance far away.</summary>
    float Farthest => bossMode ? 10 : 5;

    /// <summary>How far it looks beside the mage.</summary>
    Vector3 look;
    /// <summary>From his entrance until the next step.</summary>
    bool close;

    public override float ViewRate => close ? .78f + .1f * Data.StageZoomIndex : CameraSizeRate;

    /// <summary>How far those who are near stand from the mage, on average.</summary>
    float Crowd
    {
        get
        {
            float sum = 0;
            int many = 0;
            foreach (var foe in Field.monsterList)
                if (foe.isAlive && foe.Foot.X - player!.Position.X is var apart && MathF.Abs(apart) < BothSeen) (sum, many) = (sum + apart, many + 1);
            return many == 0 ? 0 : sum / many;
        }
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

        // the middle between them, or they would fight under the panels, beside an empty meadow. It follows the mage, and looks a little ahead of him by itself
        if (close && boss == null) return; // he has fallen
        float apart = Crowd;
        var middle = new Vector3(MathF.CopySign(Math.Clamp(MathF.Abs(apart) / 2 - Ahead, 0, Farthest), apart), 0, bossMode ? Up : 0);
        BattleCamera.SetCameraOffset(look = Vector3.Lerp(look, middle, .08f));
    }
}
