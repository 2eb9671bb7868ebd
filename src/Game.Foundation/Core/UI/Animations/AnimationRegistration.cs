namespace Core.UI.Animations;

/// <summary>A running animation that others were told about. Nothing ends it but <see cref="Complete"/>.</summary>
public sealed class AnimationRegistration(string animRegName, float duration, Action<AnimationRegistration> completed)
{
    public string AnimRegName { get; } = animRegName;
    public float Duration { get; } = duration;

    public void Complete() => completed(this);
}
