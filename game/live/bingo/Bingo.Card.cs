namespace Scene;

/// <summary>Sixteen numbers on a card, a ball for each draw, and a prize behind every row and column.</summary>
public partial class Bingo
{
    // on the card, and in the drum
    const int Rows = 4, MaxNumberCount = Rows * Rows, MaxRandomNumberCount = 25;
    // gems for a hit, and balls at once: the most, and how many are worth a dot
    const int DefaultDia = 60, MaxBingoCount = 60, Many = 10;
    /// <summary>So many misses in a row force a hit.</summary>
    const int Patience = 5;

    static List<bool> Marked => Data.bingoActiveList;

    public static bool IsBingoFull => Marked.Count == MaxNumberCount && !Marked.Contains(false);

    /// <summary>Rows first, then columns.</summary>
    static IEnumerable<int> CellsOf(int line) => Enumerable.Range(0, Rows).Select(i => line < Rows ? line * Rows + i : line - Rows + i * Rows);
    public static bool BingoCheck(int line) => Data.bingoNumberList.Count == MaxNumberCount && line < 2 * Rows && CellsOf(line).All(cell => Marked[cell]);

    internal static void ResetNumber()
    {
        int[] all = [.. Enumerable.Range(0, MaxRandomNumberCount)];
        Tool.Shuffle(all);
        Data.bingoNumberList.Clear();
        Data.bingoNumberList.AddRange(all[..MaxNumberCount]);
        Marked.Clear();
        Marked.AddRange(new bool[MaxNumberCount]);
        for (int i = 0; i < Data.bingoInfoList.Count; i++) Data.bingoInfoList[i] = false;
    }

    /// <summary>A ball. A sure hit is drawn among the open cells.</summary>
    static int GetNumber(bool sure)
    {
        if (!sure) return Dice.Range(0, MaxRandomNumberCount);
        int[] open = [.. Enumerable.Range(0, MaxNumberCount).Where(cell => !Marked[cell])];
        return Data.bingoNumberList[open[Dice.Range(0, open.Length)]];
    }

    /// <summary>Pays and draws so many, or until the card is full. The cells of the hits; -1 for a miss.</summary>
    static List<(int Number, int Cell)> Play(int count)
    {
        List<(int, int)> drawn = [];
        while (drawn.Count < count && !IsBingoFull && Item.PayItem(Item.Name.BingoToken, 1))
        {
            int number = GetNumber(Data.BingoFailCount >= Patience), cell = Data.bingoNumberList.IndexOf(number);
            if (cell < 0 || Marked[cell]) { Data.BingoFailCount++; cell = -1; }
            else
            {
                Data.BingoFailCount = Math.Max(0, Data.BingoFailCount - Patience);
                Marked[cell] = true;
                Item.AddItem(Item.Name.Dia, DefaultDia);
            }
            drawn.Add((number, cell));
        }
        Cloud.SetSaveTime(60);
        return drawn;
    }

    static bool IsOpen(int line) => !Data.bingoInfoList[line] && BingoCheck(line);
    public static bool HasPrize => Enumerable.Range(0, Logic.MaxBingoCount).Any(IsOpen);
    /// <summary>So many balls lie unused that the card calls.</summary>
    public static bool HasPlenty => !IsBingoFull && Item.IsOrMore(Item.Name.BingoToken, Many);

    /// <summary>Every complete line that hasn't paid yet.</summary>
    static Popup.ItemInfo[] PayLines()
    {
        List<Popup.ItemInfo> got = [];
        for (int line = 0; line < Logic.MaxBingoCount; line++)
        {
            if (!IsOpen(line)) continue;
            Data.bingoInfoList[line] = true;
            got.Add(Gift.Of(Logic.bingoRewardInfo[line].reward, Logic.bingoRewardInfo[line].count).Give());
        }
        return Popup.OrganizeItemUI(got);
    }
}
