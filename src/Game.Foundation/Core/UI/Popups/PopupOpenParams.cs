namespace Core.UI.Popups;

/// <summary>Base of what a popup is opened with. Use a new one for each opening.</summary>
/// <param name="showPoint">Where the opening was asked for.</param>
public class PopupOpenParams(string? showPoint = null, string? uid = null, PopupCallbacks? callbacks = null)
{
    readonly PopupCallbacks _callbacks = callbacks ?? new();

    public string? ShowPoint { get; } = showPoint;
    public string? Uid { get; } = uid;

    /// <summary>Over everything else that can be seen, the loading picture too.</summary>
    public bool IsAboveAll { get; init; }

    public void BeforeShow() => _callbacks.BeforeShow();
    public void AfterShow() => _callbacks.AfterShow();
    public void BeforeHide(PopupOpenParams args, IPopupView view) => _callbacks.BeforeHide(args, view);
    public void AfterHide() => _callbacks.AfterHide();
    public void AddAfterHide(Action action) => _callbacks.AddAfterHide(action);
}

/// <summary>What the caller wants to do when the popup is shown and hidden.</summary>
public class PopupCallbacks(
    Action? beforeShow = null, Action? afterShow = null, Action<PopupOpenParams, IPopupView>? beforeHide = null, Action? afterHide = null)
{
    readonly List<Action> _afterHide = afterHide is null ? [] : [afterHide];

    public PopupCallbacks(Action? afterHide) : this(null, null, null, afterHide) { }

    public void AddAfterHide(Action action) => _afterHide.Add(action);

    public void BeforeShow() => beforeShow?.Invoke();
    public void AfterShow() => afterShow?.Invoke();
    public void BeforeHide(PopupOpenParams openParams, IPopupView view) => beforeHide?.Invoke(openParams, view);

    /// <summary>Runs all actions in order. If one throws, this is logged and the others still run: commands wait for them.</summary>
    public void AfterHide()
    {
        foreach (var action in _afterHide.ToArray())
            try { action(); }
            catch (Exception error) { EngineConsole.Error("An action after a popup's hide failed.", error); }
    }
}
