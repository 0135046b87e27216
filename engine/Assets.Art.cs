using System.Buffers.Binary;
using System.Collections.Concurrent;

namespace Engine;

/// <summary>What is drawn when the game is built: figures, places, icons.</summary>
public static partial class Assets
{
    static readonly ConcurrentDictionary<string, Texture> textures = new();

    /// <summary>Pictures that will be seen soon: the renderer fetches them before they are drawn.</summary>
    public static ConcurrentQueue<Texture> Soon { get; } = new();

    /// <summary>Fetched too, and never let go while nobody sees it: when it is seen again, it is there.</summary>
    public static void Keep(Texture texture)
    {
        texture.Kept = true;
        Soon.Enqueue(texture);
    }

    /// <summary>The same file always gives the same object. Its pixels are fetched by whoever draws it.</summary>
    public static Texture Texture(string file, Beyond beyond = Beyond.Edge) => textures.GetOrAdd(file, static (file, beyond) =>
    {
        string path = Path.Combine(Art, file);
        if (!File.Exists(path)) { Faults.Report($"There is no picture {file}."); return new(file, 1, 1); }
        try
        {
            var (width, height) = Measure(path);
            return new(file, width, height) { Beyond = beyond };
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Faults.Report($"The picture {file} is damaged."); return new(file, 1, 1); }
    }, beyond);

    /// <summary>Width and height stand in the first bytes of a WebP, in three different ways.</summary>
    static (int, int) Measure(string path)
    {
        Span<byte> b = stackalloc byte[30];
        using (var file = File.OpenRead(path)) file.ReadExactly(b);
        if (!b[8..12].SequenceEqual("WEBP"u8)) throw new IOException();
        switch (b[15])
        {
            case (byte)'X': return (1 + Low(b[24..]) + (b[26] << 16), 1 + Low(b[27..]) + (b[29] << 16));
            case (byte)'L': uint bits = BinaryPrimitives.ReadUInt32LittleEndian(b[21..]); return (1 + (int)(bits & 0x3fff), 1 + (int)(bits >> 14 & 0x3fff));
            default: return (Low(b[26..]) & 0x3fff, Low(b[28..]) & 0x3fff);
        }

        static int Low(ReadOnlySpan<byte> at) => BinaryPrimitives.ReadUInt16LittleEndian(at);
    }
}
