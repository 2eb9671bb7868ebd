using Services.Storage.LocalDatabase;

namespace Gameplay.Conditions.Kinds;

/// <summary>Passes for some requests only: after the first "startSkip" ones, for "row" requests in every cycle of "row" + "interval".</summary>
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
public sealed class RequestsCounterGameConditionRuntime(
    RequestsCounterGameConditionConfig config, ILocalDatabaseService database, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntime(config, logsService)
{
    protected override string ResultName => "isReady";

    int Count
    {
        get => database.GetInt(CountKey, 0);
        set
        {
            // Saving makes other conditions check again, and that may reset this count again. Without this test it would never end.
            if (value == Count) return;
            database.SetInt(CountKey, value);
            database.Save();
        }
    }

    string CountKey => $"REQUESTS_COUNT_{config.RequestsKey}";

    protected internal override void OnStart()
    {
        Watch<RuleRequestEvent>(eventBus, request =>
        {
            if (!request.Key.Equals(config.RequestsKey, StringComparison.OrdinalIgnoreCase)) return;
            Count++;
            CheckIfReady();
        });
        CheckIfReady();
    }

    protected override bool Evaluate()
    {
        int request = Count - config.StartSkip;
        if (request <= 0) return false;
        int cycle = config.Interval + config.Row;
        return (cycle == 0 ? request : request % cycle) < config.Row;
    }

    protected override void AfterReset() => Count = 0;
}

public sealed class CallsCounterConditionFactory(ILocalDatabaseService database, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RequestsCounterGameConditionConfig>(
        config => new RequestsCounterGameConditionRuntime(config, database, eventBus, logsService));

/// <summary>One more request of this name, for the conditions that count them.</summary>
public sealed class RuleRequestEvent(string key) : GameEvent
{
    public string Key { get; } = key;
}
