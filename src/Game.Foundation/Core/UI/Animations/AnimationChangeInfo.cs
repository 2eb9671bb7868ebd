namespace Core.UI.Animations;

public enum AnimationChangeTypeEnum
{
    Started = 0,
    Ended = 1,
}

/// <param name="AnimationId">The name under which the animation was registered.</param>
public readonly record struct AnimationChangeInfo(AnimationChangeTypeEnum ChangeType, string AnimationId);
