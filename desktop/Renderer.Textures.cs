using System.Collections.Concurrent;
using Engine;

namespace Desktop;

/// <summary>
/// Brings pictures to the graphics card without holding up a frame: workers read the files, and what they have read goes over in
/// strips, the smallest size first, so that a picture is soft for a moment and never missing.
/// </summary>
unsafe partial class Renderer
{
    /// <summary>Bytes that go over in a frame: well below a millisecond on any card.</summary>
    const int Share = 4 << 20;
    /// <summary>Bytes for which room is made in a frame; some drivers clear it first.</summary>
    const long Room = 8 << 20;
    /// <summary>Bytes that all of them may take, and the frames in which one was seen not long ago.</summary>
    const long Most = 256 << 20, Fresh = 60;

    enum State { Waiting, Arriving, Here }

    sealed class Paper
    {
        public uint Name;
        public State State;
        public Texture Texture = null!;
        public Pixels? Pixels;
        public int Level, Row, Width, Height;
        public long Seen;
        /// <summary>With its smaller sizes.</summary>
        public long Bytes => Width * Height * 16L / 3;
    }

    readonly List<Paper?> papers = [null];
    readonly Stack<int> free = [];
    readonly ConcurrentQueue<(Paper, Pixels?)> read = [];
    readonly Queue<Paper> arriving = [];
    readonly int largest;
    readonly uint[] bound = new uint[Batch.Slots];
    uint blank;
    int waiting;
    long now;

    /// <summary>What the pictures take on the graphics card.</summary>
    public long Bytes { get; private set; }
    /// <summary>Pictures on their way; 0 when all that was drawn so far is really seen.</summary>
    public int Waiting => waiting;
    /// <summary>Takes all that has been read in one frame, however long that takes: for screenshots.</summary>
    public bool Hurry { get; set; }

    void CreateBlank()
    {
        uint nothing = 0;
        blank = Create(repeats: false, levels: 1);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba8, 1, 1, 0, Gl.Rgba, Gl.UnsignedByte, &nothing);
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
        for (long room = Hurry ? long.MaxValue : Room; room > 0 && read.TryDequeue(out var done); room -= done.Item1.Bytes) Unpack(done.Item1, done.Item2);
        int left = Hurry ? int.MaxValue : Share;
        while (left > 0 && arriving.TryPeek(out var next))
        {
            news = true;
            if (Send(next, ref left)) arriving.Dequeue();
        }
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
        ThreadPool.UnsafeQueueUserWorkItem(Read, paper, preferLocal: false);
    }

    void Read(Paper paper)
    {
        Pixels? pixels = null;
        try { pixels = Pixels.Read(Path.Combine(Assets.Art, paper.Texture.File), largest); }
        catch (Exception e) { Faults.Report($"The picture '{paper.Texture.File}' {e.Message}."); }
        read.Enqueue((paper, pixels));
    }

    void Unpack(Paper paper, Pixels? pixels)
    {
        if (pixels == null) { waiting--; return; }
        paper.Pixels = pixels;
        (paper.Width, paper.Height, paper.Level) = (pixels.Width, pixels.Height, pixels.Levels - 1);
        paper.Name = Create(paper.Texture.Repeats, pixels.Levels);
        Bytes += paper.Bytes;
        // room for all sizes at once: some drivers copy everything when it comes piece by piece
        if (Gl.TexStorage2D != null) Gl.TexStorage2D(Gl.Texture2D, pixels.Levels, Gl.Rgba8, pixels.Width, pixels.Height);
        else for (int level = 0; level < pixels.Levels; level++)
        {
            var (width, height) = pixels.Size(level);
            Gl.TexImage2D(Gl.Texture2D, level, (int)Gl.Rgba8, width, height, 0, Gl.Rgba, Gl.UnsignedByte, null);
        }
        arriving.Enqueue(paper);
    }

    /// <summary>Sends as much as is left; true when the whole picture is over.</summary>
    bool Send(Paper paper, ref int left)
    {
        var pixels = paper.Pixels!;
        BindHere(paper.Name);
        while (left > 0)
        {
            var (width, height) = pixels.Size(paper.Level);
            int rows = Math.Clamp(left / (width * 4), 1, height - paper.Row);
            Gl.TexSubImage2D(Gl.Texture2D, paper.Level, 0, paper.Row, width, rows, Gl.Rgba, Gl.UnsignedByte, pixels.Level(paper.Level) + paper.Row * width);
            left -= rows * width * 4;
            paper.Row += rows;
            if (paper.Row < height) continue;
            Gl.TexParameteri(Gl.Texture2D, Gl.BaseLevel, paper.Level);
            paper.State = State.Arriving;
            paper.Row = 0;
            if (paper.Level-- > 0) continue;
            paper.State = State.Here;
            paper.Pixels = null;
            pixels.Dispose();
            waiting--;
            Sweep();
            return true;
        }
        return false;
    }

    /// <summary>A texture that the game paints while it runs: letters. Only the rows that changed go over.</summary>
    bool Repaint(Paper paper, Texture texture)
    {
        if (paper.Name == 0) paper.Name = Create(texture.Repeats, levels: 1);
        bool resized = paper.Width != texture.Width || paper.Height != texture.Height;
        var (from, to) = resized ? (0, texture.Height) : texture.Dirty;
        if (to <= from) return false;
        BindHere(paper.Name);
        fixed (byte* first = texture.Pixels)
            if (resized) Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba8, texture.Width, texture.Height, 0, Gl.Rgba, Gl.UnsignedByte, first);
            else Gl.TexSubImage2D(Gl.Texture2D, 0, 0, from, texture.Width, to - from, Gl.Rgba, Gl.UnsignedByte, first + from * texture.Width * 4);
        (paper.Width, paper.Height, paper.State) = (texture.Width, texture.Height, State.Here);
        texture.Dirty = default;
        return true;
    }

    uint Create(bool repeats, int levels)
    {
        uint name;
        Gl.GenTextures(1, &name);
        BindHere(name);
        int wrap = (int)(repeats ? Gl.Repeat : Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, wrap);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, wrap);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)(levels > 1 ? Gl.LinearMipmapLinear : Gl.Linear));
        Gl.TexParameteri(Gl.Texture2D, Gl.BaseLevel, levels - 1);
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, levels - 1);
        return name;
    }

    void Bind(int unit, Texture texture)
    {
        var paper = papers[texture.Handle]!;
        uint name = paper.State == State.Waiting ? blank : paper.Name;
        if (bound[unit] == name) return;
        Gl.ActiveTexture(Gl.Texture0 + (uint)unit);
        Gl.BindTexture(Gl.Texture2D, name);
        bound[unit] = name;
    }

    /// <summary>To change it. The last unit is seldom needed for drawing.</summary>
    void BindHere(uint name)
    {
        Gl.ActiveTexture(Gl.Texture0 + Batch.Slots - 1);
        Gl.BindTexture(Gl.Texture2D, name);
        bound[Batch.Slots - 1] = name;
    }

    /// <summary>When there are too many, lets go those that haven't been seen for the longest time. Drawn again, they are read again.</summary>
    void Sweep()
    {
        while (Bytes > Most)
        {
            Paper? oldest = null;
            foreach (var paper in papers)
                if (paper is { State: State.Here, Texture.Pixels: null } && paper.Seen < now - Fresh && paper.Seen < (oldest?.Seen ?? long.MaxValue)) oldest = paper;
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
}
