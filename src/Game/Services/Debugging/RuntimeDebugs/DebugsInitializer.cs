using Services.Configuration;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;

namespace Services.Debugging.RuntimeDebugs;

public sealed class DebugsInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var config = new KeyedConfigProxy<DebugConfig>(nameof(ProjectConfigKeyEnum.DebugConfig), regs.Resolve<IProjectConfigService>()!);
        var flags = new PreferencesLocalDatabaseService(regs.Resolve<IJsonParserService>()!, null, LogsService);
        var service = new DebugService(config, flags, serviceInitParams, LogsService);
        regs.Bind<IDebugService>(service);
        if (regs.Resolve<IDebugConsoleFactory>() is { } factory) service.SetConsoleFactory(factory);
    }

    protected override void DoInstallStep1() => regs.Resolve<IDebugService>()!.Actualize();
}
