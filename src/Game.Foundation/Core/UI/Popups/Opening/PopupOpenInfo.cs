namespace Core.UI.Popups;

public readonly record struct PopupOpenInfo(string PopupType, PopupOpenParams? OpenParams, PopupContainerViewModel PopupViewModel);
