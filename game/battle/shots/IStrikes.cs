/// <summary>Who deals blows: mage, monster, dragon or ally.</summary>
public interface IStrikes
{
    /// <summary>Which side it fights on.</summary>
    Target.Identity Side { get; }
    GameManager.FieldInfo? Field { get; }
    Vector3 Position { get; }
    Entity.ElementType elementType { get; }
    /// <summary>Whose strength its blows have. They end with him.</summary>
    Entity Striker { get; }
    /// <summary>Under this name its damage is ranked; null: it isn't.</summary>
    string? RankName { get; }
    /// <summary>Somebody may have a say in its blows before they are dealt.</summary>
    void Tell(ref BattleBullet.Info info) { }
}
