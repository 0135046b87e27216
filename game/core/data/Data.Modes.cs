using Battle = Scene.Battle;

namespace Single;

/// <summary>How far the player is in each side mode.</summary>
public partial class Data
{
    public static readonly Dictionary<GameManager.Game, Battle.ContentsData> contentsDic = [];

    static void GetContentsData()
    {
        GameManager.Game[] modes = [.. Enum.GetValues<GameManager.Game>().Where(Battle.IsBattleContents)];
        var step = Amounts("ContentsStepData", modes.Length, _ => 0, i => Logic.StepsOf(modes[i]).Count);
        var ticket = Saved<int>("ContentsTicketData"); // below 0 for whoever plays without tickets
        var day = Amounts("ContentsDayData", modes.Length, _ => -1, i => step[i]);
        var auto = Choices("ContentsAutoData", modes.Length, _ => 0, _ => 3);
        contentsDic.Clear();
        foreach (var (i, mode) in modes.Index())
            contentsDic[mode] = new() { step = step[i], ticketCount = i < ticket.Count ? ticket[i] : Battle.GetMaxTicket(mode, true), dayStep = day[i], isAuto = auto[i] };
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
