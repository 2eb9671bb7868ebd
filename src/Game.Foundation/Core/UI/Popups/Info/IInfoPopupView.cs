namespace Core.UI.Popups.Info;

public interface IInfoPopupView : IPopupView
{
    void SetInfo(string text);
    void SetButtonText(string text);
}
