using static Balance.Curves;

namespace Balance;

static class Mage
{
    const int Levels = 500;     // a file

    public static Table[] Tables => [Level(1), Level(2)];

    /// <summary>The game adds up each file for itself, so the second one begins with all that the first one gave.</summary>
    static Table Level(int file) => new($"PlayerLevelInfo_{file}", "경험치,추가 공격력,기초 HP,스탯 포인트", Levels, row =>
    {
        int level = row + (file - 1) * Levels;
        var all = Enumerable.Range(0, row == 0 ? level + 1 : 0);
        return
        [
            Experience(level),
            row == 0 ? all.Sum(Attack) : Attack(level),
            row == 0 ? all.Sum(Hp) : Hp(level),
            row == 0 ? all.Sum(Points) : Points(level),
        ];
    });

    static double Experience(int level) => Up(Minute(2.5 * level) * (.4 + .02 * level + Math.Pow(level / 45.0, 2.2)));
    static double Attack(int level) => 10 * Math.Pow(1.015, level);
    static double Hp(int level) => 40 * Math.Pow(1.015, level);
    static int Points(int level) => level < 20 ? 1 : level % 2;
}
