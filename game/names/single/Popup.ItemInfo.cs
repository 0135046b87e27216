namespace Single;

public partial class Popup
{
    /// <summary>What a slot shows: a reward, a price, a thing of a collection. Widgets and lists share it: a changed count is seen by all.</summary>
    public class ItemInfo
    {
        public enum Type { Item, Equip, Summon, Monster, BossPet, Costume, State, LabItem, ActiveSkill, PassiveSkill, SpecialSkill, InteractSkill }

        public Type type;
        /// <summary>A tap opens its card.</summary>
        public Item.Name itemName;
        /// <summary>Of skills and states this is the picture itself.</summary>
        public Sprite? frame;
        /// <summary>In the corner: a grade's letter or an element.</summary>
        public Sprite? infoIcon;
        public Sprite? icon;
        /// <summary>Stars; -1 where there are none.</summary>
        public int level;
        /// <summary>Below 0: not shown.</summary>
        public double count;
        public string? text;
        public bool isUnitCount;
        /// <summary>A gain that lasts, no amount.</summary>
        public bool isPercent;

        public string ItemCount => isPercent ? $"+{Tool.NumberToString((float)count, -1)}%" : isUnitCount ? Tool.UnitToString(count, false) : Tool.NumberToString(count);
        /// <summary>As slots show it: nothing where there is no amount.</summary>
        public string MiniCount => count < 0 ? "" : ItemCount;
        /// <summary>It looks the same, whatever its amount.</summary>
        public bool IsEqualItem(ItemInfo other) => type == other.type && frame == other.frame && icon == other.icon;
    }
}
