using Etc;

namespace Single.Manager;

/// <summary>The rewards of one fight, and the notes of them at the side: the same again counts up, the newest stands below.</summary>
public sealed class DropManager(GameManager fight)
{
    const double Stays = 1.5, Folds = .1;
    const float Step = 90, Bottom = 330;
    const int Most = 6;

    public EffectManager.Group<DropObject> Objects { get; } = new(fight.Drops, () => new());

    readonly List<Note> notes = [];

    /// <summary>One line: what, and how often.</summary>
    sealed class Note : Glass
    {
        readonly Picture icon;
        readonly White text, times;
        int repeats;

        public double Left;
        public string Key = "";

        public Note() : base(new(2480, 0, 440, 78), "glass-soft", 10)
        {
            (Pin, Solid, Pivot) = (Pin.Right | Pin.Bottom, false, new(.5f, .5f));
            icon = Add(new Picture { Area = new(14, 8, 62, 62) });
            text = Add(new White(new(92, 4, 220, 70), "", 34));
            times = Add(new White(new(300, 4, 124, 70), "", 30, Side.Right, Theme.Faint));
        }

        public void Show(string key, string picture, string words)
        {
            (Key, icon.Piece, text.Text, repeats) = (key, picture, words, 0);
            Again();
        }

        public void Again() { Left = Stays; Scale = new(1, 1); times.Text = ++repeats > 1 ? $"×{repeats}" : ""; }
    }

    public void Tell(string picture, string words, bool add)
    {
        string key = $"{picture} {words} {add}";
        if (notes.Find(n => n.Active && n.Key == key) is { } same) { same.Again(); return; }
        // no free place: the oldest gives way
        var note = notes.Find(n => !n.Active) ?? (notes.Count < Most ? New() : notes.MinBy(n => n.Left)!);
        notes.Remove(note);
        notes.Insert(0, note);
        note.Active = true;
        note.Show(key, picture, words);
        int row = 0;
        foreach (var one in notes) if (one.Active) one.Y = Canvas.Design.Y - Bottom - Step * row++;
    }

    Note New() { var note = fight.safeArea.Add(new Note { Active = false }); notes.Add(note); return note; }

    /// <summary>In real time.</summary>
    public void Frame(double seconds)
    {
        foreach (var note in notes)
        {
            if (!note.Active || (note.Left -= seconds) > 0) continue;
            note.Scale = new(1, (float)Math.Max(0, 1 + note.Left / Folds));
            if (note.Left <= -Folds) note.Active = false;
        }
    }
}
