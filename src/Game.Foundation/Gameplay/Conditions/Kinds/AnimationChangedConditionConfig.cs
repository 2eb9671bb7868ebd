using Core.UI.Animations;
using Services.JsonSerialization;

namespace Gameplay.Conditions.Kinds;

/// <summary>An animation whose id matches the pattern has just started or ended.</summary>
public sealed class AnimationChangedConditionConfig(string animationIdRegex, AnimationChangeTypeEnum changeType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.AnimationChanged), baseArgs)
{
    public AnimationChangedConditionConfig() : this("", AnimationChangeTypeEnum.Started) { }

    public string AnimationIdRegex { get; private set; } = animationIdRegex;

    [JsonMember("changeType")] string ChangeTypeName { get; set; } = changeType.ToString();

    /// <summary>Null when the configured text names none.</summary>
    public AnimationChangeTypeEnum? ChangeType =>
        Enum.TryParse(ChangeTypeName, out AnimationChangeTypeEnum value) && Enum.IsDefined(value) ? value : null;
}
