namespace Core.UI.Buttons;

/// <summary>
/// A button that gets its pointer events from a list that it shares with other components. It doesn't check <see cref="BaseButtonEx.IsInteractive"/>:
/// only its canvas group keeps the pointer away.
/// </summary>
public class ButtonExUsingTrigger : BaseButtonEx
{
    readonly List<PointerEventEntry> _entries = [];

    public required PointerEventList EventTrigger { get; init; }

    protected override void OnEnabled()
    {
        Listen(PointerEventKind.Click, Click);
        Listen(PointerEventKind.Down, Press);
        Listen(PointerEventKind.Up, Release);
        Listen(PointerEventKind.Exit, Leave);
        Listen(PointerEventKind.Drag, DragStep);
    }

    /// <summary>Removes whole entries, together with all other listeners that have joined them.</summary>
    protected override void OnDisabled()
    {
        foreach (var entry in _entries) EventTrigger.Entries.Remove(entry);
        _entries.Clear();
    }

    void Listen(PointerEventKind kind, Action step) => _entries.Add(EventTrigger.Listen(kind, _ => step()));
}
