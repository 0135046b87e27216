using System.Diagnostics;
using Engine;
using Engine.Sound;
using Listen;

if (args.Length == 0)
{
    Console.WriteLine("""
        Measures sounds, and writes them to wav files where a folder is named.
        dotnet run -c Release --project tools/sound -- NAME|all|songs|effects [FOLDER]
        """);
    return 1;
}

string wanted = args[0];
var studio = new Studio(Path.Combine(Assets.Folder, "sound"));
var clips = studio.Names.Select(name => studio[name])
    .Where(clip => wanted is "all" || clip.Name == wanted || wanted == (double.IsInfinity(clip.Seconds) ? "songs" : "effects")).ToArray();
if (clips.Length == 0)
{
    Console.Error.WriteLine($"nothing is called '{wanted}'");
    return 1;
}

Console.WriteLine(Report.Head);
foreach (var clip in clips)
{
    var watch = Stopwatch.StartNew();
    studio.Make(clip);
    double make = watch.Elapsed.TotalMilliseconds;
    var mixer = new Mixer();
    new Source(mixer, "BGM") { Clip = clip }.Play();
    double seconds = clip.Song?.Seconds ?? clip.Takes![0].Length / (double)Pitch.Rate;
    var sound = new float[(int)(seconds * Pitch.Rate) * 2];
    watch.Restart();
    for (int i = 0; i < sound.Length; i += 960) mixer.Read(sound.AsSpan(i, Math.Min(960, sound.Length - i)));
    double play = watch.Elapsed.TotalMilliseconds / seconds;
    Console.WriteLine(Report.Line(clip.Name, sound, clip.Song == null ? Loudness.Peak(sound) : Loudness.Whole(sound), make, play));
    if (args.Length > 1) Wav.Write(Path.Combine(Directory.CreateDirectory(args[1]).FullName, clip.Name + ".wav"), sound);
}
return 0;
