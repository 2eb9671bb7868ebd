namespace Core.UI.Visibility;

public interface IVisibility
{
    void SetVisible(VisibilityParams visibilityParams);
}

/// <summary>Knows whether something is visible (hidden at first), and notifies listeners whenever this is set.</summary>
public abstract class VisiblilitySwitcher
{
    Action<VisibilityParams>? _visibilityChanged;

    public bool IsVisible { get; private set; }

    /// <summary>A new listener is told the current state at once. The same handler is kept only once.</summary>
    public event Action<VisibilityParams>? VisibilityChanged
    {
        add
        {
            _visibilityChanged -= value;
            _visibilityChanged += value;
            value?.Invoke(new(IsVisible, isAnimated: false, animationLength: 1));
        }
        remove => _visibilityChanged -= value;
    }

    public virtual void SetVisible(VisibilityParams visibility)
    {
        IsVisible = visibility.IsVisible;
        _visibilityChanged?.Invoke(visibility);
        DoOnVisibilityChanged(visibility);
    }

    protected abstract void DoOnVisibilityChanged(VisibilityParams visibility);
}
