using System.Collections.Concurrent;
using System.Threading.Channels;
using Engine;

namespace Desktop;

/// <summary>
/// Brings pictures to the graphics card without holding up a frame: workers read the files, and a carrier with a context of its own, which
/// shares its textures with the window's, takes them over.
/// </summary>
unsafe partial class Renderer : IDisposable
{
    /// <summary>Bytes that all of them may take, and the frames in which one was seen not long ago.</summary>
    const long Most = 256 << 20, Fresh = 60;

    sealed class Paper
    {
        public uint Name;
        public bool Here;
        public Texture Texture = null!;
        public int Width, Height;
        public long Seen, Bytes;
    }

    readonly List<Paper?> papers = [null];
    readonly Stack<int> free = [];
    readonly Channel<(Paper, Pixels)> read = Channel.CreateUnbounded<(Paper, Pixels)>();
    readonly ConcurrentQueue<Paper> arrived = [];
    readonly Thread carrier;
    readonly int largest;
    readonly uint[] bound = new uint[Batch.Slots];
    readonly uint blank;
    /// <summary>There is no second context: this thread carries one picture a frame.</summary>
    volatile bool alone;
    int waiting;
    long now;

    /// <summary>What those take that were seen since this frame. The number of the last one is <see cref="Now"/>.</summary>
    public long SeenSince(long frame) => papers.Sum(p => p?.Seen > frame ? p.Bytes : 0);
    public long Now => now;
    /// <summary>What the pictures take on the graphics card.</summary>
    public long Bytes { get; private set; }
    /// <summary>Pictures on their way; 0 when all that was drawn so far is really seen.</summary>
    public int Waiting => waiting;

    uint CreateBlank()
    {
        uint nothing = 0, name = Create(Beyond.Edge, levels: 1, grey: false);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba8, 1, 1, 0, Gl.Rgba, Gl.UnsignedByte, &nothing);
        return name;
    }

    /// <summary>Before a batch is drawn. True when its pictures have changed since the last time.</summary>
    public bool Fetch(Batch batch)
    {
        bool news = false;
        now++;
        for (int i = 0; i < batch.Textures.Count; i++)
        {
            var texture = batch.Textures[i];
            if (texture.Handle == 0) Welcome(texture);
            var paper = papers[texture.Handle]!;
            paper.Seen = now;
            if (texture.Pixels != null) news |= Repaint(paper, texture);
        }
        while (Assets.Soon.TryDequeue(out var soon)) if (soon.Handle == 0) Welcome(soon);
        if (alone && read.Reader.TryRead(out var one)) { FreeUnit(); Carry(one.Item1, one.Item2); }
        while (arrived.TryDequeue(out var paper))
        {
            news = true;
            waiting--;
            paper.Texture.Awaited = false;
            paper.Here = paper.Name != 0;
            Bytes += paper.Bytes;
        }
        Sweep();
        return news;
    }

    void Welcome(Texture texture)
    {
        var paper = new Paper { Texture = texture, Seen = now };
        if (!free.TryPop(out int at)) { at = papers.Count; papers.Add(null); }
        papers[at] = paper;
        texture.Handle = at;
        if (texture.Pixels != null) return;
        waiting++;
        texture.Awaited = true;
        ThreadPool.UnsafeQueueUserWorkItem(Read, paper, preferLocal: false);
    }

    void Read(Paper paper)
    {
        try
        {
            var pixels = Pixels.Read(Path.Combine(Assets.Art, paper.Texture.File), largest);
            if (!read.Writer.TryWrite((paper, pixels))) pixels.Dispose();
        }
        catch (Exception e)
        {
            Faults.Report($"The picture '{paper.Texture.File}' {e.Message}.");
            arrived.Enqueue(paper);
        }
    }

    void Carry(Func<bool> assist)
    {
        if (!assist()) { alone = true; return; }
        while (read.Reader.WaitToReadAsync().AsTask().GetAwaiter().GetResult())
            while (read.Reader.TryRead(out var one)) Carry(one.Item1, one.Item2);
    }

    void Carry(Paper paper, Pixels pixels)
    {
        uint name = Create(paper.Texture.Beyond, pixels.Levels, pixels.Grey);
        var (kept, given) = Form(pixels.Grey);
        // room for all sizes at once: some drivers copy everything when it comes piece by piece
        if (Gl.TexStorage2D != null) Gl.TexStorage2D(Gl.Texture2D, pixels.Levels, kept, pixels.Width, pixels.Height);
        for (int level = 0; level < pixels.Levels; level++)
        {
            var (width, height) = pixels.Size(level);
            if (Gl.TexStorage2D == null) Gl.TexImage2D(Gl.Texture2D, level, (int)kept, width, height, 0, given, Gl.UnsignedByte, pixels.Level(level));
            else Gl.TexSubImage2D(Gl.Texture2D, level, 0, 0, width, height, given, Gl.UnsignedByte, pixels.Level(level));
        }
        paper.Bytes = pixels.Bytes;
        pixels.Dispose();
        Gl.Finish(); // only then other contexts may use it
        paper.Name = name;
        arrived.Enqueue(paper);
    }

    /// <summary>A texture that the game paints while it runs: letters. Only the rows that changed go over.</summary>
    bool Repaint(Paper paper, Texture texture)
    {
        bool resized = paper.Width != texture.Width || paper.Height != texture.Height;
        var (from, to) = resized ? (0, texture.Height) : texture.Dirty;
        if (to <= from) return false;
        FreeUnit();
        int row = texture.Pixels!.Length / texture.Height;
        bool grey = row == texture.Width * 2;
        var (kept, given) = Form(grey);
        if (paper.Name == 0) paper.Name = Create(texture.Beyond, levels: 1, grey); else Gl.BindTexture(Gl.Texture2D, paper.Name);
        fixed (byte* first = texture.Pixels)
            if (resized) Gl.TexImage2D(Gl.Texture2D, 0, (int)kept, texture.Width, texture.Height, 0, given, Gl.UnsignedByte, first);
            else Gl.TexSubImage2D(Gl.Texture2D, 0, 0, from, texture.Width, to - from, given, Gl.UnsignedByte, first + from * row);
        (paper.Width, paper.Height, paper.Here) = (texture.Width, texture.Height, true);
        Bytes += texture.Pixels!.Length - paper.Bytes;
        paper.Bytes = texture.Pixels.Length;
        texture.Dirty = default;
        return true;
    }

    /// <summary>As what the card keeps it, and as what it is given: without colours two bytes a pixel are enough.</summary>
    static (uint Kept, uint Given) Form(bool grey) => grey ? (Gl.Rg8, Gl.Rg) : (Gl.Rgba8, Gl.Rgba);

    /// <summary>On the unit in use. The shader sees all pictures alike: a grey one has its shade in all three colours.</summary>
    static uint Create(Beyond beyond, int levels, bool grey)
    {
        uint name;
        Gl.GenTextures(1, &name);
        Gl.BindTexture(Gl.Texture2D, name);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, (int)(beyond == Beyond.Edge ? Gl.ClampToEdge : Gl.Repeat));
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, (int)(beyond == Beyond.Everywhere ? Gl.Repeat : Gl.ClampToEdge));
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)(levels > 1 ? Gl.LinearMipmapLinear : Gl.Linear));
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, levels - 1);
        if (!grey) return name;
        Gl.PixelStorei(Gl.UnpackAlignment, 2); // rows of an odd width end in the middle of four bytes
        foreach (uint colour in (ReadOnlySpan<uint>)[Gl.SwizzleR, Gl.SwizzleG, Gl.SwizzleB]) Gl.TexParameteri(Gl.Texture2D, colour, (int)Gl.Red);
        Gl.TexParameteri(Gl.Texture2D, Gl.SwizzleA, (int)Gl.Green);
        return name;
    }

    void Bind(int unit, Texture texture)
    {
        var paper = papers[texture.Handle]!;
        if (!paper.Here) Missing++;
        uint name = paper.Here ? paper.Name : blank;
        if (bound[unit] == name) return;
        Gl.ActiveTexture(Gl.Texture0 + (uint)unit);
        Gl.BindTexture(Gl.Texture2D, name);
        bound[unit] = name;
    }

    /// <summary>To change textures on it. The last one is seldom needed for drawing.</summary>
    void FreeUnit()
    {
        Gl.ActiveTexture(Gl.Texture0 + Batch.Slots - 1);
        bound[Batch.Slots - 1] = 0;
    }

    /// <summary>When there are too many, lets go those that haven't been seen for the longest time. Drawn again, they are read again.</summary>
    void Sweep()
    {
        while (Bytes > Most)
        {
            Paper? oldest = null;
            foreach (var paper in papers)
                if (paper is { Here: true, Texture: { Pixels: null, Kept: false } } && paper.Seen < now - Fresh && paper.Seen < (oldest?.Seen ?? long.MaxValue)) oldest = paper;
            if (oldest == null) return;
            Drop(oldest);
        }
    }

    void Drop(Paper paper)
    {
        uint name = paper.Name;
        Gl.DeleteTextures(1, &name);
        Array.Clear(bound);
        Bytes -= paper.Bytes;
        papers[paper.Texture.Handle] = null;
        free.Push(paper.Texture.Handle);
        paper.Texture.Handle = 0;
    }

    /// <summary>The carrier lays down its work before its window goes.</summary>
    public void Dispose()
    {
        read.Writer.Complete();
        while (read.Reader.TryRead(out var left)) left.Item2.Dispose();
        carrier.Join();
    }
}
