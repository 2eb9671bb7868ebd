using Core.Patterns.Pools;
using Core.UI.Buttons;
using Core.UI.Popups;

namespace Features.GameTasks;

public sealed record GameTasksPopupId : IPopupId
{
    public string PopupId => "GameTasks";
}

public sealed class TasksPopupOpenParams(PopupCallbacks? callbacks = null) : PopupOpenParams(callbacks: callbacks);

public interface IGameTasksPopupView : IPopupView
{
    ILocalPool<GameTaskGroupEnum, ITasksGroupView> GroupViewsPool { get; }
}

public sealed class GameTasksPopupView : PopupView, IGameTasksPopupView
{
    public BaseButtonEx? CloseButton { get; init; }
    public BaseButtonEx? BackgroundCloseButton { get; init; }

    /// <summary>One for each group that there can be.</summary>
    public required IReadOnlyList<ITasksGroupView> GroupViews { get; init; }

    public ILocalPool<GameTaskGroupEnum, ITasksGroupView> GroupViewsPool => field ??= new LocalPool<GameTaskGroupEnum, ITasksGroupView>(GroupViews);

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) =>
        new GameTasksPopupViewModel(container, this, regs, regs.Need<ILogsService>(), regs.Need<IEventBus>());

    protected override void AfterInit(PopupContainerViewModel container)
    {
        CloseButton?.Clicked += OnClosePopupButtonClicked;
        BackgroundCloseButton?.Clicked += OnClosePopupButtonClicked;
    }

    protected override void DoBeforeShow(PopupOpenParams? openParams) { }

    protected override void AfterDestroy()
    {
        CloseButton?.Clicked -= OnClosePopupButtonClicked;
        BackgroundCloseButton?.Clicked -= OnClosePopupButtonClicked;
    }
}

public sealed class GameTasksPopupViewModel : PopupViewModel
{
    readonly IRegs _regs;
    readonly IGameTasksPopupView _view;
    readonly IGameTasksService _gameTasksService;
    readonly Dictionary<GameTaskGroupEnum, TasksGroupViewModel> _groups = [];

    public GameTasksPopupViewModel(PopupContainerViewModel container, IGameTasksPopupView view, IRegs regs, ILogsService logsService, IEventBus eventBus)
        : base(container, view, logsService, eventBus)
    {
        (_view, _regs, _gameTasksService) = (view, regs, regs.Need<IGameTasksService>());
        _gameTasksService.Updated += AddGroups;
    }

    protected override void InitImpl() => _view.CloseButtonClicked += Hide;

    protected override void AfterUninit()
    {
        _view.CloseButtonClicked -= Hide;
        _gameTasksService.Updated -= AddGroups;
    }

    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        // Only here: AddGroups runs after every update, and would request the next one for ever.
        _gameTasksService.Actualize();
        AddGroups();
    }

    void AddGroups()
    {
        foreach (var group in _gameTasksService.AllTaskGroupModels.Keys)
            if (!_groups.ContainsKey(group)) _groups[group] = new(group, _view.GroupViewsPool, _gameTasksService, _regs, LogsService, EventBusInst);
    }
}
