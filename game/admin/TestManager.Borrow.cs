namespace Single.Manager;

/// <summary>Plays on with another player's record. It lives in memory only: the tester's own waits in its file for the next start.</summary>
public sealed partial class TestManager
{
    static void Borrow(string player) => Cloud.LoadData(player.Trim(), record =>
    {
        if (record == null) { Popup.SystemPopUp(Word.GetSentence(Rule.Test_Nobody), 3); return; }
        Go(SceneName.Stage); // what lies on the ground is still his own
        Data.SaveLocalData();
        Data.InitCloudData(record, borrowed: true);
        Data.ActivateData();
        if (!Data.IsBorrowed) return; // it can't be read, and the tester has been told
        TimeManager.ActiveTime();
        if (Game.StageManager.OpenCheck(SceneName.Rank)) RankManager.GetMyStageRank(true);
    });
}
