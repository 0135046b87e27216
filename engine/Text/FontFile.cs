using static System.Buffers.Binary.BinaryPrimitives;

namespace Engine;

/// <summary>
/// Whoever draws letters trusts the font's file, and a damaged one would take the whole program along. So it is looked at first: each
/// of its tables has to lie in it, and to have the sum that stands beside its name. Systems keep several faces in one file: a collection.
/// </summary>
static class FontFile
{
    /// <summary>Larger tables hold the shapes of ten thousand signs: to add them up would be felt at the start.</summary>
    const int Largest = 1 << 19;
    const int Head = 12, Entry = 16;

    public static bool IsSound(ReadOnlySpan<byte> file)
    {
        if (file.Length < Head) return false;
        if (!file.StartsWith("ttcf"u8)) return IsSound(file, 0);
        uint faces = ReadUInt32BigEndian(file[8..]);
        if (faces == 0 || Head + 4L * faces > file.Length) return false;
        for (int i = 0; i < faces; i++) if (!IsSound(file, ReadUInt32BigEndian(file[(Head + 4 * i)..]))) return false;
        return true;
    }

    static bool IsSound(ReadOnlySpan<byte> file, uint start)
    {
        if (start + (long)Head > file.Length) return false;
        var face = file[(int)start..];
        int tables = ReadUInt16BigEndian(face[4..]);
        if (tables == 0 || face.Length < Head + tables * Entry) return false;
        for (int i = 0; i < tables; i++)
        {
            var entry = face.Slice(Head + i * Entry, Entry);
            uint sum = ReadUInt32BigEndian(entry[4..]), at = ReadUInt32BigEndian(entry[8..]), length = ReadUInt32BigEndian(entry[12..]);
            if ((long)at + length > file.Length) return false;
            if (length > Largest) continue;
            var table = file.Slice((int)at, (int)length);
            // this one holds a sum of the whole file, which was put in last
            if (entry.StartsWith("head"u8) && length > Head) sum += ReadUInt32BigEndian(table[8..]);
            if (Sum(table) != sum) return false;
        }
        return true;
    }

    /// <summary>Of its words; the last one may be cut short.</summary>
    static uint Sum(ReadOnlySpan<byte> table)
    {
        uint sum = 0;
        int at = 0;
        for (; at + 4 <= table.Length; at += 4) sum += ReadUInt32BigEndian(table[at..]);
        for (int shift = 24; at < table.Length; at++, shift -= 8) sum += (uint)table[at] << shift;
        return sum;
    }
}
