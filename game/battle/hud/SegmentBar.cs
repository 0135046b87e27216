/// <summary>
/// A boss's health. It may lie in thousands of layers: one is seen, and the next below it. The layer that was lost first is on top,
/// and their colours go round.
/// </summary>
public sealed class SegmentBar : Control
{
    const float Longest = .3f;
    static readonly string[] layers = ["fill-coral", "fill-violet", "fill-sky", "fill-gold"];
    static readonly Ink lost = "#fff3d0";

    readonly White text;
    double[] hpList = [];
    int written;
    double hpValue, hpEndValue = -1, hpValueSpeed;

    public SegmentBar(Area area)
    {
        Area = area;
        text = Add(new White(new(20, 0, area.W - 46, area.H), "", 44, Side.Right) { Pin = Pin.Wide });
    }

    /// <summary>What is shown, in segments.</summary>
    public double Value => hpValue;
    public bool Runs => hpEndValue >= 0;
    bool Divided => hpList.Length > 1;
    /// <summary>Whole segments below the one on top.</summary>
    public int Below => Divided ? (int)hpValue : 0;
    /// <summary>How much of the one on top is left.</summary>
    public double Fill => hpValue - Below;
    public string Text => text.Text;

    /// <summary>The health of each segment; the first is lost first. An empty list changes nothing.</summary>
    public void SetHpDivide(double[] list)
    {
        if (list.Length == 0) return;
        (hpList, hpEndValue) = (list, -1);
        Write();
    }

    public static double[] GetMaxHpArray(double hp, int divide)
    {
        var list = new double[Math.Max(divide, 0)];
        Array.Fill(list, hp / divide);
        return list;
    }

    /// <summary>Segments that are left when so much is lost.</summary>
    public static double GetDamageHpValue(double loseHp, double[] list)
    {
        if (loseHp <= 0) return list.Length;
        for (int i = 0; i < list.Length; i++)
        {
            if (loseHp < list[i]) return list.Length - 1 - i + (list[i] - loseHp) / list[i];
            loseHp -= list[i];
        }
        return 0;
    }

    double GetHpValue(double hp) => GetDamageHpValue(hpList.Sum() - hp, hpList);

    public void SetHp(double hp)
    {
        if (hpList.Length == 0) return;
        (hpEndValue, hpValue) = (-1, GetHpValue(hp));
        Write();
    }

    public void DoHp(double hp) { if (hpList.Length > 0) Run(GetHpValue(hp)); }
    public void DoDamageHp(double loseHp) { if (hpList.Length > 0) Run(GetDamageHpValue(loseHp, hpList)); }

    /// <summary>Small losses take less time.</summary>
    void Run(double end)
    {
        double way = hpValue - end, full = 2.0 / hpList.Length;
        hpEndValue = end;
        if (way != 0) hpValueSpeed = way / (Longest * Math.Min(1, Math.Abs(way) / full));
    }

    /// <summary>Only on its way somewhere does it move: at rest it stays where it is.</summary>
    public void Frame(double seconds)
    {
        if (!Runs) return;
        double step = hpValueSpeed * seconds;
        if (Math.Abs(hpValue - hpEndValue) <= Math.Abs(step)) (hpValue, hpEndValue) = (hpEndValue, -1);
        else hpValue -= step;
        Write();
    }

    void Write()
    {
        if (Below == written) return;
        written = Below;
        Span<char> letters = stackalloc char[16];
        letters[0] = 'x';
        written.TryFormat(letters[1..], out int length);
        text.Write(written > 0 ? letters[..(length + 1)] : default);
    }

    protected override void Draw(in Brush brush, Vector2 size)
    {
        Assets.Sprite("bar").Draw(brush, new(0, 0, size.X, size.Y), Ink.White);
        if (Below > 0) Layer(brush, size, Below - 1, 1, Ink.White);
        double end = hpEndValue < 0 ? Fill : Math.Clamp(hpEndValue - Below, 0, Fill);
        if (end < Fill) Layer(brush, size, Below, Fill, lost);
        Layer(brush, size, Below, end, Ink.White);
    }

    static void Layer(in Brush brush, Vector2 size, int number, double share, Ink tint)
    {
        var room = new Area(0, 0, size.X, size.Y).In(7);
        float wide = room.W * (float)share;
        if (wide > 3)
            Assets.Sprite(layers[number % layers.Length]).Draw(brush, room with { W = MathF.Max(wide, room.H) }, tint);
    }
}
