using System.Globalization;
using System.Numerics;

namespace Core.Audio;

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
