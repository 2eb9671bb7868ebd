namespace Core.UI.Popups.Info;

public sealed class InfoPopupOpenParams(string info, string buttonText, PopupCallbacks? callbacks = null) : PopupOpenParams(callbacks: callbacks)
{
    public string Info { get; } = info;
    public string ButtonText { get; } = buttonText;
}
