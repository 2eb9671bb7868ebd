using Client.Gameplay.LuckyBox;
using Client.Gameplay.Merge2;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Debugs;
using Client.Gameplay.Ringroll.FieldCover;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Switching;
using Client.Gameplay.ScrewSort;
using Client.Gameplay.States;
using Client.Gameplay.Tower;
using Core.Input;
using Core.Patterns.StateMachines;
using Core.UI.Popups;
using Core.UI.Visibility;
using Features.Consent;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.GameControllers;
using Services.Navigation;
using Services.Profile;

namespace Client.Gameplay;

/// <summary>The hub of the running game. Except for the merge board, everything it hands out is null until it has been initialised.</summary>
public interface IGameplayActivity : IActivity
{
    /// <summary>The modes can be played.</summary>
    bool IsInited { get; }

    /// <summary>Another room or mode is being entered. How long that takes depends on the machine.</summary>
    bool IsSceneChanging { get; }

    IRingrollActivity? RingrollActivityInst { get; }
    IFieldCoverController? FieldCoverControllerInst { get; }
    IM2Activity? Merge2ScopeInst { get; }
    ITowerActivity? TowerActivityInst { get; }
    ILuckyBoxActivity? LuckyBoxActivityInst { get; }
    IRoomBuildActivity? RoomBuildActivity { get; }
    IScrewSortActivity? ScrewSortActivityInst { get; }
    GameplayStateMachine? GameplayStateMachine { get; }

    void SetGameplayInteractive(bool isInteractive);

    /// <summary>Shows or hides the screen of the active mode. The screens of the challenges stay as they are.</summary>
    void SetUIVisible(bool isVisible);
}

/// <summary>
/// The hub of the running game: holds the modes' roots, so that hiding it hides them all, and switches between them. At the end of its start it
/// queues the commands that enter the dice board, show the game and take the loading picture away.
/// </summary>
public sealed class GameplayActivity : ActivitySingleton<GameplayActivity>, IGameplayActivity, IGameCommandExecutor
{
    readonly List<IActivity> _modes = [];
    GameplayStateMachineModel? _model;

    /// <summary>To be set before the hub is first entered. Later changes have no effect.</summary>
    public GameplaySetup Setup { get; set; } = new();

    public bool IsInited { get; private set; }
    public GameplayStateMachine? GameplayStateMachine { get; private set; }

    public bool IsSceneChanging =>
        Navigation.CurrentScopeInfo.LocationChangeType is not (GameScopeChangeTypeEnum.AfterEnterCalled or GameScopeChangeTypeEnum.AfterEnterAnimationEnd)
        || Commands.AllCommands.Any(static one => one is BaseRoomSwitchGameCommand or SwitchGameplayStateGameCommand or SetActivityVisibleGameCommand);

    public IRingrollActivity? RingrollActivityInst => FindMode<IRingrollActivity>();
    public IRoomBuildActivity? RoomBuildActivity => FindMode<IRoomBuildActivity>();
    public ITowerActivity? TowerActivityInst => FindMode<ITowerActivity>();
    public IScrewSortActivity? ScrewSortActivityInst => FindMode<IScrewSortActivity>();
    public ILuckyBoxActivity? LuckyBoxActivityInst => FindMode<ILuckyBoxActivity>();

    // Conditions ask about the merge board before the hub has started.
    public IM2Activity? Merge2ScopeInst =>
        FindMode<IM2Activity>() ?? Setup.Modes.FirstOrDefault(static mode => mode.State == GameplayStateEnum.Merge2)?.GetRoot() as IM2Activity;

    public IFieldCoverController? FieldCoverControllerInst => field ??= Regs.Resolve<IFieldCoverController>();

    protected override string ScopeName => nameof(GameLocationEnum.Gameplay);

    IEnabledService EnabledService => field ??= Regs.Need<IEnabledService>();
    IProfileService Profile => field ??= Regs.Need<IProfileService>();
    IGameTimeService GameTime => field ??= Regs.Need<IGameTimeService>();
    IProjectConfigService Configs => field ??= Regs.Need<IProjectConfigService>();
    IGameCommandsService Commands => field ??= Regs.Need<IGameCommandsService>();
    IServerService Server => field ??= Regs.Need<IServerService>();
    IGameNavigationService Navigation => field ??= Regs.Need<IGameNavigationService>();
    IUserConsentService Consent => field ??= Regs.Need<IUserConsentService>();
    IInputService? Input => field ??= Regs.Resolve<IInputService>();
    IPopupsService? Popups => field ??= Regs.Resolve<IPopupsService>();
    IDebugService? Debugging => field ??= Regs.Resolve<IDebugService>();

    public void SetGameplayInteractive(bool isInteractive)
    {
        Input?.IsEnabled = isInteractive;
        RingrollActivityInst?.SetInteractive(isInteractive);
        RoomBuildActivity?.SetInteractive(isInteractive);
    }

    public void SetUIVisible(bool isVisible)
    {
        if (RingrollActivityInst is { ActivityScreenController: { } ringrollScreen } ringroll) ringrollScreen.SetVisible(VisibilityOf(ringroll));
        if (RoomBuildActivity is { ActivityScreen: { } roomScreen } room) roomScreen.SetVisible(VisibilityOf(room));
        if (Merge2ScopeInst is { ActivityScreenController: { } mergeScreen } merge) mergeScreen.SetVisible(VisibilityOf(merge));

        VisibilityParams VisibilityOf(IActivity mode) => new(isVisible && mode.IsActive, isAnimated: false, animationLength: 1);
    }

    public void ExecuteCommand(CommandExecutionParams args)
    {
        switch (args)
        {
            case SwitchGameplayStateCommandExecutionParams mode:
                _model!.TryDoCommand(mode.GameplayStateCommandType, new(() => args.Callback.Done(CommandResult.Success)));
                break;
            // The callback isn't used for these two: their commands last until the player is back on the board, and notice that themselves.
            case SwitchToTowerCommandExecutionParams tower:
                _model!.TryDoCommand(GameplayStateCommandEnum.SwitchToTower, new TowerStateArgs(tower.Multiplier));
                break;
            case SwitchToLuckyBoxCommandExecutionParams luckyBox:
                _model!.TryDoCommand(GameplayStateCommandEnum.SwitchToLuckyBox, new LuckyBoxStateArgs(luckyBox.Multiplier));
                break;
            default:
                LogsService.Error($"The hub can't carry out {args.CommandName}");
                args.Callback.Done(CommandResult.Fail);
                break;
        }
    }

    protected override Task TryInitAsync(Callback? initCallback)
    {
        EnabledService.Register(this);
        Regs.Bind<IActivityRoot>(this);

        var states = new Dictionary<GameplayStateEnum, IState> { [GameplayStateEnum.Uninited] = new UninitedGameplayState() };
        _model = new(states, LogsService);
        foreach (var mode in Setup.Modes)
            try { states[mode.State] = AddMode(mode, _model); }
            catch (Exception error) when (mode.State != GameplayStateEnum.Ringroll)
            {
                LogsService.Exception($"The game goes on without {mode.State}: {error.Message}", error);
            }
        if (Merge2ScopeInst is { } merge) Regs.Bind(merge);
        if (RingrollActivityInst is { } ringroll)
        {
            Regs.Bind(ringroll);
            Debugging?.AddDebugPanel(new DebugPanelConfigurer_Ringroll(ringroll, Profile, Regs.Resolve<IRoomService>()));
        }
        GameplayStateMachine = new(states, _model, GameTime);
        GameplayStateMachine.StateChanged += OnStateChanged;
        Popups?.RegisterPopupTypes(Setup.Popups);

        new ChainOfHandlers(Setup.StartupSteps(this, Regs, LogsService), LogsService).Run(new(
            () => CompleteStart(initCallback),
            fail => EventBusInst.Fire(new StartupFailedEvent(fail.Reason ?? ""))));
        SetActive(false);
        return Task.CompletedTask;
    }

    protected override Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted)
    {
        afterEnter();
        afterEnterAnimationCompleted();
        return Task.CompletedTask;
    }

    protected override Task OnExitAsync(Action afterExit)
    {
        afterExit();
        return Task.CompletedTask;
    }

    IState AddMode(GameplayMode mode, GameplayStateMachineModel model)
    {
        var root = mode.GetRoot();
        root.Root.SetParent(Transform, keepWorldPlacement: true);
        if (mode.GetDefaults is { } getDefaults) Configs.RegisterDefaultValues(getDefaults());
        _modes.Add(root);
        return mode.CreateState(model, Regs);
    }

    void OnStateChanged(StateChangeInfo<GameplayStateEnum, IState> change)
    {
        EventBusInst.Fire(new GameplayEvents.GameplayStateChanged(change.NewStateType));
        EventBusInst.Fire(new CommonGameEvents.GameTriggerEvent(GameEventTriggerTypeEnum.GameplayStateChanged));
    }

    void CompleteStart(Callback? initCallback)
    {
        Commands.RegisterExecutor(nameof(GameCommandEnum.SwitchGameplayState), this);
        Commands.RegisterExecutor(nameof(GameCommandEnum.StartTower), this);
        Commands.RegisterExecutor(nameof(GameCommandEnum.StartLuckyBox), this);
        GameplayStateMachine!.Init();
        Configs.WarnOfUnknownNames();

        Server.SwitchMode(
            GameplayStateCommandEnum.SwitchToRingroll, new(CommandOrderGroupEnum.GameFlow, CommandOrderEnum.MinusOneHundred, CommandAddRuleEnum.SkipIfExists));
        Request(GameCommandEnum.SetControllerVisible, CommandOrderEnum.Default, new()
        {
            [nameof(CommandParamEnum.ControllerNameString)] = nameof(GameplayActivity),
            [nameof(CommandParamEnum.ControllerIsOnBool)] = true,
        });
        Request(GameCommandEnum.HidePreloader, CommandOrderEnum.Ten);

        IsInited = true;
        initCallback?.Success();
        BeginAsync().Forget();
    }

    /// <summary>No command runs before the player has answered the consent question of the first start: nothing may open behind it.</summary>
    async Task BeginAsync()
    {
        await Consent.Settled;
        Commands.IsOn = true;
    }

    void Request(GameCommandEnum command, CommandOrderEnum order, Dictionary<string, object?>? parameters = null) =>
        Server.TryRequest(new DefaultServerCommandRequest(
            command.ToString(), new(CommandOrderGroupEnum.GameFlow, order, CommandAddRuleEnum.SkipIfExists), new(), parameters));

    T? FindMode<T>() where T : class, IActivity
    {
        foreach (var mode in _modes)
            if (mode is T found) return found;
        return null;
    }
}
