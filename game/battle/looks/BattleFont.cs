/// <summary>A number that rises from one who was hit.</summary>
public partial class BattleFont
{
    public enum Name { Total, Normal, Critical, Miss, Guard, GuardCrush, Heal, AddDamage, Damaged }
}
