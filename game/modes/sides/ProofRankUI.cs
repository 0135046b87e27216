namespace Game;

/// <summary>The three best, below them who is next to be beaten, and the player. He climbs past everybody whose score he breaks.</summary>
public sealed class ProofRankUI : Control
{
    const int Best = 3, Next = 4;
    const float Tall = 84, Step = Tall + 8, Climb = .3f;

    readonly (int Score, Row Row)[] others;
    readonly Control list;
    readonly Row own;
    int place;

    public ProofRankUI(Area area)
    {
        Area = area with { H = (Best + Next) * Step };
        list = Add(new Control { Area = new(0, Best * Step, area.W, Next * Step), Clips = true }).Add(new Control { Size = new(area.W, Next * Step) });
        others = [.. RankManager.proofRankList.Where(one => one.NameString != Tags.Escape(Cloud.NickName)).Select(one => (one.Score, new Row(area.W, one.NameString, one.Score, false)))];
        own = new(area.W, Tags.Escape(Cloud.NickName), 0, true);
        for (int i = 0; i < others.Length; i++) Stand(others[i].Row, i);
        Stand(own, place = others.Length);
        list.Y = Scroll;
        Trim();
    }

    /// <summary>So many of the list are out of view above the next to be beaten.</summary>
    int Above => Math.Max(0, place - Best - Next + 1);
    float Scroll => -Above * Step;

    /// <summary>Who comes among the best, or falls out of them, is there at once.</summary>
    void Stand(Row row, int place)
    {
        var (among, y) = place < Best ? (this, place * Step) : (list, (place - Best) * Step);
        row.SetRank(place + 1);
        row.Stop(Change.Place); // he may still be on his way in the list
        if (row.Parent == among) row.MoveTo(new(0, y), Climb);
        else among.Add(row).Y = y;
    }

    /// <summary>Who is out of view is out of the picture.</summary>
    void Trim()
    {
        for (int i = 0; i < others.Length; i++)
        {
            int at = i < place ? i : i + 1;
            others[i].Row.Active = at < Best || at - Best - Above is >= 0 and < Next;
        }
    }

    public void SetScore(int score)
    {
        own.SetScore(score);
        int to = Array.FindIndex(others, one => one.Score < score); // who has as many stays above
        if (to < 0 || to >= place) return;
        for (int i = Math.Max(0, to - Next); i < place; i++) others[i].Row.Active = true; // while he passes
        for (int i = to; i < place; i++) Stand(others[i].Row, i + 1);
        Stand(own, place = to);
        own.Index = own.Parent!.Children.Count - 1; // over those whom he passes
        own.Punch(.06f, .2);
        list.MoveTo(new(0, Scroll), Climb);
        After(Climb, Trim);
    }

    sealed class Row : Control
    {
        readonly White rank, score;

        public Row(float wide, string name, int points, bool mine)
        {
            Size = new(wide, Tall);
            Add(new Picture { Piece = mine ? "card-chosen" : "glass", Size = Size });
            var room = Inside.In(20, 8);
            rank = Add(new White(room.CutLeft(64, 10), "", 40, Side.Centre, Theme.Bright));
            score = Add(new White(room.CutRight(110, 10), Tool.NumberToString(points), 40, Side.Right));
            var who = Add(new White(room, name, 34));
            if (mine) foreach (var words in (White[])[rank, score, who]) (words.Ink, words.Rim, words.RimSize) = (Theme.Ink, default, 0);
        }

        public void SetScore(int points) => score.Text = Tool.NumberToString(points);
        public void SetRank(int place) => rank.Text = $"{place}";
    }
}
