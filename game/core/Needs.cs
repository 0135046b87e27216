// The least that the rules ask of services that are still to come. Whoever builds one takes its lines from here.
using Single;

namespace Single
{
    public partial class Word
    {
        public static string GetStatName(Logic.StatName stat) => GetName(stat == Logic.StatName.None ? Name.None : Tool.ToEnum<Name>($"Stat_{stat}"));
    }
}

public partial class Inventory
{
    public static void UpdateData() { }
}
