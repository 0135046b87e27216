namespace Single;

/// <summary>How a trained stat grows from one level to the next.</summary>
public partial class Popup
{
    public class StatInfo
    {
        public int level;
        /// <summary>Steps within the level; there are no more at the last one.</summary>
        public long exp, maxExp;
        public Logic.StatInfo preStat = new(Logic.StatName.None, 0f);
        public Logic.StatInfo? nextStat;
        /// <summary>It counts so many times; below 1 it doesn't multiply.</summary>
        public int preSpecial, nextSpecial;
    }

    public static void StatInfoPopUp(StatInfo info, string? statDis, string? dis, bool isEffect) =>
        AppearPopup(new StatLevel(info, statDis ?? "", dis ?? "", isEffect));

    sealed class StatLevel : Window
    {
        static float Tall(string statDis, string dis) =>
            112 + 64 + 72 + 60 + 240 + (statDis == "" ? 0 : 116) + (dis == "" ? 0 : 116);

        public StatLevel(StatInfo info, string statDis, string dis, bool isEffect) :
            base("StatInfo", Word.Label.LevelUp, 1500, Tall(statDis, dis), closes: true)
        {
            var room = Room;
            string progress = info.maxExp <= 0 ? "MAX" : $"{Tool.NumberToString(info.exp)} / {Tool.NumberToString(info.maxExp)}";
            Add(new Text(room.CutTop(60, 12), $"Lv.{info.level} ({progress})", 50, loud: true) { Name = "Level" });
            Add(new Bar(room.CutTop(36, 24), "gold", info.maxExp <= 0 ? 1 : (float)info.exp / info.maxExp, paper: true) { Name = "Exp" });
            if (dis != "") Add(new Lines(room.CutBottom(100, 16), dis, 36, Side.Centre, Theme.Soft, middle: true));
            if (statDis != "") Add(new Lines(room.CutTop(100, 16), statDis, 38, middle: true));

            var two = info.nextStat == null ? [room] : room.Columns(2, 80);
            Show(two[0], info.level, info.preStat, info.preSpecial, false);
            if (isEffect) Add(new Controller.SkeletonControllerUI("StatFlash") { Area = new(two[0].MidX, two[0].MidY, 0, 0), Zoom = 1.5f }).Burn("Idle");
            if (info.nextStat == null) return;
            Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f, Area = room.Inner(56, 56) });
            Show(two[1], info.level + 1, info.nextStat, info.nextSpecial, true);
        }

        void Show(Area area, int level, Logic.StatInfo stat, int special, bool next)
        {
            var card = Add(new Card(area, next ? "card-chosen" : "card", 34) { Name = next ? "Next" : "Now" });
            var room = card.Room;
            if (special >= 1)
                card.Add(new Text(room with { H = 60 }, $"×{special}", 50, Side.Right, Theme.Price, true) { Name = "Times" });
            var panel = card.Add(new StatPanel(room, 1, 42));
            panel.SetStat([stat]);
            panel.SetTitle($"Lv.{Tool.NumberToString(level)}", Resource.GetColor(Resource.CustomColor.Yellow));
        }
    }
}
