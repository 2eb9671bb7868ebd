namespace Gameplay.Conditions.Kinds;

/// <summary>Compares the state of a service: whether the store is ready, for example.</summary>
public sealed class ServiceStateReachedConditionConfig(
    ServiceTypeEnum serviceType, ServiceStateEnum serviceState, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.ServiceStateReached), baseArgs)
{
    public ServiceStateReachedConditionConfig() : this(default, default, CompareTypeEnum.NONE) { }

    public ServiceTypeEnum ServiceType { get; private set; } = serviceType;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
    public ServiceStateEnum ServiceState { get; private set; } = serviceState;
}
