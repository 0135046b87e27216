namespace Scene;

public partial class Equipment
{
    /// <summary>The pieces of a slot. Counts are spare copies, -1 means never got.</summary>
    public class EquipData
    {
        public int index;
        public List<int> countList = [];
        public List<bool> lockList = [];
    }

    /// <summary>How far weapon and armor are forged.</summary>
    public class EquipAddData
    {
        public int level, exp, transcend;
    }
}
