namespace Core.UI.Animations;

public sealed class AnimationService : IAnimationService
{
    public event Action<AnimationChangeInfo>? AnimationChanged;

    public AnimationRegistration RegisterAnimation(AnimationGroupEnum group, string? animationName, float duration)
    {
        string name = string.IsNullOrEmpty(animationName) ? group.ToString() : $"{group}_{animationName}";
        AnimationChanged?.Invoke(new(AnimationChangeTypeEnum.Started, name));
        return new(name, duration, ended => AnimationChanged?.Invoke(new(AnimationChangeTypeEnum.Ended, ended.AnimRegName)));
    }
}
