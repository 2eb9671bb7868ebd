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
        regs.Need<IProjectConfigService>().RegisterDefaultValues(RetentionConsts.DEFAULT_CONFIGS);
        var profile = regs.Need<IProfileService>();
        var eventBus = regs.Need<IEventBus>();
        regs.Bind<IRetentionService>(new RetentionService(
            profile, eventBus, regs.Need<IDateTimeService>(),
            regs.Config<RetentionConfig>(RetentionProjectConfigKeyEnum.RetentionConfig), serviceInitParams, LogsService));
        // The event bus keeps it alive.
        _ = new RetentionAnalyticsPoint(regs.Need<IAnalyticsService>(), eventBus, regs.Need<ILocalDatabaseService>(), profile);
    }
}
