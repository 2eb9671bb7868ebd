using Services.Configuration;

namespace Services.AppLinks;

public sealed class UrlServiceIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var projectConfig = regs.Resolve<IProjectConfigService>()!;
        projectConfig.RegisterDefaultValues(UrlConsts.DEFAULT_CONFIGS);
        var config = new KeyedConfigProxy<AppLinksConfig>(nameof(UrlProjectConfigKeyEnum.AppLinksConfig), projectConfig);
        regs.Bind<IUrlService>(new UrlService(serviceArgs, LogsService, config));
    }
}
