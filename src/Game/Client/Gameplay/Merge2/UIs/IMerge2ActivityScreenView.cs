using Client.Gameplay.Merge2.Drops;
using Client.Gameplay.Merge2.Orders;
using Core.Patterns.Mediators;
using Core.UI.Screens;
using Services.Attention;

namespace Client.Gameplay.Merge2.UIs;

public interface IMerge2ActivityScreenView : IActivityScreenView
{
    TextMediatorComponent LevelIndexView { get; }
    TextMediatorComponent LevelProgressTextView { get; }
    VisibleBaseMediatorComponent LevelProgressVisibleComponent { get; }
    ButtonMediatorComponent NextLevelButtonView { get; }
    ButtonMediatorComponent RemoveContentButtonView { get; }
    ButtonMediatorComponent SellContentButtonView { get; }
    ButtonMediatorComponent OpenContentInfoButtonView { get; }
    IAttentionMarkView ContentInfoAttentionMarkView { get; }
    ButtonMediatorComponent CloseContentInfoButtonView { get; }
    CloseButtonMediatorComponent ExitButtonView { get; }
    Merge2ContentInfoPanelView ContentInfoPanelView { get; }
    OrdersPanelView OrdersPanelView { get; }
    DropsPanelView DropsPanelView { get; }
    Merge2MissionPanelView MissionPanelView { get; }
    VisibleBaseMediatorComponent OperationsPanelView { get; }
    VisibleBaseMediatorComponent NavbarPanelView { get; }

    /// <summary>The part of the screen that shows the field.</summary>
    RectTransform GameplayAreaView { get; }
}
