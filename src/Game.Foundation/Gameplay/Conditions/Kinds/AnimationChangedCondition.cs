using Core.Animations.State;
using Core.Utilities;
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

/// <summary>Once it passes, it goes on passing until a matching animation changes in another way, or until a reset.</summary>
public sealed class AnimationChangedConditionRuntime(AnimationChangedConditionConfig config, IAnimationService animationService, ILogsService logsService)
    : ConditionRuntime(config, logsService)
{
    readonly ConfiguredPattern _animationId = new(config.AnimationIdRegex, logsService, ignoreCase: true);
    bool _isReady;

    protected override string ResultName => "isReady";

    protected internal override void OnStart()
    {
        if (config.ChangeType is null) Logs!.Error($"{config} has no change type that exists, and never passes.");
        Watch(h => animationService.AnimationChanged += h, h => animationService.AnimationChanged -= h, (AnimationChangeInfo change) =>
        {
            if (!_animationId.IsMatch(change.AnimationId)) return;
            _isReady = change.ChangeType == config.ChangeType;
            if (_isReady) CheckIfReady();
        });
    }

    protected override bool Evaluate() => _isReady;
    protected override void AfterReset() => _isReady = false;
}

public sealed class AnimationChangedConditionRuntimeFactory(IAnimationService animationService, ILogsService logsService)
    : ConditionRuntimeFactory<AnimationChangedConditionConfig>(config => new AnimationChangedConditionRuntime(config, animationService, logsService));
