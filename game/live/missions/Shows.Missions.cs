namespace Scene;

partial class Mission
{
    static readonly Dictionary<string, (Menu Menu, Action Given)> exhibits = new()
    {
        ["Day"] = (Menu.Day, () =>
        {
            foreach (var (i, row) in Logic.missionDayInfo.Index())
                (Data.dayMissionDic[row.mission].count, Data.dayMissionDic[row.mission].clearCount) = (i < 4 ? row.goal : row.goal * i / 9, i < 2 ? 1 : 0);
        }),
        ["Repeat"] = (Menu.Repeat, () => { foreach (var (i, own) in Data.repeatMissionList.Index()) own.count = Logic.missionRepeatInfo[i].goal * (i + 1) / 4; }),
        ["Trophies"] = (Menu.Achieve, () =>
        {
            Desk.Practice = true;
            (Data.AchieveIndex, Data.contentsDic[GameManager.Game.Boss].step, Data.storeBuyDictionary[Store.Name.Achieve]) = (5, 6, 4);
        }),
    };

    static IEnumerable<string> Exhibits => exhibits.Keys;

    [Show(nameof(Exhibits))]
    static Node Missions(string name)
    {
        Lumi.Plays();
        Data.BestStageIndex = 400;
        (missionMenu, var given) = exhibits[name];
        given();
        return new Mission();
    }
}
