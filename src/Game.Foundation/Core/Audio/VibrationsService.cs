using Services.Configuration;

namespace Core.Audio;

/// <summary>There is nothing that could vibrate, so the settings don't offer it.</summary>
public sealed class VibrationsService(ServiceInitParams? args, ILogsService logsService) : Service(args, logsService), IVibrationsService
{
    public bool IsAvailable => false;

    public void SetVibrationsOn(bool isOn) { }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class VibrationsServiceInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Resolve<IProjectConfigService>()!.RegisterDefaultValues(VibrationsConsts.DEFAULT_CONFIGS);
        regs.Bind<IVibrationsService>(new VibrationsService(serviceInitParams, LogsService));
    }
}
