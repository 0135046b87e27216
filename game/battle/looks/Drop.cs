using System.Numerics;

namespace Single;

/// <summary>The door to what lies on the ground. First shape: whoever drops something has it at once.</summary>
public static partial class Drop
{
    public enum DropName { Stone, Gold, Exp, StageEquipTicket, HighEquipTicket, BingoTicket, CharmToken, TreasureMap }

    public static void SetObjectPrefab(DropName name) { }
    public static void SetObject(GameManager.FieldInfo field, DropName name, Vector3 from, Vector3 to, float time, float height, Action? got, bool bounces) => got?.Invoke();
    public static void AllSweepObject(GameManager.FieldInfo field, Transform target, float speed, float delay) { }
    public static void DestroyObject() { }
    public static void SetItemDrop(Item.Name item, double count, bool special, bool add) { }
    public static void SetIconDrop(Item.Icon icon, string count, bool add) { }
}
