using Scene;

/// <summary>A mission in a list: what it brings, how far it is, and a button to claim it or to go where it is done.</summary>
public class MissionInfoUI : Card
{
    readonly Mission.Info mission;
    readonly ItemUI reward;
    readonly Caption title;
    readonly Text value;
    readonly Bar bar;
    readonly Button claim, go;
    readonly Picture done;

    public MissionInfoUI(Area area, Mission.Info mission, Action getReward) : base(area, pad: 14)
    {
        (Name, this.mission) = ($"{mission.mission}", mission);
        var room = Room;
        reward = Add(new ItemUI(room.CutLeft(room.H, 24), Gift.Of(mission.reward, mission.rewardCount).Show()));
        var deed = room.CutRight(280, 36);
        deed = deed.Inner(deed.W, MathF.Min(deed.H, 104));
        claim = Add(new Button(deed, Deed.Yes, Word.Label.Claim) { Name = "Claim", Tap = getReward, IsDot = true });
        go = Add(new Button(deed, Deed.No, Word.Label.Go) { Name = "Go", Tap = () => Mission.GoGuide(mission.mission) });
        done = Add(new Picture { Piece = "Sign/+check", Alpha = .5f, Area = deed.Inner(64, 64) });
        var line = room.CutTop(room.H * .55f, 0);
        value = Add(new Text(line.CutRight(340, 20), "", 34, Side.Right, Theme.Soft));
        title = Add(new Caption(line, Word.GetMissionTitle(mission.mission, mission.goal), 38, Side.Left));
        bar = Add(new Bar(room.Inner(room.W, 26), "sky", paper: true));
    }

    /// <summary>Ready, and not claimed yet.</summary>
    public bool IsRewardAble => claim.Active;

    /// <summary>`repeats`: it may be reached many times over, and is never done for good.</summary>
    public void Show(Mission.MissionData own, bool repeats = false)
    {
        bool complete = !repeats && own.clearCount > 0;
        double count = complete ? mission.goal : repeats ? own.count : Math.Min(own.count, mission.goal);
        bool ready = !complete && count >= mission.goal;
        Piece = complete ? "card-done" : ready ? "card-ready" : "card";
        (claim.Active, go.Active, done.Active) = (ready, !complete && !ready && Mission.IsGuide(mission.mission), complete);
        title.Alpha = value.Alpha = complete ? .6f : 1;
        reward.IsDone = complete;
        value.Text = $"{Word.GetMissionCount(mission.mission, count)} / {Word.GetMissionCount(mission.mission, mission.goal)}";
        bar.Colour = complete ? "violet" : ready ? "gold" : "sky";
        bar.ShareTo((float)(count / mission.goal));
    }
}
