namespace Core.UI.Buttons;

/// <summary>
/// A button that shares the pointer events of its object with others through their common list. It does not look at its switch itself:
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

    /// <summary>The entries go as a whole, with whatever else was listening to them.</summary>
    protected override void OnDisabled()
    {
        foreach (var entry in _entries) EventTrigger.Entries.Remove(entry);
        _entries.Clear();
    }

    void Listen(PointerEventKind kind, Action step) => _entries.Add(EventTrigger.Listen(kind, _ => step()));
}
