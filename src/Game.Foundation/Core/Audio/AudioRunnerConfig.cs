namespace Core.Audio;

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
