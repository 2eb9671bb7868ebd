using System.Globalization;
using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Infrastructure.EngineBAAS;

/// <summary>Where the developers look up what happens in the game.</summary>
public interface ICloudAnalytics
{
    void StartDataCollection();
    void RecordEvent(string name, IReadOnlyDictionary<string, object> parameters);
}

/// <summary>Keeps the latest events in a file, one a line.</summary>
public sealed class LocalCloudAnalytics(IFileIOService files, IJsonParserService json) : ICloudAnalytics
{
    readonly LogFile _file = new(files, "analytics.log", keptLines: 500);

    public void StartDataCollection() { }

    public void RecordEvent(string name, IReadOnlyDictionary<string, object> parameters) =>
        _file.Add($"{DeviceClock.UtcNow.ToString("u", CultureInfo.InvariantCulture)} {name} {json.Serialize(parameters)}");
}
