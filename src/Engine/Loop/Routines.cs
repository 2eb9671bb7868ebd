using System.Collections;

namespace Engine;

/// <summary>Runs all routines, one step a frame, in the order in which they were started.</summary>
public sealed class Routines
{
    readonly List<Routine> _running = [];
    readonly FrameClock _time;

    internal Routines(FrameClock time) => _time = time;

    /// <summary>Runs the first step inside this call. An owner that is switched off runs nothing.</summary>
    public Routine Start(IEnumerator steps, Component? owner = null)
    {
        var routine = new Routine(steps, owner, _time);
        if (owner is { SceneObject.ActiveInTree: false } or { IsDestroyed: true })
        {
            EngineConsole.Warning($"{owner.GetType().Name} can't start a routine while \"{owner.SceneObject.Name}\" is switched off.");
            routine.Stop();
            return routine;
        }
        routine.Step();
        if (routine.IsRunning) _running.Add(routine);
        return routine;
    }

    public void StopAllOf(Component owner)
    {
        for (int i = 0; i < _running.Count; i++)
            if (_running[i].Owner == owner) _running[i].Stop();
    }

    internal void StopAllOf(SceneObject owner)
    {
        for (int i = 0; i < _running.Count; i++)
            if (_running[i].Owner is { } component && component.SceneObject == owner) _running[i].Stop();
    }

    internal void Step()
    {
        // A routine that was started in this frame has had its step already.
        for (int i = 0, count = _running.Count; i < count; i++)
            if (_running[i] is { IsRunning: true, WaitsForEndOfFrame: false } routine && routine.LastFrame != _time.Frame) routine.Step();
        _running.RemoveAll(static r => !r.IsRunning);
    }

    internal void StepEndOfFrame()
    {
        for (int i = 0, count = _running.Count; i < count; i++)
            if (_running[i] is { IsRunning: true, WaitsForEndOfFrame: true } routine) routine.Step();
    }
}
