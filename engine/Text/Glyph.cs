namespace Engine;

/// <summary>What a drawn letter depends on: its face and number there, whole pixels of size, quarters of a pixel to the right, and of rim.</summary>
readonly record struct GlyphKey(Face Face, int Number, short Pixels, byte Shift, byte Rim);

/// <summary>A letter on the sheet. It can be asked for before it is drawn.</summary>
sealed class Glyph(GlyphKey key)
{
    public readonly GlyphKey Key = key;
    /// <summary>Its upper left corner on the sheet.</summary>
    public short Left, Top;
    /// <summary>From the pen to its upper left corner, and its size, in pixels.</summary>
    public short X, Y, Width, Height;
    public bool Ready;
}
