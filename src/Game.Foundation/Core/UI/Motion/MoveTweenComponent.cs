using System.Numerics;
using Core.Utilities;

namespace Core.UI.Motion;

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
