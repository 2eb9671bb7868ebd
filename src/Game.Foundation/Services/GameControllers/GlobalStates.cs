using Core.Patterns.StateMachines;

namespace Services.GameControllers.GameStates.States.States;

/// <summary>Entering such a state starts something, but doesn't wait for its end.</summary>
public abstract class BaseGlobalState : BaseStateImpl
{
    protected override Task OnEnterStateAsync(StateChangeArgs? args)
    {
        AfterEnterState(args);
        return Task.CompletedTask;
    }

    protected virtual void AfterEnterState(StateChangeArgs? args) { }
}

/// <summary>Builds every service of the game, and starts the game once the local data and the scenarios are there.</summary>
public sealed class InitGlobalState(IStateCommandSwitcher<GlobalCommandEnum> switcher, IRegs regs) : BaseGlobalState
{
    protected override void AfterEnterState(StateChangeArgs? args)
    {
        var logsService = regs.Need<ILogsService>();
        var stepsIniter = regs.Need<ServicesStepsIniter>();
        var serviceInitParams = new ServiceInitParams(
            nameof(ServiceTypeEnum.GameStart),
            regs.Need<IServicesController>(),
            new ServiceDeps([nameof(ServiceTypeEnum.LocalDatabase), nameof(ServiceTypeEnum.Scenarios)]),
            regs.Need<IEngineLifecycle>());
        stepsIniter.Add(new CallbackServiceInitHandler(serviceInitParams, new(StartGame), logsService));
        stepsIniter.Init(new(errorCallback: fail => regs.Need<IEventBus>().Fire(new StartupFailedEvent(fail.Reason ?? ""))));
    }

    void StartGame()
    {
        regs.Need<ILogsService>().Verbose("");
        regs.Need<IEventBus>().Fire(new CommonGameEvents.GameLoadingStepEvent(CommonGameEvents.GameLoadingStepEnum.StartGame));
        switcher.TryDoCommand(GlobalCommandEnum.StartGame, null);
    }
}

/// <summary>Activates the gameplay hub, which runs the game modes from then on.</summary>
public sealed class MainGlobalState(IActivity activity, IEventBus eventBus) : BaseGlobalState
{
    protected override void AfterEnterState(StateChangeArgs? args) => ActivateAsync().Forget();

    async Task ActivateAsync()
    {
        await activity.SetActiveAsync(true);
        if (!activity.IsActive) eventBus.Fire(new StartupFailedEvent(nameof(GameLocationEnum.Gameplay)));
    }
}
