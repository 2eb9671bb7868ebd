namespace Core.Audio;

public enum VibrationProjectConfigKeyEnum
{
    VibrationsConfig = 0,
}

public sealed record VibrationsConfig
{
    public bool IsVibrationsEnabled { get; init; }
}

public static class VibrationsConsts
{
    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(VibrationProjectConfigKeyEnum.VibrationsConfig)] = new VibrationsConfig(),
    };
}
