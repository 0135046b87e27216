namespace Art.Icons;

/// <summary>The names under which the game asks for pictures, written out by hand: what the drawings are held against.</summary>
static class Wanted
{
    /// <summary>Folder: names. "1..5" counts; a name before it is put in front: "Ring_1..13".</summary>
    const string List = """
        Item: Gold Dia Stone SoulStone BingoToken OptionToken SummonToken Coin LuckyCoin EngraveStone BreakStone BlackCoin
        Item: StageEquipTicket HighEquipTicket SpecialEquipTicket LastEquipTicket CombineEquipTicket EquipChoiceTicket SummonChaosTicket
        Item: SummonChoiceTicket
        Item: LuckyReset JarReset LoginReset NameChangeTicket WaitBox LimitBox1..5 LevelBox LightCrystal CreationStone LabItemChoiceTicket
        Item: WonderCrate CharmToken CombineCharmTicket TreasureMap
        Icon: None Exp DungeonAtk DungeonHp RemoveADs SecretCostume Costume1..9 CosEpisode1 CosEpisode2 CosEvent2 DestinyFlower
        Icon: DestinyStar DestinyClover DestinyHeart
        Icon/Charm/Ring: Ring_1..13
        Icon/Charm/Necklace: Necklace_1..13
        Icon/Lab/Tool: 1..5
        Icon/Lab/Item: 1..29
        Frame: DestinyRed DestinyOrange DestinyNormal Tutorial TutorialBonus Costume1..3
        Frame/Rank: Admin Rank1 Rank2 UnRank
        Frame/Element: None_Board None_Buff Light_Buff Fire_Buff Water_Buff Nature_Buff Dark_Buff
        Element: None Light Fire Water Nature Dark
        Equipment/Grade/Text: None J I H G F E D C B A S L U W
        Equipment/Icon/Weapon: Weapon_1..15
        Equipment/Icon/Armor: Armor_1..15
        Equipment/Icon/Hat: Hat_1..15
        Equipment/Icon/Shoes: Shoes_1..15
        Summon: Light_Magic Light_Warrior Light_Panda Light_DragonPet Light_GoldPig Dark_Rabbit Dark_DragonPet Dark_Cat Dark_Warrior
        Summon: Dark_Goat Fire_Rat Fire_HorseKnight Fire_Fairy Fire_Gorilla Fire_Fox
        Summon: Water_Bird Water_Squirrel Water_Reindeer Water_Bear Water_Axolotl Nature_Fairy Nature_Golem Nature_Sprout Nature_Tiger
        Summon: Nature_Cactus
        Summon: Light_GoldPig1 Dark_Rabbit1 Dark_DragonPet1 Dark_Cat1 Dark_Warrior1 Dark_Goat1 Fire_Rat1 Fire_HorseKnight1 Fire_Fairy1
        Summon: Fire_Gorilla1 Fire_Fox1
        Summon: Water_Bird1 Water_Squirrel1 Water_Reindeer1 Water_Bear1 Water_Axolotl1 Nature_Fairy1 Nature_Golem1 Nature_Sprout1
        Summon: Nature_Tiger1 Nature_Cactus1
        BossPet: Shark Lava Yeti Goblin Oak Doll Clown Blade Jelly Reaper IceQueen Chimera JellyFish HolyKnight TailedTit StarDog Dino
        BossPet: Nightmare Angel SnackQueen PirateShark
        Skill/Active: None Water_1..5 Nature_1..5 Fire_1..5 Dark_1..5 Light_1..5
        Skill/Passive: DoubleAttack Bounce NormalDamage Defense SummonChaosDamage SummonNormalDamage
        Skill/Special: Hammer Teleport Element Sweep Heal BigBang Archer
        HUD/State: Stun ClickStun Invincible Freeze Shield Reverse Immune Mark Fear
        Stat: Wisdom Agility Health Luck
        Store: GrowthPack LuckyPack LovePack LegendPack ChaosPack BeginnerPack FreePack Pack1..3 Costume2 Costume3 Costume4 Costume5
        Store: Costume9 Dia1..3 Option Achieve OptionTokenPack BingoTokenPack HighEquipPack BreakStonePack
        Store: SweepDia SweepEquip SweepOption UpdatePack1..3 CharmPack1 CharmPack2 CharmTokenPack CosEpisode1 CosEpisode2
        Store: AllinOnePack1..4 SurprisePack
        Large/Menu: Event Rank Collection Chat
        Large/Item: LuckyReset JarReset LoginReset NameChangeTicket BlackCoin
        Large/Icon/Charm: Ring/Ring_10 Necklace/Necklace_10
        Large/Equipment/Icon: Weapon/Weapon_14 Armor/Armor_14 Hat/Hat_14 Shoes/Shoes_14
        Entity: Nature_HatRabbit Nature_Jelly Nature_PineCone Nature_Wolf Nature_Golem Nature_DragonMan Nature_MegaNature Fire_Horn
        Entity: Fire_Cannon Fire_Scorpion Fire_Rhino Fire_MegaScorpion Fire_MageWoman Fire_MegaFire
        Entity: Water_Fish Water_Star Water_JellyFish Water_Drake Water_Slime Water_Spear Water_MegaWater Nature_Rhino Nature_StoneCube
        Entity: Nature_Monkey Nature_SpikeDog Nature_Armor Nature_NatureDragon Fire_Turtle Fire_MiniGolem Fire_Magma Fire_MegaAxe
        Entity: Water_Yeti Water_Dino Water_Wolf Water_Ghost Water_Armor Light_Rabbit Nature_FruitTree Dark_Scamp Light_Mirror Dark_Wizard
        Entity: Fire_Eye Fire_Undead Nature_Treasure Fire_Treasure Water_Treasure
        Entity: Water_IceGolem Water_Hydra Water_HydraSub1 Water_HydraSub2 Nature_StoneTree None_BoxGhost Light_GiantWolf Nature_ThiefAxe
        Entity: Nature_ThiefGun Nature_ThiefBoss Light_Devil1..3
        Entity: Light_TreasureConch Light_TreasureDolphin Light_TreasureRay Light_TreasureSpirit Light_TreasureDevil Light_TreasureMummy
        Entity: Water_PirateBird Water_PirateCatfish Water_PirateCrab Water_PirateOctopus Water_PirateShark Water_PirateFish
        Entity: Water_PirateMini Water_PiratePuffer
        Entity: Light_SnackBear Light_SnackCream Light_SnackDino Light_SnackDog Light_SnackQueen Light_SnackCookie Light_SnackMini
        Entity: Light_SnackPudding
        Entity: Water_Shark Fire_Lava Light_Yeti Nature_Goblin Nature_Oak Dark_Doll Dark_Clown Dark_Blade Dark_Jelly Dark_Reaper
        Entity: Water_IceQueen Fire_Chimera Light_JellyFish Light_HolyKnight Archer RuinStone
        """;

    public static IEnumerable<string> All =>
        List.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .SelectMany(line =>
            {
                var (folder, names) = (line[..line.IndexOf(':')], line[(line.IndexOf(':') + 1)..].Split(' ', StringSplitOptions.RemoveEmptyEntries));
                return names.SelectMany(n =>
                    {
                        int dots = n.IndexOf("..", StringComparison.Ordinal);
                        if (dots < 0)
                            return [n];
                        var front = n[..dots].TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
                        int from = int.Parse(n[front.Length..dots]), to = int.Parse(n[(dots + 2)..]);
                        return Enumerable.Range(from, to - from + 1).Select(i => front + i);
                    })
                    .Select(n => $"{folder}/{n}");
            });
}
