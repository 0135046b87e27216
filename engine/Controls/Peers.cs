namespace Engine;

/// <summary>Labels that stand in a row: all take the size to which the longest of them comes down.</summary>
public sealed class Peers
{
    readonly List<Label> all = [];
    int version = -1;
    float em;

    internal void Add(Label label) { all.Add(label); version = -1; }

    /// <summary>Found again when the language has changed.</summary>
    internal float Em
    {
        get
        {
            if (version == Lettering.Version) return em;
            version = Lettering.Version;
            em = all.Min(label => label.Fit());
            return em;
        }
    }
}
