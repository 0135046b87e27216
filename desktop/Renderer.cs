using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>Draws batches. Every OpenGL call of the program is in this class.</summary>
sealed unsafe partial class Renderer
{
    /// <summary>Frames in turn write to buffers of their own, so that nobody waits for the card to finish the last one.</summary>
    readonly Buffers[] buffers;
    int turn;

    /// <summary>There is no graphics card: the processor draws.</summary>
    public bool Software { get; }
    /// <summary>Leaves out the drawing itself, so that a benchmark can tell the program's own work from that of a software rasteriser.</summary>
    public bool Idle { get; set; }
    public int Calls { get; private set; }
    /// <summary>Pictures that the last frame should have shown, and that were still on their way.</summary>
    public int Missing { get; private set; }

    /// <summary>The window's context must be current. `assist` makes another one current on the thread that asks, if there is one.</summary>
    public Renderer(Func<bool> assist)
    {
        Gl.Load();
        string card = Gl.Text(Gl.RendererName);
        Software = card.Contains("llvmpipe") || card.Contains("softpipe") || card.Contains("SwiftShader");
        if (Software) Batch.Room = 4;
        buffers = [new(), new(), new()];
        Gl.Enable(Gl.Blend); Gl.Enable(Gl.ScissorTest);
        // colours are multiplied by their opacity; what adds light has colour without opacity
        Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
        int most; Gl.GetIntegerv(Gl.MaxTextureSize, &most); largest = most;
        blank = CreateBlank();
        carrier = new(() => Carry(assist)) { IsBackground = true, Name = "Pictures" };
        carrier.Start();
    }

    public void Draw(Batch batch)
    {
        var screen = batch.Screen;
        turn = (turn + 1) % buffers.Length;
        buffers[turn].Fill(batch);

        Gl.Viewport(0, 0, (int)screen.X, (int)screen.Y);
        Gl.Scissor(0, 0, (int)screen.X, (int)screen.Y);
        Gl.ClearColor(batch.Ground.R / 255f, batch.Ground.G / 255f, batch.Ground.B / 255f, 1);
        if (!Idle) Gl.Clear(Gl.ColourBuffer);

        Calls = Missing = 0;
        var calls = batch.Calls;
        for (int i = 0; i < calls.Length; i++) Draw(batch, calls[i], batch.Bases[i], screen);
        // on a display that nobody sees a swap does nothing, and the frames would pile up
        Gl.Flush();
        if (now % Apart == 0) BuildAhead();
    }

    void Draw(Batch batch, in Call call, int firstVertex, Vector2 screen)
    {
        int left = Math.Max(0, (int)MathF.Round(call.Clip.X)), right = (int)MathF.Round(Math.Min(call.Clip.Z, screen.X));
        int top = Math.Max(0, (int)MathF.Round(call.Clip.Y)), bottom = (int)MathF.Round(Math.Min(call.Clip.W, screen.Y));
        if (right <= left || bottom <= top) return;
        Gl.Scissor(left, (int)screen.Y - bottom, right - left, bottom - top);
        Use(call.Textures, screen);
        for (int t = 0; t < call.Textures; t++) Bind(t, batch.Textures[call.FirstTexture + t]);
        if (!Idle) Gl.DrawElementsBaseVertex(Gl.Triangles, call.Count, Gl.UnsignedShort, call.First * sizeof(ushort), firstVertex);
        Calls++;
    }

    /// <summary>What was drawn, from the upper row down, 4 bytes a pixel.</summary>
    public static byte[] Read(int width, int height)
    {
        var pixels = new byte[width * height * 4];
        fixed (byte* first = pixels)
            for (int y = 0; y < height; y++) Gl.ReadPixels(0, height - 1 - y, width, 1, Gl.Rgba, Gl.UnsignedByte, first + y * width * 4);
        return pixels;
    }
}
