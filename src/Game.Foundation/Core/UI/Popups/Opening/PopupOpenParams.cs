namespace Core.UI.Popups;

/// <summary>Base of what a popup is opened with. Use a new one for each opening.</summary>
/// <param name="showPoint">Where the opening was asked for.</param>
public class PopupOpenParams(string? showPoint = null, string? uid = null, PopupCallbacks? callbacks = null)
{
    readonly PopupCallbacks _callbacks = callbacks ?? new();

    public string? ShowPoint { get; } = showPoint;
    public string? Uid { get; } = uid;

    public void BeforeShow() => _callbacks.BeforeShow();
    public void AfterShow() => _callbacks.AfterShow();
    public void BeforeHide(PopupOpenParams args, IPopupView view) => _callbacks.BeforeHide(args, view);
    public void AfterHide() => _callbacks.AfterHide();
    public void AddAfterHide(Action action) => _callbacks.AddAfterHide(action);
}
