using Services.Connectivity;

namespace Core.Startup;

/// <summary>Acts once all services are bound.</summary>
public sealed class SimpleActionInitHandler(Action? action, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() { }
    protected override void DoInstallStep1() => action?.Invoke();
}

/// <summary>Does nothing at the start.</summary>
public sealed class DelayInitializer : InitHandler
{
    public DelayInitializer(float delayInSec, IRegs regs, IConnectivityService? connectivityService, ILogsService logsService) : base(logsService) =>
        (DelayInSec, Regs) = (delayInSec, regs);

    public float DelayInSec { get; }
    public IRegs Regs { get; }

    protected override void DoInstallStep0() { }
}

/// <summary>Tells whether a group of handlers has built its services.</summary>
public sealed class InitDependentHandlers(params IInitHandler[]? depHandlers)
{
    public IReadOnlyList<IInitHandler> DepHandlers { get; } = [.. depHandlers ?? []];
    public bool IsAllInited => DepHandlers.All(handler => handler.IsInstalledStep0);
}
