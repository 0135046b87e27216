using System.Globalization;
using System.Text;

namespace Pace;

/// <summary>The report as a picture: how far, how fast, how strong and how rich, over a time that stretches its first minutes.</summary>
sealed class Plot
{
    const double Width = 1000, Left = 70, Right = 150, PanelHeight = 230, Gap = 50, First = 3;
    static readonly string[] Colors = ["#6a4aa8", "#e8704a", "#4fa862", "#4a90d8"];
    static readonly (double Minutes, string Name)[] Times =
    [
        (3, "3 min"), (15, "15 min"), (60, "1 h"),
        (Life.Day, "1 day"), (7 * Life.Day, "1 week"), (30 * Life.Day, "1 month"), (180 * Life.Day, "6 months"),
    ];

    readonly StringBuilder svg = new();
    readonly double last;
    double top = 60;

    public static string Draw(Life life)
    {
        var moments = life.Moments;
        var plot = new Plot(life.Player.Time);
        plot.Panel("Stage, and where players should stand", life.Stage, "0", Milestones.Road,
            ("reached", life.Player.Fallen.Select(step => (step.Time, step.Stage + 1d))));
        plot.Panel("Seconds of a cycle", 40, "0", [],
            ("at the best stage", moments.Select(m => (m.Time, m.Cycle))),
            ("played", life.Player.Cycles.GroupBy(cycle => (int)plot.X(cycle.Time) / 8)
                .Select(some => (some.First().Time, some.Average(cycle => cycle.Seconds)))));
        plot.Panel("Levels", moments[^1].Level, "0", [],
            ("mage", moments.Select(m => (m.Time, (double)m.Level))),
            ("brooch", moments.Select(m => (m.Time, (double)m.Brooch))),
            ("gear, both slots", moments.Select(m => (m.Time, (double)m.Upgrades))));
        plot.Panel("In the purse", moments.Max(m => Digits(m.Gold)), "'10^'0", [],
            ("gold", moments.Select(m => (m.Time, Digits(m.Gold)))),
            ("whetstones", moments.Select(m => (m.Time, Digits(m.Stones)))),
            ("gems", moments.Select(m => (m.Time, Digits(m.Gems)))));
        return plot.Finish($"{life.Days} days, {life.Player.Cycles.Count:n0} cycles, {life.Player.Falls:n0} defeats");
    }

    Plot(double last) => this.last = last;

    static double Digits(double amount) => Math.Log10(Math.Max(1, amount));
    double X(double minutes) => Left + (Width - Left - Right) * Math.Log(Math.Max(First, minutes) / First) / Math.Log(last / First);

    /// <summary>A height that four round steps fill.</summary>
    static double Round(double most)
    {
        double unit = Math.Pow(10, Math.Floor(Math.Log10(most / 4)));
        return 4 * unit * new[] { 1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10 }.First(step => 4 * unit * step >= most);
    }

    void Panel(
        string title, double highest, string format, (double Minutes, int Least, int Most)[] marks,
        params (string Name, IEnumerable<(double Time, double Value)> Line)[] lines)
    {
        double bottom = top + PanelHeight, most = Round(highest);
        double Y(double value) => bottom - PanelHeight * Math.Clamp(value / most, 0, 1);

        Text(Left, top - 12, title, "start", 15, "#33264f");
        for (int i = 0; i <= 4; i++)
        {
            double value = most * i / 4;
            Add($"<path d='M{Left:0} {Y(value):0.0}H{Width - Right:0}' stroke='#e6dff0'/>");
            Text(Left - 8, Y(value) + 4, value.ToString(format), "end");
        }
        foreach (var (minutes, name) in Times)
        {
            if (minutes > last) break;
            Add($"<path d='M{X(minutes):0.0} {top:0}V{bottom:0}' stroke='#e6dff0'/>");
            Text(X(minutes), bottom + 16, name, "middle");
        }

        foreach (var (minutes, from, to) in marks.TakeWhile(mark => mark.Minutes <= last))
            Add($"<path d='M{X(minutes):0.0} {Y(from) + 3:0.0}V{Y(to) - 3:0.0}' stroke='#ffc23d' stroke-width='7' stroke-linecap='round'/>");

        // names at the end of their lines, moved apart where lines meet
        double free = double.PositiveInfinity;
        foreach (var (line, color) in lines.Select((line, i) => (line, Colors[i])).Where(each => each.line.Line.Any()).OrderByDescending(each => Y(each.line.Line.Last().Value)))
        {
            string points = string.Join(' ', line.Line.Select(point => $"{X(point.Time):0.0},{Y(point.Value):0.0}"));
            Add($"<polyline fill='none' stroke='{color}' stroke-width='2' stroke-linejoin='round' points='{points}'/>");
            free = Math.Min(free - 16, Y(line.Line.Last().Value) + 4);
            Text(Width - Right + 8, free, line.Name, "start", 13, color);
        }
        top = bottom + Gap + 20;
    }

    void Text(double x, double y, string text, string anchor, int size = 12, string color = "#8a7fa0") =>
        Add($"<text x='{x:0.0}' y='{y:0.0}' text-anchor='{anchor}' font-size='{size}' fill='{color}'>{text}</text>");

    void Add(FormattableString element) => svg.AppendLine(element.ToString(CultureInfo.InvariantCulture));

    string Finish(string caption)
    {
        Text(Left, 24, caption, "start", 13);
        return $"""
            <svg xmlns='http://www.w3.org/2000/svg' width='{Width}' height='{top - 30}' font-family='sans-serif'>
            <rect width='100%' height='100%' fill='#fffdf8'/>
            {svg}</svg>
            """;
    }
}
