using System.Numerics;
using Core.UI.Visibility;

namespace Content.Ringroll.Screens;

/// <summary>Shows a part of the screen by letting its panel rise from below, and takes it away the same way.</summary>
sealed class RisingPanel : VisibilityComponent
{
    const float RiseLength = 0.45f, SinkLength = 0.3f;

    Tween? _motion;
    Vector2? _place;

    /// <summary>Stands at the lower edge.</summary>
    public required RectTransform Panel { get; init; }

    /// <summary>Switched off while nothing is to be seen.</summary>
    public required SceneObject Whole { get; init; }

    /// <summary>The panel stays below until <see cref="Rise"/> is called, because something else is shown first.</summary>
    public bool WaitsBelow { get; init; }

    /// <summary>What is shown beside the panel. It fades while the panel sinks.</summary>
    public CanvasGroup? Beside { get; init; }

    Vector2 Place => _place ??= Panel.AnchoredPosition;
    Vector2 Below => Place with { Y = -Panel.SizeDelta.Y };

    public void Rise() => Slide(Place, RiseLength, Ease.OutBack);

    protected override void DoSetVisible(VisibilityApplyParams visibility)
    {
        var wanted = visibility.VisibilityParams;
        Beside?.FadeTo(wanted.IsVisible ? 1 : 0, SinkLength);
        if (!wanted.IsAnimated || !wanted.IsVisible && !Whole.ActiveSelf)
        {
            _motion?.Kill();
            Panel.AnchoredPosition = wanted.IsVisible ? Place : Below;
            Whole.SetActive(wanted.IsVisible);
            return;
        }
        Whole.SetActive(true);
        if (wanted.IsVisible && !WaitsBelow)
        {
            Rise();
            return;
        }
        var sinking = Slide(Below, SinkLength, Ease.InQuad);
        if (!wanted.IsVisible) sinking.OnComplete(() => Whole.SetActive(false));
    }

    Tween Slide(Vector2 place, float seconds, Ease ease)
    {
        _motion?.Kill();
        return _motion = Panel.SlideTo(place, seconds).SetEase(ease);
    }
}
