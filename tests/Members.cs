namespace Tests;

static class Members
{
    /// <summary>What an enumeration really names: neither the "None" before its first nor the count behind its last.</summary>
    public static IEnumerable<T> Of<T>() where T : struct, Enum => Enum.GetValues<T>().Where(value => Convert.ToInt32(value) >= 0 && $"{value}" != "NumOf");
}
