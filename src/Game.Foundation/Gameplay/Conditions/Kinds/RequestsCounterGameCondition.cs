using Services.Storage.LocalDatabase;

namespace Gameplay.Conditions.Kinds;

/// <summary>Lets some of the counted requests through: after the skipped ones, "row" passing positions in every cycle of "row" + "interval".</summary>
public sealed class RequestsCounterGameConditionConfig(string requestsKey, int interval, int row, int startSkip, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.CallsCounter), baseArgs)
{
    public RequestsCounterGameConditionConfig() : this("", 0, 0, 0) { }

    public string RequestsKey { get; private set; } = requestsKey;
    public int Interval { get; private set; } = interval;
    public int Row { get; private set; } = row;
    public int StartSkip { get; private set; } = startSkip;
}

/// <summary>The count outlives the session. Conditions on the same key share it.</summary>
public sealed class RequestsCounterGameConditionRuntime : ConditionRuntime
{
    readonly RequestsCounterGameConditionConfig _config;
    readonly ILocalDatabaseService _localDatabaseService;
    readonly IEventBus _eventBus;
    readonly ILogsService _logsService;
    readonly SubscriptionToken _subscription;

    public RequestsCounterGameConditionRuntime(
        RequestsCounterGameConditionConfig config, ILocalDatabaseService localDatabaseService, IEventBus eventBus, ILogsService logsService) : base(config)
    {
        (_config, _localDatabaseService, _eventBus, _logsService) = (config, localDatabaseService, eventBus, logsService);
        _subscription = eventBus.Subscribe<RuleRequestEvent>(OnRequest);
        CheckIfReady();
    }

    public override bool IsPassed
    {
        get
        {
            bool isReady = IsLetThrough(Count - _config.StartSkip);
            _logsService.Verbose($"[isReady = {isReady}]");
            return isReady;
        }
    }

    int Count
    {
        get => _localDatabaseService.GetInt(CountKey, 0);
        set
        {
            // Saving tells the other conditions on the database, which may ask this one again.
            if (value == Count) return;
            _localDatabaseService.SetInt(CountKey, value);
            _localDatabaseService.Save();
        }
    }

    string CountKey => $"REQUESTS_COUNT_{_config.RequestsKey}";

    protected override void AfterReset() => Count = 0;
    protected override void OnDispose() => _eventBus.Unsubscribe(_subscription);

    bool IsLetThrough(int request)
    {
        if (request <= 0) return false;
        int cycle = _config.Interval + _config.Row;
        return (cycle == 0 ? request : request % cycle) < _config.Row;
    }

    void OnRequest(RuleRequestEvent request)
    {
        if (!request.Key.Equals(_config.RequestsKey, StringComparison.OrdinalIgnoreCase)) return;
        Count++;
        CheckIfReady();
    }
}

public sealed class CallsCounterConditionFactory(ILazy<ILocalDatabaseService> localDatabaseService, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RequestsCounterGameConditionConfig>
{
    protected override ConditionRuntime Make(RequestsCounterGameConditionConfig config) =>
        new RequestsCounterGameConditionRuntime(config, Need(localDatabaseService), eventBus, logsService);
}

/// <summary>One more request of this name, for the conditions that count them.</summary>
public sealed class RuleRequestEvent(string key) : GameEvent
{
    public string Key { get; } = key;
}
