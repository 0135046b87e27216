namespace Scene;

public partial class Equipment
{
    public enum Equip { None = -1, Weapon, Armor, Hat, Shoes }
}
