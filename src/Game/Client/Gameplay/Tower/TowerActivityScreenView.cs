using System.Numerics;
using Core.Patterns.Mediators;
using Core.UI;
using Core.UI.Popups;
using Core.UI.Screens;
using Core.UI.Visibility;
using Gameplay.Currencies.Views;

namespace Client.Gameplay.Tower;

public interface ITowerActivityScreenView : IActivityScreenView
{
    BalanceView GoldBalanceView { get; }
    VisibleBaseMediatorComponent HelpButtonView { get; }
    ButtonMediatorComponent SliceButtonView { get; }
    TowerRewardView RewardView { get; }
    IAutoSkipView AutoskipView { get; }
    TowerInfoPanelView InfoPanelView { get; }
}

public sealed class TowerActivityScreenView : ActivityScreenView, ITowerActivityScreenView
{
    public required BalanceView GoldBalanceView { get; init; }
    public required VisibleBaseMediatorComponent HelpButtonView { get; init; }
    public required ButtonMediatorComponent SliceButtonView { get; init; }
    public required TowerRewardView RewardView { get; init; }
    public required IAutoSkipView AutoskipView { get; init; }
    public required TowerInfoPanelView InfoPanelView { get; init; }

    protected override void DoSetVisible(VisibilityParams visibility)
    {
        HelpButtonView.SetVisible(visibility);
        SliceButtonView.SetVisible(visibility);
        RewardView.SetVisible(visibility);
        GoldBalanceView.ViewModel.SetVisible(visibility);
        InfoPanelView.SetVisible(visibility);
    }
}

/// <summary>What the run is worth. At its end it jumps to the middle of the screen.</summary>
public sealed class TowerRewardView : VisibleBaseMediatorComponent
{
    const float FocusScale = 1.5f, FocusPause = 0.5f;

    Vector3? _place;

    public required Transform Container { get; init; }
    public required Transform GetRewardFocusPoint { get; init; }
    public required TextMediatorComponent MultiplierTextView { get; init; }

    /// <summary>Output for the template.</summary>
    public EngineEventString RewardInfoChanged { get; } = new();

    public Sequence SetFocusedToGetReward(float duration)
    {
        _place ??= Container.LocalPosition;
        return new Sequence(Container).Append(Container.JumpTo(GetRewardFocusPoint.Position, 1, 1, duration))
            .Insert(0, Container.ScaleTo(FocusScale, duration)).AppendInterval(FocusPause);
    }

    protected override void DoAfterSetVisible(VisibilityParams visibilityParams)
    {
        if (!visibilityParams.IsVisible) return;
        Container.LocalScale = Vector3.One;
        if (_place is { } place) Container.LocalPosition = place;
    }
}

/// <summary>Outputs for the template: how neat and how high the tower is.</summary>
public sealed class TowerInfoPanelView : VisibleBaseMediatorComponent
{
    public EngineEventString PrecisionChanged { get; } = new();
    public EngineEventString MaxRecordChanged { get; } = new();
    public EngineEventString ProgressChanged { get; } = new();
}
