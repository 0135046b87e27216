using Engine.Sound;

namespace Listen;

static class Wav
{
    public static void Write(string path, ReadOnlySpan<float> stereo)
    {
        using var to = new BinaryWriter(File.Create(path));
        int bytes = stereo.Length * 2;
        to.Write("RIFF"u8); to.Write(36 + bytes); to.Write("WAVEfmt "u8); to.Write(16);
        to.Write((short)1); to.Write((short)2); to.Write(Pitch.Rate); to.Write(Pitch.Rate * 4); to.Write((short)4); to.Write((short)16);
        to.Write("data"u8); to.Write(bytes);
        foreach (float x in stereo) to.Write((short)MathF.Round(Math.Clamp(x, -1, 1) * 32767));
    }
}
