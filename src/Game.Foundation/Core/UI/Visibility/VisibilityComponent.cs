namespace Core.UI.Visibility;

/// <summary>Carries out requests to show and hide: its template decides what that means.</summary>
public abstract class VisibilityComponent : Component
{
    public EngineEvent BeforeShow { get; } = new();
    public EngineEvent BeforeHide { get; } = new();
    public EngineEvent ShownImmediate { get; } = new();
    public EngineEvent HiddenImmediate { get; } = new();
    public EngineEvent BeforeEnabledWithAnimation { get; } = new();
    public EngineEvent AfterEnabledWithAnimation { get; } = new();
    public EngineEvent BeforeDisabledWithAnimation { get; } = new();
    public EngineEvent AfterDisabledWithAnimation { get; } = new();

    public void SetVisible(VisibilityApplyParams visibility)
    {
        (visibility.VisibilityParams.IsVisible ? BeforeShow : BeforeHide).Invoke();
        DoSetVisible(visibility);
    }

    public void SetVisibleImmediate(bool isVisible) => (isVisible ? ShownImmediate : HiddenImmediate).Invoke();

    // Callbacks for the animations of subclasses.
    public void DoBeforeEnabledWithAnimation() => BeforeEnabledWithAnimation.Invoke();
    public void DoAfterEnabledWithAnimation() => AfterEnabledWithAnimation.Invoke();
    public void DoBeforeDisabledWithAnimation() => BeforeDisabledWithAnimation.Invoke();
    public void DoAfterDisabledWithAnimation() => AfterDisabledWithAnimation.Invoke();

    protected abstract void DoSetVisible(VisibilityApplyParams visibility);
}

/// <summary>Shows and hides at once, whatever animation is asked for.</summary>
public sealed class SimpleVisibilityComponent : VisibilityComponent
{
    protected override void DoSetVisible(VisibilityApplyParams visibility) => SetVisibleImmediate(visibility.VisibilityParams.IsVisible);
}

public readonly record struct VisibilityApplyParams(
    VisibilityParams VisibilityParams,
    Action? ShownImmediate = null,
    Action? HiddenImmediate = null,
    Action? BeforeEnabledWithAnimation = null,
    Action? AfterEnabledWithAnimation = null,
    Action? BeforeDisabledWithAnimation = null,
    Action? AfterDisabledWithAnimation = null);
