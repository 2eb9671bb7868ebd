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

/// <summary>Stays passed until the same animation changes in another way, or a reset.</summary>
public sealed class AnimationChangedConditionRuntime : ConditionRuntime
{
    readonly IAnimationService _animationService;
    readonly ILogsService _logsService;
    readonly ConfiguredPattern _animationId;
    readonly AnimationChangeTypeEnum? _changeType;
    bool _isReady;

    public AnimationChangedConditionRuntime(AnimationChangedConditionConfig config, IAnimationService animationService, ILogsService logsService) : base(config)
    {
        (_animationService, _logsService) = (animationService, logsService);
        _animationId = new(config.AnimationIdRegex, logsService, ignoreCase: true);
        _changeType = config.ChangeType;
        if (_changeType is null) logsService.Error($"{config} has no change type that exists, and never passes.");
        animationService.AnimationChanged += OnAnimationChanged;
    }

    public override bool IsPassed
    {
        get
        {
            _logsService.Verbose($"[isReady = {_isReady}]");
            return _isReady;
        }
    }

    protected override void AfterReset() => _isReady = false;
    protected override void OnDispose() => _animationService.AnimationChanged -= OnAnimationChanged;

    void OnAnimationChanged(AnimationChangeInfo change)
    {
        if (!_animationId.IsMatch(change.AnimationId)) return;
        _isReady = change.ChangeType == _changeType;
        if (_isReady) CheckIfReady();
    }
}

public sealed class AnimationChangedConditionRuntimeFactory(ILazy<IAnimationService> animationService, ILogsService logsService)
    : ConditionRuntimeFactory<AnimationChangedConditionConfig>
{
    protected override ConditionRuntime Make(AnimationChangedConditionConfig config) =>
        new AnimationChangedConditionRuntime(config, Need(animationService), logsService);
}
