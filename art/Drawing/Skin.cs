namespace Art;

/// <summary>Surface of a shape: how round it is and how it answers the light.</summary>
public record Skin(float Round = 1, float Shine = 0, float Rim = 0.5f, float Shadow = 1, bool Metal = false, int Facets = 0)
{
    public static readonly Skin Soft = new(), Face = new(1, 0, 0.35f, 0.5f), Flat = new(0, 0, 0, 0), Cloth = new(0.9f, 0, 0.35f),
        Gloss = new(1, 0.9f, 0.7f), Jelly = new(1, 1, 1f, 0.7f), Steel = new(1, 0.7f, 0.6f, 1, true), Hewn = new(0.8f, 0.1f, 0.45f, 1, false, 7);
}
