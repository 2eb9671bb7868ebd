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

    /// <summary>Starts the routine that this method of the host makes; null when it has none of the name.</summary>
    Routine? StartCoroutine(string methodName);

    /// <summary>Stops what was started with this routine.</summary>
    void StopCoroutine(IEnumerator? routine);

    void StopCoroutine(Routine? handle);
    void StopAllCoroutines();
}
