using Battle = Scene.Battle;

namespace Single;

/// <summary>How far the player is in each side mode.</summary>
public partial class Data
{
    public static readonly Dictionary<GameManager.Game, Battle.ContentsData> contentsDic = [];

    static void GetContentsData()
    {
        GameManager.Game[] modes = [.. Enum.GetValues<GameManager.Game>().Where(Battle.IsBattleContents)];
        var step = Numbers("ContentsStepData", modes.Length);
        var ticket = Numbers("ContentsTicketData", modes.Length, i => Battle.GetMaxTicket(modes[i], true));
        var day = Numbers("ContentsDayData", modes.Length, -1);
        var auto = Numbers("ContentsAutoData", modes.Length);
        contentsDic.Clear();
        foreach (var (i, mode) in modes.Index())
            contentsDic[mode] = new() { step = step[i], ticketCount = ticket[i], dayStep = day[i], isAuto = auto[i] };
        SetData(DataSet.Contents);
    }

    static void SetContentsData()
    {
        Write("ContentsStepData", contentsDic, mode => mode.step);
        Write("ContentsTicketData", contentsDic, mode => mode.ticketCount);
        Write("ContentsDayData", contentsDic, mode => mode.dayStep);
        Write("ContentsAutoData", contentsDic, mode => mode.isAuto);
    }
}
