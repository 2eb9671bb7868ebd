using Core.Patterns.Mediators;

namespace Client.Gameplay.Merge2.UIs;

/// <summary>The goal above the field.</summary>
public sealed class Merge2MissionPanelView : VisibleBaseMediatorComponent
{
    Merge2MissionPanelViewModel? _missionPanelViewModel;

    public required ButtonMediatorComponent GetRewardButton { get; init; }
    public required ButtonMediatorComponent InfoBubbleShowButtonView { get; init; }
    public required ButtonMediatorComponent InfoBubbleCloseButtonView { get; init; }
    public required VisibleBaseMediatorComponent InfoBubbleVisibility { get; init; }

    /// <summary>Output for the template: picture, goal or progress has changed.</summary>
    public EngineEvent<Merge2MissionPanelViewModel> Changed { get; } = new();

    /// <summary>Where the prizes fly from.</summary>
    public required Transform RewardFlyOriginTransform { get; init; }

    public void Init(Merge2MissionPanelViewModel viewModel, IMediator mediator)
    {
        Init(mediator, null);
        (_missionPanelViewModel = viewModel).View = this;
        viewModel.Updated += Actualize;
        GetRewardButton.Init(mediator, new(MediatorConsts.GetRewardButtonId));
        Actualize();
    }

    void Actualize()
    {
        Changed.Invoke(_missionPanelViewModel!);
        GetRewardButton.TrySetVisible(_missionPanelViewModel!.IsRewardButtonVisible);
    }
}
