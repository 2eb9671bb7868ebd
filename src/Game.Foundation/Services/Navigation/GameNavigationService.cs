using Core.UI.Popups;
using Gameplay.Conditions;

namespace Services.Navigation;

/// <summary>Knows in which mode and popup the player is.</summary>
public interface IGameNavigationService : IService
{
    event Action<GameScopeChangeParams>? LocationChanged;

    /// <summary>Some mode root was shown or hidden.</summary>
    event Action? LocationVisibilityChanged;

    ScopeStateInfo CurrentScopeInfo { get; }

    /// <summary>Whether the player is on the dice board. Offers and gifts open by themselves only there: elsewhere they would interrupt.</summary>
    bool IsOnBoard => IsIn(nameof(GameLocationEnum.Ringroll));

    /// <summary>Whether a mode has been entered completely.</summary>
    /// <param name="isAllowed">Other phases in which the player may be.</param>
    bool IsIn(string location, Func<GameScopeChangeTypeEnum, bool>? isAllowed = null) =>
        CurrentScopeInfo.CurrentGameLocation.Equals(location, StringComparison.InvariantCultureIgnoreCase)
        && (CurrentScopeInfo.LocationChangeType == GameScopeChangeTypeEnum.AfterEnterAnimationEnd
            || isAllowed?.Invoke(CurrentScopeInfo.LocationChangeType) == true);
}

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

/// <summary>Where the player is: the latest mode root and the latest popup, each with its latest phase.</summary>
public readonly record struct ScopeStateInfo(
    string CurrentGameLocation, GameScopeChangeTypeEnum LocationChangeType, string CurrentPopup, GameScopeChangeTypeEnum PopupChangeType)
{
    public string LocationInfo => $"{CurrentGameLocation}_{CurrentPopup}";
    public string ChangeTypeInfo => $"{LocationChangeType}_{PopupChangeType}";

    public override string ToString() =>
        $"Current Game Location: {CurrentGameLocation}, Location State Change: {LocationChangeType}, "
        + $"Current Popup: {CurrentPopup}, Popup State Change: {PopupChangeType}";
}

public readonly record struct GameScopeChangeParams(ScopeStateInfo PrevScope, ScopeStateInfo NewScope)
{
    public string ChangeTypeInfo => NewScope.ChangeTypeInfo;
}

public enum GameScopeGroupEnum
{
    Location = 0,
    Popup = 1,
}

public static class GameNavigationEvents
{
    public sealed class GameNavigationScopeChangedEvent(
        GameScopeChangeParams scopeChangeParams, GameScopeChangeTypeEnum changeType, GameScopeGroupEnum scopeGroup) : GameEvent
    {
        public GameScopeChangeParams ScopeChangeParams => scopeChangeParams;
        public GameScopeChangeTypeEnum ChangeType => changeType;
        public GameScopeGroupEnum ScopeGroup => scopeGroup;
        public string ChangeInfoString => $"{scopeGroup}_{changeType}";
    }
}

public sealed class GameNavigationIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoPreInstall() => ConditionRegistry.Register<GameNavigationCurrentPointConditionConfig>(
        GlobalConditionTypeEnum.NavigationCurrentPoint,
        regs => new GameNavigationCurrentPointConditionRuntimeFactory(regs.Need<IGameNavigationService>(), LogsService, regs.Need<IGameRoot>()));

    protected override void DoInstallStep0()
    {
        regs.Bind<IGameNavigationService>(new GameNavigationService(regs.Need<IEventBus>(), serviceInitParams, LogsService));
    }
}
