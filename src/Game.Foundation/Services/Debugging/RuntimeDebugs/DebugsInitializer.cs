using Services.Configuration;
using Services.Database.LocalResources;
using Services.Debugging.RuntimeDebugs.Tools;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;
using Services.UserInfo;

namespace Services.Debugging.RuntimeDebugs;

public sealed class DebugsInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var config = new KeyedConfigProxy<DebugConfig>(nameof(ProjectConfigKeyEnum.DebugConfig), regs.Resolve<IProjectConfigService>()!);
        var flags = new PreferencesLocalDatabaseService(regs.Resolve<IJsonParserService>()!, null, LogsService);
        var service = new DebugService(config, flags, serviceInitParams, LogsService);
        regs.Bind<IDebugService>(service);
        service.AddDebugPanel(new DebugPanelConfigurer_Global(regs.Resolve<IUserInfoService>()!));
        service.AddDebugPanel(new DebugPanelConfigurer_Events(regs.Resolve<IEventBus>()!));
        service.SetConsoleFactory(new DebugConsoleFactory(regs.Resolve<ILocalResourcesService>()!));
    }

    protected override void DoInstallStep1() => regs.Resolve<IDebugService>()!.Actualize();
}
