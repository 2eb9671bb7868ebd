namespace Core.UI.Visibility;

/// <summary>Shows and hides a piece of interface through its events; subclasses decide how fast.</summary>
public abstract class VisibilityComponent : Component
{
    public EngineEvent BeforeShow { get; } = new();
    public EngineEvent BeforeHide { get; } = new();
    public EngineEvent HiddenImmediate { get; } = new();
    public EngineEvent ShownImmediate { get; } = new();
    public EngineEvent BeforeEnabledWithAnimation { get; } = new();
    public EngineEvent AfterEnabledWithAnimation { get; } = new();
    public EngineEvent BeforeDisabledWithAnimation { get; } = new();
    public EngineEvent AfterDisabledWithAnimation { get; } = new();

    public void SetVisible(VisibilityApplyParams applyParams)
    {
        (applyParams.VisibilityParams.IsVisible ? BeforeShow : BeforeHide).Invoke();
        DoSetVisible(applyParams);
    }

    public void SetVisibleImmediate(bool isVisible) => (isVisible ? ShownImmediate : HiddenImmediate).Invoke();

    public void DoBeforeEnabledWithAnimation() => BeforeEnabledWithAnimation.Invoke();
    public void DoAfterEnabledWithAnimation() => AfterEnabledWithAnimation.Invoke();
    public void DoBeforeDisabledWithAnimation() => BeforeDisabledWithAnimation.Invoke();
    public void DoAfterDisabledWithAnimation() => AfterDisabledWithAnimation.Invoke();

    protected abstract void DoSetVisible(VisibilityApplyParams applyParams);
}
