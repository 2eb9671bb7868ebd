using System.Collections;

namespace Core.Coroutines;

/// <summary>Runs routines for whoever has no component of their own.</summary>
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

    void StopCoroutine(Routine? handle);
    void StopAllCoroutines();
}
