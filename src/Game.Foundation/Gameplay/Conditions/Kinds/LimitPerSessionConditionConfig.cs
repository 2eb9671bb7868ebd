namespace Gameplay.Conditions.Kinds;

/// <summary>Passes until more requests than that have been counted in this session.</summary>
public sealed class LimitPerSessionConditionConfig(int maxRequestsPerSession, string requestKey, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.RequestsLimitPerSession), baseArgs)
{
    public LimitPerSessionConditionConfig() : this(0, "") { }

    public int MaxRequestsPerSession { get; private set; } = maxRequestsPerSession;
    public string RequestKey { get; private set; } = requestKey;
}
