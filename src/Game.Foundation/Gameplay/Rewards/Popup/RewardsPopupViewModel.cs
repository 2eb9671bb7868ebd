using Core.UI.Popups;
using Gameplay.Rewards.Applying;

namespace Gameplay.Rewards.Popup;

public sealed class RewardsPopupViewModel : PopupViewModel
{
    readonly IRewardsPopupView _view;
    readonly AutoskipModel _autoskip;

    public RewardsPopupViewModel(
        PopupContainerViewModel container, IRewardsPopupView view, IAutoskipFactory autoskipFactory, ILogsService logsService, IEventBus eventBus)
        : base(container, view, logsService, eventBus)
    {
        (_view, _autoskip) = (view, autoskipFactory.Create());
        view.SkipClick += view.SetDone;
    }

    protected override void BeforeShowImpl(PopupOpenParams? openParams) => LogsService.Verbose($"{openParams}");

    protected override void AfterShowImpl(PopupOpenParams? openParams)
    {
        // The countdown for the rewards that were shown before may still be running.
        _autoskip.Stop();
        if (openParams is RewardsPopupOpenParams { SkipDelay: > 0 and var delay })
        {
            _view.AutoskipView.Run(_autoskip);
            _autoskip.StartIfNotNull(delay, Hide);
        }
        _view.RunReceiveAnimations();
    }

    protected override void BeforeHideImpl(PopupOpenParams openParams) => _autoskip.Stop();
}

/// <summary>Opens the popup that shows what the player was given.</summary>
public sealed class RewardsPopupOpenParams : PopupOpenParams
{
    /// <param name="exitCallback">Run once, after the popup was closed or could not open.</param>
    /// <param name="skipDelay">Seconds after which the popup closes by itself; 0 for never.</param>
    public RewardsPopupOpenParams(
        UnpackedRewards rewards, PopupCallbacks? callbacks, Action<UnpackedRewards>? exitCallback,
        float itemScaleMultiplier = 1, float skipDelay = 0, string? title = null)
        : base(callbacks: callbacks)
    {
        (Rewards, ItemScaleMultiplier, SkipDelay, Title) = (rewards, itemScaleMultiplier, skipDelay, title);
        if (exitCallback is not null) AddAfterHide(() => exitCallback(rewards));
    }

    public UnpackedRewards Rewards { get; }
    public float ItemScaleMultiplier { get; }
    public float SkipDelay { get; }
    public string? Title { get; }

    public override string ToString() => $"{Rewards}";
}

public sealed class RewardsPopupPresenterFactory(IRegs regs) : PopupPresenterFactory
{
    public override PopupViewModel Create(IPopupView view, PopupContainerViewModel container) => new RewardsPopupViewModel(
        container, (IRewardsPopupView)view, regs.Need<IAutoskipFactory>(), regs.Need<ILogsService>(), regs.Need<IEventBus>());
}
