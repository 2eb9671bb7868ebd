using Core.GameTime;
using Core.ServiceFramework;
using Core.Times.Server;
using Engine;
using Game.Tests.Services.Profile;
using Services.Configuration;
using Services.DateTimes;

namespace Game.Tests.Services.DateTimes;

public sealed class DateTimeServiceTests : IDisposable
{
    readonly TestHost _host = new();
    readonly DateTimeService _service;
    readonly Server _server = new();

    public DateTimeServiceTests()
    {
        _host.Clock.UtcNow = new(2031, 5, 4, 23, 59, 50, DateTimeKind.Utc);
        var lifecycle = new SceneObject("bootstrap").Add<EngineLifecycle>();
        var configuration = new FakeConfiguration();
        configuration.RegisterDefaultValues(DateTimeConsts.DEFAULT_CONFIGS);
        var controller = new ServicesController();
        _service = new(
            new RecordedLogs(), new KeyedConfigProxy<DateTimeConfig>("DateTimeConfig", configuration), new GameTimeService(lifecycle),
            new Dictionary<ServerTimeTypeEnum, IServerTimestampProvider> { [ServerTimeTypeEnum.ENGINE_CODE] = _server },
            new("DateTime", controller, new ServiceDeps([]), lifecycle));
        controller.Start();
        _host.Frames(2);
    }

    [Fact]
    public void TheServersTimeCorrectsTheDevicesWhenItComes()
    {
        long device = new DateTimeOffset(_host.Clock.UtcNow).ToUnixTimeSeconds();
        Assert.Equal((true, device), (_service.IsReady, _service.NowTimestamp));

        _server.Answer.SetResult(new(default, device + 100));
        _host.Frame(0);
        _service.AddOffset(43200);
        Assert.Equal(device + 43300, _service.NowTimestamp);
        Assert.Equal(new(2031, 5, 5, 12, 1, 30, DateTimeKind.Utc), _service.NowDateTimeUTC);
        Assert.Equal(DateTimeKind.Utc, _service.NowDateTimeUTC.Kind);
    }

    [Fact]
    public void ADayEndsAtMidnightOfUniversalTime()
    {
        int days = 0;
        _service.DayChanged += () => days++;
        _host.Run(8);
        Assert.Equal(0, days);
        _host.Run(5);
        Assert.Equal(1, days);
        _service.AddOffset(3 * 86400);
        _host.Run(5);
        Assert.Equal(2, days);
    }

    public void Dispose() => _host.Dispose();

    sealed class Server : IServerTimestampProvider
    {
        public TaskCompletionSource<ServerTimeInfo?> Answer { get; } = new();
        public Task<ServerTimeInfo?> GetServerTimeInfoAsync() => Answer.Task;
    }
}
