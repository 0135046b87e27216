using Single;

namespace Scene;

/// <summary>What the title asks.</summary>
public partial class Title
{
    /// <summary>A guest's adventure lies on this device only.</summary>
    sealed class GuestPopup : Dialog
    {
        public GuestPopup() : base(new(730, 270, 1500, 880), Word.Label.Title_GuestAsk, Popup.CancelPopUp)
        {
            (Name, Pin) = ("Guest", Pin.Middle);
            var page = Room;
            var two = page.CutBottom(124, 30).Inner(1160, 120).Columns(2, 40);
            Add(new Button(two[0], Deed.No, Word.Name.Cancel) { Name = "No", Tap = Clicking(Popup.CancelPopUp) });
            var start = Add(new Button(two[1], Deed.Yes, Word.Label.Start) { Name = "Yes", Enabled = false, Tap = Clicking(Button_GuestCheck) });
            var mage = Add(new Controller.SkeletonControllerUI("Mage", "Costume2") { Area = page.CutLeft(380, 50).In(0, 10), Stands = true });
            mage.SetLoopAnimation("Idle", 1);
            Add(new Agreement(page.CutBottom(110, 24), Word.Label.Title_Understand, on => start.Enabled = on) { Name = "Understand" });
            Add(new Lines(page, Word.Sentence.Popup_GuestWarning, 46, loud: true, middle: true));
        }
    }

    /// <summary>The servers can't be reached.</summary>
    sealed class Offline : Dialog
    {
        public Offline(int failure) : base(new(780, 320, 1400, 760), Word.Label.Title_Offline)
        {
            (Name, Pin) = ("Offline", Pin.Middle);
            var page = Room;
            var two = page.CutBottom(124, 30).Inner(1160, 120).Columns(2, 40);
            Add(new Button(two[0], Deed.No, Word.Name.Exit) { Name = "No", Tap = Clicking(Quit) });
            Add(new Button(two[1], Deed.Yes, Word.Label.Retry, "Sign/refresh") { Name = "Yes", Tap = Clicking(_instance!.Retry) });
            Add(new Controller.SkeletonControllerUI("Water_Ghost") { Area = page.CutLeft(360, 50).In(10, 14), Stands = true }).SetLoopAnimation("Idle", 1);
            Add(new Lines(page, Word.GetSplitDis(Word.Sentence.Popup_FailServer, failure), 46, loud: true, middle: true));
        }
    }

    /// <summary>Two of the four are needed; the others are a wish.</summary>
    sealed class TermsPanel : Dialog
    {
        readonly Agreement termsToggle1, termsToggle2, termsPush, termsNightPush;
        readonly Button termsConfirmButton;

        public TermsPanel() : base(new(680, 190, 1600, 1080), Word.Label.Title_Terms)
        {
            (Name, Pin) = ("Terms", Pin.Middle);
            var page = Room;
            var two = page.CutBottom(130, 30).Inner(1240, 124).Columns(2, 40);
            Add(new Button(two[0], Deed.No, Word.Label.Title_AgreeAll) { Name = "All", Tap = Clicking(Button_AllChoice) });
            termsConfirmButton = Add(new Button(two[1], Deed.Yes, Word.Name.Confirm) { Name = "Yes", Tap = Clicking(Button_ConfirmTerms) });
            var rows = page.Rows(4, 20);
            termsToggle1 = Row(rows[0], Word.Label.Title_TermsDis, "Terms1");
            termsToggle2 = Row(rows[1], Word.Label.Title_PrivacyDis, "Terms2");
            termsPush = Row(rows[2], Word.Label.Title_PushDis, "Push");
            termsNightPush = Row(rows[3], Word.Label.Title_NightDis, "NightPush");
            if (Configure.TermsURL != "") AddPage(termsToggle1, Configure.GoTerm1);
            if (Configure.PrivacyURL != "") AddPage(termsToggle2, Configure.GoTerm2);
            Toggle_OnChangeTerms(false);
        }

        /// <summary>What one agrees to can be read.</summary>
        static void AddPage(Agreement row, Action open) =>
            row.Add(new Button(row.Inside.CutRight(250, 0).Inner(210, 92), Deed.Plain, Word.Label.Open, em: 36)
            {
                Name = "Page", Tap = Clicking(open),
            });

        Agreement Row(Area at, Word.Label words, string name) => Add(new Agreement(at, words, Toggle_OnChangeTerms) { Name = name });

        bool Agreed => termsToggle1.On && termsToggle2.On;

        void Toggle_OnChangeTerms(bool on) => (termsNightPush.Enabled, termsConfirmButton.Enabled) = (termsPush.On, Agreed);

        void Button_AllChoice()
        {
            foreach (var one in new[] { termsToggle1, termsToggle2, termsPush, termsNightPush }) one.Set(true);
            Toggle_OnChangeTerms(true);
        }

        void Button_ConfirmTerms()
        {
            if (!Agreed) return;
            _instance!.Answered();
            Agree(termsPush.On, termsNightPush.On);
        }
    }
}
