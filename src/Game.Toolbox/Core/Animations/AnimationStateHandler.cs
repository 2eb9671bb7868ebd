namespace Core.Animations.State;

/// <summary>Hears of the states of an animator, by their names.</summary>
public interface IAnimationStateHandler
{
    void AnimationStateEnter(string stateName);
    void AnimationStateComplete(string stateName);
    void AnimationStateUpdate(string stateName);
}

/// <summary>Tells the handler on the same object what its animator does. An animator proxy needs no such help.</summary>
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
