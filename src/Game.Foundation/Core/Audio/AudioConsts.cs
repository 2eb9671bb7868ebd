namespace Core.Audio;

public static class AudioConsts
{
    public const string MUSIC_STATE_KEY = "MUSIC_STATE";
    public const string SOUND_STATE_KEY = "SOUND_STATE";
    public const string SFX_ROOM_ITEM_UPGRADE = "room_item_upgrade";

    public static readonly IReadOnlyDictionary<string, object?> PROJECT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(AudioConfigKeyEnum.AudioRunnerConfig)] = new AudioRunnerConfig(),
    };

    public static class Settings
    {
        public const float FadeOutDuration = 0.5f;
        public const float FadeInDuration = 0.5f;
        public const float DefaultSoundsVolume = 1;
    }
}

public enum AudioConfigKeyEnum
{
    AudioRunnerConfig = 0,
}

/// <summary>The music of the game modes, by preset keys.</summary>
public sealed record AudioRunnerConfig
{
    public string GameplayMusicId { get; init; } = "music_loop_01";
    public string Merge2MusicId { get; init; } = "music_loop_02";
}
