namespace Core.Audio;

public sealed class AudioHelperCallback(Action<IAudioHelper>? success, Action<FailArgs>? error = null) : Callback<IAudioHelper>(success, error);

public sealed class AudioClipCallback(Action<SoundClip>? success, Action<FailArgs>? error = null) : Callback<SoundClip>(success, error);
