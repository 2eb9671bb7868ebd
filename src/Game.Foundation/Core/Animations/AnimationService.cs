namespace Core.Animations.State;

/// <summary>Tells when named animations start and end.</summary>
public interface IAnimationService
{
    event Action<AnimationChangeInfo>? AnimationChanged;

    /// <summary>Announces the start. The caller completes the registration when its animation has ended.</summary>
    /// <param name="animationName">Appended to the group's name; may be empty.</param>
    AnimationRegistration RegisterAnimation(AnimationGroupEnum group, string? animationName, float duration);
}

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

/// <summary>An animation that has been announced. It counts as running until <see cref="Complete"/> is called.</summary>
public sealed class AnimationRegistration(string animRegName, float duration, Action<AnimationRegistration> completed)
{
    public string AnimRegName { get; } = animRegName;
    public float Duration { get; } = duration;

    public void Complete() => completed(this);
}

public enum AnimationChangeTypeEnum
{
    Started = 0,
    Ended = 1,
}

/// <param name="AnimationId">The name under which the animation was registered.</param>
public readonly record struct AnimationChangeInfo(AnimationChangeTypeEnum ChangeType, string AnimationId);

public enum AnimationGroupEnum
{
    Fly = 0,
    StatusPanelRebuild = 1,
}

public sealed class AnimationServiceInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IAnimationService>(new AnimationService());
}
