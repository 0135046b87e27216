namespace Game;

/// <summary>Who is next to be beaten, and the player below them. He climbs past everybody whose score he breaks.</summary>
public sealed class ProofRankUI : Control
{
    const int Shown = 4;
    const float Tall = 84, Gap = 8, Climb = .3f;

    readonly (int Score, Row Row)[] others;
    readonly Control list;
    readonly Row own;
    int place;

    public ProofRankUI(Area area)
    {
        Area = area with { H = Shown * (Tall + Gap) };
        Clips = true;
        list = Add(new Control { Size = Size });
        others = [.. RankManager.proofRankList.Where(one => one.NameString != Tags.Escape(Cloud.NickName)).Select((one, i) => (one.Score, list.Add(new Row(area.W, i, one.NameString, one.Score, false))))];
        place = others.Length;
        own = list.Add(new Row(area.W, place, Tags.Escape(Cloud.NickName), 0, true));
        list.Y = Scroll;
        Trim();
    }

    int First => Math.Max(0, place - Shown + 1);

    /// <summary>Who is out of view is out of the picture.</summary>
    void Trim()
    {
        for (int i = 0; i < others.Length; i++) others[i].Row.Active = (i < place ? i : i + 1) - First is >= 0 and < Shown;
    }

    /// <summary>He stays in view, and so do the next to be beaten.</summary>
    float Scroll => -First * (Tall + Gap);

    public void SetScore(int score)
    {
        own.SetScore(score);
        int to = Array.FindIndex(others, one => one.Score < score); // who has as many stays above
        if (to < 0 || to >= place) return;
        for (int i = Math.Max(0, to - Shown); i < place; i++) others[i].Row.Active = true; // while he passes
        for (int i = to; i < place; i++) others[i].Row.SetRank(i + 1);
        own.SetRank(place = to);
        own.Index = list.Children.Count - 1; // over those whom he passes
        own.Punch(.06f, .2);
        list.MoveTo(new Vector2(0, Scroll), Climb);
        After(Climb, Trim);
    }

    sealed class Row : Control
    {
        readonly White rank, score;

        public Row(float wide, int place, string name, int points, bool mine)
        {
            Area = new(0, place * (Tall + Gap), wide, Tall);
            Add(new Picture { Piece = mine ? "card-chosen" : "glass", Size = Size });
            var room = Inside.In(20, 8);
            rank = Add(new White(room.CutLeft(64, 10), $"{place + 1}", 40, Side.Centre, Theme.Bright));
            score = Add(new White(room.CutRight(110, 10), Tool.NumberToString(points), 40, Side.Right));
            var who = Add(new White(room, name, 34));
            if (mine) foreach (var words in (White[])[rank, score, who]) (words.Ink, words.Rim, words.RimSize) = (Theme.Ink, default, 0);
        }

        public void SetScore(int points) => score.Text = Tool.NumberToString(points);

        public void SetRank(int place)
        {
            rank.Text = $"{place + 1}";
            MoveTo(new Vector2(0, place * (Tall + Gap)), Climb);
        }
    }
}
