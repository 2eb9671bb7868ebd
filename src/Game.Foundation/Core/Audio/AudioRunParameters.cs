using System.Numerics;

namespace Core.Audio;

/// <summary>How to play a sound; what is not given follows from its preset.</summary>
/// <param name="ClipIndex">Which of the preset's clips; a random one when not given.</param>
public readonly record struct AudioRunParameters(
    Vector3 Position = default,
    float? Volume = null,
    bool? IsLooped = null,
    float? Pitch = null,
    int? ClipIndex = null,
    AudioHelperCallback? Callback = null);
