using Core.Animations.State;
using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Texts;
using Core.UI.Tooltips;
using Gameplay.Rewards;
using Gameplay.Rewards.Popup;

namespace Features.PlayerLevels;

/// <summary>One stage in the row of levels.</summary>
public sealed class PlayerLevelViewModel(int level, IPlayerLevelService levels, IRegs regs)
{
    public int Level => level;

    /// <summary>Level 0, the start, gives nothing.</summary>
    public List<RewardEntity> Rewards => level > 0 ? levels.GetRewards(level) : [];

    public PlayerLevelProgressInfo ProgressInfo => levels.GetProgressInfo(level);
    public bool IsReady => levels.IsReadyToGet(level);
    public bool IsRewardTaken => level < levels.NextLevel;
    public bool IsLast => !levels.CanBeReached(level + 1);

    public PlayerLevelStateEnum GetLevelState() => levels.GetLevelState(level);
    public float GetProgressNormalized() => ProgressInfo.NormalizedProgress;

    /// <summary>Says what the reward is for.</summary>
    public void Click()
    {
        if (Rewards.FirstOrDefault() is not { } reward) return;
        string text = regs.Need<ILocalizationService>().Get(reward.RewardId, "");
        if (text.Length > 0)
            regs.Need<ITooltipsService>().Tell(text, height: 0.22f, duration: 1.5f);
    }
}

public sealed class PlayerLevelView : SceneBehaviourEx, IPoolableObject
{
    const float RewardOpenedAfter = 0.2f, StateAfter = 0.01f;

    PlayerLevelViewModel? _viewModel;

    /// <summary>Plays "closed" and "open"; on layer 1 "passed", "current" and "future".</summary>
    public required AnimatorProxy Animator { get; init; }

    public required BaseButtonEx Button { get; init; }
    public required RewardItemView Reward { get; init; }
    public required TextProxy LevelText { get; init; }

    // Outputs for the template. The line to a stage fills during the first half, the stage itself during the second. In the other half each value
    // lies outside 0 to 1.
    public EngineEventFloat LineProgressChanged { get; } = new();
    public EngineEventFloat BodyProgressChanged { get; } = new();
    public EngineEventString ProgressTextChanged { get; } = new();
    public EngineEvent Completed { get; } = new();
    public EngineEvent Progressing { get; } = new();

    public void Setup(PlayerLevelViewModel viewModel)
    {
        _viewModel = viewModel;
        if (viewModel.Rewards.FirstOrDefault() is { } reward) Reward.Setup(new(reward), isHidden: false);
        else Reward.Disable();
        Tweens.After(RewardOpenedAfter, Reward.SetOpened, this);

        var progress = viewModel.ProgressInfo;
        (progress.IsCompleted ? Completed : Progressing).Invoke();
        LevelText.SetText($"{viewModel.Level}");
        LineProgressChanged.Invoke(progress.NormalizedProgress * 2);
        BodyProgressChanged.Invoke((progress.NormalizedProgress - 0.5f) * 2);
        ProgressTextChanged.Invoke(progress.ProgressPrettyString);
        Tweens.After(StateAfter, ShowState, this);
    }

    public void Open(float duration, Action callback)
    {
        Animator.Play(new AnimationRunParams("open", duration));
        Tweens.After(duration, () =>
        {
            callback();
            Reward.Disable();
        }, this);
    }

    public void OnSpawned()
    {
        SceneObject.SetActive(true);
        Button.Clicked += OnClicked;
    }

    public void OnReturnToPool()
    {
        Button.Clicked -= OnClicked;
        SceneObject.SetActive(false);
    }

    void ShowState()
    {
        var state = _viewModel!.GetLevelState();
        if (state != PlayerLevelStateEnum.Passed) Animator.Play("closed");
        Animator.Play(new AnimationRunParams(state.ToString().ToLowerInvariant(), 1, 0, 1));
    }

    void OnClicked() => _viewModel?.Click();
}
