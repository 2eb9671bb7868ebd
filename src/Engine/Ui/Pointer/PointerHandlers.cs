namespace Engine;

// A component that implements one of these is told, if it or an element below it that is a pointer target is hit.
// The nearest one above the hit element gets the event; others don't.

public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }

/// <summary>Goes to whoever got the press, wherever the pointer is by now.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }

/// <summary>Only when press and release met the same object.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }

public interface IPointerEnter : IPointerHover { void OnPointerEnter(PointerEvent pointer); }
public interface IPointerExit : IPointerHover { void OnPointerExit(PointerEvent pointer); }

/// <summary>Either of the two: what lies below is left only for an element that cares.</summary>
public interface IPointerHover;

public interface IBeginDrag { void OnBeginDrag(PointerEvent pointer); }
public interface IDrag { void OnDrag(PointerEvent pointer); }
public interface IEndDrag { void OnEndDrag(PointerEvent pointer); }
public interface IDrop { void OnDrop(PointerEvent pointer); }

/// <summary>The press was taken away: focus lost, object switched off. No release and no click will follow.</summary>
public interface IPointerCancel { void OnPointerCancel(PointerEvent pointer); }

public interface IPointerScroll { void OnPointerScroll(PointerEvent pointer, float notches); }
