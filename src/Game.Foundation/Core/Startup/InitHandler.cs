namespace Core.Startup;

/// <summary>Builds one feature's services at start-up, in four passes over all features.</summary>
public interface IInitHandler
{
    bool IsInstalledStep0 { get; }
    bool IsInstalledStep1 { get; }
    bool IsInstalledStep2 { get; }
    event Action? StepInstalled0;
    event Action? StepInstalled1;
    event Action? StepInstalled2;

    void PreInstall();
    void InstallStep0();
    void InstallStep1();
    void InstallStep2();
}

/// <summary>
/// Base of the start-up handlers. In each pass a handler finds in the registry what the handlers before it have bound in that pass, and all that was
/// bound in earlier passes.
/// </summary>
public abstract class InitHandler(ILogsService logsService) : IInitHandler
{
    bool _isPreInstalled;

    public event Action? StepPreInstall;
    public event Action? StepInstalled0;
    public event Action? StepInstalled1;
    public event Action? StepInstalled2;

    public bool IsInstalledStep0 { get; private set; }
    public bool IsInstalledStep1 { get; private set; }
    public bool IsInstalledStep2 { get; private set; }

    protected ILogsService LogsService { get; } = logsService;

    public void PreInstall()
    {
        LogsService.Info($"PreInstall isPreInstalled: {_isPreInstalled}");
        if (_isPreInstalled) return;
        DoPreInstall();
        _isPreInstalled = true;
        StepPreInstall?.Invoke();
    }

    public void InstallStep0()
    {
        LogsService.Info("DoInstallStep0");
        DoInstallStep0();
        IsInstalledStep0 = true;
        StepInstalled0?.Invoke();
    }

    public void InstallStep1()
    {
        LogsService.Info("DoInstallStep1");
        DoInstallStep1();
        InstallSuccess();
        IsInstalledStep1 = true;
        StepInstalled1?.Invoke();
    }

    public void InstallStep2()
    {
        LogsService.Info("DoInstallStep2");
        DoInstallStep2();
        InstallSuccess();
        IsInstalledStep2 = true;
        StepInstalled2?.Invoke();
    }

    /// <summary>Runs before <see cref="DoInstallStep0"/> of any handler: for what all others may need from the start.</summary>
    protected virtual void DoPreInstall() { }

    /// <summary>Builds the feature's services and binds them.</summary>
    protected abstract void DoInstallStep0();

    /// <summary>For what needs services that later handlers bind.</summary>
    protected virtual void DoInstallStep1() { }

    protected virtual void DoInstallStep2() { }

    void InstallSuccess() => LogsService.Info("init handler success");
}

public sealed class ActionInitHandler(Action bindAction, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => bindAction();
}
