namespace Scene;

public partial class Charm
{
    /// <summary>The charms of a type. Counts are spare copies, -1 means never got.</summary>
    public class CharmData
    {
        public int index;
        public List<int> countList = [];
        public List<bool> lockList = [];
    }
}
