namespace Single;

public partial class Cloud
{
    /// <summary>Work that waits for the backend.</summary>
    public enum WaitType { None = -1, AutoSave, TimeCheck, RefreshToken }

    /// <summary>Where players meet each other.</summary>
    public enum Server { None = -1, Korea, Global }

    /// <summary>Mage: name and password on the server's own page.</summary>
    public enum Login { None = -1, Guest, Google, Apple, Mage }
}
