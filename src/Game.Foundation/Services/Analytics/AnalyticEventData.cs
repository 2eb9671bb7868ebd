using Core;

namespace Services.Analytics;

/// <param name="Parameters">Numbers, booleans, texts or null by name. The common parameters are written into it.</param>
public readonly record struct AnalyticEventData(string EventName, Dictionary<string, object?>? Parameters)
{
    public override string ToString() => $"EventName: {EventName}, Parameters: {Parameters.AsString()}";
}
