using static Balance.Curves;

namespace Balance;

static class Laboratory
{
    public static Table[] Tables =>
    [
        // the five lowest grades need no record
        new("LabToolInfo", "연구소 가호,분해 결정,최고 기록", 20, grade => [5 * Sum(grade + 1), 10 * (grade + 1), Math.Max(0, grade - 4)]),
        // five tools of twenty grades: more than 100 can't be asked for
        new("LabLevelInfo", "등급 총합,연구소 피해,재료 부위,재료 갯수", 20, level => [5 * (level + 1), 5 * (level + 1), Slots[level % 4], 1 + level / 4]),
        new("LabItemLevelInfo", "피해 재료,피해 계수,가호 재료,가호 계수", 10, level => [level, 2 * (level + 1), level, level + 1]),
    ];

    static readonly string[] Slots = ["Weapon", "Armor", "Hat", "Shoes"];
}
