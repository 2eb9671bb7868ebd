using Services.Analytics;
using Services.Configuration;
using Services.DateTimes;
using Services.Profile;
using Services.Storage.LocalDatabase;

namespace Services.Retention;

public sealed class RetentionIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        configs.RegisterDefaultValues(RetentionConsts.DEFAULT_CONFIGS);
        var profile = regs.Resolve<IProfileService>()!;
        var eventBus = regs.Resolve<IEventBus>()!;
        regs.Bind<IRetentionService>(new RetentionService(
            profile, eventBus, regs.Resolve<IDateTimeService>()!,
            new KeyedConfigProxy<RetentionConfig>(nameof(RetentionProjectConfigKeyEnum.RetentionConfig), configs), serviceInitParams, LogsService));
        // The event bus keeps it alive.
        _ = new RetentionAnalyticsPoint(regs.Resolve<IAnalyticsService>()!, eventBus, regs.Resolve<ILocalDatabaseService>()!, profile);
    }
}
