using Services.JsonSerialization;

namespace Gameplay.Conditions;

/// <summary>A yes-or-no question about the state of the game. The text in "conditionType" names its kind and thereby the class that is read.</summary>
public abstract class GameConditionConfig(string conditionType, BaseConditionParams? baseArgs)
{
    public string ConditionType { get; private set; } = conditionType;

    // Null for the defaults: a JSON reader fills the object that it finds here, and must not change the shared one.
    [JsonMember("baseArgs")] BaseConditionParams? OwnBaseArgs { get; set; } = baseArgs;

    public BaseConditionParams BaseArgs => OwnBaseArgs ?? BaseConditionParams.Default;
    public int Order => BaseArgs.Order;
    public bool IsRiseReadyEventOnPass => BaseArgs.IsRiseReadyEventOnPass;
    public int RiseReadyOnPassThreshold => BaseArgs.RiseReadyOnPassThreshold;

    /// <summary>Does nothing.</summary>
    public void TryGetCondition<T>() { }

    public sealed override string ToString() =>
        $"[ConditionType: {ConditionType}, Order: {Order}, IsRiseReadyEventOnPass: {IsRiseReadyEventOnPass}, "
        + $"RiseReadyOnPassThreshold: {RiseReadyOnPassThreshold}]";

    /// <summary>The value of that name, or the enumeration's zero.</summary>
    protected static T ParseName<T>(string? name, bool ignoreCase = false) where T : struct, Enum =>
        Enum.TryParse(name, ignoreCase, out T value) && Enum.IsDefined(value) ? value : default;
}

/// <summary>The settings that every kind of condition has.</summary>
public sealed record BaseConditionParams
{
    public static BaseConditionParams Default { get; } = new();

    public BaseConditionParams() { }

    public BaseConditionParams(int order, bool isRiseReadyEventOnPass = true, int riseReadyOnPassThreshold = -1)
    {
        Order = order;
        IsRiseReadyEventOnPass = isRiseReadyEventOnPass;
        RiseReadyOnPassThreshold = riseReadyOnPassThreshold;
    }

    /// <summary>Only shown in reports: nothing is sorted by it.</summary>
    public int Order { get; init; }

    public bool IsRiseReadyEventOnPass { get; init; } = true;

    /// <summary>The pass event is raised for this many passing checks and one more. If negative, for all of them.</summary>
    public int RiseReadyOnPassThreshold { get; init; } = -1;
}
