using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Core.Utilities;

namespace Core.Coroutines;

/// <summary>Runs routines for classes that aren't components.</summary>
public interface ICoroutineService
{
    Component CoroutineHost { get; }
    bool IsActive { get; }

    /// <summary>With a delay of 0 or less the action runs inside the call.</summary>
    Routine DelayAction(Action? success, float delay);

    /// <summary>With 0 frames the action runs inside the call.</summary>
    Routine DelayFramesAction(Action? success, int frames);

    /// <summary>The first step runs inside the call.</summary>
    Routine StartCoroutine(IEnumerator routine);

    /// <summary>Starts the routine that the host's method of this name returns; null if there is no such method.</summary>
    Routine? StartCoroutine(string methodName);

    /// <summary>Stops what was started with this routine.</summary>
    void StopCoroutine(IEnumerator? routine);

    void StopCoroutine(Routine? handle);
    void StopAllCoroutines();
}

public sealed class CoroutineService : Component, ICoroutineService
{
    readonly ConditionalWeakTable<IEnumerator, Routine> _started = [];

    public Component CoroutineHost => this;
    public bool IsActive => IsActiveAndEnabled;

    public Routine DelayAction(Action? success, float delay) => this.YieldAction(success, delay);
    public Routine DelayFramesAction(Action? success, int frames) => this.YieldFramesAction(success, frames);

    public Routine StartCoroutine(IEnumerator routine)
    {
        var handle = StartRoutine(routine);
        _started.AddOrUpdate(routine, handle);
        return handle;
    }

    public Routine? StartCoroutine(string methodName) =>
        GetType().GetMethod(methodName, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])?.Invoke(this, null) is IEnumerator routine
            ? StartCoroutine(routine) : null;

    public void StopCoroutine(IEnumerator? routine)
    {
        if (routine is not null && _started.TryGetValue(routine, out var handle)) StopRoutine(handle);
    }

    public void StopCoroutine(Routine? handle) => StopRoutine(handle);
    public void StopAllCoroutines() => StopAllRoutines();
}
