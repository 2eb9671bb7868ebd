namespace Core.UI.Animations;

public interface IAnimatorProxy
{
    Animator? Animator { get; }

    void Play(AnimationRunParams run);

    // Told by the animator.
    void AnimationStateEnter(string stateName);
    void AnimationStateComplete(string stateName);
    void AnimationStateUpdate(string stateName);

    void AddOnStateEnter(string stateName, Action action);
    void StopAll();

    /// <summary>False when the animator lacks the state.</summary>
    bool TryPlayAnimation(AnimationRunParams run);
}
