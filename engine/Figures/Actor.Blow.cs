namespace Engine;

/// <summary>What a face does in place of what the clip says.</summary>
public enum Grimace { None, Winces, Startled }

/// <summary>How a blow shows on it, beside the clip that goes on.</summary>
public sealed partial class Actor
{
    const float Wide = 1.16f;

    /// <summary>So far a blow has driven it off its place, in units of the field. Nobody but the eye knows of it.</summary>
    public System.Numerics.Vector3 Push { get; set; }
    /// <summary>0 to 1: so much flatter it is under a blow.</summary>
    public float Squash { get; set; }
    public Grimace Grimace { get; set; }

    /// <summary>Eyes pressed shut.</summary>
    void Pull()
    {
        if (Grimace == Grimace.Winces && Figure.Lids >= 0 && Figure.Eyes >= 0 && Shows(Figure.Eyes)) Swap(Figure.Eyes, Figure.Lids);
    }

    /// <summary>Eyes and mouth wide open. Whoever was about to vanish, or gone for a blink, is caught in it, and stands there whole.</summary>
    void Startle()
    {
        if (Grimace != Grimace.Startled) return;
        if (local[Slot.Fade] < 1 || local[Slot.Wide] < .8f) Figure.Rest.AsSpan(0, Slot.Count).CopyTo(local);
        if (Figure.Eyes < 0) return;
        foreach (int other in Figure.OtherEyes) if (Shows(other)) Swap(other, Figure.Eyes);
        local[Figure.Eyes * Slot.Count + Slot.Wide] *= Wide;
        local[Figure.Eyes * Slot.Count + Slot.Tall] *= Wide;
        if (Figure.Oh >= 0) foreach (int other in Figure.OtherMouths) if (Shows(other)) Swap(other, Figure.Oh);
    }

    bool Shows(int part) => local[part * Slot.Count + Slot.Show] > .5f;
    void Swap(int gone, int here) => (local[gone * Slot.Count + Slot.Show], local[here * Slot.Count + Slot.Show]) = (0, 1);
}
