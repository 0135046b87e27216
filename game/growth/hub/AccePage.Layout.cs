namespace Scene;

public partial class Growth
{
    sealed partial class AccePage
    {
        Gain? damage;
        Button? upgrade, gradeUp;
        Control? slots;

        public override Popup.Hint[] Help =>
        [
            new("Item/Gold", Word.Name.Growth_Acce, Word.Label.Acce_Dis),
            new("Item/OptionToken", Word.Label.Option, Word.GetWordDis(Word.Info.Item_OptionToken)),
            new("Item/LuckyCoin", Word.Label.Choose, Word.GetWordDis(Word.Info.Item_LuckyCoin)),
        ];

        public override Control? Wanted => !Tutorial.Asks(Tutorial.Mission.GetAcceOption) ? StepsLeft > 0 ? upgrade : gradeUp
            : slots?.Find<Control>($"Slot{EmptyPlaces(Set).FirstOrDefault(-1)}")
            ?? Hub.Front<Control>("Sets")?.Find<Control>("0"); // the guide counts on the places of the first set

        public override void Lay(Control on, Area room)
        {
            Forget();
            LayGrowth(on, room.CutLeft(880, 44));
            LaySets(on, room.CutTop(84, 18), Word.Label.Option);
            slots = Hub.LayOptions(on, room, 3, OptionHolder.Acce, AcceOptionLevelList, () => Data.AcceLevel, Word.GetNeedAcceLevel, () => Set);
        }

        void LayGrowth(Control on, Area room)
        {
            var show = on.Add(new Showcase(room.CutTop(room.H - 576, 44), "Stage_Nature_0", 4, "#a8ffd0", "Accessory"));
            var head = room.CutTop(76, 14);
            var step = on.Add(new Text(head, "", 76, loud: true) { Name = "Step" });
            var more = on.Add(new Text(head, "", 42, Side.Right, Theme.Good, loud: true) { Name = "Gained" });
            var bar = on.Add(new Bar(room.CutTop(50, 22), "gold", paper: true));
            damage = on.Add(new Gain(room.CutTop(52, 6), Word.GetStatName(Logic.StatName.AddDamage)));
            var critical = on.Add(new Gain(room.CutTop(52, 22), Word.GetStatName(Logic.StatName.CriticalDamage)));

            var cost = on.Add(new CostPanel(room.CutBottom(66, 12), 40));
            cost.SetItemIcon(Item.Name.Gold);
            gradeUp = on.Add(new Button(room, Deed.Yes, Word.Label.GradeUp, "Menu/Star", 52) { Name = "GradeUp", Tap = Button_LevelUpAcce });
            var mode = on.Add(new Segments(room.CutLeft(340, 24).Inner(340, 92), ["×1", Word.Label.Max], isMax ? 1 : 0, SetAcceMode, 40) { Name = "Mode" });
            upgrade = on.Add(new Button(room, Deed.Yes, Word.Label.Upgrade, "Sign/up", 52) { Name = "Upgrade", Repeats = true, Tap = Button_UpgradeAcce });
            (upgrade.Partner, gradeUp.Partner) = (gradeUp, upgrade);

            Hub.Live(() =>
            {
                bool full = StepsLeft < 1, end = full && IsLast;
                show.Figure.SetSkin(GetAcceSkinName(Data.AcceLevel));
                show.Level = Word.GetTier(Data.AcceLevel);
                step.Text = $"+{Data.AcceUpgrade}";
                if (gained.Steps > 0 && more.Text == "") more.Punch(.25f, .2);
                more.Text = gained.Steps > 0 ? $"+{gained.Steps}  {Word.GetColorString($"+{Logic.GetStatString(gained.Stat)}", Theme.Soft)}" : "";
                bar.ShareTo(Data.AcceUpgrade / (float)AcceMaxUpgrade);

                int next = Math.Min(AcceMaxUpgrade, Data.AcceUpgrade + (isMax ? Math.Max(1, Affordable) : 1));
                string now = Value(Logic.StatName.AddDamage, Damage(Data.AcceUpgrade)), then = Value(Logic.StatName.AddDamage, Damage(next));
                damage.Set(now, then == now ? null : then);
                critical.Set(Value(Logic.StatName.CriticalDamage, Info.criDamage),
                    full && !end ? Value(Logic.StatName.CriticalDamage, Logic.GetAcceInfo(Data.AcceLevel + 1).criDamage) : null);

                mode.Active = upgrade.Active = !full;
                gradeUp.Active = full && !end;
                cost.Active = !end;
                if (end) return;
                bool can = full ? Item.IsOrMore(Item.Name.Gold, Info.levelUpCost) : Affordable > 0;
                var deed = full ? gradeUp : upgrade;
                deed.Off(Word.GetLack(Item.Name.Gold), !can);
                deed.IsDot = can;
                cost.CheckItemCostText(Item.Name.Gold, full ? Info.levelUpCost : (isMax ? Math.Max(1, Affordable) : 1) * Info.upgradeCost);
            });
        }

        static string Value(Logic.StatName stat, double value) => Word.GetStatValue(stat, value);

        void SetAcceMode(int mode)
        {
            Click();
            isMax = mode == 1;
            Hub.UpdateScene();
        }
    }
}
