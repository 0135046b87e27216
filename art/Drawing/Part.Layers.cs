namespace Art;

public sealed partial class Part
{
    internal readonly List<Layer> Layers = [];

    internal abstract record Layer;

    internal sealed record Solid(SKPath Path, string Paint, Skin Skin, float Ink, bool Joined, List<Mark> Marks) : Layer;

    internal sealed record Brush(Action<SKCanvas> Draw) : Layer
    {
        /// <summary>What it draws; the picture knows its own bounds.</summary>
        public SKPicture Record()
        {
            using var r = new SKPictureRecorder();
            Draw(r.BeginRecording(new(-4000, -4000, 4000, 4000), true));
            return r.EndRecording();
        }
    }

    internal sealed record Mark(SKPath Path, string Paint, float Blur, float Line, float Alpha);

    /// <summary>A body of one colour: inked round its edge and lit.</summary>
    public Part Fill(string paint, SKPath path, Skin? skin = null, float ink = 3)
    {
        Layers.Add(new Solid(path, paint, skin ?? Skin.Soft, ink, false, []));
        return this;
    }

    public Part Fill(string paint, string points, Skin? skin = null, float ink = 3) => Fill(paint, Form.Blob(points), skin, ink);

    /// <summary>A body that grows out of the ones before it: no ink line between them.</summary>
    public Part Join(string paint, SKPath path, Skin? skin = null, float ink = 3)
    {
        Layers.Add(new Solid(path, paint, skin ?? Skin.Soft, ink, true, []));
        return this;
    }

    public Part Join(string paint, string points, Skin? skin = null, float ink = 3) => Join(paint, Form.Blob(points), skin, ink);

    /// <summary>Paint upon the last body only, lit with it: belly, stripe, blush (blur), seam (line).</summary>
    public Part On(string paint, SKPath path, float blur = 0, float line = 0, float alpha = 1)
    {
        ((Solid)Layers[^1]).Marks.Add(new(path, paint, blur, line, alpha));
        return this;
    }

    public Part On(string paint, string points, float blur = 0, float alpha = 1) => On(paint, Form.Blob(points), blur, 0, alpha);

    /// <summary>A fold or seam in the ink of the last body.</summary>
    public Part Seam(string points, float line = 3.2f, float alpha = 0.75f)
    {
        var s = (Solid)Layers[^1];
        var c = Tone.Core(s.Paint);
        s.Marks.Add(
            new(Form.Taper(points, 0.3f, line, line * 0.7f, 0.3f), Tone.Shift(c, l => l * 0.58f, k => k * 0.95f + 0.01f, 310, 34).ToString(), 0,
                0, alpha));
        return this;
    }

    /// <summary>Anything else, drawn as it is: eyes, light.</summary>
    public Part Free(Action<SKCanvas> draw)
    {
        Layers.Add(new Brush(draw));
        return this;
    }

    /// <summary>A soft light around a point, or a glowing shape.</summary>
    public Part Halo(string color, float x, float y, float r, float alpha = 0.8f) =>
        Free(c =>
        {
            var k = SKColor.Parse(color);
            using var p = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateRadialGradient(new(x, y), r,
                    [k.WithAlpha((byte)(255 * alpha)), k.WithAlpha((byte)(90 * alpha)), k.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp),
            };
            c.DrawCircle(x, y, r, p);
        });
}
