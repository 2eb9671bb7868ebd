namespace Engine;

public enum PointerEventKind { Down, Up, Click, Enter, Exit, BeginDrag, Drag, EndDrag, Drop }

/// <summary>One kind of event and who listens to it.</summary>
public sealed class PointerEventEntry(PointerEventKind kind)
{
    public PointerEventKind Kind { get; } = kind;
    public EngineEvent<PointerEvent> Callback { get; } = new();
}

/// <summary>Lets other components listen to what the pointer does to this object.</summary>
public sealed class PointerEventList : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit, IBeginDrag, IDrag, IEndDrag, IDrop
{
    public List<PointerEventEntry> Entries { get; } = [];

    /// <summary>Joins the first entry of this kind, or adds one.</summary>
    public PointerEventEntry Listen(PointerEventKind kind, Action<PointerEvent> listener)
    {
        var entry = Entries.Find(entry => entry.Kind == kind);
        if (entry is null) Entries.Add(entry = new(kind));
        entry.Callback.AddListener(listener);
        return entry;
    }

    public void OnPointerDown(PointerEvent pointer) => Tell(PointerEventKind.Down, pointer);
    public void OnPointerUp(PointerEvent pointer) => Tell(PointerEventKind.Up, pointer);
    public void OnPointerClick(PointerEvent pointer) => Tell(PointerEventKind.Click, pointer);
    public void OnPointerEnter(PointerEvent pointer) => Tell(PointerEventKind.Enter, pointer);
    public void OnPointerExit(PointerEvent pointer) => Tell(PointerEventKind.Exit, pointer);
    public void OnBeginDrag(PointerEvent pointer) => Tell(PointerEventKind.BeginDrag, pointer);
    public void OnDrag(PointerEvent pointer) => Tell(PointerEventKind.Drag, pointer);
    public void OnEndDrag(PointerEvent pointer) => Tell(PointerEventKind.EndDrag, pointer);
    public void OnDrop(PointerEvent pointer) => Tell(PointerEventKind.Drop, pointer);

    void Tell(PointerEventKind kind, PointerEvent pointer)
    {
        foreach (var entry in Entries.ToArray())
            if (entry.Kind == kind) entry.Callback.Invoke(pointer);
    }
}
