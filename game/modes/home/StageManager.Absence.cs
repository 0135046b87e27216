using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>
/// The mage naps at a fire in the corner as long as something waits from the time away. After hours the fire lies in the middle first, and
/// everything around it is its button.
/// </summary>
public partial class StageManager
{
    static readonly Area corner = new(16, 660, 220, 320);
    const int Hour = 3600;
    /// <summary>Seconds away for which the player has been greeted: coming back from a challenge is no return.</summary>
    internal static int Greeted { get; set; }
    Veil? greeting;

    Control offlineTrans, offlineNap, offlineAllButton, offlineNormalButton, offlineDoubleButton;
    Controller.SkeletonControllerUI offlineRig;
    Tag offlineTime;

    [MemberNotNull(nameof(offlineTrans), nameof(offlineNap), nameof(offlineAllButton), nameof(offlineNormalButton), nameof(offlineDoubleButton))]
    [MemberNotNull(nameof(offlineRig), nameof(offlineTime))]
    void MakeAbsence()
    {
        offlineTrans = sideGroup.Add(new Control { Name = "Absence", Area = corner, Active = false });
        offlineTrans.Add(new Glass(new(-4, 10, 220, 322), "glass-soft") { Solid = false });
        offlineTrans.Add(new Glow(106, 110, 120, "#ffe27a", .6f));
        offlineNap = offlineTrans.Add(new Engine.Button { Name = "Nap", Area = new(0, 0, 220, 190), Tap = Button_OfflinePopup });
        offlineRig = offlineNap.Add(new Controller.SkeletonControllerUI("Offline") { Size = offlineNap.Size });
        offlineTime = offlineTrans.Add(new Tag("", 106, 216, 28, warm: true, side: Side.Centre));
        offlineAllButton = offlineTrans.Add(new Button(new(6, 248, 200, 70), Deed.Yes, Word.Label.Open, em: 34)
        {
            Name = "ClaimAbsence", Tap = Button_OfflinePopup, IsDot = true,
        });
        offlineNormalButton = offlineTrans.Add(new Button(new(6, 248, 94, 70), Deed.No, "×1", em: 34) { Tap = Button_OfflinePopup });
        offlineDoubleButton = offlineTrans.Add(new Button(new(112, 248, 94, 70), Deed.Yes, "×2", em: 34) { Tap = Button_OfflineDoublePopup });
        offlineDoubleButton.Name = "Double";
    }

    /// <summary>Where the hand points: at the one deed, or at the nap while there is a choice.</summary>
    Control OfflineWay => offlineAllButton.Active ? offlineAllButton : offlineNap;

    void UpdateAbsence()
    {
        bool due = IsOfflineDue;
        if (due && !offlineTrans.Active)
        {
            Sound.PlayUI(Sound.UI.UI_NewInformation);
            Sound.PlayOfflineRewardVoice();
        }
        offlineTrans.Active = due;
        if (!due) { EndGreeting(); Greeted = 0; return; }
        if (Data.OfflineSeconds >= Greeted + Hour || Data.OfflineSeconds > Greeted && Dialog is AbsencePanel) Greet(); // what lies open tells of less
        offlineRig.SetLoopAnimation(Data.OfflineSeconds switch { < 3600 => "Idle", < 36000 => "Idle1", _ => "Idle2" }, 1);
        offlineTime.Text = Word.GetTime(TimeSpan.FromSeconds(Data.OfflineSeconds)); // hours and minutes alone would read as minutes and seconds
        // with the whole reward free there is nothing to choose
        offlineAllButton.Active = IsDoubleFree;
        offlineNormalButton.Active = offlineDoubleButton.Active = !IsDoubleFree;
    }

    void Greet()
    {
        Greeted = Data.OfflineSeconds;
        if (Dialog is AbsencePanel) ClosePopup();
        if (greeting != null) return;
        greeting = overArea.Add(new Veil { Name = "Greeting", Active = true, Tap = Button_OfflinePopup }, 0);
        var middle = greeting.Add(new Control { Size = Design, Pin = Pin.Middle });
        middle.Add(new Rays(1480, 700, 1300));
        middle.Add(new Ribbon(Word.Label.Start_Offline, 1480, 130, 1400, 76));
        middle.Add(offlineTrans).At = (Design - corner.Size) / 2;
        offlineTrans.Scale = new(2.8f);
        World!.Keys.Focus = offlineNap;
    }

    /// <summary>Into its corner, where it waits.</summary>
    bool MoveGreeting()
    {
        if (greeting == null) return false;
        Click();
        EndGreeting();
        return true;
    }

    void EndGreeting()
    {
        if (greeting is not { } ended) return;
        greeting = null;
        sideGroup.Add(offlineTrans).At = corner.At;
        offlineTrans.Scale = Vector2.One;
        ended.Enabled = false;
        ended.FadeTo(0, .2, then: ended.Destroy);
    }

    public void Button_OfflinePopup() => OpenAbsence(IsDoubleFree, false);
    public void Button_OfflineDoublePopup() => OpenAbsence(true, true);

    void OpenAbsence(bool isDouble, bool isAd)
    {
        if (!IsOfflineDue) return;
        Click();
        EndGreeting();
        Greeted = Data.OfflineSeconds;
        _AppearPopup(new AbsencePanel(isDouble, isAd, isAd ? Button_GetOfflineDouble : Button_GetOffline), null, null, true);
    }

    public void Button_GetOffline() => GetOfflineReward(IsDoubleFree);
    public void Button_GetOfflineDouble() => Popup.AdCheckPopup(() => GetOfflineReward(true));

    public void GetOfflineReward(bool isDouble)
    {
        if (!IsOfflineDue) return; // it was taken meanwhile
        int level = Data.PlayerLevel;
        var rewards = PayOffline(isDouble);
        ClosePopup();
        Popup.GetCrownPopUp(presentsWait ? OfferPresents : null, Risen.Since(level), [.. rewards]);
        UpdateCharacterExp();
        UpdateScene();
        Cloud.SetSaveTime(.5f);
    }
}
