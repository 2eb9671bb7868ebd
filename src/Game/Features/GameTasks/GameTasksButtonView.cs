using Client.Gameplay.Ringroll.Screens.Navbar;
using Core.Patterns.Mediators;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Core.Utilities;
using Gameplay.Conditions;
using Services.Configuration;
using Services.Profile;

namespace Features.GameTasks;

public interface IGameTasksButtonView : INavButtonView
{
    void SetCompleted(bool isCompleted);
    void SetLoadingIconVisible(bool isVisible);
}

/// <summary>The board's button to the tasks.</summary>
public sealed class GameTasksButtonView : NavButtonView, IGameTasksButtonView
{
    public required CanvasGroup LoadingIcon { get; init; }

    // Outputs for the template.
    public EngineEvent Completed { get; } = new();
    public EngineEvent NotCompleted { get; } = new();

    public void SetCompleted(bool isCompleted) => (isCompleted ? Completed : NotCompleted).Invoke();
    public void SetLoadingIconVisible(bool isVisible) => LoadingIcon.Alpha = isVisible ? 1 : 0;
}

/// <summary>Reports clicks once the tasks are available. Until then a click only tells the player when that will be.</summary>
public sealed class GameTasksButtonViewModel : IMediatorComponent
{
    readonly IRegs _regs;
    readonly IMediator _mediator;
    readonly IGameTasksButtonView _view;
    readonly IGameTasksService _gameTasksService;
    readonly ConditionRuntime _availability;
    bool _isAvailable;

    public GameTasksButtonViewModel(
        IMediator mediator, IGameTasksButtonView view, IRegs regs, IConfigProxy<GameTasksAvailabilityConfig> config, MediatorComponentId componentId)
    {
        (_mediator, _view, _regs, ComponentId) = (mediator, view, regs, componentId);
        _gameTasksService = regs.Need<IGameTasksService>();
        _availability = regs.Need<IGameConditionsService>().CreateConditionModel(config.Config.Condition);
        if (_availability.IsPassed) OnConditionPassed();
        else
        {
            SetAvailable(false);
            _availability.ConditionPassed += OnConditionPassed;
        }
        view.Clicked += OnClicked;
        view.ClickedWhenNotAvailable += OnClickedWhenNotAvailable;
        _gameTasksService.Updated += Refresh;
        _gameTasksService.StateChanged += _ => Refresh();
        Refresh();
    }

    public MediatorComponentId? ComponentId { get; }

    IProfileService Profile => field ??= _regs.Need<IProfileService>();
    ILocalizationService Localization => field ??= _regs.Need<ILocalizationService>();
    ITooltipsService Tooltips => field ??= _regs.Need<ITooltipsService>();

    public void Init(IMediator mediator, MediatorComponentId? componentId) { }
    public void NotifyComponent(MediatorCommand command) { }

    /// <summary>The tasks stay available, whatever the condition says later.</summary>
    void OnConditionPassed()
    {
        _availability.ConditionPassed -= OnConditionPassed;
        SetAvailable(true);
        var registry = Profile.GetProfileComponent<RegistryProfileComponent>();
        const string key = nameof(TasksRegistryKeyEnum.GameTasksEnabledBool);
        if (!registry.GetBool(key, false)) registry.SetBool(key, true);
    }

    void SetAvailable(bool isAvailable)
    {
        _isAvailable = isAvailable;
        _view.SetAvailable(isAvailable);
        Refresh();
    }

    void Refresh()
    {
        _view.SetCompleted(_gameTasksService.IsCompleted);
        _view.SetLoadingIconVisible(_isAvailable && !_gameTasksService.IsReady);
    }

    void OnClicked()
    {
        if (_isAvailable) _mediator.Notify(this, new(MediatorCommandType.ButtonClicked), ComponentId);
    }

    void OnClickedWhenNotAvailable()
    {
        int room = _availability.GetCondition<GameProgressLevelReachedConditionConfig>()?.TargetValue ?? GameTasksConsts.AVAILABLE_AT_GAME_PROGRESS_LEVEL;
        Tooltips.Tell(Localization.Get("TASKS_NOT_AVAILABLE_MESSAGE_LAYOUT").FormatSafely(room), height: 0.3f, duration: 1.5f);
    }
}
