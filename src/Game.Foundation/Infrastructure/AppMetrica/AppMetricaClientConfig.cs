namespace Infrastructure.AppMetrica;

public enum AppMetricaProjectConfigKeyEnum
{
    AppMetricaClientConfig = 0,
}

public sealed record AppMetricaClientConfig
{
    /// <summary>Has no effect: the library decides this itself.</summary>
    public bool IsLogsEnabled { get; init; }

    public bool IsCrashReportingEnabled { get; init; } = true;

    /// <inheritdoc cref="IsLogsEnabled"/>
    public bool IsLocationTrackingEnabled { get; init; }

    public bool IsDataSendingEnabled { get; init; } = true;

    /// <inheritdoc cref="IsLogsEnabled"/>
    public int MaxReportsInDatabaseCount { get; init; } = 2400;
}

public static class AppMetricaConsts
{
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(AppMetricaProjectConfigKeyEnum.AppMetricaClientConfig)] = new AppMetricaClientConfig(),
    };
}
