namespace Gameplay.Conditions.Kinds;

/// <summary>Passes until there have been more requests than the configured number since the condition was created.</summary>
public sealed class LimitPerSessionConditionConfig(int maxRequestsPerSession, string requestKey, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.RequestsLimitPerSession), baseArgs)
{
    public LimitPerSessionConditionConfig() : this(0, "") { }

    public int MaxRequestsPerSession { get; private set; } = maxRequestsPerSession;
    public string RequestKey { get; private set; } = requestKey;
}

public sealed class LimitPerSessionConditionRuntime(LimitPerSessionConditionConfig config, IEventBus eventBus) : ConditionRuntime(config)
{
    int _requestsCount;

    protected internal override void OnStart()
    {
        Watch<RuleRequestEvent>(eventBus, request =>
        {
            if (!request.Key.Equals(config.RequestKey, StringComparison.OrdinalIgnoreCase)) return;
            _requestsCount++;
            CheckIfReady();
        });
        CheckIfReady();
    }

    protected override bool Evaluate() => _requestsCount <= config.MaxRequestsPerSession;
}

public sealed class RequestsLimitPerSessionConditionRuntimeFactory(IEventBus eventBus)
    : ConditionRuntimeFactory<LimitPerSessionConditionConfig>(config => new LimitPerSessionConditionRuntime(config, eventBus));
