public partial class Summon
{
    /// <summary>The dragons. Pictures, words and tables know them by these names.</summary>
    public new enum Name
    {
        None = -1,
        Light_Magic, Light_Warrior, Light_Panda, Light_DragonPet, Light_GoldPig,
        Dark_Rabbit, Dark_DragonPet, Dark_Cat, Dark_Warrior, Dark_Goat,
        Fire_Rat, Fire_HorseKnight, Fire_Fairy, Fire_Gorilla, Fire_Fox,
        Water_Bird, Water_Squirrel, Water_Reindeer, Water_Bear, Water_Axolotl,
        Nature_Fairy, Nature_Golem, Nature_Sprout, Nature_Tiger, Nature_Cactus,
        NumOf,
    }

    /// <summary>How far one has grown.</summary>
    public enum Step { Kid, Teen, Adult, NumOf }
}
