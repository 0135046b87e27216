/*
 * Builds a Figure from its JSON description. Load finds the file and hands its bytes to Read,
 * which takes the bones first and then the skins and clips. The number a bone gets there, its
 * place in the list, is what the rest values, cuts, tracks and drawing order go by, so names must
 * be numbered before ReadSkin and ReadClip look them up. An exception on the way ends in Load,
 * which reports it and gives an empty figure instead.
 */
using System.Numerics;
using System.Text.Json;

namespace Engine;

public sealed partial class Figure
{
    /// <summary>Where one is looked for that is asked for by its mere name.</summary>
    static readonly string[] folders = ["", "Entity/", "Summon/", "BossPet/", "Screen/"];

    /// <summary>
    /// The first folder that has the file wins, and a damaged one there ends the search. The empty
    /// folder comes first, so that a name with its folder in it ("Summon/Nature_Golem") is found as
    /// it stands. The folder found becomes part of the figure's name, from which ReadSkin makes the
    /// path of the picture.
    /// </summary>
    static Figure Load(string name)
    {
        foreach (string folder in folders)
        {
            string file = Path.Combine(Assets.Art, folder, name + ".json");
            if (!File.Exists(file)) continue;
            try { return Read(folder + name, File.ReadAllBytes(file)); }
            catch (Exception e) // a file that is cut off or mixed up can fail in any way
            {
                Faults.Report($"The figure {folder}{name} is damaged: {e.Message}");
                return Nobody(name);
            }
        }
        Faults.Report($"There is no figure {name}.");
        return Nobody(name);
    }

    /// <summary>Takes the place of a figure that is missing: nothing to see, and every clip ends.</summary>
    static Figure Nobody(string name)
    {
        var look = new Skin("Default", new Texture("(nothing)", 1, 1) { Pixels = new byte[4] }, new Cut?[1], [new("all", -1, default)], []);
        // Eyes and Lids have to be set here, because their default of 0 would mean the root bone.
        return new()
        {
            Name = name, Bones = [new("all", -1, default)], Rest = At(1), Order = [0], Eyes = -1, Lids = -1,
            Look = look, Skins = new Dictionary<string, Skin> { [look.Name] = look },
        };
    }

    internal static Figure Read(string name, ReadOnlyMemory<byte> json)
    {
        // Its elements die with the document, so everything taken from it must be copied into
        // arrays, lists or dictionaries before this method returns.
        using var text = JsonDocument.Parse(json);
        var root = text.RootElement;
        // Bone 0 carries all that name no parent. Its own parent of -1 ends every walk up the
        // bones.
        var bones = new List<Bone> { new("all", -1, default) };
        var numbers = new Dictionary<string, int> { ["all"] = 0 };
        var hidden = new List<int>();
        // The root gets -1, which sorts it before bones of the default layer 0.
        var layers = new List<int> { -1 };
        int soft = 0;
        foreach (var b in root.GetProperty("bones").EnumerateArray())
        {
            string bone = b.GetProperty("name").GetString()!;
            // Only bones already read are in the table, so a parent must stand before its children
            // in the file; otherwise the lookup throws and the figure counts as damaged.
            int parent = Maybe(b, "parent") is { } on ? numbers[on.GetString()!] : 0;
            // The bone is not in the list yet, so the count is the number it is about to get.
            if (Maybe(b, "hidden") != null) hidden.Add(bones.Count);
            numbers[bone] = bones.Count;
            layers.Add(Maybe(b, "layer")?.GetInt32() ?? 0);
            var pivot = Point(b.GetProperty("pivot"));
            bool glows = Maybe(b, "glows") != null;
            bones.Add(Maybe(b, "tip") is { } tip ? new(bone, parent, pivot, Point(tip), soft++) { Glows = glows } : new(bone, parent, pivot) { Glows = glows });
        }
        var rest = At(bones.Count);
        // Bone 3, for example, is hidden by value 3 * 10 + 8 = 38.
        foreach (int i in hidden) rest[i * Slot.Count + Slot.Show] = 0;

        float scale = root.GetProperty("scale").GetSingle();
        var skins = new Dictionary<string, Skin>();
        foreach (var s in root.GetProperty("skins").EnumerateObject()) skins[s.Name] = ReadSkin(name, s, numbers, bones, hidden, scale);
        var clips = root.GetProperty("clips").EnumerateObject().ToDictionary(c => c.Name, c => ReadClip(name, c, numbers));
        int[] Those(params string[] names) => [.. names.Where(numbers.ContainsKey).Select(part => numbers[part])];
        // OrderBy is stable, so bones of one layer keep the order of the file: layers -1, 0, 2, 0
        // give the order 0, 1, 3, 2. A figure without skins fails at First.
        return new()
        {
            Name = name, Bones = [.. bones], Rest = rest, Skins = skins, Look = skins.Values.First(), Clips = clips, SoftBones = soft,
            Eyes = numbers.GetValueOrDefault("eyes", -1), Lids = numbers.GetValueOrDefault("lids", -1), Oh = numbers.GetValueOrDefault("oh", -1),
            OtherEyes = Those("lids", "fierce", "joy", "dizzy"), OtherMouths = Those("mouth", "shout", "sad"),
            Legs = [.. bones.Index().Where(bone => bone.Item.Name.StartsWith("leg")).Select(bone => bone.Index)],
            Order = [.. Enumerable.Range(0, bones.Count).OrderBy(i => layers[i])],
            MostTracks = clips.Count == 0 ? 0 : clips.Values.Max(c => c.Tracks.Length),
        };
    }

    static float[] At(int bones)
    {
        var rest = new float[bones * Slot.Count];
        // Sizes, fade and show are factors and rest at 1, everything else at 0.
        for (int i = 0; i < rest.Length; i++) rest[i] = i % Slot.Count is Slot.Wide or Slot.Tall or Slot.Fade or Slot.Show ? 1 : 0;
        return rest;
    }

    static Skin ReadSkin(string figure, JsonProperty skin, Dictionary<string, int> numbers, List<Bone> bones, List<int> hidden, float scale)
    {
        var sheet = Assets.Texture(skin.Name == "Default" ? $"{figure}.webp" : $"{figure}-{skin.Name}.webp");
        var cuts = new Cut?[bones.Count];
        foreach (var cut in skin.Value.EnumerateObject())
        {
            // An unknown bone fails the whole figure here, while ReadClip only skips a track it
            // can't place.
            int i = numbers[cut.Name];
            var on = new Area(cut.Value[0].GetSingle(), cut.Value[1].GetSingle(), cut.Value[2].GetSingle(), cut.Value[3].GetSingle());
            // The first four numbers are the area on the sheet in pixels, the last two its place
            // in the figure. A cut 120 pixels wide is 60 units wide at a scale of 2.
            cuts[i] = new(bones[i], new(cut.Value[4].GetSingle(), cut.Value[5].GetSingle(), on.W / scale, on.H / scale), on, sheet);
        }
        return new(skin.Name, sheet, cuts, bones, hidden);
    }

    static Motion ReadClip(string figure, JsonProperty clip, Dictionary<string, int> numbers)
    {
        var tracks = new List<(int Slot, JsonElement Keys)>();
        foreach (var track in clip.Value.GetProperty("tracks").EnumerateObject())
        {
            int dot = track.Name.IndexOf('.'), what = Array.IndexOf(Slot.Names, track.Name[(dot + 1)..]);
            if (what < 0 || !numbers.TryGetValue(track.Name[..dot], out int bone)) { Faults.Report($"{figure} can't do '{track.Name}' in {clip.Name}."); continue; }
            // Bone and action make one slot: "y" of bone 4 is 4 * 10 + 2 = 42.
            tracks.Add((bone * Slot.Count + what, track.Value));
        }
        tracks.Sort((a, b) => a.Slot.CompareTo(b.Slot));
        var keys = new List<Moment>();
        var flat = new Track[tracks.Count];
        for (int i = 0; i < flat.Length; i++)
        {
            int first = keys.Count;
            // Keys come as frame, value, frame, value, and those of all tracks share one list.
            // They must stand by rising frame, since Motion.Value walks forward through them.
            for (int k = 0, n = tracks[i].Keys.GetArrayLength(); k < n; k += 2) keys.Add(new(tracks[i].Keys[k].GetSingle(), tracks[i].Keys[k + 1].GetSingle()));
            flat[i] = new(tracks[i].Slot, first, keys.Count - 1);
        }
        var events = clip.Value.GetProperty("events").EnumerateArray()
            .Select(e => new Cue(e.GetProperty("name").GetString()!, (Maybe(e, "frame")?.GetDouble() ?? 0) / Motion.Rate));
        // At least one frame, so that the length is never zero and can be divided by.
        double seconds = Math.Max(1, clip.Value.GetProperty("frames").GetDouble()) / Motion.Rate;
        return new(clip.Name, seconds, Maybe(clip.Value, "loops") != null, [.. events.OrderBy(e => e.At)], flat, [.. keys]);
    }

    /// <summary>
    /// Absent and null count alike. Where a caller only asks whether something is there, any other
    /// value means yes, even false.
    /// </summary>
    static JsonElement? Maybe(JsonElement from, string name) => from.TryGetProperty(name, out var found) && found.ValueKind != JsonValueKind.Null ? found : null;
    static Vector2 Point(JsonElement at) => new(at[0].GetSingle(), at[1].GetSingle());
}
