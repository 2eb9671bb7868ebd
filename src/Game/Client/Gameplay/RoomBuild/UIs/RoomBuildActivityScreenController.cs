using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Data;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Core.Coroutines;
using Core.Patterns.Mediators;
using Core.UI.Fly;
using Core.UI.Screens;
using Core.UI.Tooltips;
using Core.UI.Visibility;
using Features.Dialogs;
using Gameplay.Currencies;
using Gameplay.Currencies.Views;
using Gameplay.Rewards;
using Services.Ads;
using Services.Attention;
using Services.Commands;
using Services.Database.PooledTemplates;
using Services.JsonSerialization;
using Services.Navigation;

namespace Client.Gameplay.RoomBuild.UIs;

public interface IRoomBuildActivityScreen : IActivityScreenController<IRoomBuildActivityView>;

/// <summary>The screen of room building. What it shows follows the state of the room. A new room begins when the player first sees it here.</summary>
public sealed class RoomBuildActivityScreenController : ActivityScreenController<IRoomBuildActivityView>, IMediator, IRoomBuildActivityScreen
{
    const float AnimationLength = 1, PrizeInterval = 0.5f, KeySize = 1.5f, KeysFlight = 0.8f;

    /// <summary>Seconds for which the player can look at a finished room before its reward is offered.</summary>
    const float Admiring = 1;

    readonly IRegs _regs;
    readonly ILazy<IRoomService> _roomServiceLazy;
    readonly ILogsService _logsService;
    readonly RoomBuildNavbarViewModel _navbarViewModel = new();
    readonly RoomBuildStepPurchaseButtonViewModel _buildButtonViewModel;
    readonly EventWrapper _updateSourceEvent = new();
    BalanceViewModel? _goldBalanceViewModel;
    RoomBuildUIViewStateEnum _loopState;
    float _admired;
    bool _isChangingRoom;

    public RoomBuildActivityScreenController(
        IRoomBuildActivity roomBuild, IRegs regs, ITemplatesPool provider, UIRootComponent? rootCanvas, string templateName,
        ICoroutineService coroutineService, IGameCurrencyService gameCurrencyService, ILogsService logsService)
        : base(regs, provider, rootCanvas, templateName, coroutineService)
    {
        (_regs, _logsService, _roomServiceLazy) = (regs, logsService, regs.ResolveLazy<IRoomService>());
        regs.Need<IEngineLifecycle>().FrameTick += DoOnUpdate;
        gameCurrencyService.BalanceChanged += _ => _updateSourceEvent.Raise();
        _buildButtonViewModel = new(
            _roomServiceLazy, logsService, regs.Need<ITooltipsService>(), gameCurrencyService, new(gameCurrencyService),
            nameof(AdLocationClientEnum.BuildRoom), _updateSourceEvent, () => RoomService.IsNextBuildStepAvailable);
        _buildButtonViewModel.PurchaseSucceed += roomBuild.FocusCameraOnBuildPoint;
        _buildButtonViewModel.KeysTaken += ShowKeysTaken;
    }

    IRoomService RoomService => _roomServiceLazy.Value!;
    IGameNavigationService Navigation => field ??= _regs.Need<IGameNavigationService>();
    IGameCommandsService Commands => field ??= _regs.Need<IGameCommandsService>();
    IEngineLifecycle Lifecycle => field ??= _regs.Need<IEngineLifecycle>();
    IHiddenPrizeService HiddenPrizes => field ??= _regs.Need<IHiddenPrizeService>();
    IEventBus EventBus => field ??= _regs.Need<IEventBus>();
    IAttentionService Attention => field ??= _regs.Need<IAttentionService>();

    bool IsEntering => Navigation.CurrentScopeInfo.LocationChangeType == GameScopeChangeTypeEnum.AfterEnterCalled;

    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId)
    {
        if (componentId is null)
        {
            _logsService.Warning("[componentId is null]");
            return;
        }
        if (!data.Is(MediatorCommandType.ButtonClicked)) return;
        switch (componentId.StringId)
        {
            case MediatorConsts.CloseButtonId:
                RoomService.ExitBuildRoomMode();
                break;
            // The second tap of a double click finds the button still leaving.
            case MediatorConsts.CompleteId when RoomService.CurrentRoomState != RoomStateEnum.Done:
                RoomService.TryCompleteRoom(_updateSourceEvent.Raise);
                break;
            case MediatorConsts.NextId:
                ChangeRoomAsync(1).Forget();
                break;
            case MediatorConsts.PreviousId:
                ChangeRoomAsync(-1).Forget();
                break;
        }
    }

    /// <summary>Waits until the entry into this mode is over: during it the story would not show the cutscene of the next room.</summary>
    async Task ChangeRoomAsync(int delta)
    {
        // The room is already changing: a second press was not meant for the next one.
        if (_isChangingRoom) return;
        _isChangingRoom = true;
        for (double end = EngineTime.Now + 2 * AnimationLength; IsEntering && EngineTime.Now < end;) await MainLoop.NextFrame();
        // A dialog about this room has to end before the player leaves it.
        while (Commands.ContainsCommand<ShowDialogGameGameCommand>()) await MainLoop.NextFrame();
        _isChangingRoom = IsVisible && RoomService.TryChangeRoomIndex(delta, () =>
        {
            _isChangingRoom = false;
            _updateSourceEvent.Raise();
        });
    }

    /// <summary>All keys fly from their counter into the lock that was just opened.</summary>
    void ShowKeysTaken(int count)
    {
        if (!RoomService.TryGetRoomStepViewModel(RoomService.CurrentRoomId, RoomService.SelectedRoomBuildStep, out var opened)) return;
        var fly = _regs.Need<IFlyService>();
        var from = fly.GetRegisteredFlyAttractor(nameof(FlyAttractorTypeEnum.key), null)?.AttractorTransform?.Position ?? default;
        fly.Fly(new("", "", "", null, "spent_key", count, null, from, KeySize, KeysFlight, AttractorTransform: opened.ViewTransform));
    }

    protected override void AfterInit(IRoomBuildActivityView view)
    {
        _navbarViewModel.Init(this, null);
        view.CompleteButtonView.Init(this, new(MediatorConsts.CompleteId));
        view.CompleteRewardView.Init(this, new(MediatorConsts.CompleteId));
        view.NextRoomButtonView.Init(this, new(MediatorConsts.NextId));
        view.PrevRoomButtonView.Init(this, new(MediatorConsts.PreviousId));
        view.CloseButtonView.Init(this, new(MediatorConsts.CloseButtonId));
        view.BuildButton.Init(_buildButtonViewModel);
        _goldBalanceViewModel = view.GoldBalanceView.ViewModel;
        FollowPrizes(view);

        RoomService.AnythingChanged += () =>
        {
            _updateSourceEvent.Raise();
            ActualizeViewState();
        };
        // Tells the template as soon as the button is pressed. The service's own event comes some frames later.
        EventBus.Subscribe<RoomEvents.RoomIndexChangedEvent>(_ =>
        {
            // The state of the old room must not be entered in the new one.
            _loopState = RoomBuildUIViewStateEnum.None;
            view.RoomLeft.Invoke();
        });
        EventBus.Subscribe<RoomEvents.RoomSwitchStateChanged>(change =>
        {
            if (change.SwitchStep == RoomSwitchStepEnum.ExitPrevRoom) view.RoomRemoved.Invoke();
        });
        RoomService.RoomIndexChangeEnded += _ =>
        {
            // First of all, so that the room comes out from behind its curtain even if a text fails.
            view.RoomEntered.Invoke();
            OnRoomProfileChanged();
            _updateSourceEvent.Raise();
        };
        RoomService.RoomStepChanged += _ =>
        {
            _buildButtonViewModel.OnStepBuilt();
            view.StepBuilt.Invoke();
            ActualizeViewState();
        };
        RoomService.RoomStateChanged += _ => ActualizeViewState();
        OnRoomProfileChanged();
    }

    protected override void DoOnVisibilityChanged(VisibilityParams visibility)
    {
        base.DoOnVisibilityChanged(visibility);
        if (View is not { } view) return;
        view.SetVisible(visibility);
        view.LevelInfoVisibilityView.SetVisible(visibility);
        _goldBalanceViewModel?.SetVisible(visibility);
        view.FooterContainer.SetVisible(new(visibility));
        view.UnlockBalanceVisibilityView.SetVisible(new(visibility));
        if (visibility.IsVisible) SetViewState(_loopState.ToString());
    }

    protected override void OnViewStateSwitched(string stateName)
    {
        if (View is not { } view)
        {
            _logsService.Warning("[_view is null");
            return;
        }
        Show(view.PrevRoomButtonView, RoomService.CurrentRoomIndex > 1);
        if (!Enum.TryParse<RoomBuildUIViewStateEnum>(stateName, ignoreCase: true, out var state)) return;
        switch (state)
        {
            case RoomBuildUIViewStateEnum.Started:
                Show(view.BuildButton, false);
                ShowOnly(view, null);
                // A dialog about the room may come before it can be begun.
                ShowInfo(view, isComplete: false);
                break;
            case RoomBuildUIViewStateEnum.InProgressWaiting:
                Show(view.BuildButton, true);
                Show(view.BuildContainerVisiblity, true, isAnimated: true);
                ShowOnly(view, null);
                ShowInfo(view, isComplete: false);
                break;
            case RoomBuildUIViewStateEnum.GetRewardsEntered or RoomBuildUIViewStateEnum.GetRewardsWaiting:
                Show(view.BuildContainerVisiblity, false);
                ShowOnly(view, state == RoomBuildUIViewStateEnum.GetRewardsWaiting ? view.CompleteButtonView : null);
                break;
            case RoomBuildUIViewStateEnum.DoneEntered or RoomBuildUIViewStateEnum.DoneWaiting:
                Show(view.BuildContainerVisiblity, false);
                ShowOnly(view, view.NextRoomButtonView);
                ShowInfo(view, isComplete: true);
                break;
        }
    }

    /// <summary>Shows the prize of the current room, and marks the buttons to rooms in which another one waits.</summary>
    void FollowPrizes(IRoomBuildActivityView view)
    {
        view.HiddenPrizeView.Init(this, new(MediatorConsts.RechargableRewardId));
        _ = new HiddenPrizeUIViewModel(
            view.HiddenPrizeView, new TickerWithInterval(Lifecycle, static () => PrizeInterval), RoomService, HiddenPrizes);
        Mark(AttentionIdEnum.BuildNextRoom, view.NextRoomAttentionMark, RoomProjectConfigKeyEnum.NextRoomButtonAttention);
        Mark(AttentionIdEnum.BuildPrevRoom, view.PrevRoomAttentionMark, RoomProjectConfigKeyEnum.PrevRoomButtonAttention);
        // The marks are only updated when something changes, and a prize may have been ready before this screen existed.
        EventBus.Fire(new CommonGameEvents.GameTriggerEvent(GameEventTriggerTypeEnum.HiddenPrizeReadyStateChanged));

        void Mark(AttentionIdEnum id, IAttentionMarkView mark, RoomProjectConfigKeyEnum key) => Attention.GetAttentionModel(
            id.ToString(), mark, _regs.Config<AttentionConfig>(key).Config);
    }

    /// <summary>Shows at most one of the two buttons that end a room. The hidden prize comes together with the button to the next room.</summary>
    static void ShowOnly(IRoomBuildActivityView view, ButtonMediatorComponent? button)
    {
        Show(view.RoomRechargablePrizeVisiblity, button == view.NextRoomButtonView);
        Show(view.CompleteButtonView, button == view.CompleteButtonView);
        Show(view.NextRoomButtonView, button == view.NextRoomButtonView);
    }

    static void ShowInfo(IRoomBuildActivityView view, bool isComplete)
    {
        Show(view.LevelInfoInProgressVisibilityView, !isComplete);
        Show(view.LevelInfoCompleteVisibilityView, isComplete);
    }

    static void Show(VisibleBaseMediatorComponent component, bool isVisible, bool isAnimated = false) =>
        component.SetVisible(new(isVisible, isAnimated, AnimationLength));

    void OnRoomProfileChanged()
    {
        // The buttons come first: if a text fails, the player can still go on.
        ActualizeViewState();
        View!.CompleteRewardView.SetText(RewardUtils.AsBeautyStringWithSprites(RoomService.GetRoomRewards(RoomService.CurrentRoomId)));
        View.LevelIndexTextView.SetText($"{RoomService.CurrentRoomIndex}");
        View.LevelNameTextView.SetText(RoomService.CurrentRoomLevelNameLocalized);
        View.LastRoomShown.Invoke(RoomService.IsLastRoom);
    }

    void ActualizeViewState()
    {
        var state = (RoomBuildUIViewStateEnum)RoomService.CurrentRoomState;
        if (state != RoomBuildUIViewStateEnum.GetRewardsEntered) _admired = 0;
        // The reward stays on offer, whatever else changes.
        else if (_loopState == RoomBuildUIViewStateEnum.GetRewardsWaiting) return;
        SetLoopState(state);
    }

    void SetLoopState(RoomBuildUIViewStateEnum state)
    {
        _loopState = state;
        SetViewState(state.ToString());
    }

    /// <summary>The room goes on to its next state only while the player can see it.</summary>
    void DoOnUpdate(float delta)
    {
        if (!IsVisible) return;
        switch (_loopState)
        {
            case RoomBuildUIViewStateEnum.Started:
                Enter(RoomStateEnum.InProgress, RoomBuildUIViewStateEnum.InProgressWaiting);
                break;
            case RoomBuildUIViewStateEnum.GetRewardsEntered when (_admired += delta) > Admiring:
                Enter(RoomStateEnum.GetRewards, RoomBuildUIViewStateEnum.GetRewardsWaiting);
                break;
            case RoomBuildUIViewStateEnum.DoneEntered:
                Enter(RoomStateEnum.Done, RoomBuildUIViewStateEnum.DoneWaiting);
                break;
        }
    }

    void Enter(RoomStateEnum roomState, RoomBuildUIViewStateEnum viewState)
    {
        RoomService.SetCurrentRoomStateInternal(roomState);
        SetLoopState(viewState);
    }
}

/// <summary>What the screen shows. The room's own states have the same numbers.</summary>
[JsonByName]
public enum RoomBuildUIViewStateEnum
{
    None = 0,
    Started = 30,
    InProgressWaiting = 40,
    GetRewardsEntered = 50,
    GetRewardsWaiting = 60,
    DoneEntered = 100,
    DoneWaiting = 110,
}

/// <summary>Passes messages on to the screen. So far no button sends it any.</summary>
public sealed class RoomBuildNavbarViewModel : VisiblilitySwitcher, IMediator
{
    IMediator? _parent;

    public void Init(IMediator mediator, MediatorComponentId? componentId) => _parent = mediator;

    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId) => _parent?.Notify(component, data, componentId);

    protected override void DoOnVisibilityChanged(VisibilityParams visibility) { }
}

public sealed class BuildingUIInitializer(IRegs regs, RoomBuildActivity roomBuildActivity, Transform root, ILogsService logsService)
    : ModeScreenInitializer<IRoomBuildActivityView>(regs, root, "room_build_ui", "RoomBuildUI", logsService)
{
    protected override ActivityScreenController<IRoomBuildActivityView> Create(
        ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService)
    {
        var screen = new RoomBuildActivityScreenController(
            roomBuildActivity, Regs, templatesPool, uiRoot, templateName, coroutineService, Regs.Need<IGameCurrencyService>(),
            LogsService);
        roomBuildActivity.ActivityScreen = screen;
        return screen;
    }
}
