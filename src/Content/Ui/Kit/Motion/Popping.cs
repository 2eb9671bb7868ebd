using Core.UI.Visibility;

namespace Content.Ui.Kit;

/// <summary>Pops up out of its middle and shrinks away again, even if no animation is asked for: nothing should appear or vanish suddenly.</summary>
public sealed class Popping : VisibilityComponent
{
    const float Shrink = 0.15f;

    /// <summary>Seconds to wait before it is shown the next time, because something else should be seen first.</summary>
    public float NextDelay { get; set; }

    Tween? _motion;
    bool? _isShown;

    protected override void DoSetVisible(VisibilityApplyParams visibility)
    {
        bool isVisible = visibility.VisibilityParams.IsVisible;
        if (_isShown == isVisible) return;
        _motion?.Kill();
        // It is not visible, so there is nothing to animate.
        if (!isVisible && (_isShown is null || !SceneObject.ActiveInTree))
        {
            SceneObject.SetActive(false);
        }
        else if (isVisible)
        {
            if (NextDelay > 0) _motion = Tweens.After(NextDelay, Appear);
            else Appear();
        }
        else
        {
            _motion = Transform.ScaleTo(0.01f, Shrink).SetEase(Ease.InQuad).OnComplete(() => SceneObject.SetActive(false));
        }
        // Hiding resets the delay too: the second tap of a double click may have set it again when this was already in view.
        (_isShown, NextDelay) = (isVisible, 0);
    }

    /// <summary>It is visible from the beginning: it doesn't pop up, but will shrink away.</summary>
    public void BeginVisible() => _isShown = true;

    void Appear()
    {
        SceneObject.SetActive(true);
        _motion = Transform.Pop();
    }
}
