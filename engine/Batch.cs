using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>How a corner's picture becomes colour.</summary>
public enum Formula : byte
{
    /// <summary>Picture times Colour. Second holds: R flash to white, G burns away, B grey, A how far it adds light instead of covering.</summary>
    Picture,
    /// <summary>A particle of two colours: dark parts take Colour, bright ones Second; Second.A adds light.</summary>
    Spark,
    /// <summary>The shade is the letter in Colour, the opacity letter and rim in Second.</summary>
    Letter,
    /// <summary>No picture: Colour alone.</summary>
    Plain,
}

/// <summary>One corner of what is drawn. X and Y are pixels from the upper left; W is the distance for true perspective, 1 on flat things.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public float X, Y, W, U, V;
    public Ink Colour, Second;
    /// <summary>Stain is a colour in 3, 3 and 2 bits, Share how far a picture takes it on.</summary>
    public byte Slot, Formula, Stain, Share;

    /// <summary>A colour that is mixed in by its opacity, whatever the picture's own.</summary>
    public void Mix(Ink ink) => (Stain, Share) = ((byte)(Steps(ink.R, 7) << 5 | Steps(ink.G, 7) << 2 | Steps(ink.B, 3)), ink.A);
    static int Steps(byte part, int most) => (part * most + 127) / 255;
}

/// <summary>Indices from First on, drawn with these textures inside this clip (left, top, right, bottom in pixels).</summary>
public readonly record struct Call(int First, int Count, int FirstTexture, int Textures, Vector4 Clip);

/// <summary>
/// Collects a frame as triangles in painter's order. Nothing is allocated once the buffers have grown. Everything blends the same
/// way, so only a new clip or a seventeenth texture begins a new call.
/// </summary>
public sealed partial class Batch
{
    public const int Slots = 16;
    /// <summary>Textures that a call may have. Where the processor draws it reads all of them for every pixel, so a few are much quicker there.</summary>
    public static int Room { get; set; } = Slots;

    Vertex[] vertices = new Vertex[16384];
    ushort[] indices = new ushort[24576]; // counted from the call's own first vertex
    readonly List<Call> calls = [];
    readonly List<int> bases = [];
    readonly List<Texture> textures = [];
    int vertexCount, indexCount, firstIndex, firstVertex, firstTexture;
    Vector4 clip;

    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, vertexCount);
    public ReadOnlySpan<ushort> Indices => indices.AsSpan(0, indexCount);
    public ReadOnlySpan<Call> Calls => CollectionsMarshal.AsSpan(calls);
    /// <summary>For each call the vertex that its indices count from.</summary>
    public ReadOnlySpan<int> Bases => CollectionsMarshal.AsSpan(bases);
    public IReadOnlyList<Texture> Textures => textures;
    public Vector2 Screen { get; private set; }
    /// <summary>Letters of it are still on their way.</summary>
    internal bool LacksLetters { get; set; }
    /// <summary>Nothing is missing in it: all its letters are drawn, all its textures on the graphics card.</summary>
    public bool Arrived => !LacksLetters && !textures.Exists(static texture => texture.Awaited);
    /// <summary>The colour of the empty screen.</summary>
    public Ink Ground { get; set; } = "#1a0f40";

    public void Start(Vector2 screen)
    {
        foreach (var texture in textures) texture.Slot = -1;
        calls.Clear(); bases.Clear(); textures.Clear();
        vertexCount = indexCount = firstIndex = firstVertex = firstTexture = 0;
        LacksLetters = false;
        Screen = screen;
        clip = new(0, 0, screen.X, screen.Y);
    }

    public void Finish() => Cut();

    /// <summary>Whether the other one looks the same: then nothing has to be drawn again.</summary>
    public bool Same(Batch other) =>
        Screen == other.Screen && Ground == other.Ground && vertexCount == other.vertexCount && Calls.SequenceEqual(other.Calls)
        && CollectionsMarshal.AsSpan(textures).SequenceEqual(CollectionsMarshal.AsSpan(other.textures))
        && MemoryMarshal.AsBytes(Vertices).SequenceEqual(MemoryMarshal.AsBytes(other.Vertices)) && Indices.SequenceEqual(other.Indices);

    /// <summary>What is drawn from now on stays inside (left, top, right, bottom). Returns the clip before, to be set again.</summary>
    public Vector4 Clip(Vector4 to)
    {
        var before = clip;
        if (to != clip) { Cut(); clip = to; }
        return before;
    }

    /// <summary>Room for so many corners and indices, which the caller fills. Indices count from `first`.</summary>
    public Span<Vertex> Take(int corners, int count, out Span<ushort> into, out ushort first)
    {
        if (vertexCount - firstVertex + corners > ushort.MaxValue) Cut();
        if (vertexCount + corners > vertices.Length) Array.Resize(ref vertices, Math.Max(vertices.Length * 2, vertexCount + corners));
        if (indexCount + count > indices.Length) Array.Resize(ref indices, Math.Max(indices.Length * 2, indexCount + count));
        first = (ushort)(vertexCount - firstVertex);
        into = indices.AsSpan(indexCount, count);
        var room = vertices.AsSpan(vertexCount, corners);
        vertexCount += corners; indexCount += count;
        return room;
    }

    /// <summary>How many corners there are so far, and all that have come since then: whoever has drawn them may change them.</summary>
    public int Corners => vertexCount;
    public Span<Vertex> Since(int corners) => vertices.AsSpan(corners, vertexCount - corners);

    /// <summary>Four corners: upper left, upper right, lower right, lower left.</summary>
    public Span<Vertex> Quad()
    {
        var room = Take(4, 6, out var into, out ushort first);
        into[0] = first; into[1] = (ushort)(first + 1); into[2] = (ushort)(first + 2);
        into[3] = first; into[4] = (ushort)(first + 2); into[5] = (ushort)(first + 3);
        return room;
    }

    /// <summary>The number by which corners name this texture. Ask before Take: a new call may begin.</summary>
    public byte Slot(Texture texture)
    {
        if (texture.Slot >= firstTexture && texture.Slot < textures.Count && textures[texture.Slot] == texture) return (byte)(texture.Slot - firstTexture);
        if (textures.Count - firstTexture >= Room) { Cut(); firstTexture = textures.Count; }
        texture.Slot = textures.Count;
        textures.Add(texture);
        return (byte)(texture.Slot - firstTexture);
    }

    void Cut()
    {
        if (indexCount > firstIndex)
        {
            calls.Add(new(firstIndex, indexCount - firstIndex, firstTexture, textures.Count - firstTexture, clip));
            bases.Add(firstVertex);
        }
        firstIndex = indexCount; firstVertex = vertexCount;
    }
}
