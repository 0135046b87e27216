namespace Single;

public partial class Cloud
{
    /// <summary>Work that waits for the backend.</summary>
    public enum WaitType { None = -1, AutoSave, TimeCheck, RefreshToken }

    public enum Login { None = -1, Guest, Google, Apple }
}
