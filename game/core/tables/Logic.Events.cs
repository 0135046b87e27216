using Util.Static;
using Reward = Single.Event.Reward;

namespace Single;

public partial class Logic
{
    public static List<Event.RewardInfo[]> eventLoginInfo { get; private set; } = [];
    public static List<(int count, Event.RewardInfo reward1, Event.RewardInfo reward2)> eventLogin2Info { get; private set; } = [];
    public static List<Event.RewardInfo> eventThanksInfo { get; private set; } = [];
    public static List<(Event.RewardInfo reward, int dayCount)> eventThanksStepInfo { get; private set; } = [];
    public static List<Event.SweepInfo> eventSweepInfo { get; private set; } = [];
    public static List<Event.BattleInfo> eventBattleInfo { get; private set; } = [];
    public static List<Event.LuckyInfo> eventLuckyInfo { get; private set; } = [];
    public static List<(int days, Event.RewardInfo reward)> eventWillInfo { get; private set; } = [];
    public static List<Event.PayInfo> eventPayBackInfo { get; private set; } = [];
    public static List<Event.PayInfo> eventPayBack2Info { get; private set; } = [];
    public static List<(LoginCheck.Reward reward, int count)> loginCheckInfo { get; private set; } = [];
    /// <summary>What some days of the board give besides.</summary>
    public static List<(int index, LoginCheck.Reward reward, int count)> loginCheckSpecialInfo { get; private set; } = [];

    static void LoadEvents()
    {
        eventLoginInfo = Rows("EventLoginInfo", row => new[]
        {
            Gift(Reward.Dia, row["다이아"]), Gift(Reward.OptionTicket, row["옵션 변경권"]), Gift(Reward.BingoTicket, row["빙고 티켓"]),
        });
        eventLogin2Info = Full("EventLogin2Info", Event.LoginShown, Rows("EventLogin2Info", row => ((int)row["달성 횟수"], Gift(Reward.Dia, row["다이아"]), Gift(row, "보상", "보상 값"))));
        eventThanksInfo = Rows("EventThanksInfo", row => Gift(row, "보상", "값"));
        eventThanksStepInfo = Rows("EventThanksStepInfo", row => (Gift(row, "보상", "값"), (int)row["일일 보상 횟수"]));
        eventSweepInfo = Rows("EventSweepInfo", row => new Event.SweepInfo(killCount: row["적 처치"], Gift(row, "보상", "값")));
        eventBattleInfo = Rows("EventBattleInfo", row => new Event.BattleInfo(
            missionList: [.. Numbered(3, k => row[$"미션 {k}"].As<Mode>())],
            missionCountList: [.. Numbered(3, k => (int)row[$"미션 {k} 단계"])],
            missionRewardList: [.. Numbered(3, k => Gift(row, $"미션 {k} 보상", $"미션 {k} 보상 값"))]));
        eventLuckyInfo = Rows("EventTimeInfo", row => new Event.LuckyInfo(
            playHours: row["플레이 타임"], Gift(row, "보상1", "보상1 값"), Gift(row, "보상2", "보상2 값")));
        eventWillInfo = Rows("EventWillInfo", row => ((int)row["출석"], Gift(Reward.Dia, row["다이아"])));
        eventPayBackInfo = Full("EventPayBackInfo", Event.PayBackShown, Rows("EventPayBackInfo", row => new Event.PayInfo(
            payCount: row["구매 횟수"], Gift(row, "보상1", "보상1 값"), Gift(row, "보상2", "보상2 값"))));
        eventPayBack2Info = Full("EventPayBackInfo2", Event.PayBackShown, Rows("EventPayBackInfo2", row => new Event.PayInfo(
            payCount: row["구매 횟수"], Gift(row, "보상", "보상 값"), Gift(Reward.Dia, 0))));

        var board = Read("LoginInfo");
        loginCheckInfo = board.ConvertAll(row => (row["보상"].As<LoginCheck.Reward>(), (int)row["갯수"]));
        loginCheckSpecialInfo = [.. board.Index().Where(day => !day.Item["추가 보상"].IsEmpty)
            .Select(day => (day.Index, day.Item["추가 보상"].As<LoginCheck.Reward>(), (int)day.Item["추가 보상 갯수"]))];
    }

    static Event.RewardInfo Gift(Reward reward, int count) => new(reward, count);
    static Event.RewardInfo Gift(Row row, string reward, string count) => new(row[reward].As<Reward>(), row[count]);

    public static int MaxEventThanksIndex => eventThanksInfo.Count;
    public static int MaxEventThanksStep => eventThanksStepInfo.Count;
    public static int MaxEventSweepIndex => eventSweepInfo.Count;
    public static int MaxEventBattleIndex => eventBattleInfo.Count;
    public static int MaxEventLuckyIndex => eventLuckyInfo.Count;
    public static int MaxEventPayBackIndex => eventPayBackInfo.Count;
    public static int MaxEventPayBack2Index => eventPayBack2Info.Count;
}
