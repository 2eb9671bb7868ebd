using Core.Coroutines;
using Core.UI.Animations;

namespace Core.Patterns.Processes;

public sealed class DelayProcess(float delay, ICoroutineService coroutineHandler, ILogsService logsService) : Process(logsService)
{
    protected override void VOnEnter() => coroutineHandler.DelayAction(() => SetState(ProcessState.SUCCEED), delay);
}

/// <summary>Waits for a signal.</summary>
public sealed class EventProcess(EventWrapper eventWrapper, ILogsService logsService) : Process(logsService)
{
    protected override void VOnEnter() => eventWrapper.Raised += OnRaised;
    protected override void VOnExit() => eventWrapper.Raised -= OnRaised;

    void OnRaised() => SetState(ProcessState.SUCCEED);
}

/// <summary>Pulls a trigger and waits until the state of the same name has been left.</summary>
public sealed class AnimationProcessExit(AnimatorProxy animatorWrapper, string stateExitToCheck, ILogsService logsService) : Process(logsService)
{
    protected override void VOnEnter()
    {
        animatorWrapper.AddOnStateExit(stateExitToCheck, OnStateExit);
        animatorWrapper.SetTrigger(stateExitToCheck);
    }

    protected override void VOnExit() => animatorWrapper.RemoveOnStateExit(stateExitToCheck, OnStateExit);

    void OnStateExit() => SetState(ProcessState.SUCCEED);
}

public sealed class SimpleImmediateProcess(Action? onSuccess, ILogsService logsService) : Process(logsService)
{
    protected override void VOnEnter() => SetState(ProcessState.SUCCEED);
    protected override void VOnSuccess() => onSuccess?.Invoke();
}
