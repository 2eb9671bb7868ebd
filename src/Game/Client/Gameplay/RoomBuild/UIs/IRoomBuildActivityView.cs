using Core.Patterns.Mediators;
using Core.UI.Screens;
using Core.UI.Visibility;
using Gameplay.Currencies.PurchaseButtons;
using Gameplay.Currencies.Views;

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
    VisibleBaseMediatorComponent LevelInfoVisibilityView { get; }
    VisibleBaseMediatorComponent LevelInfoInProgressVisibilityView { get; }
    VisibleBaseMediatorComponent LevelInfoCompleteVisibilityView { get; }

    // Outputs for the template: between them there is no room to be seen.
    EngineEvent RoomLeft { get; }
    EngineEvent RoomEntered { get; }
}
