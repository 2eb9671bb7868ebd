using Core.Patterns.Mediators;
using Core.UI.Screens;
using Core.UI.Visibility;
using Gameplay.Currencies.PurchaseButtons;
using Gameplay.Currencies.Views;

namespace Client.Gameplay.RoomBuild.UIs;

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
    public required VisibleBaseMediatorComponent LevelInfoVisibilityView { get; init; }
    public required VisibleBaseMediatorComponent LevelInfoInProgressVisibilityView { get; init; }
    public required VisibleBaseMediatorComponent LevelInfoCompleteVisibilityView { get; init; }
    public EngineEvent RoomLeft { get; } = new();
    public EngineEvent RoomEntered { get; } = new();
}

/// <summary>Any part of the screen that is only shown and hidden.</summary>
public sealed class UIFooterComponent : VisibleBaseMediatorComponent;
