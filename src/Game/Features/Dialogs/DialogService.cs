using Core.UI.Popups;
using Services.Configuration;

namespace Features.Dialogs;

public interface IDialogService : IService
{
    /// <summary>The callback is called once: with success when the dialog begins to close, with an error when it can't be shown.</summary>
    void ShowDialog(DialogParams args);
}

public sealed record DialogParams(string DialogId, Callback? Callback = null)
{
    public void DoSuccessCallback() => Callback?.Success();
}

public sealed class DialogPopupOpenParams(string dialogId, PopupCallbacks? callbacks = null, string? showPoint = null)
    : PopupOpenParams(showPoint, callbacks: callbacks)
{
    public string DialogId { get; } = dialogId;
}

public sealed class DialogService(
    IPopupsService popupsService, IConfigProxy<DialogsConfig> config, ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IDialogService
{
    public void ShowDialog(DialogParams args)
    {
        if (config.Config?.GetDialogConfig(args.DialogId) is not { Steps.Length: > 0 })
        {
            LogsService.Error($"There is no dialog \"{args.DialogId}\".");
            args.Callback?.Error(new CommonFailArgs(FailReasonEnum.NotFound, args.DialogId));
            return;
        }
        bool isOver = false;
        popupsService.ShowPopup(new DialogPopupId(), new DialogPopupOpenParams(args.DialogId, new(
            beforeHide: (_, _) =>
            {
                isOver = true;
                args.DoSuccessCallback();
            },
            // If the popup can't open, this is the only callback that runs.
            afterHide: () =>
            {
                if (!isOver) args.Callback?.Error(new CommonFailArgs(FailReasonEnum.LoadFailed, args.DialogId));
            })));
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
