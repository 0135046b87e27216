/// <summary>How much of something there is. Green life, gold experience and growth, sky tasks, violet levels, coral bosses.</summary>
public class Bar : Picture
{
    readonly Picture fill;
    readonly White label;
    float share;

    public Bar(Area area, string fill, float share = 0, Words words = default, float em = 0, bool paper = false)
    {
        (Area, Piece) = (area, paper ? "bar-paper" : "bar");
        this.fill = Add(new Picture { Piece = "fill-" + fill });
        label = Add(new White(new(10, -1, area.W - 20, area.H), words, em == 0 ? MathF.Max(24, area.H * .72f) : em, Side.Centre, thick: .16f) { Pin = Pin.All });
        Share = share;
    }

    /// <summary>At once.</summary>
    public float Share { get => share; set { share = Math.Clamp(value, 0, 1); Stop(Change.Fill); Lay(share); } }
    public string Text { set => label.Text = value; }
    /// <summary>Its colour: green, gold, sky, violet, coral.</summary>
    public string Colour { set => fill.Piece = "fill-" + value; }
    /// <summary>The label, for texts that run.</summary>
    public Label Label => label;

    /// <summary>Runs there: fast, then soft.</summary>
    public void ShareTo(float to, double seconds = .2)
    {
        share = Math.Clamp(to, 0, 1);
        if (World == null) Lay(share); else Move(Change.Fill, new(share), seconds);
    }

    void Lay(float to)
    {
        Fill = 1;
        float g = MathF.Max(3, Height * .12f), tall = Height - 2 * g, full = Width - 2 * g;
        fill.Active = full * to > 4;
        fill.Area = new(g, g, MathF.Max(full * to, tall), tall);
        filled = to;
    }

    float filled;
    protected override Vector4 Read(Change what) => what == Change.Fill ? new(filled) : base.Read(what);

    protected override void Write(Change what, Vector4 to)
    {
        if (what == Change.Fill) Lay(to.X);
        else base.Write(what, to);
    }
}
