namespace Single;

public partial class Item
{
    /// <summary>An item that the player owns.</summary>
    public class ItemData(Name item, double count, bool isNew)
    {
        public Name itemName = item;
        public double itemCount = count;
        /// <summary>Still to be looked at.</summary>
        public bool isNew = isNew;
    }
}
