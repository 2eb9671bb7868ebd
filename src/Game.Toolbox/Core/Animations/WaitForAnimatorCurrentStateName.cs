using System.Collections;
using System.Runtime.CompilerServices;

namespace Core.Animations.State;

/// <summary>Something to wait for, frame by frame: yield it in a routine, or await it.</summary>
public abstract class WaitCondition : IEnumerator
{
    public abstract bool KeepWaiting { get; }

    object? IEnumerator.Current => null;
    bool IEnumerator.MoveNext() => KeepWaiting;
    void IEnumerator.Reset() { }
}

/// <summary>Waits until the animator has come to this state, or is gone.</summary>
public sealed class WaitForAnimatorCurrentStateName(Animator? animator, string stateName, int layer = 0) : WaitCondition
{
    public override bool KeepWaiting => animator.Exists() && animator.CurrentState(layer) != stateName;
}

public static class AwaiterExtensions
{
    public static TaskAwaiter GetAwaiter(this WaitCondition condition)
    {
        return WaitAsync().GetAwaiter();

        async Task WaitAsync()
        {
            while (condition.KeepWaiting) await MainLoop.NextFrame();
        }
    }
}

public sealed record AnimationRegistrationParams(string AnimationName, float AnimationLength, EventWrapper? AnimationEndEvent);
