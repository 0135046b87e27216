public partial class Summon
{
    /// <summary>A dragon is a child for two levels and half grown for two more.</summary>
    public static Step GetStep(int level) => level switch { < 2 => Step.Kid, < 4 => Step.Teen, _ => Step.Adult };
}
