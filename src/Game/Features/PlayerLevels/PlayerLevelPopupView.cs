using Core.Devices;
using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Texts;
using Core.UI.Visibility;

namespace Features.PlayerLevels;

public sealed record PlayerLevelPopupId : IPopupId
{
    public string PopupId => "PlayerLevel";
}

public sealed class PlayerLevelPopupOpenParams(PopupCallbacks? callbacks = null) : PopupOpenParams(callbacks: callbacks);

public interface IExpLevelPopupView : IPopupView
{
    BaseButtonEx CloseButton { get; }
    BaseButtonEx GetRewardButton { get; }

    event Action? GetRewardClicked;

    /// <summary>Raised in each frame while the popup is open, with the seconds since the last one.</summary>
    event Action<float>? Tick;

    /// <summary>Opens a stage; the callback runs when it is open.</summary>
    void PlayRewardOpenAnimation(int level, float duration, Action callback);

    /// <summary>Rebuilds the row of stages and shows the next level in its middle.</summary>
    void Rebuild(List<PlayerLevelViewModel> viewModels, int nextLevel);

    void SetRewardButtonActive(bool isActive);

    /// <summary>Moves a level into the middle, at once when that takes no time.</summary>
    void FocusAtCurrentLevel(int level, float duration, Action? callback);

    void SetProgressInfo(string info);
}

public sealed class ExpLevelPopupView : PopupView, IExpLevelPopupView
{
    List<PlayerLevelViewModel> _stages = [];
    LocalPool<int, PlayerLevelView>? _stageViews;
    (int Level, float Width)? _shown;

    public event Action? GetRewardClicked;
    public event Action<float>? Tick;

    public required BaseButtonEx CloseButton { get; init; }

    /// <summary>Its object has a <see cref="VisibilityComponent"/>, which lets it come and go.</summary>
    public required BaseButtonEx GetRewardButton { get; init; }

    public required TextProxy ProgressText { get; init; }

    /// <summary>Holds the stages side by side, with half a stage before the first. Anchored to the left edge of its parent.</summary>
    public required RectTransform LevelsContainer { get; init; }

    /// <summary>In the container. The others are its clones.</summary>
    public required PlayerLevelView StageTemplate { get; init; }

    /// <summary>In the container, shown after the last level.</summary>
    public required SceneObject RoadEnd { get; init; }

    public required int StageWidthPhone { get; init; }
    public required int StageWidthTablet { get; init; }

    /// <summary>An output for the template: whether the player has all levels, so that the end of the road is in view.</summary>
    public EngineEventBool EndReached { get; } = new();

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButton];

    LocalPool<int, PlayerLevelView> StageViews => _stageViews ??= new([StageTemplate], () => StageTemplate.SceneObject.Clone().Get<PlayerLevelView>()!);

    /// <summary>The road spans the screen, even where the window is smaller.</summary>
    float WayWidth => ((RectTransform)LevelsContainer.Parent!).Size.X;

    public void PlayRewardOpenAnimation(int level, float duration, Action callback)
    {
        if (StageViews.TrySearchForAlreadyActiveView(level, out var stage)) stage.Open(duration, callback);
    }

    public void Rebuild(List<PlayerLevelViewModel> viewModels, int nextLevel)
    {
        // A stage that stays keeps its view, so that nothing jumps when the row moves on.
        foreach (var gone in _stages.ExceptBy(viewModels.Select(static stage => stage.Level), static stage => stage.Level))
            StageViews.ReturnToPoolById(gone.Level);
        _stages = viewModels;
        foreach (var (index, stage) in viewModels.Index())
        {
            var view = StageViews.GetById(stage.Level)!;
            view.Transform.SiblingIndex = index;
            view.Setup(stage);
        }
        RoadEnd.SetActive(viewModels[^1].IsLast);
        EndReached.Invoke(viewModels[^1].IsRewardTaken);
        FocusAtCurrentLevel(nextLevel, 0, null);
    }

    public void SetRewardButtonActive(bool isActive)
    {
        GetRewardButton.SceneObject.Get<VisibilityComponent>()!.SetVisible(new(new(isActive)));
        GetRewardButton.IsInteractive = isActive;
    }

    public void FocusAtCurrentLevel(int level, float duration, Action? callback)
    {
        int width = (int)MathF.Round((DeviceUtils.IsTablet ? StageWidthTablet : StageWidthPhone) * LevelsContainer.LocalScale.X);
        int index = _stages.FindIndex(stage => stage.Level == level);
        var target = LevelsContainer.AnchoredPosition with { X = (WayWidth - width) * 0.5f - width * 0.5f - index * width };
        _shown = duration > 0 ? null : (level, WayWidth);
        if (duration > 0)
        {
            LevelsContainer.SlideTo(target, duration).SetEase(Ease.InSine).OnComplete(() => callback?.Invoke());
            return;
        }
        LevelsContainer.AnchoredPosition = target;
        callback?.Invoke();
    }

    public void SetProgressInfo(string info) => ProgressText.SetText(info);

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) =>
        new PlayerLevelPopupViewModel(container, this, regs, regs.Need<ILogsService>(), regs.Need<IEventBus>());

    protected override void AfterInit(PopupContainerViewModel container) => GetRewardButton.Clicked += () => GetRewardClicked?.Invoke();

    protected override void OnUpdateTick(float seconds)
    {
        Tick?.Invoke(seconds);
        // The player may change the size of the window.
        if (_shown is var (level, width) && width != WayWidth) FocusAtCurrentLevel(level, 0, null);
    }
}
