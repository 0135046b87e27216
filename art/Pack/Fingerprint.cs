using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Art;

/// <summary>
/// A figure's fingerprint: every outline, colour, bone and key in one number. While it stays the same, nothing has to be drawn again.
/// </summary>
sealed class Fingerprint : IDisposable
{
    static readonly string rules = Sources.Print("art.csproj", "Drawing/", "Motion/", "Pack/Pack.cs", "Pack/Atlas.cs", "Pack/Skyline.cs", "Pack/Files.cs");
    readonly IncrementalHash sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);

    public static string Of(IEnumerable<Figure> skins, float scale)
    {
        using var p = new Fingerprint();
        p.Add($"{rules} {scale}");
        foreach (var f in skins)
            p.Add(f);
        return Convert.ToHexString(p.sum.GetHashAndReset());
    }

    public void Dispose() => sum.Dispose();

    void Add(string text) => sum.AppendData(Encoding.UTF8.GetBytes(FormattableString.Invariant($"{text}\n")));

    void Add(SKPath path)
    {
        sum.AppendData(MemoryMarshal.AsBytes<SKPoint>(path.Points));
        Add($"{path.VerbCount} {path.FillType}");
    }

    void Add(Figure f)
    {
        Add($"{f.Name} {f.Wears} {f.RimColor} {f.InkScale}");
        foreach (var p in f.Parts)
        {
            Add($"{p.Name} {p.Parent} {p.Pivot} {p.Tip} {p.Give} {p.Hidden} {p.Instead} {p.Casts} {p.Glows} {p.ShadowTint}");
            foreach (var layer in p.Layers)
                if (layer is Part.Solid s)
                {
                    Add($"{s.Paint} {s.Skin} {s.Ink} {s.Joined}");
                    Add(s.Path);
                    foreach (var m in s.Marks)
                    {
                        Add($"{m.Paint} {m.Blur} {m.Line} {m.Alpha}");
                        Add(m.Path);
                    }
                }
                else
                {
                    using var picture = ((Part.Brush)layer).Record();
                    using var data = picture.Serialize();
                    sum.AppendData(data.AsSpan());
                }
        }
        foreach (var (name, m) in f.Motions)
        {
            Add($"{name} {m.Seconds} {m.Loops} {string.Join(',', m.Events)}");
            foreach (var (what, curve) in m.Tracks)
            {
                Add($"{what}");
                foreach (var k in curve.Keys)
                    Add($"{k.At} {k.Value} {k.Hard}");
            }
        }
    }
}
