namespace Balance;

static class Missions
{
    public static Table[] Tables =>
    [
        new("AchieveRewardInfo", "다이아,코인,옵션 변경권,빙고 티켓,스페셜 장비 소환권,상품 배수", 14, step =>
            [500 + 100 * step, 200 + 50 * step, 20 + 5 * step, 10 + 2 * step, 2 + step / 2, 5]),
        // the gems asked for stay above the gems that a stage pays, or the jar would feed itself
        new("jarFreeInfo", Jar, 10, stage => [20000 * (stage + 1), 2000 + 800 * stage, 10 + 5 * stage, .. (stage % 3) switch
        {
            0 => (object[])["Dia", 300 + 100 * stage],
            1 => ["SpecialEquipTicket", 2 + stage / 3],
            _ => ["LastEquipTicket", 1],
        }]),
        new("JarInfo", Jar, 15, stage => [50000 * (stage + 1), 4000 + 1000 * stage, 20 + 5 * stage, .. (stage % 3) switch
        {
            0 => (object[])["Dia", 1000 + 200 * stage],
            1 => ["SpecialEquipTicket", 5 + stage / 3],
            _ => ["LastEquipTicket", 1 + stage / 6],
        }]),
        new("LoginInfo", "보상,갯수,추가 보상,추가 보상 갯수", 28, day => [.. Login(day % 7, day / 7 + 1), .. day % 7 == 6 ? Extra[day / 7] : ["", ""]]),
    ];

    const string Jar = "임무_1,임무_2,임무_3,보상,보상 값";     // monsters, gems, bingo

    static object[] Login(int day, int week) => day switch
    {
        0 => ["Dia", 300 * week],
        1 => ["BingoTicket", 5],
        2 => ["HighEquipTicket", 5],
        3 => ["Dia", 500 * week],
        4 => ["SummonToken", 1],
        5 => ["SpecialEquipTicket", 2],
        _ => ["LastEquipTicket", 1],
    };

    /// <summary>At the end of each week.</summary>
    static readonly object[][] Extra = [["WeaponU", 1], ["SummonToken", 10], ["ArmorU", 1], ["EquipChoiceTicket", 2]];
}
