using System.Numerics;
using Core.UI.Visibility;
using Core.Utilities;

namespace Core.UI.Motion;

/// <summary>Brings something in and takes it away.</summary>
public abstract class TweenComponent : Component
{
    /// <param name="isOn">In or away.</param>
    /// <param name="before">Run at once.</param>
    /// <param name="after">Run when it is there; never, when another switch comes before.</param>
    /// <param name="duration">Seconds.</param>
    public abstract void Switch(bool isOn, Action before, Action after, float duration);
}

/// <summary>Slides a panel between its place and a hidden one. Both keep to their edges when the window changes its shape.</summary>
public sealed class MoveTweenComponent : TweenComponent
{
    Sequence? _sequence;
    Vector2 _visibleCoords;

    public required RectTransform Container { get; init; }

    /// <summary>Stands where the panel goes; a child of the same parent.</summary>
    public required RectTransform HideTargetCoords { get; init; }

    public override void Switch(bool isOn, Action before, Action after, float duration)
    {
        _sequence?.Kill();
        before();
        _sequence = new Sequence(Container)
            .Append(Container.SlideTo(isOn ? _visibleCoords : InvisibleCoords, duration).SetEase(Ease.InOutQuad))
            .AppendCallback(after);
    }

    protected override void OnCreated() => _visibleCoords = Container.AnchoredPosition;

    /// <summary>Measured as the container measures its own place.</summary>
    Vector2 InvisibleCoords => Container.AnchoredPosition + (HideTargetCoords.LocalPosition - Container.LocalPosition).ToVector2XY();
}

/// <summary>Shows and hides by motions; at once when none is asked for, or there are none.</summary>
public sealed class TweenVisibilityComponent(params TweenComponent[] switchers) : VisibilityComponent
{
    protected override void DoSetVisible(VisibilityApplyParams visibility)
    {
        var wanted = visibility.VisibilityParams;
        if (!wanted.IsAnimated || switchers.Length == 0)
        {
            SetVisibleImmediate(wanted.IsVisible);
            return;
        }
        foreach (var switcher in switchers)
            if (wanted.IsVisible) switcher.Switch(true, DoBeforeEnabledWithAnimation, DoAfterEnabledWithAnimation, wanted.AnimationLength);
            else switcher.Switch(false, DoBeforeDisabledWithAnimation, DoAfterDisabledWithAnimation, wanted.AnimationLength);
    }
}
