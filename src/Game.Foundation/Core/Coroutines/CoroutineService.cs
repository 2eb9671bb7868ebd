using System.Collections;
using Core.Utilities;

namespace Core.Coroutines;

public sealed class CoroutineService : Component, ICoroutineService
{
    public Component CoroutineHost => this;
    public bool IsActive => IsActiveAndEnabled;

    public Routine DelayAction(Action? success, float delay) => this.YieldAction(success, delay);
    public Routine DelayFramesAction(Action? success, int frames) => this.YieldFramesAction(success, frames);
    public Routine StartCoroutine(IEnumerator routine) => StartRoutine(routine);
    public void StopCoroutine(Routine? handle) => StopRoutine(handle);
    public void StopAllCoroutines() => StopAllRoutines();
}
