namespace Game;

static partial class Shows
{
    /// <summary>The prologue from its beginning; nobody clicks.</summary>
    [Show]
    static Node Story() => new Visit(() => { }) { At = Load.SceneName.Story };
}
