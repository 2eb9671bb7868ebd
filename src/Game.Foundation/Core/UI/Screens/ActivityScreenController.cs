using System.Numerics;
using Core.Coroutines;
using Core.UI.Visibility;
using Services.Database.PooledTemplates;

namespace Core.UI.Screens;

public interface IActivityScreenController<out T>
{
    /// <summary>Null until the controller has been initialised.</summary>
    T? View { get; }

    void SetViewState(string stateName);
    void SetInteractive(bool isInteractive);
    void SetVisible(VisibilityParams visibility);

    /// <summary>Refreshes the screen from the mode's models.</summary>
    void Actualize();
}

/// <summary>
/// Owns a mode's screen: makes its view from a template, and switches the root canvas. Showing and hiding the view itself is up to
/// the mode's own controller.
/// </summary>
public abstract class ActivityScreenController<T>(
    IRegs regs, ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService)
    : VisiblilitySwitcher, IActivityScreenController<T>, IInteractableSetter
    where T : class, IActivityScreenView
{
    Routine? _delayedHide;

    protected IRegs Regs { get; } = regs;
    protected ICoroutineService CoroutineService { get; } = coroutineService;

    public virtual T? View { get; private set; }

    public async Task InitAsync()
    {
        var instance = await templatesPool.GetInstanceAsync(templateName)
            ?? throw new InvalidOperationException($"There is no screen template \"{templateName}\".");
        var view = instance.Get<T>()
            ?? throw new InvalidOperationException($"The screen template \"{templateName}\" has no {typeof(T).Name}.");

        View = view;
        instance.Transform.LocalPosition = Vector3.Zero;
        view.SetParent(uiRoot?.ContainerTransform, keepWorldPosition: false);
        view.SetScale(Vector3.One);
        view.SetAnchors(Vector2.Zero, Vector2.One, Vector2.Zero, Vector2.Zero);
        AfterInit(view);
    }

    public virtual void SetViewState(string stateName) => OnViewStateSwitched(stateName);

    public virtual void SetInteractive(bool isInteractive) => uiRoot.OrNull()?.SetInteractive(isInteractive);

    public virtual void Actualize() => DoActualize();

    protected override void DoOnVisibilityChanged(VisibilityParams visibility)
    {
        // A hide that still waits for its animation must not take away a screen that is shown again.
        if (_delayedHide is not null) CoroutineService.StopCoroutine(_delayedHide);
        _delayedHide = null;

        if (visibility is { IsVisible: false, IsAnimated: true })
            _delayedHide = CoroutineService.DelayAction(HideRoot, visibility.AnimationLength);
        else
            uiRoot.OrNull()?.SetVisible(visibility.IsVisible);
    }

    protected abstract void AfterInit(T view);

    protected virtual void DoActualize() { }

    protected abstract void OnViewStateSwitched(string stateName);

    void HideRoot()
    {
        _delayedHide = null;
        uiRoot.OrNull()?.SetVisible(false);
    }
}

public interface IInteractableSetter
{
    void SetInteractive(bool isInteractive);
}
