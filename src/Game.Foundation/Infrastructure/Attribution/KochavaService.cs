namespace Infrastructure.Attribution;

public interface IKochavaService : IService;

/// <summary>Starts its library.</summary>
/// <param name="appGuid">Without one it is off.</param>
public sealed class KochavaService(IKochavaSdk sdk, string appGuid, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IKochavaService
{
    protected override Task InitAsyncInternal()
    {
        if (appGuid.Length == 0)
        {
            Cancel();
            return Task.CompletedTask;
        }
        sdk.Start(appGuid);
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class KochavaIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IKochavaService>(new KochavaService(
        regs.Resolve<IKochavaSdk>() ?? new NoAttribution(), ClientConfigUtils.Config.KochavaAppGuid, serviceInitParams, LogsService));
}
