using Core.Times.Server;
using Infrastructure.EngineBAAS;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;

namespace Services.DateTimes;

public sealed class DateTimeIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(DateTimeConsts.DEFAULT_CONFIGS);
        var serverTimeProviders = new Dictionary<ServerTimeTypeEnum, IServerTimestampProvider>
        {
            [ServerTimeTypeEnum.ENGINE_CODE] = new EngineCodeServerTimestampProvider(
                regs.Need<ICloudBackend>().Functions, regs.Need<IEngineCoreService>(), regs.Need<IJsonParserService>(), LogsService),
        };
        regs.Bind<IDateTimeService>(new DateTimeService(
            LogsService,
            regs.Config<DateTimeConfig>(DateTimeProjectConfigKeyEnum.DateTimeConfig),
            regs.Need<IGameTimeService>(),
            serverTimeProviders,
            serviceInitParams));
    }

    protected override void DoInstallStep1() =>
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_DateTime(regs.Need<IDateTimeService>()));
}

public enum DateTimeProjectConfigKeyEnum
{
    DateTimeConfig = 0,
}

public sealed class DateTimeConfig(ServerTimeTypeEnum serverTimeProviderType)
{
    [JsonMember("serverTimeProviderType")] string? _serverTimeProviderType = serverTimeProviderType.ToString();

    public DateTimeConfig() : this(ServerTimeTypeEnum.ENGINE_CODE) { }

    /// <summary>Who is asked for the time.</summary>
    [JsonSkip]
    public ServerTimeTypeEnum ServerTimeProviderType =>
        Enum.TryParse(_serverTimeProviderType, out ServerTimeTypeEnum type) ? type : ServerTimeTypeEnum.ENGINE_CODE;
}

public static class DateTimeConsts
{
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(DateTimeProjectConfigKeyEnum.DateTimeConfig)] = new DateTimeConfig(),
    };
}

public sealed class DebugPanelConfigurer_DateTime(IDateTimeService dateTimeService) : DebugPanelConfigurer
{
    const int HalfDay = 43200;

    protected override string ROOT => "DateTime/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        console.AddAction(ROOT, "SetOffset +1 day", static () => "SetOffset +12 hours", () => dateTimeService.AddOffset(HalfDay));
        console.AddAction(ROOT, "SetOffset -1 day", static () => "SetOffset -12 hours", () => dateTimeService.AddOffset(-HalfDay));
    }
}
