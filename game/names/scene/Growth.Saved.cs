namespace Scene;

public partial class Growth
{
    /// <summary>Options of the accessory: by preset, then by slot, each with its tier.</summary>
    public class AcceOptionData
    {
        public List<List<AcceOption>> optionList = [];
        public List<List<int>> optionIndexList = [];
    }

    /// <summary>Options of the dark stone: by preset, then by slot, each with its tier.</summary>
    public class DarkOptionData
    {
        public List<List<DarkOption>> optionList = [];
        public List<List<int>> optionIndexList = [];
    }

    public class PetData
    {
        public PetOption option;
        /// <summary>The tier of the option.</summary>
        public int optionIndex;
    }

    /// <summary>A laboratory item as the player has it. A count of -1: not owned.</summary>
    public class LabItemData
    {
        public int itemCount, itemLevel;
    }
}
