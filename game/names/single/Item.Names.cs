namespace Single;

public partial class Item
{
    /// <summary>Saved by number: LevelBox1 to 40 and LevelBox41 to 50 stand apart.</summary>
    public enum Name
    {
        None = -1, Gold, Dia, Stone, SoulStone, BingoToken, OptionToken, SummonToken, Coin, LuckyCoin, EngraveStone,
        BreakStone, BlackCoin, StageEquipTicket, HighEquipTicket, SpecialEquipTicket, LastEquipTicket,
        CombineEquipTicket, EquipChoiceTicket, SummonChaosTicket, SummonChoiceTicket, LuckyReset, JarReset,
        LoginReset, NameChangeTicket, WaitBox1, WaitBox2, WaitBox3, WaitBox4, WaitBox5, LimitBox1, LimitBox2,
        LimitBox3, LimitBox4, LimitBox5, LevelBox1, LevelBox2, LevelBox3, LevelBox4, LevelBox5, LevelBox6, LevelBox7,
        LevelBox8, LevelBox9, LevelBox10, LevelBox11, LevelBox12, LevelBox13, LevelBox14, LevelBox15, LevelBox16,
        LevelBox17, LevelBox18, LevelBox19, LevelBox20, LevelBox21, LevelBox22, LevelBox23, LevelBox24, LevelBox25,
        LevelBox26, LevelBox27, LevelBox28, LevelBox29, LevelBox30, LevelBox31, LevelBox32, LevelBox33, LevelBox34,
        LevelBox35, LevelBox36, LevelBox37, LevelBox38, LevelBox39, LevelBox40, LightCrystal, CreationStone,
        LabItemChoiceTicket, WonderCrate, CharmToken, CombineCharmTicket, TreasureMap, LevelBox41, LevelBox42,
        LevelBox43, LevelBox44, LevelBox45, LevelBox46, LevelBox47, LevelBox48, LevelBox49, LevelBox50, NumOf,
    }

    public enum Type { Material, Consumable_Multi, Consumable_One, Special }

    public enum NeedType { None, Wait, Level, Open, Tutorial, Stage, Other }

    public enum SpecialType { None, WaitProduct, LimitProduct, Guide }

    public enum GuideType { None, Bingo, SummonDraw, Dark, Destiny, Lab, CharmDraw }

    /// <summary>Of equipment and charms.</summary>
    public enum Grade { None = -1, J, I, H, G, F, E, D, C, B, A, S, L, U, W }

    /// <summary>What is shown like an item and is not counted.</summary>
    public enum Icon
    {
        None, Exp, DungeonAtk, DungeonHp, RemoveADs, SecretCostume, Costume1, Costume2, Costume3, Costume4, Costume5,
        Costume6, Costume7, Costume8, Costume9, CosEpisode1, CosEpisode2, CosEvent2, DestinyFlower, DestinyStar,
        DestinyClover, DestinyHeart,
    }
}
