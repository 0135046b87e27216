using System.Text;

namespace Engine;

/// <summary>Lines of signs that could end anywhere: as few as fit, and of those the ones that end at the lowest price.</summary>
partial class Typeset
{
    /// <summary>What a further line costs, a last one of one or two signs, and one that leaves all its room empty.</summary>
    const float Further = 1000, Stub = 40, Ragged = 16;

    float[] costs = [];
    int[] starts = [];

    /// <summary>What it costs to end a line before this letter.</summary>
    float Price(int next) => letters[next - 1].Code == ' ' ? 0 : letters[next].Code == ' ' ? Breaks.Never
        : IsJoint(next) ? 4 : Breaks.Price(letters[next - 1].Code, letters[next].Code);

    /// <summary>After the hyphen between two words, but not in "8-mal".</summary>
    bool IsJoint(int next) => next > 1 && letters[next - 1].Code == '-' && Rune.IsLetter(new(letters[next - 2].Code)) && Rune.IsLetter(new(letters[next].Code));

    /// <summary>After all lines have been found to fit in this width.</summary>
    void BreakByPrice(float room)
    {
        if (costs.Length <= count) (costs, starts) = (new float[letters.Length + 1], new int[letters.Length + 1]);
        lineCount = 0;
        for (int from = 0, to = 0; to <= count; to++)
        {
            if (to < count && letters[to].Code != '\n') continue;
            BreakByPrice(from, to, room);
            from = to + 1;
        }
    }

    void BreakByPrice(int from, int to, float room)
    {
        float whole = 0;
        for (int i = from; i < to; i++) whole += letters[i].Wide;
        // centred lines look best when they are alike, others when they are full
        float goal = style.Side == Side.Centre ? whole / MathF.Ceiling(whole / room) : room;
        costs[from] = 0;
        for (int end = from + 1; end <= to; end++)
        {
            (costs[end], starts[end]) = (Breaks.Never, from);
            float price = end == to ? 0 : Price(end), wide = 0;
            if (price == Breaks.Never) continue;
            for (int start = end - 1; start >= from; start--)
            {
                if (wide > 0 || letters[start].Code != ' ') wide += letters[start].Wide;
                if (wide > room + .001f && start < end - 1) break;
                if (costs[start] == Breaks.Never) continue;
                float off = (wide - goal) / room, cost = costs[start] + price + Further;
                if (end < to || style.Side == Side.Centre) cost += Ragged * off * off;
                if (end == to && start > from && end - start < 3) cost += Stub;
                if (cost < costs[end]) (costs[end], starts[end]) = (cost, start);
            }
        }
        AddLines(from, to);
    }

    void AddLines(int from, int to)
    {
        if (to > from && starts[to] > from) AddLines(from, starts[to]);
        AddLine(to > from ? starts[to] : from, to);
    }
}
