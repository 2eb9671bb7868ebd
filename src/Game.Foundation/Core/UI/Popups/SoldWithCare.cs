using System.Numerics;
using Core.UI.Buttons;

namespace Core.UI.Popups;

/// <summary>
/// For buttons with a price. After a window has opened or closed they are pale and sell nothing until the finger has paused: an earlier tap was meant
/// for what was there before. Each tap prolongs the wait, except on a price to which the finger has moved meanwhile.
/// </summary>
/// <param name="patience">In seconds, as is <paramref name="pause"/>. After this time they sell in any case.</param>
public sealed class SoldWithCare(float pause, float patience) : CanvasGroup
{
    const float Paleness = 0.5f, SecondsToBrighten = 0.15f;

    SubscriptionToken _windows;
    double _changedAt, _readyAt;
    Vector2 _place;

    /// <summary>Output for the template: a button that was pressed and sells nothing yet.</summary>
    public EngineEvent<SceneObject> Refused { get; } = new();

    public override bool IsInteractable
    {
        get => base.IsInteractable && IsReady;
        set => base.IsInteractable = value;
    }

    /// <summary>Looks at the time of the previous frame: a press that is reported now may have come right after it.</summary>
    bool IsReady => EngineTime.Now - EngineTime.Delta >= _readyAt;

    protected override void OnEnabled()
    {
        _windows = EventBus.Instance.Subscribe<PopupGameEvents.PopupStateChanged>(window =>
        {
            if (window.ChangeType == PopupStateChangeEnum.BeforeHide) Begin();
        });
        Begin();
        Alpha = Paleness;
    }

    protected override void OnDisabled() => EventBus.Instance.Unsubscribe(_windows);

    protected override void OnUpdate(float delta)
    {
        if (!IsReady && EngineHost.Current.Input is var input && input.WasPressed())
        {
            var button = UiPointer.Hovered?.GetInParents<ButtonEx>();
            bool isPrice = button?.Transform.IsWithin(Transform) == true;
            if (isPrice) Refused.Invoke(button!.SceneObject);
            // A finger that keeps tapping wanders a little. That doesn't mean that it has moved to another price.
            if (!isPrice || Vector2.Distance(input.Pointer, _place) < 4 * UiPointer.DragThreshold) Wait();
        }
        float change = delta * (1 - Paleness) / SecondsToBrighten;
        Alpha = Math.Clamp(Alpha + (IsReady ? change : -change), Paleness, 1);
    }

    void Begin()
    {
        _changedAt = EngineTime.Now;
        Wait();
    }

    void Wait() => (_place, _readyAt) = (EngineHost.Current.Input.Pointer, Math.Min(EngineTime.Now + pause, _changedAt + patience));
}
