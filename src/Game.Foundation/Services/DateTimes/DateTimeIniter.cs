using Core.Times.Server;
using Infrastructure.EngineBAAS;
using Infrastructure.EngineBAAS.Clients;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;

namespace Services.DateTimes;

public sealed class DateTimeIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var projectConfig = regs.Resolve<IProjectConfigService>()!;
        projectConfig.RegisterDefaultValues(DateTimeConsts.DEFAULT_CONFIGS);
        var serverTimeProviders = new Dictionary<ServerTimeTypeEnum, IServerTimestampProvider>
        {
            [ServerTimeTypeEnum.ENGINE_CODE] = new EngineCodeServerTimestampProvider(
                regs.Resolve<ICloudBackend>()!.Functions, regs.Resolve<IEngineCoreService>()!, regs.Resolve<IJsonParserService>()!, LogsService),
        };
        regs.Bind<IDateTimeService>(new DateTimeService(
            LogsService,
            new KeyedConfigProxy<DateTimeConfig>(nameof(DateTimeProjectConfigKeyEnum.DateTimeConfig), projectConfig),
            regs.Resolve<IGameTimeService>()!,
            serverTimeProviders,
            serviceInitParams));
    }

    protected override void DoInstallStep1() =>
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_DateTime(regs.Resolve<IDateTimeService>()!));
}
