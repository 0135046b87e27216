public partial class Summon
{
    /// <summary>One kind of dragon as the player has it. A count of -1: never got.</summary>
    public partial class Data
    {
        public Name summonName;
        public int level, count;
        public bool limitBreak;
    }
}
