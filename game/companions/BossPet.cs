using System.Numerics;

/// <summary>Trots behind the mage and gathers what lies about. First shape: it stands.</summary>
public partial class BossPet : Node, IActor, IPooled
{
    public int Use { get; set; }
    public Transform Trans { get; } = new();
    public Vector3 Position { get => Trans.Position; set => Trans.Position = value; }
    public Vector3 MainPosition => Position;

    public static Vector3 MainOffset(Vector3 direction) => -2 * Vector3.UnitZ - 2 * direction;
    public static string GetSkinKey(Skin skin, Name pet) => skin == Skin.None ? pet.ToString() : skin.ToString();

    public void Act() { }
    public void InitPet(GameManager.FieldInfo field, bool isDropMode) { }
    public void SetPet(CharacterEntity master, Skin skin) { }
    public void SetDirection(Vector3 direction) { }
    public void DoMove(Vector3 pos, float time, float delay, Action? next) { }
    public void DestroyEntity() => Active = false;
}
