using Gameplay.Conditions;

namespace Services.Attention;

public sealed class AttentionServiceIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IAttentionService>(new AttentionService(
        regs.Resolve<IGameConditionsService>()!, serviceInitParams, LogsService, regs.Resolve<IEngineLifecycle>()!));
}
