/// <summary>Who has dealt how much, as a list. First shape.</summary>
public partial class DamageRank
{
    public static void StartPanel(CharacterEntity characterEntity, List<string> nameList) { }
    public static void UpdatePanel(List<double> damage) { }
}
