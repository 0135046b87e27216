namespace Scene;

public partial class Growth
{
    /// <summary>The bond of mage and dragons: the first star is free, the others cost the best pieces of gear.</summary>
    sealed class InteractPage(Growth hub) : Page(hub)
    {
        static readonly InteractInfo none = new(0, 0, 0, 0, 0, 0, []);

        Button? deepen;
        Well? price;

        public override Control? Wanted => deepen;
        public override Popup.Hint[] Help =>
        [
            new("Menu/Interaction", Word.Label.Menu_Interaction, Word.Label.Help_BondDis),
            new("Equipment/Icon/Weapon/Weapon_12", Word.Label.Interact_Up, Word.Label.Help_BondCostDis),
        ];

        static int Level => Data.InteractLevel;
        static InteractInfo? Next => Logic.InteractInfoList.ElementAtOrDefault(Level + 1);

        public override void Lay(Control on, Area room)
        {
            LayScene(on, room.CutLeft(1180, 48));
            var level = on.Add(new Text(room.CutTop(70, 18), "", 56, loud: true) { Name = "Level" });
            deepen = on.Add(new Button(room.CutBottom(140, 26), Deed.Yes, Word.Label.Interact_Up, "Sign/heart", 52) { Name = "Deepen", Tap = Button_InteractLevelUp });
            price = on.Add(new Well(room.CutBottom(190, 26)));
            LayPrice();
            var card = on.Add(new Card(room, pad: 32));
            Gain[] rows = [.. card.Room.Rows(5, 0).Select(row => card.Add(new Gain(row, em: 40)))];
            Hub.Live(() =>
            {
                level.Text = Word.GetLevel(Level);
                var (now, next) = (Level < 0 ? none : Logic.GetInteractInfo(Level), Next);
                foreach (var (row, stat, then) in rows.Zip(Stats(now), Stats(next ?? now)))
                {
                    row.NameLabel.Text = Word.GetStatName(stat.Stat);
                    row.Set(stat.Value, next == null ? null : then.Value);
                }
                deepen.Off(next == null ? Word.Sentence.Popup_NoFurther : Equipment.RefusalOf(next.equip) ?? Word.Sentence.Popup_NoEquip, !InteractUpgradeAble());
                deepen.IsDot = InteractUpgradeAble();
            });
        }

        static IEnumerable<(Logic.StatName Stat, string Value)> Stats(InteractInfo info)
        {
            string multi = info.multi >= 1 ? $" ×{info.multi}" : "";
            yield return (Logic.StatName.InteractDamage, Word.GetStatValue(Logic.StatName.InteractDamage, info.interactAtk) + multi);
            yield return (Logic.StatName.InteractDef, Word.GetStatValue(Logic.StatName.InteractDef, info.interactHp) + multi);
            yield return (Logic.StatName.GoldRate, Word.GetStatValue(Logic.StatName.GoldRate, info.addGold));
            yield return (Logic.StatName.StoneRate, Word.GetStatValue(Logic.StatName.StoneRate, info.addStone));
            yield return (Logic.StatName.ExpRate, Word.GetStatValue(Logic.StatName.ExpRate, info.addExp));
        }

        void LayPrice() => Hub.Fill(price!, () =>
        {
            Equipment.InfoData[] cost = [.. Next?.equip.Where(one => one.count > 0) ?? []];
            if (cost.Length > 0) Hub.Live(price!.Add(new PieceCost(price.Room, cost, centred: true)).UpdatePanel);
            else price!.Add(new Text(price.Room, Next == null ? Word.Label.Max : Word.Label.Free, 56, Side.Centre, Theme.Good, loud: true));
        });

        void LayScene(Control on, Area area)
        {
            var land = on.Add(new Vista(area, "Story", 12, 14, .6f));
            land.Scene.Add(new Glow(area.W / 2, area.H - 330, 620, "#ffd9a0", .6f));
            var party = Party.GetPartyInfo(GameManager.Game.Stage).summonList.Where(dragon => dragon >= 0).ToArray();
            (float Aside, float Above, float Zoom)[] places = [(240, 270, 1.7f), (-440, 196, 1.3f), (450, 190, 1.2f), (-250, 330, 1.1f)];
            foreach (var (dragon, (aside, above, zoom)) in party.Zip(places).Reverse())
            {
                var own = Data.SummonDictionary[dragon];
                var body = land.Stand($"Summon/{dragon}", Summon.GetSkinName(dragon, own.level, own.limitBreak), above, zoom, aside);
                body.SetFlip(aside > 0);
            }
            var mage = land.Stand("Mage", MageSkin, 230, 2.4f, -170);
            var bar = land.Add(new Glass(new(60, area.H - 144, area.W - 120, 104), pad: 10));
            var stars = bar.Add(new StarGrid(bar.Room));
            Hub.Live(() =>
            {
                stars.Count = Level;
                mage.SetLoopAnimation(Level < 0 ? "Idle7" : "Idle6", 1);
            });
        }

        static string MageSkin => Logic.GetCostumeInfo((Mage.Skin)Data.CostumeIndex).ID;

        void Button_InteractLevelUp()
        {
            if (Next is not { } next) return;
            bool first = Level < 0;
            if (!Hub.Deal(new(() => first || Equipment.PayEquip(next.equip)), () => Data.InteractLevel++, Sound.UI.UI_RevolutionSound, (Mission.Name.InteractGradeUp, 1))) return;
            LayPrice();
            Completion.Show(Hub, Word.Label.Menu_Interaction, new("Mage", MageSkin, 2.6f, "Idle7", "Idle6"), new(Level - 1, Level, Logic.MaxInteractLevel));
            Hub.CheckTutorial();
        }
    }
}
