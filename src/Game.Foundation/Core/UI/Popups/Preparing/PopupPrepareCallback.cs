namespace Core.UI.Popups;

public sealed class PopupPrepareCallback(Action<PopupContainerViewModel>? success, Action<FailArgs>? error = null)
    : Callback<PopupContainerViewModel>(success, error);
