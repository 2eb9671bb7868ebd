using System.Numerics;

namespace Core.UI.Motion;

/// <summary>Plays a timeline of tween descriptions. Each tween begins at the end of its own time slot, as the descriptions expect.</summary>
public sealed class CustomTweenAnimator : Component
{
    Transform? _target;
    IReadOnlyList<TweenAnimationDescriptionVector3> _animations = [];
    Sequence? _tween;

    public void Setup(Transform target, IReadOnlyList<TweenAnimationDescriptionVector3> animations) => (_target, _animations) = (target, animations);

    /// <summary>From the start, delays included.</summary>
    public void Restart() => _tween?.Restart();
    public void PlayForward() => _tween?.PlayForward();
    public void PlayBackwards() => _tween?.PlayBackwards();

    protected override void OnStart()
    {
        if (!_target.Exists()) return;
        _tween = new Sequence(_target).KeptWhenDone().Paused();
        float position = 0;
        foreach (var animation in _animations)
        {
            position += animation.Delay;
            foreach (var action in animation.Actions)
            {
                position += action.Duration;
                if (action.Type != TweenActionEnum.Idle) _tween.Insert(position, Make(_target, animation, action));
            }
        }
    }

    protected override void OnDestroyed() => _tween?.Kill();

    static Tween Make(Transform target, TweenAnimationDescriptionVector3 animation, TweenActionDescr action)
    {
        var end = action.Type switch
        {
            TweenActionEnum.In => animation.EndValue,
            TweenActionEnum.BackToOrigin => animation.StartValue,
            _ => throw new ArgumentOutOfRangeException(nameof(action), action.Type, "Unknown action."),
        };
        Tween tween = animation.Type switch
        {
            TweenAnimationTypeEnum.MoveLocal => target.MoveLocalTo(end, action.Duration),
            TweenAnimationTypeEnum.RotateLocal => target.TurnTo(Angles.FromEuler(end), action.Duration),
            TweenAnimationTypeEnum.ScaleLocal => target.ScaleTo(end, action.Duration),
            _ => throw new ArgumentOutOfRangeException(nameof(animation), animation.Type, "Unknown animation."),
        };
        return tween.SetEase(action.Ease);
    }
}

public enum TweenAnimationTypeEnum
{
    MoveLocal = 1,
    RotateLocal = 2,
    ScaleLocal = 3,
}

public enum TweenActionEnum
{
    In = 1,
    Idle = 2,
    BackToOrigin = 3,
}

/// <param name="Duration">Seconds.</param>
public sealed record TweenActionDescr(TweenActionEnum Type, float Duration, Ease Ease = Easing.Default);

/// <summary>How one property of a thing runs to its end value, rests, and comes back.</summary>
/// <param name="Delay">Seconds before the first action.</param>
public sealed record TweenAnimationDescriptionVector3(
    TweenAnimationTypeEnum Type, Vector3 StartValue, Vector3 EndValue, float Delay, IReadOnlyList<TweenActionDescr> Actions);
