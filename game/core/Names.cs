/// <summary>The names of enumerations as texts, made once: pictures, recipes and sounds are found by them in every blow.</summary>
static class Names
{
    public static string Of<T>(T value) where T : struct, Enum =>
        Cache<T>.All.TryGetValue(value, out string? name) ? name : Cache<T>.All[value] = value.ToString();

    static class Cache<T> where T : struct, Enum
    {
        public static readonly Dictionary<T, string> All = [];
    }
}
