using System.Diagnostics;
using Engine.Sound;
using Listen;

if (args.Length == 0)
{
    Console.WriteLine("""
        Measures sounds, and writes them to wav files where a folder is named.
        dotnet run -c Release --project tools/sound -- NAME|songs|effects|crowd|fights [FOLDER]
        """);
    return 1;
}

string wanted = args[0];
var studio = Single.Resource.Studio;
Console.WriteLine(Report.Head);
if (wanted == "crowd")
{
    foreach (int hits in (int[])[0, 10, 50, 400])
    {
        var crowd = new Crowd(hits, Single.Sound.BGM.BGM_Stage4);
        Tell($"{hits} hits a second", crowd.Sound, Loudness.Whole(crowd.Sound), 0, crowd.Work);
    }
    return 0;
}
if (wanted == "fights")
{
    foreach (var name in studio.Names) studio.Make(studio[name]);
    foreach (int stage in (int[])[0, 49, 210, 449])
    {
        var effects = new Fight(stage, "BGM");
        foreach (var (what, fight) in new[] { ("", new Fight(stage)), (" music", new(stage, "SFX", "Battle")), (" effects", effects) })
            Tell($"Stage {stage + 1}{what}", fight.Sound, Loudness.Whole(fight.Sound), 0, 0);
        Console.WriteLine(string.Join(", ", effects.Played.Select(one => $"{one.Times} {one.Name} at {one.Loud:0}")));
    }
    return 0;
}

var clips = studio.Names.Select(name => studio[name])
    .Where(clip => clip.Name == wanted || wanted == (double.IsInfinity(clip.Seconds) ? "songs" : "effects")).ToList();
foreach (var clip in clips)
{
    var watch = Stopwatch.StartNew();
    studio.Make(clip);
    double make = watch.Elapsed.TotalMilliseconds, seconds = clip.Song?.Seconds ?? clip.Takes![0].Length / (double)Pitch.Rate;
    var mixer = new Mixer();
    new Source(mixer, "") { Clip = clip }.Play();
    var sound = new float[(int)(seconds * Pitch.Rate) * 2];
    watch.Restart();
    mixer.Read(sound);
    double play = watch.Elapsed.TotalMilliseconds / seconds;
    Tell(clip.Name, sound, clip.Song == null ? Loudness.Peak(sound) : Loudness.Whole(sound), make, play);
}
if (clips.Count == 0) Console.Error.WriteLine($"nothing is called '{wanted}'");
return clips.Count > 0 ? 0 : 1;

void Tell(string name, float[] sound, float loud, double make, double play)
{
    Console.WriteLine(Report.Line(name, sound, loud, make, play));
    if (args.Length > 1) Wav.Write(Path.Combine(Directory.CreateDirectory(args[1]).FullName, name + ".wav"), sound);
}
