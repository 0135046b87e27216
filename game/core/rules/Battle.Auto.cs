namespace Scene;

/// <summary>How far a side mode has been played, and whether it may go on by itself.</summary>
public partial class Battle
{
    public static int GetAuto(GameManager.Game contents) => Single.Data.contentsDic.GetValueOrDefault(contents)?.isAuto ?? 0;

    public static void SetAuto(GameManager.Game contents, int auto)
    {
        if (Single.Data.contentsDic.TryGetValue(contents, out var data)) data.isAuto = auto;
    }

    public static bool IsAutoOpen(GameManager.Game game) => Of(game).Repeats switch
    {
        Repeat.Always => true,
        Repeat.WithPass => Single.Data.IsRemoveADs,
        _ => false,
    };

    public static bool IsFastAutoOpen(GameManager.Game game) => game == GameManager.Game.Stage
        ? global::Game.StageManager.IsBestStage && Single.Data.BestStageIndex + 1 > 19 : Of(game).Jumps > 0;

    public static int GetFastAddStep(GameManager.Game contents) => Of(contents).Jumps;

    public static bool AutoEnable(GameManager.Game contents, int auto, bool isPopup) => AutoEnable(contents, GetStep(contents), auto, isPopup);

    /// <summary>Whether a run from this step may go on by itself: there are steps left for it, and tickets for all until its end.</summary>
    public static bool AutoEnable(GameManager.Game contents, int step, int auto, bool isPopup)
    {
        if (contents == GameManager.Game.Stage || auto == 1 && !IsAutoOpen(contents) || auto == FastAuto && !IsFastAutoOpen(contents)) return false;
        int target = GetStep(contents, step, true, auto);
        bool ended = target > GetMaxStep(contents);
        if (!ended && (IsPassTicket(contents) || GetTicketCount(contents) >= GetNeedTicket(contents, target))) return true;
        if (isPopup) Single.Popup.Refuse(ended
            ? auto == FastAuto && step <= GetMaxStep(contents) ? Single.Word.Sentence.Popup_LeapEnd : Single.Word.Sentence.Popup_EndStep
            : auto == FastAuto ? Single.Word.GetLeapKeys(Of(contents).Jumps + 1) : Single.Word.Sentence.Popup_NoTicket);
        return false;
    }

    /// <summary>The wish, as far as a run from this step can keep it.</summary>
    public static int PossibleAuto(GameManager.Game contents, int step, int auto) =>
        AutoEnable(contents, step, auto, false) ? auto : auto == FastAuto && AutoEnable(contents, step, 1, false) ? 1 : 0;
}
