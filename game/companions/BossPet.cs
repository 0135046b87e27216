using System.Numerics;
using Controller;

/// <summary>
/// A small one of the great: it trots behind the mage, and in the campaign it gathers what lies on the field. It doesn't fight.
/// </summary>
public sealed partial class BossPet : Node, IActor, IPooled, ISeen
{
    const float Far = 4;

    CharacterEntity masterCharacter = null!;
    SkinInfo petInfo = null!;
    double stiffTime;
    float localSize = 1;

    public int Use { get; set; }
    public Transform Trans { get; } = new();
    public SkeletonController rigController { get; }
    public bool shadow { get; private set; } = true;
    public Entity.Step entityStep { get; private set; }
    public bool IsAlive { get; private set; }
    /// <summary>It gathers drops instead of only following.</summary>
    public bool DropMode { get; private set; }
    public GameManager.FieldInfo? Field { get; private set; }
    public Vector3 AttackDirection { get; private set; } = Vector3.UnitX;

    public BossPet(string key)
    {
        base.Name = key;
        rigController = new("BossPet/" + key);
        rigController.trans.Hang(Trans);
        Active = false;
    }

    protected override void Start() => rigController.SetIdleAnimation("Idle", 1, () => entityStep = Entity.Step.Idle);

    public Vector3 Position { get => Trans.Position; set => Trans.Position = value; }
    /// <summary>Its place behind the mage.</summary>
    public Vector3 MainPosition => masterCharacter.Position + MainOffset(masterCharacter.AttackDirection);
    public bool IsFlip => AttackDirection.X < 0;

    public static Vector3 MainOffset(Vector3 direction) => -2 * Vector3.UnitZ - 2 * direction;
    public static string GetSkinKey(Skin skin, Name pet) => skin == Skin.None ? pet.ToString() : skin.ToString();
    public static string GetID(Name index) => $"BossPet_{(int)index + 1}";

    // ---- coming and going
    public void InitPet(GameManager.FieldInfo field, bool isDropMode)
    {
        (Field, DropMode, IsAlive) = (field, isDropMode, false);
        Rest();
    }

    public void SetPet(CharacterEntity master, Skin skin)
    {
        (masterCharacter, petInfo, IsAlive) = (master, Single.Logic.bossPetSkinInfo[skin], true);
        Trans.Settle();
        SetTargetDirection(master.Position);
        SetColor(Ink.White);
        SetTimeScale(GameManager.GameSpeed);
    }

    public void DestroyEntity()
    {
        (moveTime, stiffTime, IsAlive) = (0, 0, false);
        rigController.EndStiff();
        Single.Effect.ClearBuff(Trans);
        rigController.SetLoopAnimation("idle", 1);
        Active = false;
    }

    // ---- where it looks
    public void SetDirection(bool isFlip) =>
        (AttackDirection, rigController.trans.Flipped) = (isFlip ? -Vector3.UnitX : Vector3.UnitX, isFlip);
    public void SetDirection(Vector3 direction) => SetDirection(direction.X < 0);
    public void SetTargetDirection(Vector3 target) { if (target.X != Position.X) SetDirection(target.X < Position.X); }

    // ---- how it looks
    public Ink GetColor() => rigController.GetColor();
    /// <summary>Nothing of it is seen, so it throws no shadow.</summary>
    public void SetColor(Ink color) { rigController.SetColor(color); shadow = color != default; }
    public void SetTimeScale(float speed) => rigController.SetTimeScale(speed);
    public void SetLocalScale(float rate) { rigController.trans.Size *= rate / localSize; localSize = rate; }
    public void PlayVictoryPose() => rigController.SetAnimation("pose_1", 1);

    public float GetStiffSpeed() => stiffTime > 0 ? 0 : 1;
    public void SetStiff(float time) { if (time > 0) { stiffTime = time; rigController.SetStiff(time); } }

    void Rest() { entityStep = Entity.Step.Idle; rigController.SetLoopAnimation("Idle", 1); }
    void Walk() { entityStep = Entity.Step.Move; rigController.SetLoopAnimation("Walk", 1); }

    public void Act()
    {
        double time = GameManager.GameSpeed * World.StepSeconds;
        if (stiffTime > 0 && Tool.RunsOut(ref stiffTime, time)) rigController.EndStiff();
        rigController.Step(World.StepSeconds, GameManager.GameSpeed);
        if (!IsAlive) return;
        Timeline.Advance(GetStiffSpeed() * time);
        Glide(GetStiffSpeed() * time);
        Fade(time);
        if (DropMode) Gather((float)time); else Follow((float)time);
    }

    public float Nearer => 3;
    public float Light => .4f;
    public void Settle() { Trans.Settle(); rigController.trans.Settle(); }

    public void Draw(Battlefield field, Pass pass)
    {
        if (pass == Pass.Shadow && shadow) field.DrawShadow(rigController.Actor, rigController.trans);
        else if (pass == Pass.Body) field.Draw(rigController.Actor, rigController.trans);
    }
}
