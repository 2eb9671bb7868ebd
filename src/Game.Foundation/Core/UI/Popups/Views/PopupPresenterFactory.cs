namespace Core.UI.Popups;

/// <summary>Makes the view model of a popup, so that its view needs to know none of the services behind it. Bound in the registry under its own class.</summary>
public abstract class PopupPresenterFactory
{
    public abstract PopupViewModel Create(IPopupView view, PopupContainerViewModel container);
}
