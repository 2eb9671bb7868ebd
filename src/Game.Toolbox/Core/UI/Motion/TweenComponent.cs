using System.Numerics;
using Core.UI.Visibility;
using Core.Utilities;

namespace Core.UI.Motion;

/// <summary>Brings something in and takes it away.</summary>
public abstract class TweenComponent : Component
{
    /// <param name="isOn">In or away.</param>
    /// <param name="before">Run at once.</param>
    /// <param name="after">Run at the end; never, if another switch comes first.</param>
    /// <param name="duration">Seconds.</param>
    public abstract void Switch(bool isOn, Action before, Action after, float duration);
}

/// <summary>Slides a panel between its place and a hidden one. Both keep to their edges when the window changes its shape.</summary>
public sealed class MoveTweenComponent : TweenComponent
{
    Sequence? _sequence;
    Vector2 _visibleCoords;

    public required RectTransform Container { get; init; }

    /// <summary>Marks where the panel goes when it is hidden. It must have the same parent.</summary>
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

    /// <summary>The hidden place in the container's own anchored coordinates.</summary>
    Vector2 InvisibleCoords => Container.AnchoredPosition + (HideTargetCoords.LocalPosition - Container.LocalPosition).ToVector2XY();
}

/// <summary>Shows and hides with motions. If the request is not animated, or there are no motions, the change is immediate.</summary>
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
