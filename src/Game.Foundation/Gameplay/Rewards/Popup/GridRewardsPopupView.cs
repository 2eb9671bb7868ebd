using System.Collections;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Popups;

namespace Gameplay.Rewards.Popup;

public interface IRewardsPopupView : IPopupView, IAutoSkipPopup
{
    RewardsGridView GridView { get; }

    /// <summary>The player does not want to wait for the cells to open.</summary>
    event Action? SkipClick;

    /// <summary>Opens the cells one after the other, and then is ready to close.</summary>
    void RunReceiveAnimations();

    /// <summary>Shows all at once, ready to close.</summary>
    void SetDone();
}

/// <summary>Shows what the player was given, cell by cell.</summary>
public sealed class GridRewardsPopupView : PopupView, IRewardsPopupView
{
    Routine? _receiving;
    int _rewardsCount;

    public required RewardsGridView GridView { get; init; }
    public required IAutoSkipView AutoskipView { get; init; }

    /// <summary>Shows all cells at once.</summary>
    public required BaseButtonEx SkipButton { get; init; }

    public required BaseButtonEx CloseButton { get; init; }

    // Seconds before the first cell opens, from one to the next, and after the last.
    public float StartDuration { get; init; } = 0.3f;
    public float IntervalDuration { get; init; } = 0.2f;
    public float EndDuration { get; init; } = 0.3f;

    // Outputs for the template.
    public EngineEvent Inited { get; } = new();
    public EngineEvent ReadyToClose { get; } = new();
    public EngineEventString TitleChanged { get; } = new();
    public EngineEventFloat AutoskipElapsed { get; } = new();
    public EngineEvent AutoskipEnabled { get; } = new();
    public EngineEvent AutoskipDisabled { get; } = new();

    public event Action? SkipClick;

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButton];

    public void RunReceiveAnimations()
    {
        StopRoutine(_receiving);
        _receiving = StartRoutine(Receive());
    }

    // For templates that count down or open single cells themselves.
    public void UpdateAutoskipElapsed(float elapsedNormalized) => AutoskipElapsed.Invoke(elapsedNormalized);
    public void EnableAutoskip() => AutoskipEnabled.Invoke();
    public void DisableAutoskip() => AutoskipDisabled.Invoke();
    public void OnDone() => ReadyToClose.Invoke();

    /// <param name="callback">Called before this method returns.</param>
    public void RunReceiveAnimation(int index, Action? callback)
    {
        GridView.RewardItemViews[index].RunAppearAnimation();
        callback?.Invoke();
    }

    public void SetDone()
    {
        StopRoutine(_receiving);
        ReadyToClose.Invoke();
        GridView.SetOpened();
    }

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) =>
        regs.Need<RewardsPopupPresenterFactory>().Create(this, container);

    protected override void AfterInit(PopupContainerViewModel container) => SkipButton.Clicked += () => SkipClick?.Invoke();

    protected override void DoBeforeShow(PopupOpenParams? openParams)
    {
        if (openParams is not RewardsPopupOpenParams shown) return;
        var rewards = shown.Rewards.GetUnpackedRewards();
        _rewardsCount = Math.Min(rewards.Length, GridView.RewardItemViews.Count);
        GridView.Setup(rewards, shown.ItemScaleMultiplier);
        TitleChanged.Invoke(shown.Title ?? "");
        Inited.Invoke();
    }

    protected override void DoBeforeHide() => StopRoutine(_receiving);

    IEnumerator Receive()
    {
        yield return Wait.Seconds(StartDuration);
        for (int i = 0; i < _rewardsCount; i++)
        {
            GridView.RewardItemViews[i].RunAppearAnimation();
            yield return Wait.Seconds(IntervalDuration);
        }
        yield return Wait.Seconds(EndDuration);
        SetDone();
    }
}

/// <summary>The cells of a rewards popup, as many as its template has. Rewards beyond the last cell are not shown.</summary>
public sealed class RewardsGridView : Component
{
    public required IReadOnlyList<RewardItemView> RewardItemViews { get; init; }

    /// <summary>Prepares a hidden cell for each reward.</summary>
    public void Setup(RewardEntity[] rewards, float itemScaleMultiplier)
    {
        for (int i = 0; i < RewardItemViews.Count; i++)
            if (i < rewards.Length) RewardItemViews[i].Setup(new(rewards[i], itemScaleMultiplier), isHidden: true);
            else RewardItemViews[i].Disable();
    }

    public void SetOpened()
    {
        foreach (var cell in RewardItemViews) cell.SetOpened();
    }

    public void RunAllItemsAppear()
    {
        foreach (var cell in RewardItemViews) cell.RunAppearAnimation();
    }
}
