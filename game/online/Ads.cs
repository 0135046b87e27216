namespace Single;

/// <summary>Clips that are watched for a reward. There are none yet: it comes without. Whoever practises sees one that is no advertisement.</summary>
public static class Ads
{
    /// <summary>Nobody is asked to watch what doesn't exist.</summary>
    public static bool Exist => Desk.Practice;
    /// <summary>What a clip pays for has to be watched for. Who has bought the ads away gets it at once.</summary>
    public static bool Asked => Exist && !Data.IsRemoveADs;
    public static void StartInitialize(Action ready) => Tool.DelayAction(0, ready);

    public static void ShowAd(Action end)
    {
        if (!Exist) { Tool.DelayAction(0, end); return; }
        Popup.OpenPopup(new Clip(Cloud.IsShortAd ? 2 : 5, end));
        Popup.SetCloseEnable(false);
    }

    /// <summary>The mage dances without music, until one may go.</summary>
    sealed class Clip : Dialog, IFrame
    {
        readonly Engine.Button close;
        readonly White count;
        double left;
        int shown = -1;

        public Clip(double seconds, Action end) : base(Word.Info.Popup_Advertise, 1700, 1060, closes: false)
        {
            (Name, left) = ("Clip", seconds);
            close = Deeds(Word.Label.Claim, () =>
            {
                Popup._ClosePopUp();
                Tool.DelayAction(0, end);
            });
            var land = Add(new Vista(Room, "Stage_Nature_1", 14, 14, .6f));
            land.Stand("Mage", null, 90, 2.4f).SetLoopAnimation("Idle2", 1);
            Add(new Hush());
            count = Add(new White(new(Room.Right - 190, Room.Y + 30, 150, 110), "", 90, Side.Right));
        }

        void IFrame.Frame(double seconds)
        {
            if (shown == 0) return;
            left -= seconds;
            int now = (int)Math.Ceiling(Math.Max(0, left));
            if (now == shown) return;
            shown = now;
            count.Text = now > 0 ? $"{now}" : "";
            close.Off(Word.GetRemainSeconds(TimeSpan.FromSeconds(now)), now > 0);
        }
    }

    /// <summary>No sound as long as it is there.</summary>
    sealed class Hush : Node
    {
        protected override void Enter() => Sound.Mute();
        protected override void Leave() => Sound.UpdateVolumes();
    }
}
