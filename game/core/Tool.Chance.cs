using System.Runtime.InteropServices;

public static partial class Tool
{
    /// <summary>Comes true so many times in a hundred.</summary>
    public static bool IsSuccessAction(float percent) =>
        percent > 0 && (percent >= 100 || Dice.Range(0, 1000000) * 0.0001f < percent);

    public static int GetRandomListIndex(List<double> weights) => Pick(CollectionsMarshal.AsSpan(weights));
    public static int GetRandomArrayIndex(double[] weights) => Pick(weights);

    /// <summary>A key by its weight, in the order of the map.</summary>
    public static T GetRandomDictionaryIndex<T>(Dictionary<T, float> weights) where T : notnull
    {
        int total = 0;
        foreach (float weight in weights.Values) total += Parts(weight);
        int left = Dice.Range(0, total);
        foreach (var (key, weight) in weights)
        {
            if (left < Parts(weight)) return key;
            left -= Parts(weight);
        }
        throw new ArgumentException("Nothing has any weight");

        static int Parts(float weight) => (int)MathF.Round(weight * 1000000);
    }

    static int Pick(ReadOnlySpan<double> weights)
    {
        int total = 0;
        foreach (double weight in weights) total += Parts(weight);
        int left = Dice.Range(0, total);
        for (int i = 0; i < weights.Length; i++)
        {
            if (left < Parts(weights[i])) return i;
            left -= Parts(weights[i]);
        }
        throw new ArgumentException("Nothing has any weight");

        static int Parts(double weight) => (int)(weight * 100000);
    }

    public static T GetRandomElement<T>(List<T> list) => GetRandomElement(CollectionsMarshal.AsSpan(list));
    public static T GetRandomElement<T>(T[] array) => GetRandomElement(array.AsSpan());
    static T GetRandomElement<T>(ReadOnlySpan<T> all) =>
        all.Length > 0 ? all[Dice.Range(0, all.Length)] : throw new NullReferenceException("There is nothing to choose from");

    /// <summary>So many different elements. When all are asked for, it is the list itself.</summary>
    public static List<T> GetRandomListRange<T>(List<T> list, int count) => count == list.Count ? list : Draw(list, count);
    public static T[] GetRandomArrayRange<T>(T[] array, int count) => count == array.Length ? array : [.. Draw(array, count)];

    static List<T> Draw<T>(IEnumerable<T> from, int count)
    {
        var left = from.Distinct().ToList();
        if (count > left.Count)
            throw new ArgumentException($"{count} different elements were asked for, there are {left.Count}");
        var drawn = new List<T>();
        while (drawn.Count < count)
        {
            int at = Dice.Range(0, left.Count);
            drawn.Add(left[at]);
            left.RemoveAt(at);
        }
        return drawn;
    }

    public static void Shuffle<T>(List<T> list) => Shuffle(CollectionsMarshal.AsSpan(list));
    public static void Shuffle<T>(T[] array) => Shuffle(array.AsSpan());
    static void Shuffle<T>(Span<T> all)
    {
        for (int i = all.Length - 1; i >= 0; i--)
        {
            int j = Dice.Range(0, all.Length);
            (all[i], all[j]) = (all[j], all[i]);
        }
    }

    /// <summary>Adds to the count of a key, which may be new.</summary>
    public static void AppendDictionary<T>(Dictionary<T, int> counts, T key, int value) where T : notnull =>
        CollectionsMarshal.GetValueRefOrAddDefault(counts, key, out _) += value;
}
