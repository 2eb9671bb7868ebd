using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Client.Gameplay.Merge2.Analytics;
using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Debugs;
using Client.Gameplay.Merge2.Drops;
using Client.Gameplay.Merge2.Holding;
using Client.Gameplay.Merge2.Inputs;
using Client.Gameplay.Merge2.Lifecycle;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Merge2Field.Views;
using Client.Gameplay.Merge2.Missions;
using Client.Gameplay.Merge2.Orders;
using Client.Gameplay.Merge2.Profiles;
using Client.Gameplay.Merge2.Selection;
using Client.Gameplay.Merge2.UIs;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.FieldCover;
using Core.Audio;
using Core.Cameras;
using Core.Coroutines;
using Core.UI.Tooltips;
using Features.Tutorials;
using Gameplay.Rewards;
using Services.Analytics;
using Services.Commands;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Merge2;

/// <summary>The merge board. This class starts, shows and hides it, and delegates the operations on it.</summary>
public sealed class M2Activity : ActivitySingleton<M2Activity>, IM2Activity
{
    /// <summary>Seconds.</summary>
    const float ScreenAnimationLength = 1, SecondsBetweenRings = 0.1f;

    /// <summary>Seconds after a move in which no popup or tutorial comes, so that the player sees what the move has done.</summary>
    const float SecondsToSee = 0.9f;

    /// <summary>Seconds before the mode is built for the mark on its button, so that this does not slow down the start of the game.</summary>
    const float SecondsToFirstRoll = 4;

    M2Levels _levels = null!;
    M2CellActions _cells = null!;
    M2OrderActions _orders = null!;
    M2StockActions _stock = null!;
    M2Camera _camera = null!;
    M2PendingWork _pendingWork = null!;
    bool _isStartAskedFor;
    Merge2FieldAnimator _fieldAnimator = null!;

    public event Action? Entered;
    public event Action? AnythingChanged;

    // Set by the start-up chain.
    public IM2HoldItemRenderer HoldRenderer { get; set; } = null!;
    public IMerge2Lifecycle Lifecylcle { get; set; } = null!;
    public IM2FieldController FieldController { get; set; } = null!;
    public IMerge2CommandsProcessor CommandsProcessor { get; set; } = null!;
    public IMerge2OrdersController OrdersController { get; set; } = null!;
    public IMerge2DropsController DropsController { get; set; } = null!;
    public IM2ActivityScreenController ActivityScreenController { get; set; } = null!;
    public IM2MissionsController Merge2MissionsController { get; set; } = null!;
    public IM2InputService Input { get; set; } = null!;
    public IMerge2CellSelector Selector { get; set; } = null!;
    public IM2ContentItemProvider ContentItemViewProvider { get; set; } = null!;
    public IM2ContentItemFlyAnimator ContentItemFlyAnimator { get; set; } = null!;

    public IAudioService AudioService => field ??= Regs.Need<IAudioService>();
    public ITooltipsService TooltipsService => field ??= Regs.Need<ITooltipsService>();
    public ICameraService CameraService => field ??= Regs.Need<ICameraService>();
    public IProfileService ProfileService => field ??= Regs.Need<IProfileService>();
    public RegistryProfileComponent RegistryProfileComponent => ProfileService.GetProfileComponent<RegistryProfileComponent>();
    public Merge2ProfileComponent Merge2ProfileComponent => ProfileService.GetProfileComponent<Merge2ProfileComponent>();
    public int GlobalGameProgressLevelIndex => ProfileService.GlobalProgressLevelInt;

    public bool HasAnythingToDo
    {
        get
        {
            // Checked first, so that the mode is not built before the player can enter it.
            if (!RegistryProfileComponent.GetBool(nameof(M2RegistryKeyEnum.M2EnabledBool), false)) return false;
            if (IsInitCompleted) return _pendingWork.IsAny;
            StartLaterAsync().Forget();
            return false;
        }
    }

    IRegs IM2Activity.Regs => Regs;
    IEventBus IM2Activity.EventBusInst => EventBusInst;

    protected override string ScopeName => nameof(GameLocationEnum.Merge2);

    /// <summary>A tutorial has started since the item was selected. The next one about it waits, so that the player can use the item first.</summary>
    public bool IsSelectionExplained { get; private set; }

    bool IsPlayerBusy =>
        Input.HoldingItem is not null || CommandsProcessor.SecondsAtRest < SecondsToSee || ActivityScreenController.IsExplaining;

    IProjectConfigService Configs => field ??= Regs.Need<IProjectConfigService>();
    IEnabledService EnabledService => field ??= Regs.Need<IEnabledService>();
    IRingrollFieldInfoProvider FieldInfo => field ??= Regs.Need<IRingrollFieldInfoProvider>();
    ICoroutineService Coroutines => field ??= Regs.Need<ICoroutineService>();
    IGameCommandsService Commands => field ??= Regs.Need<IGameCommandsService>();
    IAnalyticsService Analytics => field ??= Regs.Need<IAnalyticsService>();
    IInventoryService Inventory => field ??= Regs.Need<IInventoryService>();
    IRingrollActivity DiceBoard => field ??= Regs.Need<IRingrollActivity>();

    IFieldCoverController? FieldCover => Regs.Resolve<IFieldCoverController>();

    public Vector3 GetScreenCoords(M2CellModel cell) => CameraService.ActiveCamera?.CameraInst.WorldToScreen(cell.CellCenterWorldCoords) ?? Vector3.Zero;

    // ---- start -----------------------------------------------------------------------------

    protected override void DoOnAwake()
    {
        Configs.RegisterDefaultValues(M2Consts.DEFAULT_CONFIGS);
        _levels = new(this, Configs, SetFieldVisible);
        _cells = new(this);
        _orders = new(this, Configs, LogsService);
        _stock = new(this);
        _pendingWork = new(this, _levels);
    }

    protected override async Task TryInitAsync(Callback? initCallback)
    {
        // Remains of an earlier start that failed.
        foreach (var rest in Transform.Children.ToArray()) rest.SceneObject.Destroy();
        EnabledService.Register(this);
        Regs.Bind<IActivityRoot>(this);
        _camera = new(this, Configs, FieldInfo);
        _fieldAnimator = new(
            () => FieldController.CellsModels.GetLength(0), () => FieldController.CellsModels.GetLength(1),
            (x, z, visible) => FieldController.GetCellModel(x, z).SwitchCloseState(visible), Coroutines, SecondsBetweenRings);

        await new ChainOfHandlers(
        [
            new Merge2FieldInitializer(Regs, this, Transform, LogsService),
            new M2InputInit(Regs, this, Transform, LogsService),
            new Merge2UIInitializer(Regs, this, Transform, LogsService),
            new Merge2DropsInitializer(Regs, this, LogsService),
            new Merge2MissionsInitializer(Regs, this, LogsService),
            new Merge2OrdersInitializer(Regs, this, LogsService),
            new FramesDelayChainHandler(Coroutines, 1, LogsService),
        ], LogsService).RunAsync();
        Transform.LocalPosition = M2Consts.OFFSET_M2_ROOT;
        // The mode may be built in the background while the player is on the dice board.
        ActivityScreenController.SetVisible(new(isVisible: false));
        Begin();
        initCallback?.Success();
    }

    /// <summary>Comes last, because a start that fails is tried again and these subscriptions must be made only once.</summary>
    void Begin()
    {
        CommandsProcessor.CommandCompleted += OnCommandCompleted;
        Commands.WaitWhile(() => IsActive && IsPlayerBusy);
        Selector.SelectionChanged += () => IsSelectionExplained = false;
        EventBusInst.Subscribe<TutorialEvents.TutorialStartedEvent>(_ => IsSelectionExplained = true);
        M2Analytics.Start(Analytics, EventBusInst);
        Regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Merge2(this, ProfileService, Inventory));
        Lifecylcle.RenderTick += _ => _camera.Follow();
        Lifecylcle.Start();
    }

    /// <summary>Runs only once. If it fails, the next attempt is made when the player enters the mode.</summary>
    async Task StartLaterAsync()
    {
        if (_isStartAskedFor) return;
        _isStartAskedFor = true;
        await MainLoop.Seconds(SecondsToFirstRoll);
        await ForceInitAsync(null);
        AnythingChanged?.Invoke();
    }

    void OnCommandCompleted(object? sender, M2Command command)
    {
        ProfileService.Save(nameof(SaveProfileLocationEnum.ProfileChanged), command.GetType().Name);
        AnythingChanged?.Invoke();
    }

    // ---- coming and going ------------------------------------------------------------------

    protected override async Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted)
    {
        DropsController.TryInit();
        OrdersController.UpdateActiveOrders();
        _camera.Enter();
        RegistryProfileComponent.ChangeInt(nameof(M2RegistryKeyEnum.M2EntersInt), 1);
        DiceBoard.SetVisible(false);
        SetFieldVisible(true);
        ActivityScreenController.SetVisible(new(true, isAnimated: true, ScreenAnimationLength));
        Input.SetActive(true);
        DropsController.SetActive(true);
        Entered?.Invoke();
        afterEnter();
        await MainLoop.Seconds(ScreenAnimationLength);
        afterEnterAnimationCompleted();
    }

    protected override Task OnExitAsync(Action afterExit)
    {
        // First: whatever fails below, the player has the dice board.
        DiceBoard.SetVisible(true);
        SetFieldVisible(false);
        ActivityScreenController.SetVisible(new(false, isAnimated: true, ScreenAnimationLength));
        Input.SetActive(false);
        DropsController.SetActive(false);
        afterExit();
        return Task.CompletedTask;
    }

    /// <summary>The cover gives way to the cells, or comes back over them.</summary>
    void SetFieldVisible(bool isVisible)
    {
        _fieldAnimator.SetVisible(isVisible);
        FieldCover?.SetVisible(!isVisible, isInstant: false);
    }

    // ---- passed on: levels -----------------------------------------------------------------

    public IIndexedConfigProvider<int, M2LevelConfig> LevelConfigProvider => _levels.LevelConfigProvider;
    public int CurrentLevelIndex => _levels.CurrentLevelIndex;
    public int CurrentLevelNumber => _levels.CurrentLevelNumber;
    public bool IsCurrentLevelCompleted => _levels.IsCurrentLevelCompleted;
    public float BlocksProgressNormalized => _levels.BlocksProgressNormalized;
    public string BlocksProgressInfoText => _levels.BlocksProgressInfoText;
    public int BlocksElapsedCount => _levels.BlocksElapsedCount;
    public int BlocksTotalCount => _levels.BlocksTotalCount;
    public void ScheduleSwitchToNextLevel() => _levels.ScheduleSwitchToNextLevel();

    // ---- cells -----------------------------------------------------------------------------

    public void ScheduleRemoveContentFromField(int cellIndex, Vector3 inputPoint, bool isImmediate) =>
        _cells.ScheduleRemoveContentFromField(cellIndex, inputPoint, isImmediate);

    public void ScheduleCancelDrop(M2CellModel holdingCell, M2CellModel? hoveredCell, Vector3 inputPoint) =>
        _cells.ScheduleCancelDrop(holdingCell, hoveredCell, inputPoint);

    public void ScheduleCancelDropImmediate(M2CellModel holdingCell, M2CellModel? hoveredCell) => _cells.ScheduleCancelDropImmediate(holdingCell, hoveredCell);
    public void ScheduleMoveContent(M2CellModel holdingCell, M2CellModel targetCell) => _cells.ScheduleMoveContent(holdingCell, targetCell);

    public void ScheduleMergeContent(M2CellModel holdingCell, M2CellModel targetCell, Vector3 inputPoint) =>
        _cells.ScheduleMergeContent(holdingCell, targetCell, inputPoint);

    public void ScheduleSwapContent(M2CellModel holdingCell, M2CellModel hoveredCell) => _cells.ScheduleSwapContent(holdingCell, hoveredCell);

    public void ScheduleBrokeBlockAndMergeContent(M2CellModel holdingCell, M2CellModel hoveredCell) =>
        _cells.ScheduleBrokeBlockAndMergeContent(holdingCell, hoveredCell);

    public void ScheduleBrokeBlock(M2CellModel targetCell) => _cells.ScheduleBrokeBlock(targetCell);
    public void DoMergeContent(M2CellModel holding, M2CellModel toCell) => _cells.DoMergeContent(holding, toCell);
    public bool TryFindPair([NotNullWhen(true)] out M2CellModel? from, [NotNullWhen(true)] out M2CellModel? to) => _cells.TryFindPair(out from, out to);
    public bool TryMergeRandomContent() => _cells.TryMergeRandomContent();
    public void ReturnSelectedContentFieldToDrop() => _cells.ReturnSelectedContentFieldToDrop();
    public void RemoveCellContent(M2CellModel? cell) => _cells.RemoveCellContent(cell);
    public void ReturnAllContentOnFieldToDrop() => _cells.ReturnAllContentOnFieldToDrop();
    public void SellSelectedContent() => _cells.SellSelectedContent();
    public void SellCellContent(M2CellModel? cell) => _cells.SellCellContent(cell);
    public List<RewardEntity> GetCellSellReward(M2ContentEnum item) => _cells.GetCellSellReward(item);
    public bool HasAnyContentItemDiscoverRewardToClaim => _cells.HasAnyContentItemDiscoverRewardToClaim;
    public bool HasContentItemDiscoverRewardToClaim(M2ContentEnum item) => _cells.HasContentItemDiscoverRewardToClaim(item);
    public M2ContentDiscoverStateEnum GetContentDiscoverState(M2ContentEnum item) => _cells.GetContentDiscoverState(item);
    public void SetContentInfoItemState(M2ContentEnum item, M2ContentDiscoverStateEnum state) => _cells.SetContentInfoItemState(item, state);
    public string GetDiscoverRewardText(M2ContentEnum item) => _cells.GetDiscoverRewardText(item);
    public void ClaimContentInfoItemReward(M2ContentEnum item, Vector3 sourcePoint) => _cells.ClaimContentInfoItemReward(item, sourcePoint);
    public void ClaimRandomContentItemDiscoverReward() => _cells.ClaimRandomContentItemDiscoverReward();

    // ---- orders ----------------------------------------------------------------------------

    public Dictionary<M2ContentEnum, int> AllNeededBaseItemTypesInCurrentLevel => _orders.AllNeededBaseItemTypesInCurrentLevel;
    public void TryCompleteOrder(int orderSequenceIndex) => _orders.TryCompleteOrder(orderSequenceIndex);
    public bool GetMatchedCellItems(IReadOnlyList<M2ContentEnum> items, out List<M2CellModel> cells) => _orders.GetMatchedCellItems(items, out cells);
    public void ScheduleRebuildOrderViews(OrdersChangeInfo changeInfo) => _orders.ScheduleRebuildOrderViews(changeInfo);

    // ---- stock -----------------------------------------------------------------------------

    public Dictionary<string, InventoryItemData> ProfileMerge2InventoryItems => _stock.ProfileMerge2InventoryItems;
    public bool TryDropItemToField(string dropItemId) => _stock.TryDropItemToField(dropItemId);
    public bool TryTakeIntoHand(string dropItemId) => _stock.TryTakeIntoHand(dropItemId);
}
