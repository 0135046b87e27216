namespace Balance;

static class Events
{
    public static Table[] Tables =>
    [
        new("EventLoginInfo", "다이아,옵션 변경권,빙고 티켓", 7, day => [500 + 100 * day, 10, 5]),
        new("EventLogin2Info", "달성 횟수,다이아,보상,보상 값", 10, row => [8 * (row + 1), 300 + 50 * row, .. Mix(row)]),
        new("EventWillInfo", "출석,다이아", Days.Length, row => [Days[row], 200 + 50 * row]),
        new("EventThanksInfo", "보상,값", 10, row => row % 2 == 0 ? ["Dia", 100] : Mix(row)),
        new("EventSweepInfo", "적 처치,보상,값", 20, row => [20000 * (row + 1), .. (row % 3) switch
        {
            0 => (object[])["Dia", 300 + 50 * row],
            1 => ["SpecialEquipTicket", 3 + row / 4],
            _ => ["OptionTicket", 10 + row],
        }]),
        new("EventBattleInfo", string.Join(',', Enumerable.Range(1, 3).Select(m => $"미션 {m},미션 {m} 단계,미션 {m} 보상,미션 {m} 보상 값")), 15, row =>
        [
            .. Enumerable.Range(0, 3).SelectMany(m => (object[])
                [Modes[row % 2][m], 3 * (row + 1), .. m == 0 ? ["Dia", 200 + 20 * row] : Mix(row + m - 1)]),
        ]),
        new("EventTimeInfo", "플레이 타임,보상1,보상1 값,보상2,보상2 값", Hours.Length, row => [Hours[row], "Dia", 200 + 50 * row, .. Mix(row)]),
        new("EventPayBackInfo", "구매 횟수,보상1,보상1 값,보상2,보상2 값", 20, row => [row + 1, "Dia", 500 + 100 * row, .. Mix(row)]),
        new("EventPayBackInfo2", "구매 횟수,보상,보상 값", 25, row =>
            [20 + 2 * (row + 1), .. row % 5 == 4 ? (object[])["LastEquipTicket", 1] : ["Dia", 1000 + 100 * row]]),
    ];

    static readonly int[] Days = [1, 2, 3, 5, 7, 10, 14, 18, 21, 25, 30, 35, 42, 49], Hours = [1, 3, 6, 10, 15, 24, 36, 48, 72, 96];
    static readonly string[][] Modes = [["Tower", "Gold", "Atk"], ["Stone", "Coin", "Hp"]];

    /// <summary>Tickets in turn, more of them the further one comes.</summary>
    static object[] Mix(int row)
    {
        var (ticket, count) = (row % 4) switch
        {
            0 => ("BingoTicket", 3),
            1 => ("OptionTicket", 5),
            2 => ("HighEquipTicket", 3),
            _ => ("SpecialEquipTicket", 1),
        };
        return [ticket, count * (1 + row / 4)];
    }
}
