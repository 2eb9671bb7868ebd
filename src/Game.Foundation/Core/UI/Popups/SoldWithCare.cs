using System.Numerics;

namespace Core.UI.Popups;

/// <summary>
/// For what costs money: nothing is sold to a pointer that has not moved since a window came or went. Its tap was meant for what was there before.
/// </summary>
public sealed class SoldWithCare : CanvasGroup
{
    SubscriptionToken _windows;
    Vector2 _rest;
    bool _hasMoved;

    /// <summary>Also for a pointer that comes and presses within one frame.</summary>
    public override bool IsInteractable
    {
        get => base.IsInteractable && (_hasMoved |= Vector2.Distance(EngineHost.Current.Input.Pointer, _rest) > UiPointer.DragThreshold);
        set => base.IsInteractable = value;
    }

    protected override void OnEnabled()
    {
        _windows = EventBus.Instance.Subscribe<PopupGameEvents.PopupStateChanged>(window =>
        {
            if (window.ChangeType == PopupStateChangeEnum.BeforeHide) Wait();
        });
        Wait();
    }

    protected override void OnDisabled() => EventBus.Instance.Unsubscribe(_windows);

    /// <summary>It may come back to where it was.</summary>
    protected override void OnUpdate(float delta) => _ = IsInteractable;

    void Wait() => (_rest, _hasMoved) = (EngineHost.Current.Input.Pointer, false);
}
