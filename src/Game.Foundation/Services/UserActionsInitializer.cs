using Core.Input;
using Services.Profile;

namespace Services.UserActions.Init;

public sealed class UserActionsInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IUserActionsService>(
        new UserActionsService(regs.Need<IProfileService>(), regs.Need<IInputService>(), serviceInitParams, LogsService));
}
