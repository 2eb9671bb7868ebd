using Core.Events;
using Core.Logging;
using Engine;
using Game.Tests.Services.Profile;
using Services.Analytics;
using Services.Configuration;

namespace Game.Tests.Services.Analytics;

public sealed class AnalyticsServiceTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly FakeConfiguration _configuration = new();
    readonly AnalyticsService _service;
    readonly List<string> _sent = [];

    public AnalyticsServiceTests()
    {
        _configuration.RegisterDefaultValues(AnalyticsConsts.DEFAULT_CONFIG);
        _service = new(new KeyedConfigProxy<AnalyticsConfig>("AnalyticsConfig", _configuration), new Common(), null!, _logs);
        foreach (var type in new[] { AnalyticsTypeEnum.Engine, AnalyticsTypeEnum.Firebase, AnalyticsTypeEnum.AppMetrica })
            _service.Register(new Handler(type, _sent));
        _sent.Clear();
    }

    [Fact]
    public void EachReceiverGetsWhatItsRulesAllowWithTheCommonParameters()
    {
        Call("navigated");
        Assert.Equal(["Firebase navigated build=7 from=Firebase", "AppMetrica navigated build=7 from=AppMetrica"], _sent);

        _sent.Clear();
        _configuration.Update("AnalyticsConfig", new AnalyticsConfig(["Engine", "Engine", "firebase"], []));
        Call("navigated");
        Assert.Equal(["Engine navigated build=7 from=Engine"], _sent);

        _sent.Clear();
        _service.Register(new Handler(AnalyticsTypeEnum.Engine, _sent, isBroken: true));
        _configuration.Update("AnalyticsConfig", new AnalyticsConfig(["Engine", "AppMetrica"], []));
        Call("level_start");
        Assert.Equal(["AppMetrica level_start build=7 from=AppMetrica"], _sent);
        Assert.Contains("Engine failed to take the event level_start: no file", _logs.At(LogslevelEnum.Exception));
    }

    [Fact]
    public void TheEndOfALevelIsToldInEachReceiversOwnWords()
    {
        _ = new LevelEndedAnalyticsPoint(_service, EventBus.Instance);
        EventBus.Instance.Fire(new CommonGameEvents.LevelEndedEvent(3, "beach"));
        Assert.Equal(
        [
            "Engine level_end level_id=3 - beach level=3 reason=win build=7",
            "AppMetrica level_end level_id=3 - beach level=3 build=7",
            "Firebase level_end level_name=3 - beach build=7",
        ], _sent);
    }

    void Call(string eventName) => _service.CallEvent(
        new[] { AnalyticsTypeEnum.Engine, AnalyticsTypeEnum.Firebase, AnalyticsTypeEnum.AppMetrica }.ToDictionary(
            static type => type, type => new AnalyticEventData(eventName, new() { ["build"] = 0, ["from"] = type })), addCommonParams: true);

    public void Dispose() => _host.Dispose();

    sealed class Common : ICommonAnalyticsParamsProvider
    {
        public Dictionary<string, object?> GetCommonParams(AnalyticsTypeEnum analyticsType) => new() { ["build"] = "7" };
    }

    sealed class Handler(AnalyticsTypeEnum type, List<string> sent, bool isBroken = false) : IAnalyticsHandler
    {
        public AnalyticsTypeEnum AnalyticsType => type;

        public void LogEvent(string eventName, Dictionary<string, object?> parameters)
        {
            if (isBroken) throw new InvalidOperationException("no file");
            sent.Add($"{type} {eventName} {string.Join(' ', parameters.Select(static one => $"{one.Key}={one.Value}"))}");
        }
    }
}
