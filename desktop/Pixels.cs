using System.Runtime.InteropServices;
using SkiaSharp;

namespace Desktop;

/// <summary>
/// A picture read from its file, with halves, quarters and eighths of it for windows smaller than it was drawn for. Its memory is
/// not the runtime's, so that big pictures leave no garbage.
/// </summary>
sealed unsafe class Pixels : IDisposable
{
    /// <summary>Smaller ones would mix neighbours that share a picture.</summary>
    const int MostLevels = 4;

    uint* start;

    public int Width { get; }
    public int Height { get; }
    public int Levels { get; }

    Pixels(int width, int height)
    {
        (Width, Height) = (width, height);
        Levels = 1;
        while (Levels < MostLevels && width >> Levels > 0 && height >> Levels > 0) Levels++;
        start = (uint*)NativeMemory.Alloc((nuint)Offset(Levels) * 4);
    }

    public (int Width, int Height) Size(int level) => (Width >> level, Height >> level);
    /// <summary>It has shades but no colours, and two bytes for each pixel: shade and opacity.</summary>
    public bool Grey { get; private set; }
    public long Bytes => Offset(Levels) * (Grey ? 2L : 4);
    public void* Level(int level) => Grey ? (ushort*)start + Offset(level) : start + Offset(level);

    int Offset(int level)
    {
        int sum = 0;
        for (int i = 0; i < level; i++) sum += (Width >> i) * (Height >> i);
        return sum;
    }

    /// <summary>On any thread. The exception says in a few words what is wrong with the file.</summary>
    public static Pixels Read(string file, int largest)
    {
        if (!File.Exists(file)) throw new IOException("is missing");
        using var codec = SKCodec.Create(file) ?? throw new IOException("is no picture, or damaged");
        if (Math.Max(codec.Info.Width, codec.Info.Height) > largest) throw new IOException($"is larger than the {largest} pixels that the graphics card takes");
        var pixels = new Pixels(codec.Info.Width, codec.Info.Height);
        var info = new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        if (codec.GetPixels(info, (nint)pixels.start) != SKCodecResult.Success) { pixels.Dispose(); throw new IOException("is damaged"); }
        for (int level = 1; level < pixels.Levels; level++) pixels.Halve(level);
        if (!pixels.Coloured()) pixels.Narrow();
        return pixels;
    }

    void Halve(int level)
    {
        var (width, height) = Size(level);
        int row = Width >> (level - 1);
        uint* from = start + Offset(level - 1), to = start + Offset(level);
        for (int y = 0; y < height; y++, from += row * 2)
            for (int x = 0; x < width; x++) *to++ = Mean(from[2 * x], from[2 * x + 1], from[2 * x + row], from[2 * x + row + 1]);
    }

    /// <summary>The file's format leaves a trace of colour in what is grey.</summary>
    bool Coloured()
    {
        const int trace = 3;
        for (uint* pixel = start, end = start + Width * Height; pixel < end; pixel++)
        {
            int red = (byte)*pixel, green = (byte)(*pixel >> 8), blue = (byte)(*pixel >> 16);
            if (Math.Abs(red - green) > trace || Math.Abs(blue - green) > trace) return true;
        }
        return false;
    }

    void Narrow()
    {
        var to = (ushort*)start;
        for (int i = 0; i < Offset(Levels); i++) to[i] = (ushort)(start[i] >> 8 & 0xFF | start[i] >> 24 << 8);
        Grey = true;
    }

    /// <summary>Two of the four bytes at a time, each with room above for the sum.</summary>
    static uint Mean(uint a, uint b, uint c, uint d)
    {
        const uint half = 0x00FF00FF, round = 0x00020002;
        uint even = ((a & half) + (b & half) + (c & half) + (d & half) + round) >> 2 & half;
        uint odd = ((a >> 8 & half) + (b >> 8 & half) + (c >> 8 & half) + (d >> 8 & half) + round) >> 2 & half;
        return even | odd << 8;
    }

    public void Dispose() { NativeMemory.Free(start); start = null; }
}
