using Core.Patterns.StateMachines;

namespace Services.GameControllers.GameStates.States.States;

/// <summary>Builds every service of the game, and starts the game once the local data and the scenarios are there.</summary>
public sealed class InitGlobalState(IStateCommandSwitcher<GlobalCommandEnum> switcher, IRegs regs) : BaseGlobalState
{
    protected override void AfterEnterState(StateChangeArgs? args)
    {
        var logsService = regs.Resolve<ILogsService>()!;
        var stepsIniter = regs.Resolve<ServicesStepsIniter>()!;
        var serviceInitParams = new ServiceInitParams(
            nameof(ServiceTypeEnum.GameStart),
            regs.Resolve<IServicesController>()!,
            new ServiceDeps([nameof(ServiceTypeEnum.LocalDatabase), nameof(ServiceTypeEnum.Scenarios)]),
            regs.Resolve<IEngineLifecycle>()!);
        stepsIniter.Add(new CallbackServiceInitHandler(serviceInitParams, new(StartGame), logsService));
        stepsIniter.Init(new(errorCallback: fail => regs.Resolve<IEventBus>()!.Fire(new StartupFailedEvent(fail.Reason ?? ""))));
    }

    void StartGame()
    {
        regs.Resolve<ILogsService>()!.Verbose("");
        regs.Resolve<IEventBus>()!.Fire(new CommonGameEvents.GameLoadingStepEvent(CommonGameEvents.GameLoadingStepEnum.StartGame));
        switcher.TryDoCommand(GlobalCommandEnum.StartGame, null);
    }
}
