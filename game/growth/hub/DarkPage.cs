namespace Scene;

public partial class Growth
{
    /// <summary>The dark stone eats souls: a few steps make a level.</summary>
    sealed class DarkPage(Growth hub) : SetPage(hub)
    {
        protected override ref int Kept => ref Data.PartyDictionary[Campaign].darkPresetIndex;
        public override Item.Name[] Money => [Item.Name.OptionToken, Item.Name.LuckyCoin, Item.Name.SoulStone, Item.Name.Dia];
        public override Popup.Hint[] Help =>
        [
            new("Item/SoulStone", Word.Name.Growth_Dark, Word.Label.Help_DarkDis),
            new("Item/OptionToken", Word.Label.Option, Word.GetWordDis(Word.Info.Item_OptionToken)),
            new("Item/LuckyCoin", Word.Label.Choose, Word.GetWordDis(Word.Info.Item_LuckyCoin)),
        ];

        static DarkInfo Info => Logic.GetDarkInfo(Data.DarkLevel);
        static string LevelOf(int level) => Word.GetLevel(level - 1);
        static string Damage(int level) => Word.GetStatValue(Logic.StatName.PotentialDamage, Logic.GetDarkInfo(level).potentialDamage);

        Showcase? show;

        public override void Lay(Control on, Area room)
        {
            LayGrowth(on, room.CutLeft(900, 44));
            LaySets(on, room.CutTop(84, 18), Word.Label.Option);
            Hub.LayOptions(on, room, 2, OptionHolder.Dark, darkOptionLevelList, () => Data.DarkLevel, Word.GetNeedDarkLevel, () => Set);
        }

        void LayGrowth(Control on, Area room)
        {
            show = on.Add(new Showcase(room.CutTop(room.H - 516, 50), "ContentsGrade", 8, "#c88aff", "DarkStone"));
            var place = on.Add(new Control { Area = room.CutTop(50, 26) });
            var damage = on.Add(new Gain(room.CutTop(60, 20), Word.GetStatName(Logic.StatName.PotentialDamage), em: 40));
            var upgrade = on.Add(new Button(room.CutBottom(136, 20), Deed.Yes, Word.Label.Upgrade, "Sign/up", 54) { Name = "Upgrade", Repeats = true, Tap = Button_UpgradeDark });
            var cost = on.Add(new CostPanel(room.CutBottom(66, 10), 42, Side.Centre));
            cost.SetItemIcon(Item.Name.SoulStone);
            Bar[] steps = [];
            Hub.Live(() =>
            {
                bool last = IsDarkLast;
                show.Level = LevelOf(Data.DarkLevel) + (last ? " MAX" : "");
                if (steps.Length != Info.upgradeMaxCount)
                {
                    place.Clear();
                    steps = [.. place.Inside.Columns(Info.upgradeMaxCount, 12).Select(step => place.Add(new Bar(step, "violet", paper: true)))];
                }
                for (int i = 0; i < steps.Length; i++) steps[i].ShareTo(last || i < Data.DarkUpgrade ? 1 : 0);
                damage.Set(Damage(Data.DarkLevel), last ? null : Damage(Data.DarkLevel + 1));
                cost.Active = !last;
                cost.CheckItemCostText(Item.Name.SoulStone, Info.upgradeCost);
                upgrade.Off(last ? Word.Sentence.Popup_NoFurther : Word.GetLack(Item.Name.SoulStone), !CanGrowDark);
                upgrade.IsDot = CanGrowDark;
            });
        }

        void Button_UpgradeDark()
        {
            if (IsDarkLast) return;
            int before = Data.DarkLevel;
            if (!Hub.Deal((Item.Name.SoulStone, Info.upgradeCost), () =>
            {
                if (++Data.DarkUpgrade >= Info.upgradeMaxCount) (Data.DarkUpgrade, Data.DarkLevel) = (0, Data.DarkLevel + 1);
            }, Sound.UI.UI_GradeUpSound2, saveWithin: 30)) return;
            show!.Figure.Punch(.06f, .2);
            if (Data.DarkLevel == before) return;
            if (darkOptionLevelList.Contains(Data.DarkLevel)) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_UnLockOption), 3);
            Popup.LevelUpPopUp(new Controller.SkeletonControllerUI("DarkStone") { Clip = "Idle" }, before, Data.DarkLevel, LevelOf,
                level => new(Logic.StatName.PotentialDamage, Logic.GetDarkInfo(level).potentialDamage));
        }
    }
}
