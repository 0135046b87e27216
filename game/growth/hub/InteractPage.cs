using Single;

namespace Scene;

public partial class Growth
{
    /// <summary>The bond of mage and dragons: the first star is free, the others cost the best pieces of gear.</summary>
    sealed class InteractPage(Growth hub) : Page(hub)
    {
        static readonly InteractInfo none = new(0, 0, 0, 0, 0, 0, []);

        Button? deepen;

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
            var well = on.Add(new Well(room.CutBottom(230, 26)));
            LayPrice(well);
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
                deepen.Off(next == null ? Word.Sentence.Popup_NoFurther : Word.Sentence.Popup_NoEquip, !InteractUpgradeAble());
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

        /// <summary>Of each slot one kind of piece, of which every star asks for more.</summary>
        void LayPrice(Well well)
        {
            var free = well.Add(new Text(well.Room, "", 56, Side.Centre, Theme.Good, loud: true));
            (ItemUI Piece, Text Count)[] cells = [.. well.Room.Columns(4, 18).Select(cell => (
                Count: well.Add(new Text(cell.CutBottom(40, 4), "", 36, Side.Centre, loud: true)), Piece: well.Add(new ItemUI(cell)))).Select(both => (both.Piece, both.Count))];
            Hub.Live(() =>
            {
                var cost = Next?.equip.Where(one => one.count > 0).ToArray() ?? [];
                free.Text = Next == null ? Word.GetLabel(Word.Label.Max) : cost.Length == 0 ? Word.GetLabel(Word.Label.Free) : "";
                for (int i = 0; i < cells.Length; i++)
                {
                    cells[i].Piece.Active = cells[i].Count.Active = i < cost.Length;
                    if (i >= cost.Length) continue;
                    var (type, index, count) = cost[i];
                    int spare = Math.Max(0, Equipment.GetCount(type, index));
                    cells[i].Piece.SetEquipInfo(type, index, -1, true);
                    cells[i].Count.Text = $"{Word.GetColorString($"{spare}", Resource.GetEnableColor(spare >= count))} / {count}";
                }
            });
        }

        void LayScene(Control on, Area area)
        {
            var land = on.Add(new Vista(area, "Story", 12, 14, .6f));
            land.Scene.Add(new Glow(area.W / 2, area.H - 330, 620, "#ffd9a0", .6f));
            var party = Party.GetPartyInfo(GameManager.Game.Stage).summonList.Where(dragon => dragon >= 0).ToArray();
            (float Aside, float Above, float Zoom)[] places = [(240, 270, 1.7f), (-440, 196, 1.3f), (450, 190, 1.2f), (-250, 330, 1.1f)];
            foreach (var (dragon, (aside, above, zoom)) in party.Zip(places).Reverse())
            {
                var own = Data.SummonDictionary[dragon];
                var body = land.Stand(Summon.GetName(dragon), Summon.GetSkinName(dragon, own.level, own.limitBreak), above, zoom, aside);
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
            if (!Hub.Deal(new(() => first || Equipment.PayEquip(next.equip)), () => Data.InteractLevel++, Sound.UI.UI_RevolusionSound, (Mission.Name.InteractGradeUp, 1))) return;
            Completion.Show(Hub, Word.Label.Menu_Interaction, new("Mage", MageSkin, 2.6f, "Idle7", "Idle6"), Level, Logic.MaxInteractLevel);
            Hub.CheckTutorial();
        }
    }
}
