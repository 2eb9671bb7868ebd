using Services.Configuration;

namespace Services.AppCore;

public sealed class AppServiceIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var config = new KeyedConfigProxy<AppConfig?>(nameof(ProjectConfigKeyEnum.AppConfig), regs.Resolve<IProjectConfigService>()!);
        regs.Bind<IAppCoreService>(new AppCoreService(config, serviceInitParams, LogsService));
    }
}
