using System.Diagnostics;
using System.Text.RegularExpressions;
using Content.Sounds;
using Content.Sounds.Making;
using Engine;
using Sounds;

// Writes sounds into WAV files, to listen to them, or measures them all.
//   dotnet run --project tools/Sounds -- toggle dice      into sounds/toggle.wav, and the variants of "dice" into sounds/dice_1.wav and so on
//   dotnet run --project tools/Sounds -- all              a line for each, and an error if one is clipped or silent
SoundClip[] clips = [.. SoundLibrary.Clips];
if (args.Length == 0)
{
    Console.WriteLine("Sounds: " + string.Join(", ", clips.Select(static clip => clip.Name)));
    return 0;
}
if (args is ["all"]) return clips.Count(static clip => !IsSound(clip)) == 0 ? 0 : 1;

Directory.CreateDirectory("sounds");
foreach (string name in args)
{
    var variants = clips.Where(clip => Regex.IsMatch(clip.Name, $@"^{Regex.Escape(name)}(_\d+)?$")).ToArray();
    if (variants.Length == 0)
    {
        Console.Error.WriteLine($"There is no sound \"{name}\".");
        return 1;
    }
    foreach (var clip in variants) File.WriteAllBytes($"sounds/{clip.Name}.wav", Wav.ToBytes(clip));
}
return 0;

static bool IsSound(SoundClip clip)
{
    long start = Stopwatch.GetTimestamp();
    float peak = clip.Samples.Max(static sample => MathF.Abs(sample)) / short.MaxValue;
    double work = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    float loudness = Mastering.LoudnessOf(
        new([.. clip.Samples.Chunk(clip.Channels).Select(static both => (float)both.Average(static one => one) / short.MaxValue)]));
    string fault = peak >= 0.999f ? "CLIPPED" : loudness < -50 ? "SILENT" : "";
    Console.WriteLine($"{clip.Name,-32} {clip.Length,5:0.00} s   peak {20 * MathF.Log10(peak),5:0.0} dB   "
        + $"loudness {loudness,5:0.0} dB   made in {work,4:0} ms   {fault}");
    return fault == "";
}
