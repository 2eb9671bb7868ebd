using System.Globalization;
using System.Text;
using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Infrastructure.EngineBAAS;

/// <summary>Where the makers look up what happens in the game.</summary>
public interface ICloudAnalytics
{
    void StartDataCollection();
    void RecordEvent(string name, IReadOnlyDictionary<string, object> parameters);
}

/// <summary>A file on this machine with the latest events, one a line.</summary>
public sealed class LocalCloudAnalytics(IFileIOService files, IJsonParserService json) : ICloudAnalytics
{
    const string FileName = "analytics.log";
    const int KeptEvents = 500;

    Queue<string> Lines => field ??= Read();

    public void StartDataCollection() { }

    public void RecordEvent(string name, IReadOnlyDictionary<string, object> parameters)
    {
        while (Lines.Count >= KeptEvents) Lines.Dequeue();
        Lines.Enqueue($"{DeviceClock.UtcNow.ToString("u", CultureInfo.InvariantCulture)} {name} {json.Serialize(parameters)}");
        string[] lines = [.. Lines];
        files.SaveSoon(FileName, () => Encoding.UTF8.GetBytes(string.Join('\n', lines)));
    }

    /// <summary>Old lines are not worth that anything waits or fails for them.</summary>
    Queue<string> Read()
    {
        try { return files.TryLoad(FileName, out byte[]? bytes) ? new(Encoding.UTF8.GetString(bytes).Split('\n')) : new(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return new(); }
    }
}
