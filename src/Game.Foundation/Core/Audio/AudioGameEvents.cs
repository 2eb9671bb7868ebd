namespace Core.Audio;

/// <summary>For code that plays sounds without a reference to the audio service.</summary>
public static class AudioGameEvents
{
    public sealed class StartMusicEvent(AudioClipRequestInfo request) : GameEvent
    {
        public AudioClipRequestInfo AudioClipRequestInfo { get; } = request;
    }

    public sealed class PlayMusicEvent(string key) : GameEvent
    {
        public string Key { get; } = key;
    }

    public sealed class PlaySoundByKeyEvent(string key, bool isLooped) : GameEvent
    {
        public string Key { get; } = key;
        public bool IsLooped { get; } = isLooped;
    }

    public sealed class StopSoundByKeyEvent(string key) : GameEvent
    {
        public string Key { get; } = key;
    }
}
