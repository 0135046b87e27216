namespace Scene;

public partial class Growth
{
    /// <summary>
    /// Glass dice bring a new option. Into an empty place it goes at once; else it lies beside the old one until the player has decided,
    /// and nothing leads out before, not even the end of the program. For lucky coins one takes the best of a kind.
    /// </summary>
    sealed partial class OptionDialog : Dialog
    {
        readonly Growth hub;
        readonly OptionHolder holder;
        readonly int set, place;

        /// <summary>What came, and waits.</summary>
        static Option Drawn => Data.ThrownOption?.Option ?? Option.None;
        bool takesNew = true;
        /// <summary>Choosing: which kind; -1 none yet.</summary>
        int chosen;
        bool isChoosing;

        Option Old => holder[set, place];

        public OptionDialog(Growth hub, OptionHolder holder, int set, int place) : base(Word.Label.Option_Change, 2100, 1230)
        {
            (Name, Stays, this.hub, this.holder) = ("Option", Word.Sentence.Popup_ChooseFirst, hub, holder);
            (this.set, this.place) = (set, place);
            body = Add(new Control { Area = Room });
            LayBody();
        }

        void Button_ChangeOption()
        {
            if (holder.IsHigh(Drawn)) Warn(ChangeOption); else ChangeOption();
        }

        void ChangeOption()
        {
            bool fills = Old.IsNone;
            if (!Item.PayItem(Item.Name.OptionToken, holder.RollCost(place))) return;
            var result = holder.Roll(set, place);
            Sound.PlayUI(holder.IsHigh(result) ? Sound.UI.UI_GradeUpSound : Sound.UI.UI_ChangeSound);
            if (fills) holder[set, place] = result; else (Data.ThrownOption, takesNew) = (new(MainMenu, set, place, result), true);
            AddChangeOptionCount();
            Hold();
            hub.UpdateScene();
            World!.Keys.Focus = Answer; // else Enter would go on throwing dice
            Reveal(fills ? old! : fresh!, holder.IsHigh(result));
        }

        /// <summary>Neither its cross nor Escape nor a click beside it leaves a result behind.</summary>
        public void Hold()
        {
            hub.PopupCloseEnable(Drawn.IsNone);
            Find<Control>("Close")!.Active = Drawn.IsNone;
        }

        void Button_ConfirmOption()
        {
            if (Drawn.IsNone) return;
            if (holder.IsHigh(takesNew ? Old : Drawn)) Warn(ConfirmOption); else ConfirmOption();
        }

        void ConfirmOption()
        {
            if (Drawn.IsNone) return;
            Sound.PlayUI(Sound.UI.UI_Decide);
            if (takesNew) holder[set, place] = Drawn;
            Data.ThrownOption = null;
            Hold();
            hub.UpdateScene();
            Cloud.SetSaveTime(.5f);
        }

        static void Warn(Action go) => Popup.CheckPopup(Word.Info.Popup_OptionWarning, go, loses: true);

        // ---- for lucky coins
        void Choose(bool choosing)
        {
            Growth.Click();
            (isChoosing, chosen) = (choosing, -1);
            LayBody();
        }

        /// <summary>Out of the choice first.</summary>
        public bool LeaveChoice()
        {
            if (isChoosing) { Choose(false); return false; }
            return true;
        }

        void Button_ConfirmSelectOption()
        {
            if (chosen < 0) return;
            if (holder.IsHigh(Old) && !holder.IsHigh(new(chosen, 0))) Warn(TakeChoice); else TakeChoice();
        }

        /// <summary>Coins would bring what he has.</summary>
        bool IsThere => Old == holder.Best(set, place, chosen);

        void TakeChoice()
        {
            if (chosen < 0 || IsThere || !Item.PayItem(Item.Name.LuckyCoin, holder.ChoiceCost(place))) return;
            Sound.PlayUI(Sound.UI.UI_Decide);
            holder[set, place] = holder.Best(set, place, chosen);
            isChoosing = false;
            LayBody();
            hub.UpdateScene();
            Reveal(old!, true);
            Cloud.SetSaveTime(.5f);
        }
    }
}
