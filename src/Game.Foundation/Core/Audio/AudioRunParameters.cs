using System.Globalization;
using System.Numerics;

namespace Core.Audio;

/// <summary>How to play a sound. If the volume, the pitch or the clip is not given, its preset decides.</summary>
/// <param name="ClipIndex">Which of the preset's clips.</param>
public readonly record struct AudioRunParameters(
    Vector3 Position = default,
    float? Volume = null,
    bool? IsLooped = null,
    float? Pitch = null,
    int? ClipIndex = null,
    AudioHelperCallback? Callback = null);

/// <summary>One playback.</summary>
/// <param name="Key">The preset's key.</param>
public readonly record struct AudioClipRequestInfo(
    string Key,
    string? ClipId,
    float Volume = 1,
    float Pitch = 1,
    bool IsLooped = false,
    Vector3 Position = default,
    AudioHelperCallback? Callback = null)
{
    public void Success(IAudioHelper helper) => Callback?.Success(helper);

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"AudioClipRequestInfo: Key: {Key}, ClipId: {ClipId}, Volume: {Volume}, IsLooped: {IsLooped}, Position: {Position}, Pitch: {Pitch}");
}

public sealed class AudioHelperCallback(Action<IAudioHelper>? success, Action<FailArgs>? error = null) : Callback<IAudioHelper>(success, error);

public sealed class AudioClipCallback(Action<SoundClip>? success, Action<FailArgs>? error = null) : Callback<SoundClip>(success, error);
