namespace Single;

public partial class Sound
{
    /// <summary>What the mage says.</summary>
    public enum Voice
    {
        None,
        OffReward_1, OffReward_2, OffReward_3, OffReward_4,
        Normal_1, Normal_2, Normal_3, Normal_4, Normal_5, Normal_6, Normal_7, Normal_8,
        Battle_1, Battle_2, Battle_3, Battle_4, Battle_5, Battle_6, Battle_7, Battle_8, Battle_9, Battle_10,
        Battle_11, Battle_12,
        Victory_1, Victory_2, Victory_3,
        Die_1, Die_2, Die_3, Die_4,
        Fire_1, Fire_2, Fire_3,
        Ice_1, Ice_2, Ice_3,
        Nature_1, Nature_2, Light_1, Light_2,
        Dark_1, Dark_2, Dark_3, Dark_4,
        Etc_1, Etc_2,
    }
}
