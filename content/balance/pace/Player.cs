namespace Balance.Pace;

/// <summary>
/// Somebody who lives by the tables: fights, follows the guide, spends all that comes in by simple rules, sleeps.
/// Time counts in minutes since the first fight. Stages count from 0; those that are not reached yet are -1.
/// </summary>
sealed partial class Player
{
    public const int Weapon = 0, Armor = 1, Hat = 2, Shoes = 3;

    readonly Random random;
    public double Time = .5;
    public int Best = -1, Level, Brooch, Spell = -1, Element = -1, Bond = -1, Transcended = -1, Pets;
    public double Gold, Stones, Gems, Experience;
    public int Coins, Eggs, Dice, Balls;
    public long Kills;

    /// <summary>Copies of each piece of the four slots, the first one included.</summary>
    readonly int[][] pieces = [.. Enumerable.Range(0, 4).Select(_ => new int[15])];
    readonly int[] worn = new int[4], upgrades = new int[2];
    /// <summary>Grade and spare copies of each dragon: 0 to 9 are of Light and Dark.</summary>
    readonly Dictionary<int, (int Grade, int Copies)> dragons = [];
    int[] team = [];
    double gemsSpent;
    int ballsUsed, points, options;

    public int Upgrades => upgrades[Weapon] + upgrades[Armor];
    public int Draws { get; private set; }
    public IReadOnlyList<int> Worn => worn;

    /// <summary>What the chest of the prologue holds.</summary>
    public Player(int seed)
    {
        random = new(seed);
        Gold = 20000;
        Gems = Stones = 1000;
        Dice = Balls = 10;
        foreach (var slot in pieces) slot[0] = slot[8] = 1;
    }

    void Add(double experience)
    {
        Experience += experience;
        while (Level < Rules.Experience.Length && Experience >= Rules.Experience[Level]) Experience -= Rules.Experience[Level++];
    }

    /// <summary>The bond brings more gold, stones and experience.</summary>
    double Income => 1 + .1 * (Bond + 1);
}
