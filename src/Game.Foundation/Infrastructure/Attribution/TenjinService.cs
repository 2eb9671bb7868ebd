namespace Infrastructure.Attribution;

public interface ITenjinService : IService;

/// <summary>Connects its library at the start, and whenever the player comes back to the game.</summary>
/// <param name="sdkKey">Without one it is off.</param>
public sealed class TenjinService(ITenjinSdk sdk, string sdkKey, IEngineLifecycle lifecycle, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), ITenjinService
{
    protected override Task InitAsyncInternal()
    {
        if (sdkKey.Length == 0)
        {
            Cancel();
            return Task.CompletedTask;
        }
        sdk.Connect(sdkKey);
        lifecycle.AppPaused += isPaused =>
        {
            if (!isPaused) sdk.Connect(sdkKey);
        };
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class TenjinServiceIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<ITenjinService>(new TenjinService(
        regs.Resolve<ITenjinSdk>() ?? new NoAttribution(), ClientConfigUtils.Config.TenjinSdkKey, regs.Need<IEngineLifecycle>(), serviceInitParams,
        LogsService));
}
