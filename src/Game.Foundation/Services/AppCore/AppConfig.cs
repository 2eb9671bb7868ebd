namespace Services.AppCore;

public sealed record AppConfig
{
    public int TargetFrameRate { get; init; } = 60;
}
