namespace Single;

/// <summary>Rewards that are given once: of the login board and of events. True means taken.</summary>
public partial class Data
{
    public static readonly List<bool> loginCheckReceiveList = [];
    public static readonly List<bool> loginCheckAddReceiveList = [];
    public static readonly List<bool> eventLoginReceiveList = [];
    public static readonly List<bool> eventBattleReceiveList = [];

    static void GetLoginCheckData()
    {
        ReadTaken(loginCheckReceiveList, "LoginRewardData", Logic.loginCheckSpecialInfo.Count);
        ReadTaken(loginCheckAddReceiveList, "LoginAddRewardData", LoginCheck.AddRewardList.Count);
        SetData(DataSet.LoginCheck);
    }

    static void SetLoginCheckData()
    {
        Write("LoginRewardData", loginCheckReceiveList);
        Write("LoginAddRewardData", loginCheckAddReceiveList);
    }

    static void GetEventData()
    {
        ReadTaken(eventLoginReceiveList, "EventLoginData", Logic.eventLoginInfo.Count);
        ReadTaken(eventBattleReceiveList, "EventBattleData", Event.BattleMissionCount);
        Event.LuckyTime = TimeSpan.FromSeconds(EventLuckyTime);
        SetData(DataSet.Event);
    }

    static void SetEventData()
    {
        Write("EventLoginData", eventLoginReceiveList);
        Write("EventBattleData", eventBattleReceiveList);
    }

    static void ReadTaken(List<bool> list, string key, int size) => Replace(list, Flags(key, size));
}
