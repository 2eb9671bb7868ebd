using Core.Patterns.Mediators;
using Core.UI;
using Core.UI.Popups;
using Core.UI.Screens;
using Core.UI.Texts;
using Core.UI.Visibility;
using Gameplay.Currencies.Views;

namespace Client.Gameplay.LuckyBox;

public interface ILuckyBoxActivityScreenView : IActivityScreenView
{
    VisibleBaseMediatorComponent HelpButtonView { get; }
    LuckyBoxRewardsPanelView RewardsPanelView { get; }
    IAutoSkipView AutoskipView { get; }
    LuckyBoxInfoPanelView InfoPanelView { get; }
    BalanceView GoldBalanceView { get; }

    void SetCompleted(bool isCompleted);
}

public sealed class LuckyBoxActivityScreenView : ActivityScreenView, ILuckyBoxActivityScreenView
{
    public required VisibleBaseMediatorComponent HelpButtonView { get; init; }
    public required LuckyBoxRewardsPanelView RewardsPanelView { get; init; }
    public required IAutoSkipView AutoskipView { get; init; }
    public required LuckyBoxInfoPanelView InfoPanelView { get; init; }
    public required BalanceView GoldBalanceView { get; init; }

    /// <summary>Output for the template: whether the choice is over, or boxes may still be opened.</summary>
    public EngineEvent<bool> CompletedChanged { get; } = new();

    public void SetCompleted(bool isCompleted) => CompletedChanged.Invoke(isCompleted);

    protected override void DoSetVisible(VisibilityParams visibility)
    {
        HelpButtonView.SetVisible(visibility);
        RewardsPanelView.SetVisible(visibility);
        GoldBalanceView.ViewModel.SetVisible(visibility);
    }
}

/// <summary>How many boxes are open.</summary>
public sealed class LuckyBoxInfoPanelView : SceneBehaviourEx
{
    public required TextProxy ProgressInfoText { get; init; }

    public void SetProgressInfo(string progressInfo) => ProgressInfoText.SetText(progressInfo);
}
