/*
 * Draws equipment pieces and dragons by chance and books what comes with them: coins, draw level
 * and progress of the current mission. DrawPieces pays for itself unless the draw is free;
 * DrawDragons takes no gems.
 */
using Util.Static;

namespace Balance.Pace;

sealed partial class Player
{
    const int GemsADraw = 20, GemsADragon = 2000;
    static readonly double[] DrawSteps = Rules.Column("EquipRandomInfo", "Exp");
    static readonly double[][] DrawChances =
        [.. CsvReader.Read("EquipRandomInfo").Select(row => Enumerable.Range(1, 14).Select(index => (double)row[index.ToString()]).ToArray())];

    const int Twilight = 10, Gorilla = 13, AllDragons = 25;
    int drawLevel, drawsHere, dragonDraws;

    void DrawPieces(int count, int slot, bool free = false)
    {
        if (!free)
        {
            // Cuts the order to what the purse can pay: 10 draws asked for with 130 gems become 6,
            // and 10 gems stay.
            count = Math.Min(count, (int)(Gems / GemsADraw));
            Gems -= GemsADraw * count;
            gemsSpent += GemsADraw * count;
        }
        for (int i = 0; i < count; i++)
        {
            pieces[slot][Pick(DrawChances[drawLevel])]++;
            if (drawLevel + 1 == DrawSteps.Length || ++drawsHere < DrawSteps[drawLevel + 1]) continue;
            drawLevel++;
            drawsHere = 0;
        }
        Draws += count;
        Coins += count;
        if (Mission == "WeaponDraw") counted += count;
    }

    int Pick(double[] chances)
    {
        // Each chance is taken off the roll until it falls below 0: with 50, 30 and 20, a roll of
        // 65 leaves 15, then -15, and gives index 1.
        double at = random.NextDouble() * 100;
        for (int i = 0; i < chances.Length; i++) if ((at -= chances[i]) < 0) return i;
        return 0;
    }

    /// <summary>The first four are always four different ones, the second always the gorilla.</summary>
    void DrawDragons(int count)
    {
        for (int i = 0; i < count; i++)
        {
            // From the fifth on, 10 to 14 have 5 chances in 45 and the others one: a roll of 7
            // gives 12, a roll of 33 gives 13.
            int dragon = dragonDraws++ switch
            {
                0 => random.Next(Twilight),
                1 => Gorilla,
                2 or 3 => NewDragon(),
                _ => random.Next(45) is var at && at < 20 ? Twilight + at % 5 : at - 20,     // the box of one element
            };
            AddDragons(dragon, 1);
            Coins += 120;
        }
        if (Mission == "DrawSummon") counted += count;
    }

    int NewDragon()
    {
        int dragon;
        do dragon = random.Next(Twilight, AllDragons); while (dragons.ContainsKey(dragon));
        return dragon;
    }

    void AddDragons(int dragon, int count)
    {
        // Copies start at -1, so the first one only makes the dragon owned and the rest count as
        // spares.
        var (grade, copies) = dragons.GetValueOrDefault(dragon, (0, -1));
        dragons[dragon] = (grade, copies + count);
    }
}
