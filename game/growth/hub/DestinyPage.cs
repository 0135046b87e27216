namespace Scene;

public partial class Growth
{
    /// <summary>Each engraving draws one of four signs. How many there are of a kind is its level.</summary>
    sealed partial class DestinyPage(Growth hub) : SetPage(hub)
    {
        protected override ref int Kept => ref Data.PartyDictionary[Campaign].destinyPresetIndex;

        void Button_GoDestiny()
        {
            if (Data.DestinyLevel >= Logic.MaxDestinyCount) return;
            int kind = -1;
            if (!Hub.DealSecretly((Item.Name.EngraveStone, 1), () => kind = Engrave(), Sound.UI.UI_BingoStart)) return;
            // by the screen's clock: the page may be laid out anew meanwhile
            Hub.Run(Popup.Barred(Engraving(kind), () =>
            {
                Hub.Reveal();
                DestinyInfoPopup(kind, isNew: true);
            }));
        }

        IEnumerable<Wait> Engraving(int kind)
        {
            window?.Figure.SetAnimation(OptionHolder.Destiny.IsHigh(new(kind, 0)) ? "Engrave_rare" : "Engrave_normal", 1);
            yield return .6;
            Sound.PlayUI(Sound.UI.UI_GradeUpSound);
            if (kinds.ElementAtOrDefault(kind) is { Destroyed: false } card) card.Punch(.12f, .3);
            yield return .4;
        }

        public override void Throw(int set, int slot)
        {
            base.Throw(set, slot);
            var before = OptionHolder.Destiny[Set, slot];
            // what has changed is shown when the window closes
            Hub.SetPopupCloseAction(() => { if (OptionHolder.Destiny[Set, slot] is var now && now != before) DestinyInfoPopup(now.Kind, isNew: true); });
        }

        /// <summary>What a sign gives now, and with one more of it; of a new one, what it has brought.</summary>
        void DestinyInfoPopup(int kind, bool isNew = false)
        {
            int from = GetDestinyLevel(Set, kind) - (isNew ? 1 : 0);
            var window = new Dialog(Word.GetStatName(destinyStatNameList[kind]), 1200, 760) { Name = "Destiny" };
            var room = window.Room;
            var light = room.CutTop(300, 24);
            window.Add(new Rays(light.MidX, light.MidY, 320));
            window.Add(new Picture { Sprite = GetDestinyUI(kind).icon, Area = light.Square });
            string? next = from < Logic.MaxDestinyCount ? ValueAt(kind, from + 1) : null;
            window.Add(new Text(room.CutTop(80, 16), next == null ? LevelOf(kind, from) : $"{LevelOf(kind, from)} → {LevelOf(kind, from + 1)}", 60, Side.Centre, loud: true));
            window.Add(new Gain(room.CutTop(80), Word.GetStatName(destinyStatNameList[kind]), ValueAt(kind, from), next, 44));
            Hub.Open(window);
        }

        /// <summary>The two rare ones are multiplied as they grow. It stands at the level: their value has it in it already.</summary>
        static string LevelOf(int kind, int level) =>
            Word.GetLevel(level - 1) + (kind < 2 && Logic.GetDestinyInfo(level).Multiple is >= 1 and var multiple ? $" ×{multiple}" : "");

        static string ValueAt(int kind, int level) => Word.GetStatValue(Logic.GetDestinyStat(kind, level));
    }

    /// <summary>An empty place has no sign.</summary>
    public static Popup.ItemInfo GetDestinyUI(int kind) => Popup.GetIconUI(destinyIconList.ElementAtOrDefault(kind), -1,
        kind switch { 0 => Popup.Frame.DestinyRed, 1 => Popup.Frame.DestinyOrange, _ => Popup.Frame.DestinyNormal });
}
