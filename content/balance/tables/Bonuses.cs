using static Balance.Curves;

namespace Balance;

/// <summary>
/// Bonuses that follow a counter: level r needs `every` × (1, 3, 6, 10 …) and is worth r × `worth`, doubled from level 10.
/// The rows end where the counter can end: longer tables would promise levels that nobody can reach.
/// </summary>
static class Bonuses
{
    public static Table[] Tables =>
    [
        Bonus("SkillAwakeInfo", "횟수,피해 증가량(%)", every: 3, worth: 10, levels: 8),
        Bonus("StageHpInfo", "스테이지,스테이지 가호", every: 5, worth: 2, levels: 27),
        Bonus("BingoDamageInfo", "티켓 사용량,빙고 피해", every: 10, worth: 3, levels: 50),
        Bonus("CollectionDamageInfo", "컬렉션 갯수,컬렉션 피해(%)", every: 1, worth: 10, levels: 8),
        Bonus("DiaDamageInfo", "다이아 사용량,보석 피해", every: 1000, worth: 2, levels: 60),
        new("CostumeLevelInfo", "돌파 횟수,코스튬 피해,코스튬 가호,증폭", 7, row => [Needs(row, 2), Worth(row, 10), Worth(row, 10), Shown(Milestone(row + 1))]),
        Dragons(twilight: 14, others: 19, worth: 3),
    ];

    static Table Bonus(string name, string columns, int every, int worth, int levels)
        => new(name, columns + ",증폭", levels, row => [Needs(row, every), Worth(row, worth), Shown(Milestone(row + 1))]);

    /// <summary>Two lists in one file: damage by the grades of Light and Dark dragons, the ward by those of the others.</summary>
    static Table Dragons(int twilight, int others, int worth)
        => new("SummonStatInfo", "번호,혼돈 돌파 횟수,돌파 피해(%),혼돈 증폭,일반 돌파 횟수,돌파 가호(%),일반 증폭", others, row =>
        {
            object[] bonus = [Needs(row, 1), Worth(row, worth), Shown(Milestone(row + 1))];
            return [row + 1, .. row < twilight ? bonus : ["", "", ""], .. bonus];
        });

    static int Needs(int row, int every) => every * Sum(row + 1);
    static int Worth(int row, int worth) => worth * (row + 1) * Milestone(row + 1);
}
