namespace Monster;

/// <summary>Whom the mage fights. First shape: it stands and can be hit.</summary>
public abstract partial class MonsterEntity(string figure) : Entity(figure)
{
    public virtual void InitMonster(DefStat stat) { }
    public virtual void SetMonster(GameManager.FieldInfo field, GameManager.MonsterStat stat, bool isStage, bool isBattle) => Field = field;
    public virtual void EntityDestroy() { isAlive = false; GameManager.MonsterDestroy(this); Active = false; }
}
