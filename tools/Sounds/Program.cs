using System.Diagnostics;
using Content.Sounds;
using Content.Sounds.Making;
using Engine;
using Sounds;

// Writes sounds into WAV files, to listen to them, or measures them all.
//   dotnet run --project tools/Sounds -- button dice      into sounds/button.wav and sounds/dice.wav
//   dotnet run --project tools/Sounds -- all              a line for each, and an error if one is clipped or silent
var clips = SoundLibrary.Clips.ToDictionary(clip => clip.Name);
if (args.Length == 0)
{
    Console.WriteLine("Sounds: " + string.Join(", ", clips.Keys));
    return 0;
}
if (args is ["all"]) return clips.Values.Count(clip => !IsSound(clip)) == 0 ? 0 : 1;

Directory.CreateDirectory("sounds");
foreach (string name in args)
{
    if (!clips.TryGetValue(name, out var clip))
    {
        Console.Error.WriteLine($"There is no sound \"{name}\".");
        return 1;
    }
    File.WriteAllBytes($"sounds/{name}.wav", Wav.ToBytes(clip));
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
