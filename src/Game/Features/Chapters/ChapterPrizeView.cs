using Core.UI;
using Core.UI.Buttons;
using Gameplay.Rewards;

namespace Features.Chapters;

/// <summary>What the whole chapter gives.</summary>
public sealed record ChapterPrizeViewModel(Action ReceiveAction, List<RewardEntity>? ChapterRewards = null, Sprite? RewardIcon = null);

public sealed class ChapterPrizeView : SceneBehaviourEx
{
    ChapterPrizeViewModel? _viewModel;

    public required BaseButtonEx Button { get; init; }

    /// <summary>For the template.</summary>
    public EngineEvent<Sprite?> IconUpdated { get; } = new();

    public void Init(ChapterPrizeViewModel viewModel)
    {
        _viewModel = viewModel;
        IconUpdated.Invoke(viewModel.RewardIcon);
    }

    protected override void OnEnabled() => Button.Clicked += OnClicked;
    protected override void OnDisabled() => Button.Clicked -= OnClicked;

    void OnClicked() => _viewModel?.ReceiveAction();
}
