namespace Scene;

/// <summary>How far a side mode has been played, and whether it may go on by itself.</summary>
public partial class Battle
{
    public static int GetAuto(GameManager.Game contents) => Single.Data.contentsDic.GetValueOrDefault(contents)?.isAuto ?? 0;

    public static void SetAuto(GameManager.Game contents, int auto)
    {
        if (!Single.Data.contentsDic.TryGetValue(contents, out var data)) return;
        data.isAuto = auto;
        Single.Data.SetReservationData(Single.Data.DataSet.Contents, 1);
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

    /// <summary>What it costs in tickets comes with the side modes.</summary>
    public static bool AutoEnable(GameManager.Game contents, int step, int auto, bool isPopup) =>
        contents != GameManager.Game.Stage && (auto == 0 || auto == 1 && IsAutoOpen(contents) || auto == 2 && IsFastAutoOpen(contents));
}
