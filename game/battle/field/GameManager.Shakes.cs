using GameCamera;

/// <summary>Who wants to shake the picture asks here: the player may have switched that off.</summary>
public abstract partial class GameManager
{
    static bool Shakes => Single.Data.IsScreenShake;

    /// <summary>Shakes wear off when they come in rows; one that is `whole` doesn't.</summary>
    public static void ShakeCamera(float duration, float strength, bool whole = false)
    {
        if (Shakes) BattleCamera.ShakeCamera(duration, strength, whole);
    }

    /// <summary>Only what happens on the player's own field shakes his picture.</summary>
    public static void ShakeCamera(IStrikes by, float duration, float strength, bool whole = false)
    {
        if (by.Field?.FieldId == Single.Cloud.Uid) ShakeCamera(duration, strength, whole);
    }
}
