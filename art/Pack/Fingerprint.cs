using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Art;

/// <summary>
/// What a figure is, in two numbers: every outline, colour and bone, and every key of its movements. While they stay the same, nothing has to
/// be drawn again.
/// </summary>
sealed class Fingerprint
{
    readonly IncrementalHash sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);

    public static string Looks(IEnumerable<Figure> skins) => Of(p =>
    {
        foreach (var f in skins)
            p.Look(f);
    });

    public static string Moves(Figure f) => Of(p => p.Move(f));

    /// <summary>One number for several.</summary>
    public static string Of(params IEnumerable<string> prints) => Of(p => p.Add(string.Join(' ', prints)));

    static string Of(Action<Fingerprint> read)
    {
        var p = new Fingerprint();
        using (p.sum)
        {
            read(p);
            return Convert.ToHexString(p.sum.GetHashAndReset());
        }
    }

    void Add(string text) => sum.AppendData(Encoding.UTF8.GetBytes(text + '\n'));

    void Add(SKPath path)
    {
        sum.AppendData(MemoryMarshal.AsBytes<SKPoint>(path.Points));
        Add($"{path.VerbCount} {path.FillType}");
    }

    void Look(Figure f)
    {
        Add($"{f.Name} {f.Wears} {f.RimColor} {f.InkScale}");
        foreach (var p in f.Parts)
        {
            Add($"{p.Name} {p.Parent} {p.Pivot} {p.Tip} {p.Give} {p.Hidden} {p.Instead} {p.Casts} {(p.Glows ? "glows" : "")} {p.ShadowTint}");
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
    }

    void Move(Figure f)
    {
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
