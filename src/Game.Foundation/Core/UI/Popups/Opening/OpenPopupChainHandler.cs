namespace Core.UI.Popups;

/// <summary>Opens a popup. The chain goes on when that begins to close, or when it can't be shown.</summary>
public abstract class OpenPopupChainHandler(IPopupsService popupsService, ILogsService logsService) : ChainHandler(logsService)
{
    protected abstract IPopupId PopupId { get; }

    protected abstract PopupOpenParams CreateOpenParams(PopupCallbacks callbacks);

    protected override void LocalChainStepRun(ChainParams args) => popupsService.ShowPopup(
        PopupId, CreateOpenParams(new(beforeHide: (_, _) => TryRunNext(args), afterHide: () => TryRunNext(args))));
}
