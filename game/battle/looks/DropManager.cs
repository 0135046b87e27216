using Etc;

namespace Single.Manager;

/// <summary>The rewards of one fight, and the notes of them: at the side what was gained, in the middle what is rare.</summary>
public sealed class DropManager(GameManager fight)
{
    // beside the door to the challenges: farther up they would lie on the boss who has just fallen
    const float Step = 90, Bottom = 300, MiddleStep = 124, MiddleTop = 330;

    public EffectManager.Group<DropObject> Objects { get; } = new(fight.Drops, () => new());

    readonly List<Note> notes = [], finds = [];

    /// <summary>What a note tells of.</summary>
    readonly record struct News(string Picture, string Words, bool IsExtra = false);

    /// <summary>One line: what, and how often, or how many.</summary>
    sealed class Note : Glass
    {
        const double Stays = 1.5, Folds = .1;

        readonly Picture icon;
        readonly White text, times;
        readonly bool rare;
        double repeats;

        public double Left { get; private set; }
        public News News { get; private set; }

        public Note(bool rare) : base(rare ? new(1120, 0, 720, 108) : new(2250, 0, 380, 78), rare ? "glass" : "glass-soft", 10)
        {
            (Name, this.rare, Active) = (rare ? "Find" : "Gain", rare, false);
            (Pin, Solid, Pivot) = (rare ? Pin.Top : Pin.Right | Pin.Bottom, false, new(.5f, .5f));
            var room = Inside.In(rare ? 24 : 14, 8);
            icon = Add(new Picture { Area = room.CutLeft(room.H, 16) });
            times = Add(new White(room.CutRight(rare ? 130 : 100, 8), "", rare ? 44 : 30, Side.Right, rare ? Theme.Bright : Theme.Faint));
            text = Add(new White(room, "", rare ? 44 : 34));
        }

        public void Show(News news, double count)
        {
            (Active, News, icon.Piece) = (true, news, news.Picture);
            (text.Text, repeats) = (news.Words, 0);
            if (!rare) Piece = news.IsExtra ? "fill-gold" : "glass-soft";
            Again(count);
            Scale = new(1, 0);
            ScaleTo(1, Folds);
        }

        public void Again(double count)
        {
            if (Left <= 0) Scale = new(1, 1); // it had begun to fold away
            Left = Stays;
            repeats += count;
            times.Text = rare || repeats > 1 ? $"×{Tool.NumberToString(repeats)}" : "";
        }

        /// <summary>Who only unfolds is there at once, those before him climb.</summary>
        public void Stand(float y)
        {
            if (Scale.Y == 1) { MoveTo(new(X, y), Folds); return; }
            Stop(Change.Place);
            Y = y;
        }

        /// <summary>In real time.</summary>
        public void Pass(double seconds)
        {
            if (!Active || (Left -= seconds) > 0) return;
            float open = (float)Math.Max(0, 1 + Left / Folds);
            Scale = rare ? new(open, 1) : new(1, open);
            Active = Left > -Folds;
        }
    }

    /// <summary>The same again only counts up: false. Where no place is free, the oldest gives way. The newest is the first.</summary>
    bool Tell(List<Note> among, int most, News news, double count)
    {
        Note? free = null;
        foreach (var shown in among)
        {
            if (!shown.Active) free ??= shown;
            else if (shown.News == news) { shown.Again(count); return false; }
        }
        if (free == null && among.Count < most)
            free = fight.safeArea.Add(new Note(among == finds) { Y = MiddleTop + MiddleStep * among.Count });
        free ??= among.Reverse<Note>().MinBy(note => note.Left)!;
        among.Remove(free);
        among.Insert(0, free);
        free.Show(news, count);
        return true;
    }

    /// <summary>At the side; the newest stands below.</summary>
    public void SetDrop(string picture, string words, bool add)
    {
        if (!Tell(notes, 6, new(picture, words, add), 1)) return;
        int row = 0;
        foreach (var note in notes) if (note.Active) note.Stand(Canvas.Design.Y - Bottom - Step * row++);
    }

    /// <summary>In the middle, by its name; there each keeps its place.</summary>
    public void SetSpecialDrop(string picture, string name, double count)
    {
        Sound.PlaySfx(Sfx.Buff_Sound3);
        Tell(finds, 3, new(picture, name), count);
    }

    public void Frame(double seconds)
    {
        foreach (var note in notes) note.Pass(seconds);
        foreach (var find in finds) find.Pass(seconds);
    }
}
