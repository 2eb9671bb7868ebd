using System.Numerics;
using Core.UI.Buttons;

namespace Core.UI.Popups;

/// <summary>
/// For what costs money: nothing is sold to a pointer that has not moved since a window came or went. Its tap was meant for what was there before.
/// </summary>
public sealed class SoldWithCare : CanvasGroup
{
    /// <summary>Nobody sees a window, moves there and means it in less time.</summary>
    const float SecondsToMean = 0.8f;

    SubscriptionToken _windows;
    Vector2 _rest;
    double _seenAt;
    bool _hasMoved;

    /// <summary>Output for the template: a button that was pressed and sells nothing yet.</summary>
    public EngineEvent<SceneObject> Refused { get; } = new();

    /// <summary>Asked with each press: a pointer may come and press within one frame.</summary>
    public override bool IsInteractable
    {
        get => base.IsInteractable && HasMoved && EngineTime.Now >= _seenAt;
        set => base.IsInteractable = value;
    }

    bool HasMoved => _hasMoved |= Vector2.Distance(EngineHost.Current.Input.Pointer, _rest) > UiPointer.DragThreshold;

    protected override void OnEnabled()
    {
        _windows = EventBus.Instance.Subscribe<PopupGameEvents.PopupStateChanged>(window =>
        {
            if (window.ChangeType == PopupStateChangeEnum.BeforeHide) Wait();
        });
        Wait();
    }

    protected override void OnDisabled() => EventBus.Instance.Unsubscribe(_windows);

    protected override void OnUpdate(float delta)
    {
        // The pointer may come back to where it was.
        if (IsInteractable || !EngineHost.Current.Input.WasPressed()) return;
        // Who taps too early goes on tapping, here and there: a purchase begins with a finger that has paused.
        if (EngineTime.Now < _seenAt) Wait();
        if (UiPointer.Hovered?.GetInParents<ButtonEx>() is { } button && button.Transform.IsWithin(Transform)) Refused.Invoke(button.SceneObject);
    }

    void Wait() => (_seenAt, _rest, _hasMoved) = (EngineTime.Now + SecondsToMean, EngineHost.Current.Input.Pointer, false);
}
