using Skill;
using static Single.Word.Label;

namespace Scene;

/// <summary>The right half: who goes along, and with what.</summary>
public partial class Party
{
    static readonly (Preset Kind, string Icon, Word.Name Name, Growth.Menu Page)[] sets =
    [
        (Preset.Acce, "Menu/Accessory", Word.Name.Growth_Acce, Growth.Menu.Acce),
        (Preset.Dark, "Menu/DarkStone", Word.Name.Growth_Dark, Growth.Menu.Dark),
        (Preset.Destiny, "Menu/Destiny", Word.Name.Growth_Destiny, Growth.Menu.Destiny),
    ];

    /// <summary>In a tall window the cards grow, and not what stands on them.</summary>
    static Area Middle(CardButton card, float most) => card.Room.Inner(card.Room.W, MathF.Min(card.Room.H, most));

    void LayDragons(Plate on)
    {
        var room = on.Room;
        var head = room.CutTop(88, 22);
        var best = on.Add(new Button(head.CutRight(400).Moved(0, -10), Deed.No, Party_Best, em: 38) { Name = "Best", Tap = Button_AutoSet });
        Live(() =>
        {
            best.IsDot = IsThin(Team) || RedDot.IsTime(RedDot.Type.Team) && IsOutgrown(Team, nextGame);
            best.Deed = best.IsDot ? Deed.Yes : Deed.No;
        });
        on.Add(new Text(head, Menu_Dragons, 50, loud: true));
        foreach (var (cell, i) in room.Columns(Places, 24).Select((cell, i) => (cell, i)))
        {
            var place = cell;
            var name = on.Add(new Caption(place.CutBottom(60, 8), "", 40));
            var slot = on.Add(new ItemUI(place) { Name = $"Dragon{i}", Tap = () => Button_SelectSummon(i) });
            var crown = on.Add(new Picture { Piece = "Menu/Leader", Area = new Area(place.MidX, place.Y + 4, 0, 0).Inner(90, 90) });
            var empty = on.Add(new Well(place.Square, 0));
            empty.Add(new Round(empty.Room.Inner(130, 130), Deed.Yes, "Sign/plus") { Name = $"Add{i}", Tap = () => Button_SelectSummon(i) });
            Live(() =>
            {
                var dragon = DragonAt(i);
                bool goes = dragon != Summon.Name.None;
                slot.Active = name.Active = goes;
                empty.Active = !goes;
                crown.Active = goes && dragon == Team.leaderIndex;
                if (!goes) return;
                var own = Data.SummonDictionary[dragon];
                slot.SetSummonInfo(dragon, own.level, own.limitBreak, -1);
                name.Text = Word.GetSummonName(dragon);
            });
        }
    }

    void LayGear(Plate on)
    {
        var rows = on.Room.Rows(2, 22);
        var skill = new Pick(on, rows[0], Party_Skill, "Skill", Button_SelectSkill);
        Live(() =>
        {
            var spell = Team.activeSkill;
            if (spell == ActiveSkill.Name.None) skill.Empty(Word.Name.None);
            else skill.Show(Popup.GetActiveSkillUI(spell, Data.SkillActiveDictionary[spell]), Word.GetActiveSkillName(spell, Data.SkillActiveDictionary[spell]), Data.SkillActiveDictionary[spell]);
        });

        var item = new Pick(on, rows[1], Party_LabItem, "LabItem", Button_SelectLabItem);
        string need = Word.GetNeedStage(GameManager.GetOpenCount(GameManager.Contents.Lab));
        Live(() =>
        {
            bool open = GameManager.OpenCheck(GameManager.Contents.Lab);
            item.Card.Off(need, !open);
            int index = Team.labItemIndex;
            if (!open || index < 0) item.Empty(open ? Word.Name.None : need);
            else item.Show(Popup.GetLabItemUI(index, -1, -1), Word.GetLabItemName(index), Data.LabItemList[index].itemLevel);
        });
    }

    /// <summary>What the mage takes along, and the way to take something else.</summary>
    sealed class Pick
    {
        readonly ItemUI icon;
        readonly Caption name;
        readonly Text level;
        readonly Round other;
        /// <summary>Where its name stands above a level, and alone.</summary>
        readonly Area upper, whole;

        public CardButton Card { get; }

        public Pick(Control on, Area area, Words title, string key, Action choose)
        {
            on.Add(new Text(area.CutTop(46, 10), title, 42, loud: true));
            Card = on.Add(new CardButton(area, pad: 18) { Name = key, Tap = choose });
            var room = Middle(Card, 190);
            icon = Card.Add(new ItemUI(room.CutLeft(room.H, 24)) { Solid = false });
            other = Card.Add(new Round(room.CutRight(92), Deed.Plain, "Sign/refresh") { Solid = false });
            whole = room;
            upper = room.CutTop(room.H * .56f, 0);
            name = Card.Add(new Caption(upper, "", 44, Side.Left));
            level = Card.Add(new Text(room, "", 36, ink: Theme.Soft));
        }

        public void Show(Popup.ItemInfo info, string what, int rank)
        {
            icon.SetInfo(info);
            icon.SetStarCount(-1);
            other.Active = true;
            (name.Area, name.Text, level.Text) = (upper, what, Word.GetLevel(rank));
        }

        public void Empty(Words why)
        {
            icon.SetInfo(Popup.GetActiveSkillUI(ActiveSkill.Name.None, -1));
            (icon.IsLock, other.Active) = (!Card.Enabled, Card.Enabled);
            name.Area = Card.Enabled ? whole : whole with { W = Card.Room.Right - whole.X }; // what is missing takes more words
            (name.Text, level.Text) = (why.ToString(), "");
        }
    }

    void LaySets(Plate on)
    {
        var room = on.Room;
        on.Add(new Text(room.CutTop(46, 14), Option_Sets, 42, loud: true));
        foreach (var (row, (kind, icon, name, page)) in room.Rows(sets.Length, 14).Zip(sets))
        {
            var card = on.Add(new CardButton(row, pad: 18) { Name = $"{kind}", Tap = () => Button_PresetInfo(kind) });
            var inside = Middle(card, 120);
            card.Add(new Picture { Piece = icon, Area = inside.CutLeft(inside.H, 18) });
            var end = inside.CutRight(330, 14);
            var choice = card.Add(new Segments(end.Inner(330, 84), ["1", "2", "3"], Chosen(kind), set => Button_SelectPreset(kind, set), 40) { Name = $"{kind}Set" });
            var bolt = card.Add(new Picture { Piece = "Sign/lock", Area = end.CutRight(84).Inner(64, 64) });
            var title = card.Add(new Caption(inside, name, 38, Side.Left));
            Live(() =>
            {
                bool open = Growth.OpenCheck(page);
                card.Off(Growth.GetNeedText(page), !open);
                (choice.Active, bolt.Active, title.Ink) = (open, !open, open ? Theme.Ink : Theme.Soft);
                choice.Choose(Chosen(kind));
                card.Chosen = kind == presetMenu;
            });
        }
    }

    /// <summary>What the set that is being read adds up to.</summary>
    void LayWorth(Plate on)
    {
        var room = on.Room;
        var head = room.CutTop(72, 14);
        on.Add(new Round(head.CutRight(72).Moved(0, -6), Deed.Warn, "Sign/close") { Name = "CloseWorth", Tap = Button_ClosePresetInfo });
        var title = on.Add(new Text(head, "", 46, loud: true));
        var rows = room.Rows(8, 4).Select(row => on.Add(new Gain(row, em: 36))).ToArray();
        Live(() =>
        {
            on.Active = presetMenu != Preset.None;
            if (!on.Active) return;
            var (kind, _, name, page) = sets[(int)presetMenu];
            title.Text = $"{Word.GetName(name)} {Chosen(kind) + 1}";
            var totals = Growth.GetTotalOptionString(page, Chosen(kind)).Take(rows.Length).ToArray();
            for (int i = 0; i < rows.Length; i++)
            {
                rows[i].Active = i < totals.Length;
                if (!rows[i].Active) continue;
                rows[i].NameLabel.Text = Word.GetStatName(totals[i].Key);
                rows[i].Set(totals[i].Value);
            }
        });
    }
}
