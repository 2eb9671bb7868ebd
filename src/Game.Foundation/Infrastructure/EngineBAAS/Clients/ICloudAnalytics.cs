namespace Infrastructure.EngineBAAS.Clients;

/// <summary>Where the makers look up what happens in the game.</summary>
public interface ICloudAnalytics
{
    void StartDataCollection();
    void RecordEvent(string name, IReadOnlyDictionary<string, object> parameters);
}
