namespace Scene;

public partial class Charm
{
    public enum Type { None = -1, Ring, Necklace }
}
