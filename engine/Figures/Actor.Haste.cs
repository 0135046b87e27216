namespace Engine;

/// <summary>Whoever is faster than his walk was drawn for runs: he leans into it, and takes longer steps.</summary>
public sealed partial class Actor
{
    const float Longer = .7f, Forward = .26f;

    /// <summary>0 walks, 1 runs.</summary>
    public float Haste { get; set; }
    /// <summary>So far his head is ahead of his feet, as a share of his height.</summary>
    internal float Lean => Haste * Forward;

    void Stretch()
    {
        if (Haste <= 0) return;
        foreach (int leg in Figure.Legs)
        {
            local[leg * Slot.Count + Slot.Turn] *= 1 + Longer * Haste;
            local[leg * Slot.Count + Slot.X] *= 1 + Longer * Haste;
        }
    }
}
