using static Balance.Curves;

namespace Balance;

static class Stages
{
    const int Files = 4, Chapter = 50;

    /// <summary>The first chapters are shorter, so that the first evening goes places. One ends at each fiftieth stage, where the last boss comes.</summary>
    static readonly int[] First = [15, 15, 20, 25, 25, 30, 20];

    public static Table[] Tables =>
    [
        .. Enumerable.Range(1, Files).Select(Strength),
        new("StageChapterInfo", "속성,배경,총 스테이지,등장 몬스터,등장 정예,등장 보스,등장 최종보스", First.Length + (Curves.Stages - First.Sum()) / Chapter, row =>
        {
            var place = Road[row % Road.Length];
            return [place.Element, place.View, row < First.Length ? First[row] : Chapter, place.Crowd, place.Elite, place.Bosses, place.Last];
        }),
    ];

    static Table Strength(int file) => new($"StageMonsterInfo_{file}", "HP,공격력,경험치,골드,강화석,소환권", Curves.Stages / Files, row =>
    {
        int stage = row + (file - 1) * Curves.Stages / Files;
        var (_, hp, attack) = stage == 0 ? (0, GentleHp, GentleAttack) : Growth(stage);
        return [hp, attack, Up(Gold(stage)), Up(Gold(stage)), Up(Stone(stage)), 1 + stage / 500];
    });

    /// <summary>
    /// The nine places of the road. After the last one it begins again, with stronger monsters. Fire comes twice in a row at the end of the first
    /// evening: a newcomer knows little but water, and any other place there is twice as hard for him, a wall until the next day.
    /// </summary>
    static readonly (string Element, int View, string Crowd, string Elite, string Bosses, string Last)[] Road =
    [
        ("Nature", 0, "Nature_HatRabbit,Nature_Jelly,Nature_PineCone", "Nature_Wolf", "Nature_Golem,Nature_DragonMan", "Nature_MegaNature"),
        ("Fire", 0, "Fire_Horn,Fire_Cannon,Fire_Scorpion", "Fire_Rhino", "Fire_MegaScorpion,Fire_MageWoman", "Fire_MegaFire"),
        ("Water", 0, "Water_Fish,Water_Star,Water_JellyFish", "Water_Drake", "Water_Slime,Water_Spear", "Water_MegaWater"),
        ("Nature", 1, "Nature_Rhino,Nature_StoneCube,Nature_Monkey", "Nature_SpikeDog", "Nature_Golem,Nature_Armor", "Nature_NatureDragon"),
        ("Water", 1, "Water_JellyFish,Water_Star,Water_Dino", "Water_Drake", "Water_Slime,Water_Ghost", "Water_Armor"),
        ("Fire", 1, "Fire_Turtle,Fire_MiniGolem,Fire_Horn", "Fire_Rhino", "Fire_Magma,Fire_MageWoman", "Fire_MegaAxe"),
        ("Fire", 2, "Fire_MiniGolem,Fire_Cannon,Dark_Scamp", "Fire_Rhino", "Fire_MegaAxe,Fire_Magma", "Fire_Eye"),
        ("Nature", 2, "Light_Rabbit,Nature_FruitTree,Dark_Scamp", "Light_Mirror", "Nature_DragonMan,Nature_Armor", "Dark_Wizard"),
        ("Water", 2, "Water_Yeti,Water_Dino,Water_Fish", "Water_Wolf", "Water_Spear,Water_Armor", "Water_MegaWater"),
    ];
}
