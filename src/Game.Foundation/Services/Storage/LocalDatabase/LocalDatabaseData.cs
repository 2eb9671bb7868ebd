using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Services.Storage.LocalDatabase;

/// <summary>Values of any kind by key. Read back from the file, whole numbers are 64-bit ones.</summary>
public sealed class LocalDatabaseData : BaseData
{
    public Dictionary<string, object> Values { get; private set; } = [];

    public override bool IsEmpty => Values.Count == 0;

    /// <summary>The file is the only source, so there is nothing new in it.</summary>
    public override void ReplaceByNewData(BaseData data) { }

    public override Dictionary<string, object> GetAsRemote(IJsonParserService jsonConverter) => Values;

    public override IReadOnlyCollection<string> UpdateByRemote(
        IReadOnlyDictionary<string, string> data, IJsonParserService jsonConverter, ILogsService logsService) =>
        throw new NotSupportedException("These values never leave the device.");
}
