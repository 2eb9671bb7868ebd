using System.Reflection;
using Content.Sounds;
using Content.Sounds.Making;
using Core.Audio;
using Engine;

namespace Game.Tests.Sounds;

public class SoundLibraryTests
{
    [Fact]
    public void EveryKeyThatTheGameNamesHasItsSound()
    {
        using var host = new TestHost();
        SoundLibrary.Register();
        var settings = Resources.Load<AudioSettings>("Audio/AudioSettings")!;
        var clips = host.Engine.Catalogue.WithLabel("audio").Select(static entry => entry.Name).ToHashSet();
        var constants = typeof(AudioConstsClient).GetFields(BindingFlags.Public | BindingFlags.Static).Select(static field => (string)field.GetValue(null)!);
        Assert.All(constants, key => Assert.NotEmpty(settings.GetPreset(key)?.ClipIds ?? []));
        Assert.All(settings.AllAudioPresets.Values.SelectMany(static preset => preset.ClipIds), id => Assert.Contains(id, clips));
    }

    [Fact]
    public void MusicPlaysWithoutAPauseAndItsEndLeadsToItsBeginning() => Assert.All(MeasureAll(channels: 2, static clip =>
    {
        short[] samples = clip.Samples;
        var seconds = samples.Chunk(2 * SoundClip.Rate).Select(static second => second.Max(static sample => MathF.Abs(sample)) / short.MaxValue).ToList();
        return (clip.Name, Softest: seconds.Min(), Loudest: seconds.Max(), Seam: MathF.Abs(samples[^2] - samples[0]) / short.MaxValue);
    }), static music =>
    {
        Assert.True(music.Softest > 0.02f && music.Loudest < 0.5f, $"{music.Name} goes from {music.Softest} to {music.Loudest}.");
        Assert.True(music.Seam < 0.02f, $"{music.Name} jumps by {music.Seam} when it begins anew.");
    });

    [Fact]
    public void EveryEffectIsHeardNoneCracksAndTheLoudNoteIsTheLoudest()
    {
        var sounds = MeasureAll(channels: 1, Measure);
        Assert.All(sounds, static sound =>
        {
            Assert.True(sound.Loudness > -31, $"{sound.Name} is lost at {sound.Loudness} dB.");
            Assert.True(sound.Peak < 0.65f, $"{sound.Name} has its peak at {sound.Peak}, and leaves no room for others.");
            Assert.True(sound.End < 0.01f, $"{sound.Name} breaks off at {sound.End}.");
        });
        Assert.Equal("loud_note", sounds.MaxBy(static sound => sound.Loudness).Name);
    }

    static List<T> MeasureAll<T>(int channels, Func<SoundClip, T> measure) =>
        [.. SoundLibrary.Clips.Where(clip => clip.Channels == channels).AsParallel().Select(measure)];

    static (string Name, float Loudness, float Peak, float End) Measure(SoundClip clip)
    {
        float[] samples = [.. clip.Samples.Select(static sample => MathF.Abs(sample) / short.MaxValue)];
        return (clip.Name, Mastering.LoudnessOf(new([.. clip.Samples.Select(static sample => sample / (float)short.MaxValue)])), samples.Max(), samples[^1]);
    }
}
