/// <summary>A small plate with letters, as wide as they need. Warm: the colour of what is worn or new.</summary>
public class Tag : Picture
{
    readonly Side side;
    readonly float at, em;
    readonly White label;

    /// <summary>x is its left edge, middle or right edge, y the middle of its height.</summary>
    public Tag(Words words, float x, float y, float em = 30, bool warm = false, Side side = Side.Left)
    {
        at = x;
        (this.em, this.side, Piece) = (em, side, warm ? "tag-warm" : "tag");
        (Y, Height) = (y - em * 1.35f / 2, em * 1.35f);
        label = Add(new White(default, words, em, Side.Centre, rim: warm ? Theme.WarmRim : Theme.Rim, thick: .12f));
        Fit(words.ToString());
    }

    public string Text { set { label.Text = value; Fit(value); } }

    void Fit(string text)
    {
        Width = Typeset.Measure(text, em, true) + em * .9f;
        X = side switch { Side.Left => at, Side.Centre => at - Width / 2, _ => at - Width };
        label.Size = Size;
    }
}
