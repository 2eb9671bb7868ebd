namespace Gameplay.Conditions.Kinds;

/// <summary>Passes until more requests than that have been counted in this session.</summary>
public sealed class LimitPerSessionConditionConfig(int maxRequestsPerSession, string requestKey, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.RequestsLimitPerSession), baseArgs)
{
    public LimitPerSessionConditionConfig() : this(0, "") { }

    public int MaxRequestsPerSession { get; private set; } = maxRequestsPerSession;
    public string RequestKey { get; private set; } = requestKey;
}

public sealed class LimitPerSessionConditionRuntime : ConditionRuntime
{
    readonly LimitPerSessionConditionConfig _config;
    readonly IEventBus _eventBus;
    readonly SubscriptionToken _subscription;
    int _requestsCount;

    public LimitPerSessionConditionRuntime(LimitPerSessionConditionConfig config, IEventBus eventBus) : base(config)
    {
        (_config, _eventBus) = (config, eventBus);
        _subscription = eventBus.Subscribe<RuleRequestEvent>(OnRequest);
        CheckIfReady();
    }

    public override bool IsPassed => _requestsCount <= _config.MaxRequestsPerSession;

    protected override void OnDispose() => _eventBus.Unsubscribe(_subscription);

    void OnRequest(RuleRequestEvent request)
    {
        if (!request.Key.Equals(_config.RequestKey, StringComparison.OrdinalIgnoreCase)) return;
        _requestsCount++;
        CheckIfReady();
    }
}

public sealed class RequestsLimitPerSessionConditionRuntimeFactory(IEventBus eventBus) : ConditionRuntimeFactory<LimitPerSessionConditionConfig>
{
    protected override ConditionRuntime Make(LimitPerSessionConditionConfig config) => new LimitPerSessionConditionRuntime(config, eventBus);
}
