using Scene;
using static Single.Data;

namespace Single;

static class EventShows
{
    static IEnumerable<string> Pages => Enum.GetNames<Event.Menu>().SkipLast(1);

    [Show(nameof(Pages))]
    static Node EventBoard(string name) => new Game.Shows.Visit(() =>
    {
        GearShows.Owned(crafts: false, made: false);
        var page = Tool.ToEnum<Event.Menu>(name);
        Desk.Practice = page is Event.Menu.Package or Event.Menu.PayBack or Event.Menu.PayBack2; // they are for those who buy
        for (int i = 0; i < eventLoginReceiveList.Count; i++) eventLoginReceiveList[i] = page == Event.Menu.Login2 || i is 0 or 2 or 5;
        (EventLogin2Count, EventLogin2Step) = (49, 5);
        (EventWillLogin, EventWillIndex) = (14, 6);
        (Event.LuckyTime, EventLuckyIndex) = (new(26, 14, 8), 3);
        (EventThanksStep, EventThanksIndex, EventThanksDayCount) = (1, 6, 2);
        (EventSweepIndex, EventSweepCount) = (13, 261_400);
        if (page == Event.Menu.PayBack2) EventPayBackIndex = Logic.MaxEventPayBackIndex;
        StoreBuyCount = page == Event.Menu.PayBack2 ? 27 : 3;
        Event.First = page;
    }, () => CanvasUI.AddScene(Load.SceneName.Event));
}
