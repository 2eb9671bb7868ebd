namespace Engine;

// Components implement these to hear of the pointer. Only elements that are pointer targets are hit; the event goes to the hit element
// if a component on it implements the interface, or else to the nearest one above it that does.

public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }

/// <summary>Goes to the object that got the press, wherever the pointer is by now.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }

/// <summary>Only when press and release met the same object, and nothing was dragged in between.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }

public interface IPointerEnter : IPointerHover { void OnPointerEnter(PointerEvent pointer); }
public interface IPointerExit : IPointerHover { void OnPointerExit(PointerEvent pointer); }

/// <summary>Either of the two. An element that implements neither counts as part of the one around it.</summary>
public interface IPointerHover;

public interface IBeginDrag { void OnBeginDrag(PointerEvent pointer); }
public interface IDrag { void OnDrag(PointerEvent pointer); }
public interface IEndDrag { void OnEndDrag(PointerEvent pointer); }
public interface IDrop { void OnDrop(PointerEvent pointer); }

/// <summary>
/// The press was taken away: the window has lost the focus, or the list around the object is being dragged. No release and no click will follow.
/// An object that is switched off hears nothing.
/// </summary>
public interface IPointerCancel { void OnPointerCancel(PointerEvent pointer); }

public interface IPointerScroll { void OnPointerScroll(PointerEvent pointer, float notches); }
