using Services.Debugging.RuntimeDebugs;
using Services.Storage.Runtime;

namespace Infrastructure.Firebase;

/// <summary>READY once the library may be used.</summary>
public interface IFirebaseService : IService;

/// <summary>Checks the library once, and has it report crashes.</summary>
public sealed class FirebaseService(IFirebaseSdk sdk, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IFirebaseService
{
    /// <summary>The library may take any time to start, and only the service that sends it events waits for it.</summary>
    protected override bool MayWaitForPlayer => true;

    protected override async Task InitAsyncInternal()
    {
        LogsService.Info("Checking and fixing Firebase dependencies.");
        var status = FirebaseDependencyStatusEnum.UnavailableOther;
        try { status = await sdk.CheckAndFixDependenciesAsync(); }
        catch (Exception error) { LogsService.Info($"Encountered an error checking and fixing Firebase dependencies {error.Message}"); }
        if (status != FirebaseDependencyStatusEnum.Available)
        {
            LogsService.Error($"Could not resolve all Firebase dependencies: {status}");
            Cancel();
            return;
        }
        sdk.ReportUncaughtExceptionsAsFatal();
        Ready();
    }
}

public sealed class FirebaseInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        if (regs.Resolve<IFirebaseSdk>() is not { } sdk)
        {
            var local = new LocalFirebase(regs.Need<IFileIOService>());
            serviceInitParams.EngineLifecycle.AppQuit += local.KeepUncaught;
            regs.Bind(sdk = local);
        }
        regs.Bind<IFirebaseService>(new FirebaseService(sdk, serviceInitParams, LogsService));
        regs.Resolve<IDebugService>()?.AddDebugPanel(new Firebase_DebugPanelConfigurer(sdk));
    }
}

public sealed class Firebase_DebugPanelConfigurer(IFirebaseSdk sdk) : DebugPanelConfigurer
{
    const string Throw = "Throw Firebase Exception";

    protected override string ROOT => "Firebase/";

    protected override void AddPanelToConsole(IDebugConsole console) => console.AddAction(ROOT, Throw, static () => Throw, () =>
    {
        sdk.ReportException(new InvalidOperationException("Firebase Exception"));
        EngineConsole.Error("Nobody has caught this:", new InvalidOperationException("Firebase Exception"));
    });
}
