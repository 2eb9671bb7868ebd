namespace Services.Analytics;

/// <summary>What every event tells.</summary>
public interface ICommonAnalyticsParamsProvider
{
    Dictionary<string, object?>? GetCommonParams(AnalyticsTypeEnum analyticsType);
}
