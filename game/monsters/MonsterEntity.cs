namespace Monster;

/// <summary>Whom the mage fights. First shape: it stands and can be hit.</summary>
public abstract partial class MonsterEntity(string figure) : Entity(figure)
{
}
