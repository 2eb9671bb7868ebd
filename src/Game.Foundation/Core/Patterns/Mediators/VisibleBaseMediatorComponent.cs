using Core.UI.Visibility;

namespace Core.Patterns.Mediators;

public abstract class VisibleBaseMediatorComponent : BaseMediatorComponent, IVisibility
{
    VisibilityParams? _lastVisibilityParams;

    /// <summary>Carries out what is asked for, where the template has one.</summary>
    public VisibilityComponent? VisibilityComponent { get; set; }

    public bool IsVisible => _lastVisibilityParams is { IsVisible: true };

    /// <summary>The very same request a second time changes nothing.</summary>
    public void SetVisible(VisibilityParams visibilityParams)
    {
        if (ReferenceEquals(visibilityParams, _lastVisibilityParams)) return;
        _lastVisibilityParams = visibilityParams;
        VisibilityComponent.OrNull()?.SetVisible(new(visibilityParams));
        DoAfterSetVisible(visibilityParams);
    }

    /// <summary>False when that was the last request already.</summary>
    public bool TrySetVisible(bool isVisible)
    {
        if (_lastVisibilityParams?.IsVisible == isVisible) return false;
        SetVisible(new(isVisible, isAnimated: false, animationLength: 1));
        return true;
    }

    protected virtual void DoAfterSetVisible(VisibilityParams visibilityParams) { }
}
