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

    /// <summary>What can be read is needed; notifications are a wish. What this build doesn't have isn't asked for.</summary>
    sealed class TermsPanel : Dialog
    {
        const float RowTall = 186;

        readonly List<Agreement> needed = [];
        readonly Agreement? push, nightPush;
        readonly Button confirm;

        static int Count => (Configure.TermsURL != "" ? 1 : 0) + (Configure.PrivacyURL != "" ? 1 : 0) + (PushManager.Exist ? 2 : 0);
        public static bool HasAny => Count > 0;

        public TermsPanel() : base(Word.Label.Title_Terms, 1600, 336 + Count * RowTall, closes: false)
        {
            Name = "Terms";
            var page = Room;
            var two = page.CutBottom(130, 30).Inner(1240, 124).Columns(2, 40);
            Add(new Button(two[0], Deed.No, Word.Label.Title_AgreeAll) { Name = "All", Tap = Clicking(Button_AllChoice) });
            Answer = confirm = Add(new Button(two[1], Deed.Yes, Word.Name.Confirm) { Name = "Yes", Tap = Clicking(Button_ConfirmTerms) });
            var rows = new Queue<Area>(page.Rows(Count, 20));
            if (Configure.TermsURL != "") Need(Row(rows.Dequeue(), Word.Label.Title_TermsDis, "Terms1"), Configure.GoTerm1);
            if (Configure.PrivacyURL != "") Need(Row(rows.Dequeue(), Word.Label.Title_PrivacyDis, "Terms2"), Configure.GoTerm2);
            if (PushManager.Exist)
                (push, nightPush) = (Row(rows.Dequeue(), Word.Label.Title_PushDis, "Push"), Row(rows.Dequeue(), Word.Label.Title_NightDis, "NightPush"));
            Toggle_OnChangeTerms(false);
        }

        Agreement Row(Area at, Word.Label words, string name) => Add(new Agreement(at, words, Toggle_OnChangeTerms) { Name = name });

        /// <summary>What one agrees to can be read.</summary>
        void Need(Agreement row, Action open)
        {
            needed.Add(row);
            row.Add(new Button(row.Inside.CutRight(250, 0).Inner(210, 92), Deed.Plain, Word.Label.Open, em: 36) { Name = "Page", Tap = Clicking(open) });
        }

        bool Agreed => needed.TrueForAll(row => row.On);

        void Toggle_OnChangeTerms(bool on)
        {
            nightPush?.Off(Word.Sentence.Popup_NeedTick, push is { On: false });
            confirm.Off(Word.Sentence.Popup_NeedTick, !Agreed);
        }

        void Button_AllChoice()
        {
            foreach (var one in Children.OfType<Agreement>()) one.Set(true);
            Toggle_OnChangeTerms(true);
        }

        void Button_ConfirmTerms()
        {
            if (!Agreed) return;
            _instance!.Panels.Close();
            Agree(push is { On: true }, nightPush is { On: true });
        }
    }
}
