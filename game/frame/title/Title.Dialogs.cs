namespace Scene;

/// <summary>What the title asks.</summary>
public partial class Title
{
    /// <summary>A guest's adventure lies on this device only.</summary>
    sealed class GuestPopup : Dialog
    {
        public GuestPopup() : base(Word.Label.Title_GuestAsk, 1500, 880)
        {
            Name = "Guest";
            var start = Deeds(Word.Label.Start, Clicking(Button_GuestCheck), Word.Name.Cancel);
            start.Off(Word.Sentence.Popup_NeedTick);
            var page = Room;
            var mage = Add(new Controller.SkeletonControllerUI("Mage", "Costume2") { Area = page.CutLeft(380, 50).In(0, 10), Stands = true });
            mage.SetLoopAnimation("Idle", 1);
            Add(new Agreement(page.CutBottom(110, 24), Word.Label.Title_Understand, on => start.Off(Word.Sentence.Popup_NeedTick, !on)) { Name = "Understand" });
            Add(new Lines(page, Word.Sentence.Popup_GuestWarning, 46, loud: true, middle: true));
        }
    }

    /// <summary>The servers can't be reached.</summary>
    sealed class Offline : Dialog
    {
        public Offline(int failure) : base(Word.Label.Title_Offline, 1400, 760, closes: false)
        {
            (Name, Leave) = ("Offline", Clicking(Quit));
            Deeds(Word.Label.Retry, Clicking(_instance!.Retry), Word.Name.Exit, "Sign/refresh");
            var page = Room;
            Add(new Controller.SkeletonControllerUI("Water_Ghost") { Area = page.CutLeft(360, 50).In(10, 14), Stands = true }).SetLoopAnimation("Idle", 1);
            Add(new Lines(page, Word.GetSplitDis(Word.Sentence.Popup_FailServer, failure), 46, loud: true, middle: true));
        }
    }

    /// <summary>Two of the four are needed; the others are a wish.</summary>
    sealed class TermsPanel : Dialog
    {
        readonly Agreement termsToggle1, termsToggle2, termsPush, termsNightPush;
        readonly Button termsConfirmButton;

        public TermsPanel() : base(Word.Label.Title_Terms, 1600, 1080, closes: false)
        {
            Name = "Terms";
            var page = Room;
            var two = page.CutBottom(130, 30).Inner(1240, 124).Columns(2, 40);
            Add(new Button(two[0], Deed.No, Word.Label.Title_AgreeAll) { Name = "All", Tap = Clicking(Button_AllChoice) });
            Answer = termsConfirmButton = Add(new Button(two[1], Deed.Yes, Word.Name.Confirm) { Name = "Yes", Tap = Clicking(Button_ConfirmTerms) });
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

        void Toggle_OnChangeTerms(bool on)
        {
            termsNightPush.Off(Word.Sentence.Popup_NeedTick, !termsPush.On);
            termsConfirmButton.Off(Word.Sentence.Popup_NeedTick, !Agreed);
        }

        void Button_AllChoice()
        {
            foreach (var one in new[] { termsToggle1, termsToggle2, termsPush, termsNightPush }) one.Set(true);
            Toggle_OnChangeTerms(true);
        }

        void Button_ConfirmTerms()
        {
            if (!Agreed) return;
            _instance!.Panels.Close();
            Agree(termsPush.On, termsNightPush.On);
        }
    }
}
