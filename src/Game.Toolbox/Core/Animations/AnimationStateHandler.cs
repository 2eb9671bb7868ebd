namespace Core.Animations.State;

/// <summary>Gets notified when an animator enters, updates or completes a state.</summary>
public interface IAnimationStateHandler
{
    void AnimationStateEnter(string stateName);
    void AnimationStateComplete(string stateName);
    void AnimationStateUpdate(string stateName);
}

/// <summary>Notifies the handler on the same object of what its animator does. An animator proxy doesn't need this component.</summary>
public sealed class AnimationStateHandler : Component
{
    Animator? _animator;
    IAnimationStateHandler? _handler;

    protected override void OnEnabled()
    {
        _animator = SceneObject.Get<Animator>();
        if (_animator is null) return;
        _animator.StateEntered += OnEntered;
        _animator.StateExited += OnExited;
        _animator.StateUpdated += OnUpdated;
    }

    protected override void OnDisabled()
    {
        if (_animator is null) return;
        _animator.StateEntered -= OnEntered;
        _animator.StateExited -= OnExited;
        _animator.StateUpdated -= OnUpdated;
    }

    void OnEntered(int layer, string stateName) => (_handler ??= SceneObject.Get<IAnimationStateHandler>())?.AnimationStateEnter(stateName);
    void OnExited(int layer, string stateName) => _handler?.AnimationStateComplete(stateName);
    void OnUpdated(int layer, string stateName) => _handler?.AnimationStateUpdate(stateName);
}
