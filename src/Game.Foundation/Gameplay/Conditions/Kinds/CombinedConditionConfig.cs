using Services.JsonSerialization;

namespace Gameplay.Conditions.Kinds;

/// <summary>Joins conditions of any kind, also combined ones.</summary>
public sealed class CombinedConditionConfig(GameConditionConfig[] conditions, CombineTypeEnum combineType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.Combined), baseArgs)
{
    public CombinedConditionConfig() : this([], CombineTypeEnum.NONE) { }

    [JsonMember("combineType")] string? CombineTypeName { get; set; } = combineType.ToString();

    public CombineTypeEnum CombineType => ParseName<CombineTypeEnum>(CombineTypeName);
    public GameConditionConfig[] Conditions { get; private set; } = conditions;
}
