using System.IO.MemoryMappedFiles;
using System.Text;
using static StbTrueTypeSharp.StbTrueType;

namespace Engine;

/// <summary>
/// One font file. It is mapped, not read: only the pages in use cost memory. Distances are shares of the letters' size.
/// Size and Sink fit it to the first face of its order: how large, and how far down, so that both share a middle.
/// </summary>
public sealed unsafe class Face
{
    /// <summary>No sound letter is so many times as wide or tall as its size.</summary>
    const int Widest = 4;

    readonly stbtt_fontinfo font = new();
    readonly float unit;
    readonly Dictionary<int, int> glyphs = [];
    readonly Dictionary<int, float> advances = [];
    readonly Dictionary<long, float> kerns = [];

    public float Size { get; }
    public float Sink { get; }
    /// <summary>False when the file is missing or damaged: then it has no letters.</summary>
    public bool Good { get; }

    /// <summary>`country`: of a collection the face that has it in its name, else the first one.</summary>
    public Face(string file, float size = 1, float sink = 0, string country = "")
    {
        (Size, Sink) = (size, sink);
        byte* data = Map(Path.Combine(Assets.Fonts, file));
        Good = data != null && stbtt_InitFont(font, data, Part(data, country)) != 0;
        if (Good) unit = stbtt_ScaleForMappingEmToPixels(font, 1);
    }

    /// <summary>Where it begins in the file.</summary>
    static int Part(byte* data, string country)
    {
        const int microsoft = 3, unicode = 1, english = 0x409, family = 1;
        for (int i = 0, parts = country == "" ? 0 : stbtt_GetNumberOfFonts(data); i < parts; i++)
        {
            int at = stbtt_GetFontOffsetForIndex(data, i), length;
            var face = new stbtt_fontinfo();
            if (stbtt_InitFont(face, data, at) == 0) continue;
            sbyte* name = stbtt_GetFontNameString(face, &length, microsoft, unicode, english, family);
            if (name != null && Encoding.BigEndianUnicode.GetString((byte*)name, length).Split(' ').Contains(country)) return at;
        }
        return stbtt_GetFontOffsetForIndex(data, 0);
    }

    // mapped for as long as the program lives, like the face itself
    static byte* Map(string path)
    {
        if (new FileInfo(path) is not { Exists: true, Length: > 0 and < int.MaxValue and var length }) return null;
        byte* data = null;
        var map = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        map.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read).SafeMemoryMappedViewHandle.AcquirePointer(ref data);
        return FontFile.IsSound(new(data, (int)length)) ? data : null;
    }

    /// <summary>The number of a letter's picture; 0 when it has none.</summary>
    public int Glyph(int code)
    {
        if (!Good) return 0;
        if (!glyphs.TryGetValue(code, out int glyph)) glyphs[code] = glyph = stbtt_FindGlyphIndex(font, code);
        return glyph;
    }

    public float Advance(int glyph)
    {
        if (!Good) return .5f;
        if (advances.TryGetValue(glyph, out float wide)) return wide;
        int advance, bearing;
        stbtt_GetGlyphHMetrics(font, glyph, &advance, &bearing);
        return advances[glyph] = advance * unit * Size;
    }

    public float Kern(int left, int right)
    {
        if (!Good) return 0;
        long pair = (long)left << 32 | (uint)right;
        if (!kerns.TryGetValue(pair, out float wide)) kerns[pair] = wide = stbtt_GetGlyphKernAdvance(font, left, right) * unit * Size;
        return wide;
    }

    /// <summary>How much of each pixel a letter covers, with an empty margin; X and Y are its upper left corner, seen from the pen. Any thread may ask.</summary>
    internal (byte[] Cover, int Width, int Height, int X, int Y) Paint(int glyph, float pixels, float shift, int margin)
    {
        float scale = pixels * Size * unit;
        int x0, y0, x1, y1;
        stbtt_GetGlyphBitmapBoxSubpixel(font, glyph, scale, scale, shift, 0, &x0, &y0, &x1, &y1);
        if (x1 < x0 || y1 < y0 || Math.Max(x1 - x0, y1 - y0) > Widest * pixels) throw new InvalidDataException("its shape is damaged");
        int w = x1 - x0 + 2 * margin, h = y1 - y0 + 2 * margin;
        var cover = new byte[w * h];
        if (x1 > x0 && y1 > y0)
            fixed (byte* first = cover)
                stbtt_MakeGlyphBitmapSubpixel(font, first + margin * w + margin, x1 - x0, y1 - y0, w, scale, scale, shift, 0, glyph);
        return (cover, w, h, x0 - margin, y0 - margin);
    }
}
