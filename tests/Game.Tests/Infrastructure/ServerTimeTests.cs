using Core.Logging;
using Core.ServiceFramework;
using Engine;
using Game.Tests.Services;
using Infrastructure.EngineBAAS;
using Services.JsonSerialization;

namespace Game.Tests.Infrastructure;

public sealed class ServerTimeTests : IDisposable
{
    readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("""{"t":"2024-05-01T12:00:00Z"}""", 1714564800L, 0)]
    [InlineData("""{"t":"2024-05-01T12:00:00"}""", 1714564800L, 0)]
    [InlineData("""{"t":"2024-05-01T14:00:00+02:00"}""", 1714564800L, 0)]
    [InlineData("""{"t":"noon"}""", null, 1)]
    [InlineData("", null, 0)]
    [InlineData(null, null, 1)]
    public async Task TheAnswerIsAnInstant(string? response, long? expected, int errors)
    {
        var logs = new RecordedLogs();
        var provider = new EngineCodeServerTimestampProvider(new Functions(response), new ReadyCore(), new JsonParserService(logs), logs);
        Assert.Equal(expected, (await provider.GetServerTimeInfoAsync())?.ServerTimestampUnix);
        Assert.Equal(errors, logs.At(LogslevelEnum.Error).Count());
    }

    [Fact]
    public async Task TheLocalBackendTellsTheDevicesTime()
    {
        var logs = new RecordedLogs();
        var provider = new EngineCodeServerTimestampProvider(new LocalCloudFunctions(), new ReadyCore(), new JsonParserService(logs), logs);
        Assert.Equal(new DateTimeOffset(DeviceClock.UtcNow).ToUnixTimeSeconds(), (await provider.GetServerTimeInfoAsync())!.ServerTimestampUnix);
    }

    sealed class Functions(string? response) : ICloudFunctions
    {
        public Task<string?> CallEndpointAsync(string name, IReadOnlyDictionary<string, object> arguments) =>
            response is null ? Task.FromException<string?>(new CloudRateLimitException("slowly", 50)) : Task.FromResult<string?>(response);
    }

    sealed class ReadyCore() : Service(null, null), IEngineCoreService
    {
        protected override Task InitAsyncInternal() => Task.CompletedTask;
    }
}
