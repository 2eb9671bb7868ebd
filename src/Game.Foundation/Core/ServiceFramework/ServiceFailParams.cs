namespace Core.ServiceFramework;

/// <summary>What a service does after its initialisation has failed.</summary>
public sealed class ServiceFailParams(ServiceFailActionEnum failActionType, int[]? retryIntervalMS, int fallbackRetryIntervalMS)
{
    public static ServiceFailParams DEFAULT => new(
        ServiceFailActionEnum.RetryInfinite,
        [1000, 1000, 1000, 3000, 3000, 3000, 5000, 5000, 5000, 10000, 10000, 10000],
        5000);

    public ServiceFailActionEnum FailActionType { get; } = failActionType;
    public int[]? RetryIntervalMS { get; } = retryIntervalMS;

    /// <summary>Retries past the end of the table wait the fallback interval.</summary>
    public float GetRetryIntervalMS(int initTryIndex) =>
        RetryIntervalMS is { } table && initTryIndex >= 0 && initTryIndex < table.Length ? table[initTryIndex] : fallbackRetryIntervalMS;
}
