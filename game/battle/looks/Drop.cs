using Etc;

namespace Single;

/// <summary>The door to what lies on the ground, and to the short notes of what was gained. Without a fight all is gained at once.</summary>
public static partial class Drop
{
    public enum DropName { Stone, Gold, Exp, StageEquipTicket, HighEquipTicket, BingoTicket, CharmToken, TreasureMap }

    static Manager.DropManager? instance => GameManager.Now?.DropManager;

    static string Picture(DropName name) => name switch
    {
        DropName.Exp => "Icon/Exp",
        DropName.BingoTicket => "Item/BingoToken",
        _ => $"Item/{Names.Of(name)}",
    };

    /// <summary>Finds its picture ahead.</summary>
    public static void SetObjectPrefab(DropName name) => Assets.Sprite(Picture(name));

    /// <summary>`got` makes it the player's; until then saves hold so much of it, also `after` it has waited to come out.</summary>
    public static void SetObject(GameManager.FieldInfo field, DropName name, Vector3 from, Vector3 to, float time, float height, Action? got,
        bool bounces, double count = 0, double after = 0)
    {
        if (instance is not { } manager) { got?.Invoke(); return; }
        var drop = manager.Objects.Take();
        drop.Worth = (name, count);
        drop.SetDrop(Picture(name), field, from, to, time, height, got, bounces, after);
    }

    /// <summary>How much of it nobody has gathered yet.</summary>
    public static double Lying(DropName name)
    {
        double sum = 0;
        if (instance is { } manager)
            foreach (var drop in manager.Objects)
                if (drop.Worth.Name == name) sum += drop.Worth.Count;
        return sum;
    }

    public static void AllMoveObject(Vector3 to, float time)
    {
        if (instance is { } manager)
            foreach (var drop in manager.Objects) drop.StartMove(to, time);
    }

    public static void AllSweepObject(GameManager.FieldInfo field, Node by, Transform target)
    {
        for (int i = field.dropList.Count - 1; i >= 0; i--) field.dropList[i].SetSweep(by, target, 75, .3f);
    }

    public static void SweepObject(DropObject drop, Node by, Transform target, float speed, float delay) =>
        drop.SetSweep(by, target, speed, delay);

    public static void DestroyObject()
    {
        if (instance is { } manager)
            foreach (var drop in manager.Objects) drop.DestroyDrop();
    }

    public static void SetItemDrop(Item.Name item, double count, bool special, bool add)
    {
        if (instance is not { } manager) return;
        string picture = $"Item/{Names.Of(item)}";
        if (special) manager.SetSpecialDrop(picture, Word.GetItemName(item), count);
        manager.SetDrop(picture, Item.ToStringCount(item, count), add && !special);
    }

    public static void SetIconDrop(Item.Icon icon, string count, bool add) =>
        instance?.SetDrop($"Icon/{Names.Of(icon)}", count, add);
}
