using Core.UI.Animations;
using Services.JsonSerialization;

namespace Gameplay.Conditions.Kinds;

/// <summary>An animation whose id matches the pattern has just started or ended.</summary>
public sealed class AnimationChangedConditionConfig(string animationIdRegex, AnimationChangeTypeEnum changeType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.AnimationChanged), baseArgs)
{
    AnimationChangeTypeEnum? _changeType;

    public AnimationChangedConditionConfig() : this("", AnimationChangeTypeEnum.Started) { }

    public string AnimationIdRegex { get; private set; } = animationIdRegex;

    [JsonMember("changeType")] string ChangeTypeName { get; set; } = changeType.ToString();

    /// <exception cref="ArgumentException">The configured text is no change type: there is none that could be meant.</exception>
    public AnimationChangeTypeEnum ChangeType => _changeType ??= Enum.Parse<AnimationChangeTypeEnum>(ChangeTypeName);
}
