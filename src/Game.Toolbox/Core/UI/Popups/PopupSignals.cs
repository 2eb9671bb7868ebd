namespace Core.UI.Popups;

public sealed record PopupSignals
{
    public sealed record OpenPopup(string PopupType, Action<PopupContainerViewModel>? OnPopupViewReady);
    public sealed record PopupClose(string PopupType);
}

public sealed record PopupConfig(bool IsClosable);
