using Services.JsonSerialization;

namespace Gameplay.Conditions;

/// <summary>A yes-or-no question about the state of the game. The text in "conditionType" names its kind and thereby the class that is read.</summary>
public abstract class GameConditionConfig(string conditionType, BaseConditionParams? baseArgs)
{
    public string ConditionType { get; private set; } = conditionType;

    // Stays empty for the defaults: a reader fills the object that it finds, and that must not be the shared one.
    [JsonMember("baseArgs")] BaseConditionParams? OwnBaseArgs { get; set; } = baseArgs;

    public BaseConditionParams BaseArgs => OwnBaseArgs ?? BaseConditionParams.Default;
    public int Order => BaseArgs.Order;
    public bool IsRiseReadyEventOnPass => BaseArgs.IsRiseReadyEventOnPass;
    public int RiseReadyOnPassThreshold => BaseArgs.RiseReadyOnPassThreshold;

    public sealed override string ToString() =>
        $"[ConditionType: {ConditionType}, Order: {Order}, IsRiseReadyEventOnPass: {IsRiseReadyEventOnPass}, "
        + $"RiseReadyOnPassThreshold: {RiseReadyOnPassThreshold}]";

    /// <summary>The value of that name, or the enumeration's zero.</summary>
    protected static T ParseName<T>(string? name, bool ignoreCase = false) where T : struct, Enum =>
        Enum.TryParse(name, ignoreCase, out T value) && Enum.IsDefined(value) ? value : default;
}
