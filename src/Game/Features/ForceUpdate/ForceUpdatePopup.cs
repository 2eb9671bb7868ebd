using Core.UI.Buttons;
using Core.UI.Popups;
using Services.Analytics;
using Services.AppLinks;

namespace Features.ForceUpdate;

public sealed class ForceUpdatePopupOpenParams(string appUrl) : PopupOpenParams
{
    public string AppUrl { get; } = appUrl;
}

public sealed class ForceUpdatePopupViewModel : PopupViewModel
{
    readonly IForceUpdatePopupView _view;
    readonly IUrlService _urlOpener;

    public ForceUpdatePopupViewModel(
        PopupContainerViewModel container, IForceUpdatePopupView view, IUrlService urlOpener, IEventBus eventBus, ILogsService logsService)
        : base(container, view, logsService, eventBus)
    {
        (_view, _urlOpener) = (view, urlOpener);
        view.UpdateClicked += OnUpdateClicked;
    }

    public void OnUpdateClicked()
    {
        _urlOpener.OpenUrl(_view.AppUrl);
        EventBusInst.Fire(new ForceUpdateGameEvents.ForceUpdateEvent());
    }
}

public interface IForceUpdatePopupView : IPopupView
{
    event Action? UpdateClicked;
    string AppUrl { get; }
}

/// <summary>The player can't close this window.</summary>
public sealed class ForceUpdatePopupView : PopupView, IForceUpdatePopupView
{
    public event Action? UpdateClicked;

    public required BaseButtonEx UpdateButton { get; init; }
    public string AppUrl { get; private set; } = "";

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) =>
        new ForceUpdatePopupViewModel(container, this, regs.Need<IUrlService>(), regs.Need<IEventBus>(), regs.Need<ILogsService>());

    protected override void AfterInit(PopupContainerViewModel container) => UpdateButton.Clicked += () => UpdateClicked?.Invoke();

    protected override void DoBeforeShow(PopupOpenParams? openParams)
    {
        if (openParams is ForceUpdatePopupOpenParams update) AppUrl = update.AppUrl;
    }
}

public static class ForceUpdateGameEvents
{
    /// <summary>The player goes to fetch the new version.</summary>
    public sealed class ForceUpdateEvent : GameEvent;
}

public sealed class ForceUpdateAnalyticsPoint : EventBusAnalyticsPoint
{
    public ForceUpdateAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<ForceUpdateGameEvents.ForceUpdateEvent>(
            _ => AnalyticsService.Report(nameof(AnalyticEventTypeEnum.app_update_clicked), static _ => []));
}
