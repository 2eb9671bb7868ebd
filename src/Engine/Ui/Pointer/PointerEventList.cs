namespace Engine;

public enum PointerEventKind { Down, Up, Click, Enter, Exit, BeginDrag, Drag, EndDrag, Drop }

/// <summary>Lets other components listen to what the pointer does to this object.</summary>
public sealed class PointerEventList : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit, IBeginDrag, IDrag, IEndDrag, IDrop
{
    readonly List<(PointerEventKind Kind, Action<PointerEvent> Listener)> _listeners = [];

    public void Add(PointerEventKind kind, Action<PointerEvent> listener) => _listeners.Add((kind, listener));
    public void Remove(PointerEventKind kind, Action<PointerEvent> listener) => _listeners.Remove((kind, listener));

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
        foreach (var (wanted, listener) in _listeners.ToArray())
            if (wanted == kind) listener(pointer);
    }
}
