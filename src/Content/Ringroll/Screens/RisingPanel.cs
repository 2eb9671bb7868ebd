using System.Numerics;
using Core.UI.Visibility;

namespace Content.Ringroll.Screens;

/// <summary>Shows a part of the screen by letting its panel rise from below, and takes it away the same way.</summary>
sealed class RisingPanel : VisibilityComponent
{
    const float Rise = 0.45f, Sink = 0.3f;

    Tween? _motion;
    Vector2? _place;

    /// <summary>Stands at the lower edge.</summary>
    public required RectTransform Panel { get; init; }

    /// <summary>Switched off while nothing is to be seen.</summary>
    public required SceneObject Whole { get; init; }

    protected override void DoSetVisible(VisibilityApplyParams visibility)
    {
        var wanted = visibility.VisibilityParams;
        var place = _place ??= Panel.AnchoredPosition;
        var below = place with { Y = -Panel.SizeDelta.Y };
        _motion?.Kill();
        if (!wanted.IsAnimated || !wanted.IsVisible && !Whole.ActiveSelf)
        {
            Panel.AnchoredPosition = wanted.IsVisible ? place : below;
            Whole.SetActive(wanted.IsVisible);
            return;
        }
        Whole.SetActive(true);
        _motion = wanted.IsVisible
            ? Panel.SlideTo(place, Rise).SetEase(Ease.OutBack)
            : Panel.SlideTo(below, Sink).SetEase(Ease.InQuad).OnComplete(() => Whole.SetActive(false));
    }
}
