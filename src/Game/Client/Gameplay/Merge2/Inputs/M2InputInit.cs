using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Lifecycle;
using Core.Input;

namespace Client.Gameplay.Merge2.Inputs;

/// <summary>Builds the merge board's frame clock, its queue and all that follows the pointer.</summary>
public sealed class M2InputInit(IRegs regs, IM2Activity merge2Controller, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var lifecycle = new Merge2Lifecycle(regs.Resolve<IEngineLifecycle>()!, regs.Resolve<IInputService>()!);
        merge2Controller.Lifecylcle = lifecycle;
        merge2Controller.CommandsProcessor = new Merge2CommandsProcessor(lifecycle, LogsService);
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
