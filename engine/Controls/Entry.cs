namespace Engine;

/// <summary>
/// A line of text that the player writes, with caret, selection and clipboard. What an input method still works on is shown at the
/// caret, and belongs to the text only when it is final.
/// </summary>
public partial class Entry : Control
{
    string text = "", composing = "";
    int caret, anchor, composed;
    double blink;

    public Entry() { Solid = true; }

    public string Text { get => text; set => Put(value ?? "", int.MaxValue, false); }
    /// <summary>Letters that it takes at most.</summary>
    public int Most { get; set; } = 100;
    public Action<string>? Changed { get; set; }
    /// <summary>Enter was pressed.</summary>
    public Action<string>? Sent { get; set; }
    public override bool TakesFocus => true;
    /// <summary>It is being written in.</summary>
    public bool Writing { get; private set; }
    public string Selected => text[First..Last];

    int First => Math.Min(caret, anchor);
    int Last => Math.Max(caret, anchor);

    public void Select(int from, int to) { (anchor, caret) = (Math.Clamp(from, 0, text.Length), Math.Clamp(to, 0, text.Length)); Moved(); }
    void SelectAll() => Select(0, text.Length);

    /// <summary>Writes at the caret, over what is selected, as far as it is taken.</summary>
    public void Write(string words)
    {
        var fit = new System.Text.StringBuilder();
        int room = Most - (text.Length - (Last - First));
        foreach (char c in words)
            if (room > fit.Length && !char.IsControl(c)) fit.Append(c);
        // never half of a sign that takes two
        if (fit.Length > 0 && char.IsHighSurrogate(fit[^1])) fit.Length--;
        int at = First + fit.Length;
        Put(text[..First] + fit + text[Last..], at, true);
    }

    void Put(string to, int at, bool tells)
    {
        bool other = text != to;
        text = to;
        caret = anchor = Math.Clamp(at, 0, to.Length);
        Moved();
        if (tells && other) Changed?.Invoke(text);
    }

    void Moved() => blink = 0;

    /// <summary>The next place that isn't inside of a sign; with Control the next word.</summary>
    int Next(int from, int way, bool word)
    {
        int at = from;
        do at += way; while (at > 0 && at < text.Length && Within(at, word));
        return Math.Clamp(at, 0, text.Length);
    }

    bool Within(int at, bool word) =>
        char.IsLowSurrogate(text[at]) || word && !(char.IsWhiteSpace(text[at - 1]) && !char.IsWhiteSpace(text[at]));

    protected internal override void Focus(bool here)
    {
        if (Writing == here) return;
        Writing = here;
        composing = "";
        var input = World!.Input;
        if (here) { input.Typed += Finish; input.Composed += Compose; if (World.Keys.Shows) SelectAll(); }
        else { input.Typed -= Finish; input.Composed -= Compose; input.Writing = null; }
        Moved();
    }

    protected override void Woken(bool awake) { if (!awake && Writing) Focus(false); }

    void Finish(string letters) { composing = ""; Write(letters); }
    void Compose(string letters, int at) { (composing, composed) = (letters, Math.Clamp(at, 0, letters.Length)); Moved(); }

    protected internal override bool KeyDown(Key key, bool repeats)
    {
        var held = World!.Input.Held;
        bool control = held.HasFlag(Held.Control), shift = held.HasFlag(Held.Shift);
        // while an input method works, the keys are its own
        if (composing != "") return true;
        switch (key)
        {
            case Key.Left or Key.Right:
                bool jump = First != Last && !shift;
                int to = jump ? (key == Key.Left ? First : Last) : Next(caret, key == Key.Left ? -1 : 1, control);
                Select(shift ? anchor : to, to);
                break;
            case Key.Home: Select(shift ? anchor : 0, 0); break;
            case Key.End: Select(shift ? anchor : text.Length, text.Length); break;
            case Key.Back or Key.Delete:
                if (First == Last) anchor = Next(caret, key == Key.Back ? -1 : 1, control);
                Put(text[..First] + text[Last..], First, true);
                break;
            case Key.A when control: SelectAll(); break;
            case Key.C when control: if (First != Last) World.Input.Copy(Selected); break;
            case Key.X when control: if (First != Last) { World.Input.Copy(Selected); Write(""); } break;
            case Key.V when control: Write(World.Input.Paste()); break;
            case Key.Enter when Sent != null: Sent(text); break;
            case Key.Enter or Key.Tab or Key.Escape or >= Key.F1: return false;
        }
        return true;
    }
}
