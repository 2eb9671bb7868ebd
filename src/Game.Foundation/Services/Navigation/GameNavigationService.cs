using Core.UI.Popups;

namespace Services.Navigation;

public sealed class GameNavigationService(IEventBus eventBus, ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IGameNavigationService
{
    const string SCOPE_NONE = "None", SCOPE_UNINITED = "Uninited";

    public event Action<GameScopeChangeParams>? LocationChanged;
    public event Action? LocationVisibilityChanged;

    public ScopeStateInfo CurrentScopeInfo { get; private set; } =
        new(SCOPE_UNINITED, GameScopeChangeTypeEnum.None, SCOPE_UNINITED, GameScopeChangeTypeEnum.None);

    protected override Task InitAsyncInternal()
    {
        eventBus.Subscribe<ScopeGameEvents.GameControllerScopeChanged>(
            change => OnScopeChanged(change.NewScopeName, change.ChangeType, GameScopeGroupEnum.Location));
        eventBus.Subscribe<ScopeGameEvents.GameControllerVisibilityChanged>(_ => LocationVisibilityChanged?.Invoke());
        // Popups have one phase more than modes; the numbers of the others agree.
        eventBus.Subscribe<PopupGameEvents.PopupStateChanged>(
            change => OnScopeChanged(change.ScopeName, (GameScopeChangeTypeEnum)change.ChangeType, GameScopeGroupEnum.Popup));
        Ready();
        return Task.CompletedTask;
    }

    void OnScopeChanged(string scope, GameScopeChangeTypeEnum changeType, GameScopeGroupEnum group)
    {
        if (changeType == GameScopeChangeTypeEnum.None) return;
        var previous = CurrentScopeInfo;
        CurrentScopeInfo = group == GameScopeGroupEnum.Location
            ? previous with { CurrentGameLocation = scope, LocationChangeType = changeType }
            : previous with
            {
                CurrentPopup = changeType is GameScopeChangeTypeEnum.BeforeExitCalled or GameScopeChangeTypeEnum.AfterExitCalled ? SCOPE_NONE : scope,
                PopupChangeType = changeType,
            };

        var change = new GameScopeChangeParams(previous, CurrentScopeInfo);
        LocationChanged?.Invoke(change);
        eventBus.Fire(new GameNavigationEvents.GameNavigationScopeChangedEvent(change, changeType, group));
    }
}
