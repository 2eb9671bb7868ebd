using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Client.Gameplay.RoomBuild.Room.Profile;
using Core.Patterns.Mediators;
using Core.UI;
using Core.UI.Screens;
using Core.UI.Visibility;
using Gameplay.Currencies.Purchases;
using Gameplay.Currencies.Views;
using Services.Attention;

namespace Client.Gameplay.RoomBuild.UIs;

public interface IRoomBuildActivityView : IActivityScreenView
{
    BalanceView GoldBalanceView { get; }
    VisibilityComponent FooterContainer { get; }
    VisibilityComponent UnlockBalanceVisibilityView { get; }
    ButtonMediatorComponent CompleteButtonView { get; }

    /// <summary>What the finished room gives.</summary>
    TextMediatorComponent CompleteRewardView { get; }

    TextMediatorComponent LevelIndexTextView { get; }
    TextMediatorComponent LevelNameTextView { get; }
    ButtonMediatorComponent NextRoomButtonView { get; }
    ButtonMediatorComponent PrevRoomButtonView { get; }
    ButtonMediatorComponent CloseButtonView { get; }
    PurchaseByStrategyButtonView BuildButton { get; }
    VisibleBaseMediatorComponent BuildContainerVisiblity { get; }
    VisibleBaseMediatorComponent RoomRechargablePrizeVisiblity { get; }
    IHiddenPrizeUIView HiddenPrizeView { get; }
    IAttentionMarkView PrevRoomAttentionMark { get; }
    IAttentionMarkView NextRoomAttentionMark { get; }
    VisibleBaseMediatorComponent LevelInfoVisibilityView { get; }
    VisibleBaseMediatorComponent LevelInfoInProgressVisibilityView { get; }
    VisibleBaseMediatorComponent LevelInfoCompleteVisibilityView { get; }

    // Outputs for the template: the player wants to go to another room, the old one is taken away, the new one stands.
    EngineEvent RoomLeft { get; }
    EngineEvent RoomRemoved { get; }
    EngineEvent RoomEntered { get; }

    /// <summary>Output for the template: a step has been built, and its item is about to appear.</summary>
    EngineEvent StepBuilt { get; }

    /// <summary>Output for the template: whether no room follows the one that is shown.</summary>
    EngineEvent<bool> LastRoomShown { get; }
}

public sealed class RoomBuildActivityScreenView : ActivityScreenView, IRoomBuildActivityView
{
    public required BalanceView GoldBalanceView { get; init; }
    public required VisibilityComponent FooterContainer { get; init; }
    public required VisibilityComponent UnlockBalanceVisibilityView { get; init; }
    public required ButtonMediatorComponent CompleteButtonView { get; init; }
    public required TextMediatorComponent CompleteRewardView { get; init; }
    public required TextMediatorComponent LevelIndexTextView { get; init; }
    public required TextMediatorComponent LevelNameTextView { get; init; }
    public required ButtonMediatorComponent NextRoomButtonView { get; init; }
    public required ButtonMediatorComponent PrevRoomButtonView { get; init; }
    public required ButtonMediatorComponent CloseButtonView { get; init; }
    public required PurchaseByStrategyButtonView BuildButton { get; init; }
    public required VisibleBaseMediatorComponent BuildContainerVisiblity { get; init; }
    public required VisibleBaseMediatorComponent RoomRechargablePrizeVisiblity { get; init; }
    public required IHiddenPrizeUIView HiddenPrizeView { get; init; }
    public required IAttentionMarkView PrevRoomAttentionMark { get; init; }
    public required IAttentionMarkView NextRoomAttentionMark { get; init; }
    public required VisibleBaseMediatorComponent LevelInfoVisibilityView { get; init; }
    public required VisibleBaseMediatorComponent LevelInfoInProgressVisibilityView { get; init; }
    public required VisibleBaseMediatorComponent LevelInfoCompleteVisibilityView { get; init; }
    public EngineEvent RoomLeft { get; } = new();
    public EngineEvent RoomRemoved { get; } = new();
    public EngineEvent RoomEntered { get; } = new();
    public EngineEvent StepBuilt { get; } = new();
    public EngineEvent<bool> LastRoomShown { get; } = new();
}

/// <summary>Any part of the screen that is only shown and hidden.</summary>
public sealed class UIFooterComponent : VisibleBaseMediatorComponent;

/// <summary>How much of the room is built.</summary>
public sealed class RoomBuildProgressView : SceneBehaviourEx
{
    IRoomService? _roomService;

    /// <summary>"5/15".</summary>
    public EngineEventString ProgressChanged { get; } = new();

    /// <summary>0 to 1.</summary>
    public EngineEventFloat ProgressNormalizedChanged { get; } = new();

    protected override void OnCreated()
    {
        _roomService = GlobalRegs.Regs.Need<IRoomService>();
        _roomService.RoomStepChanged += OnRoomStepChanged;
        _roomService.RoomIndexChangeEnded += OnRoomIndexChangeEnded;
        Refresh();
    }

    protected override void OnDestroyed()
    {
        if (_roomService is null) return;
        _roomService.RoomStepChanged -= OnRoomStepChanged;
        _roomService.RoomIndexChangeEnded -= OnRoomIndexChangeEnded;
    }

    void OnRoomStepChanged(RoomStepChangeInfo info) => Refresh();
    void OnRoomIndexChangeEnded(RoomChangeParams change) => Refresh();

    void Refresh()
    {
        int built = _roomService!.SelectedRoomBuildStep, all = _roomService.CurrentRoomMaxBuildStep;
        ProgressChanged.Invoke($"{built}/{all}");
        ProgressNormalizedChanged.Invoke((float)built / all);
    }
}
