using Core.UI.Buttons;

namespace Core.UI.Popups;

/// <summary>
/// For what is paid: after a window came or went nothing is sold before the finger has paused. A tap that comes earlier was meant for what was there
/// before, and who taps on and on buys nothing. Until then the goods are pale.
/// </summary>
public sealed class SoldWithCare : CanvasGroup
{
    const float Paleness = 0.5f, SecondsToBrighten = 0.15f;

    SubscriptionToken _windows;
    double _changedAt, _readyAt;

    /// <summary>In seconds. Nobody sees a window and means what costs money in less time.</summary>
    public float Pause { get; set; } = 0.9f;

    /// <summary>In seconds. Who has tapped on for so long means it.</summary>
    public float Patience { get; set; } = float.PositiveInfinity;

    /// <summary>Output for the template: a button that was pressed and sells nothing yet.</summary>
    public EngineEvent<SceneObject> Refused { get; } = new();

    public override bool IsInteractable
    {
        get => base.IsInteractable && IsReady;
        set => base.IsInteractable = value;
    }

    /// <summary>What is heard in this frame may have been pressed right after the last one.</summary>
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
        if (!IsReady && EngineHost.Current.Input.WasPressed())
        {
            Wait();
            if (UiPointer.Hovered?.GetInParents<ButtonEx>() is { } button && button.Transform.IsWithin(Transform)) Refused.Invoke(button.SceneObject);
        }
        float change = delta * (1 - Paleness) / SecondsToBrighten;
        Alpha = Math.Clamp(Alpha + (IsReady ? change : -change), Paleness, 1);
    }

    void Begin()
    {
        _changedAt = EngineTime.Now;
        Wait();
    }

    void Wait() => _readyAt = Math.Min(EngineTime.Now + Pause, _changedAt + Patience);
}
