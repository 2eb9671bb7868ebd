using Engine;
using Game.Tests.Services;
using Infrastructure.EngineBAAS;
using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Game.Tests.Infrastructure;

public sealed class LocalCloudSaveTests : IDisposable
{
    readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public async Task ValuesOutliveTheRunAndADamagedFile()
    {
        await Open().SaveAsync(new Dictionary<string, string> { ["Wallet"] = "{}", ["Registry"] = "{1}" });
        await Open().SaveAsync(new Dictionary<string, string> { ["Registry"] = "{2}" });
        Assert.Equal(["Wallet", "Registry"], await Open().ListKeysAsync());
        Assert.Equal([new("Registry", "{2}")], await Open().LoadAsync(["Registry", "Unknown"]));

        _host.Platform.Data.Write("cloud_save.json", "{\"Wal"u8);
        Assert.Equal([new("Registry", "{2}")], await Open().LoadAsync(["Registry"]));
    }

    LocalCloudSave Open()
    {
        var logs = new RecordedLogs();
        return new(new SimpleFileIOService(_host.Platform.Data, logs), new JsonParserService(logs));
    }
}
