using Client.Gameplay.Ringroll.Screens.Navbar;
using Core.Patterns.Mediators;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Core.Utilities;
using Gameplay.Conditions;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Merge2.UIs;

public interface IGoToMerge2NavBarButtonView : INavButtonView;

public sealed class GoToMerge2NavBarButtonView : NavButtonView, IGoToMerge2NavBarButtonView;

/// <summary>The dice board's button to the merge board. Once it has been available it stays so.</summary>
public sealed class Merge2OpenButtonViewModel : IMediatorComponent
{
    readonly IMediator _mediator;
    readonly IGoToMerge2NavBarButtonView _view;
    readonly ConditionRuntime _visibility;
    readonly RegistryProfileComponent _registry;
    readonly ITooltipsService _tooltips;
    readonly ILocalizationService _localization;

    public Merge2OpenButtonViewModel(
        IMediator mediator, MediatorComponentId componentId, IGoToMerge2NavBarButtonView view, IProfileService profileService,
        IGameConditionsService conditions, IConfigProxy<M2Config> config, ITooltipsService tooltips, ILocalizationService localization)
    {
        (_mediator, ComponentId, _view, _tooltips, _localization) = (mediator, componentId, view, tooltips, localization);
        _registry = profileService.GetProfileComponent<RegistryProfileComponent>();
        _visibility = conditions.CreateConditionModel(config.Config.GoToMerge2ButtonVisibilityCondition);
        SetAvailable(IsVisible);
        if (!IsVisible) _visibility.ConditionPassed += OnConditionPassed;
        view.Clicked += () => _mediator.Notify(this, new(MediatorCommandType.ButtonClicked), ComponentId);
        view.ClickedWhenNotAvailable += ExplainWhen;
    }

    public MediatorComponentId? ComponentId { get; }
    public bool IsVisible => _visibility.IsPassed;

    public void Init(IMediator mediator, MediatorComponentId? componentId) { }
    public void NotifyComponent(MediatorCommand command) { }

    void OnConditionPassed()
    {
        _visibility.ConditionPassed -= OnConditionPassed;
        SetAvailable(true);
    }

    void SetAvailable(bool isAvailable)
    {
        _view.SetAvailable(isAvailable);
        const string enabled = nameof(M2RegistryKeyEnum.M2EnabledBool);
        if (isAvailable && !_registry.GetBool(enabled, false)) _registry.SetBool(enabled, true);
    }

    void ExplainWhen()
    {
        int room = _visibility.GetCondition<GameProgressLevelReachedConditionConfig>()?.TargetValue ?? M2Consts.AVAILABLE_AT_GAME_PROGRESS_LEVEL;
        _tooltips.Tell(_localization.Get("M2_NOT_AVAILABLE_MESSAGE_LAYOUT").FormatSafely(room), height: 0.3f, duration: 1.5f, isAlone: true);
    }
}
