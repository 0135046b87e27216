public partial class Entity
{
    public enum ElementType { None, Light, Fire, Water, Nature, Dark, NumOf }
}
