using Game;
using Offline = Game.StageManager.OfflineItem;

/// <summary>Welcome back: how long one was away, and what that brought.</summary>
sealed class AbsencePanel : Dialog
{
    const float Em = 96;

    public AbsencePanel(bool isDouble, bool isAd, Action take) : base(Word.Label.Start_Offline, 1840, 1170)
    {
        Name = "AbsencePanel";
        var room = Room;
        bool twice = isDouble && Ads.Exist; // else nobody knows of a half
        var words = twice ? Word.Label.ClaimDouble : Word.Label.Claim;
        var deed = room.CutBottom(136, 28).Inner(760, 136);
        Answer = Add(new Button(deed, Deed.Yes, words, isAd && Ads.Exist ? "Sign/clip" : "", 56) { Name = "Take", Tap = take });
        Camp(room.CutLeft(600, 44));

        var away = TimeSpan.FromSeconds(Data.OfflineSeconds);
        var clock = room.CutTop(104, 4);
        Add(new Text(clock.CutLeft(450, 20), Tool.ToStringTime(away), Em, loud: true));
        if (Data.OfflineSeconds >= StageManager.MaxOfflineSeconds) Add(new Lines(clock, Word.GetSplitDis(Word.Sentence.Offline_Most, Word.GetHour((int)away.TotalHours)), 40, ink: Theme.Soft, middle: true));
        Add(new Text(room.CutTop(52, 24), Word.GetKillCount(Data.OfflineSeconds / 60 * StageManager.OfflineKillRate), 40, ink: Theme.Soft));
        var well = Add(new Well(room, 30));
        var cells = well.Room.Grid(4, 2, 22, 24);
        int at = 0;
        for (Offline item = 0; item < Offline.NumOf; item++)
        {
            var reward = StageManager.GetOfflineRewardInfo(Data.BestStageIndex, Data.OfflineSeconds, isDouble, item, Data.StageKillCount);
            if (reward is not { count: > 0 }) continue;
            if (twice && item <= Offline.Stone) reward.text = "×2";
            well.Add(new ItemUI(cells[at++], reward));
        }
    }

    /// <summary>Where the mage has slept.</summary>
    void Camp(Area at)
    {
        var scene = Add(new Vista(at, "Story", -84, 12, .4f)).Scene;
        scene.Add(new Glow(at.W / 2 + 60, at.H / 2 + 120, 330, "#ffb45a", .6f));
        var nap = scene.Add(new Controller.SkeletonControllerUI("Offline") { Area = new(40, 150, at.W - 80, at.H - 230) });
        nap.SetLoopAnimation("Idle1", 1);
    }
}
