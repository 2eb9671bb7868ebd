namespace Core.UI.Animations;

/// <summary>Tells when named animations start and end.</summary>
public interface IAnimationService
{
    event Action<AnimationChangeInfo>? AnimationChanged;

    /// <summary>Announces the start. The caller completes the registration when its animation has ended.</summary>
    /// <param name="animationName">Told after the group's name; may be empty.</param>
    AnimationRegistration RegisterAnimation(AnimationGroupEnum group, string? animationName, float duration);
}
