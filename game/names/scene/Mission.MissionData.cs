namespace Scene;

public partial class Mission
{
    /// <summary>How far a mission is, and how often it was claimed.</summary>
    public class MissionData
    {
        public Name mission;
        public int count, clearCount;
    }
}
