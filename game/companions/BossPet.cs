/// <summary>
/// A small one of the great: it trots behind the mage, and in the campaign it gathers what lies on the field. It doesn't fight.
/// </summary>
public sealed partial class BossPet : Body
{
    CharacterEntity masterCharacter = null!;
    SkinInfo petInfo = null!;

    public bool IsAlive { get; private set; }
    /// <summary>It gathers drops instead of only following.</summary>
    public bool DropMode { get; private set; }

    public BossPet(string key) : base(key, "BossPet/" + key) { }

    /// <summary>Its place behind the mage.</summary>
    public Vector3 MainPosition => masterCharacter.Position + MainOffset(masterCharacter.AttackDirection);

    public static Vector3 MainOffset(Vector3 direction) => -2 * Vector3.UnitZ - 2 * direction;
    public static string GetSkinKey(Skin skin, Name pet) => skin == Skin.None ? pet.ToString() : skin.ToString();
    public static string GetID(Name index) => $"BossPet_{(int)index + 1}";

    // ---- coming and going
    public void InitPet(GameManager.FieldInfo field, bool isDropMode)
    {
        (Field, DropMode, IsAlive) = (field, isDropMode, false);
        rigController.StartIdleAnimation();
    }

    public void SetPet(CharacterEntity master, Skin skin)
    {
        (masterCharacter, petInfo, IsAlive) = (master, Single.Logic.bossPetSkinInfo[skin], true);
        Settle();
        SetTargetDirection(master.Position);
        SetColor(Ink.White);
        SetTimeScale(GameManager.GameSpeed);
    }

    public void DestroyEntity()
    {
        IsAlive = false;
        Halt();
        Single.Effect.ClearBuff(Trans);
        Active = false;
    }

    public void PlayVictoryPose() => rigController.SetAnimation("pose_1", 1);

    public override void Act(double seconds)
    {
        base.Act(seconds);
        if (!IsAlive) return;
        if (DropMode) Gather(seconds); else Follow(MainPosition, Far, Pace + 3, .5f, seconds);
        if (entityStep == Entity.Step.Idle) LookAhead(masterCharacter.Position);
    }

    /// <summary>Along with its mage. While it gathers it has better things to do.</summary>
    public override void DoMove(Vector3 pos, float time, float delay = 0, Action? next = null)
    {
        if (!DropMode) base.DoMove(pos + MainOffset(masterCharacter.AttackDirection), time, delay, next);
    }
}
