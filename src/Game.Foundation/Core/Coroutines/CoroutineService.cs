using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Core.Utilities;

namespace Core.Coroutines;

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
        if (routine != null && _started.TryGetValue(routine, out var handle)) StopRoutine(handle);
    }

    public void StopCoroutine(Routine? handle) => StopRoutine(handle);
    public void StopAllCoroutines() => StopAllRoutines();
}
