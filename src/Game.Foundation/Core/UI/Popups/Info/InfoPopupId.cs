namespace Core.UI.Popups.Info;

public sealed record InfoPopupId : IPopupId
{
    public string PopupId => "Info";
}
