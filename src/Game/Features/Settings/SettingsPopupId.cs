using Core.UI.Popups;

namespace Features.Settings;

public sealed record SettingsPopupId : IPopupId
{
    public string PopupId => "Settings";
}

public sealed class SettingsPopupOpenParams(PopupCallbacks? callbacks = null) : PopupOpenParams(callbacks: callbacks);
