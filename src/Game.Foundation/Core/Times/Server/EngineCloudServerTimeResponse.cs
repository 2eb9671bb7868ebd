namespace Core.Times.Server;

/// <summary>The answer of the cloud function "GetServerDateTime".</summary>
public sealed class EngineCloudServerTimeResponse
{
    /// <summary>The date and time as text.</summary>
    public string? T { get; init; }
}
