using static Single.Word.Label;

namespace Single;

/// <summary>Help: a page for each matter, pictures first, then a few short lines.</summary>
public partial class Popup
{
    public enum Info { Element, LimitBreak, Treasure }

    /// <summary>A paragraph of help: its picture, what it is about, and what there is to know.</summary>
    public readonly record struct Hint(string Icon, Words Head, Words Text);

    public static void InfoPopUp(Info info) => AppearPopup(info switch
    {
        Info.Element => new ElementHelp(),
        Info.Treasure => new HelpPage(Word.Name.Battle_Treasure,
        [
            new("Item/TreasureMap", Word.Info.Item_TreasureMap, Word.GetWordDis(Word.Info.Item_TreasureMap)),
            new("Menu/Key", Word.Name.Exit, Word.Sentence.Popup_ExitTreasure),
        ]),
        _ => new HelpPage(LimitUp,
        [
            new("Item/BreakStone", LimitUp, Help_LimitDis),
            new("Menu/StarBreak", Summon_Skill, Help_LimitSkillDis),
            new("Menu/Leader", Menu_Party, Help_LimitLeaderDis),
        ]),
    });

    /// <summary>Up to three paragraphs.</summary>
    public static void HelpPopUp(Words title, params Hint[] hints) => AppearPopup(new HelpPage(title, hints));

    /// <summary>Many short ones, each about a stat.</summary>
    public static void StatHelpPopUp() => AppearPopup(new StatHelp());

    /// <summary>Up to three paragraphs, one below the other.</summary>
    sealed class HelpPage : Window
    {
        const float Tall = 334, Gap = 26;

        public HelpPage(Words title, Hint[] hints) : base("Help", title, 2100, 112 + 64 + hints.Length * (Tall + Gap) - Gap, closes: true)
        {
            foreach (var (row, hint) in Room.Rows(hints.Length, Gap).Zip(hints))
            {
                var card = Add(new Card(row, pad: 36));
                var room = card.Room;
                card.Add(new Picture { Piece = hint.Icon, Area = room.CutLeft(room.H + 30, 44).Square });
                card.Add(new Caption(room.CutTop(66, 12), hint.Head, 52, Side.Left, Theme.Price));
                card.Add(new Lines(room, hint.Text, 44));
            }
        }
    }

    sealed class StatHelp : Window
    {
        static readonly string[] stats =
            ["Damage", "Defence", "EliteDamage", "CrushRate", "CrushDamage", "SummonAccel", "Accuracy", "Evasion", "AddDamage"];

        public StatHelp() : base("Help", Mage_Stat, 2100, 1230, closes: true)
        {
            Add(new Listing<string>(() => stats, About) { Area = Room, Columns = 2, Tall = 248, Gap = 20 });
        }

        static Card About(string stat, Area area)
        {
            var card = new Card(area, pad: 28);
            var room = card.Room;
            card.Add(new Caption(room.CutTop(56, 8), Tool.ToEnum<Word.Name>("Stat_" + stat), 44, Side.Left, Theme.Price));
            card.Add(new Lines(room, Tool.ToEnum<Word.Sentence>("StatInfo_" + stat), 36));
            return card;
        }
    }

    /// <summary>Who is strong against whom.</summary>
    sealed class ElementHelp : Window
    {
        static readonly Element[] weak = [Element.Nature, Element.Water, Element.Fire, Element.Dark, Element.Light];

        public ElementHelp() : base("Help", Draw_Element, 1700, 1070, closes: true)
        {
            var room = Room;
            Add(new Lines(room.CutBottom(120, 24), Help_ElementDis, 44, Side.Centre, loud: true, middle: true));
            var rows = room.Rows(2, 24);
            foreach (var (cell, element) in rows[0].Columns(3, 24).Concat(rows[1].Columns(2, 24)).Zip(weak))
                Pair(cell, Scene.Party.GetRecommendElement(element), element);
        }

        void Pair(Area area, Element strong, Element weak)
        {
            var card = Add(new Card(area, pad: 20));
            var names = card.Room;
            var pictures = names.CutTop(190, 12);
            var (left, right) = (pictures with { W = pictures.W / 2 - 36 }, pictures with { X = pictures.MidX + 36, W = pictures.W / 2 - 36 });
            card.Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f, Area = pictures.Inner(64, 64) });
            Show(card, left, names, strong, 170);
            Show(card, right, names, weak, 120);
        }

        static void Show(Card card, Area at, Area names, Element element, float size)
        {
            card.Add(new Picture { Sprite = Resource.GetElementIcon(element), Area = at.Inner(size, size) });
            card.Add(new Caption(names with { X = at.X - 16, W = at.W + 32 }, Tool.ToEnum<Word.Name>($"Element_{element}"), 42));
        }
    }
}
