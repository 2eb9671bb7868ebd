namespace Core.Startup;

/// <summary>
/// Base of the start-up handlers. In each pass a handler finds in the registry what the handlers before it have bound in that pass, and all that was
/// bound in earlier passes.
/// </summary>
public abstract class InitHandler(ILogsService logsService) : IInitHandler
{
    bool _isPreInstalled;

    public bool IsInstalledStep0 { get; private set; }
    public bool IsInstalledStep1 { get; private set; }
    public bool IsInstalledStep2 { get; private set; }

    public event Action? StepPreInstall;
    public event Action? StepInstalled0;
    public event Action? StepInstalled1;
    public event Action? StepInstalled2;

    protected ILogsService LogsService { get; } = logsService;

    public void PreInstall()
    {
        if (_isPreInstalled)
            return;
        DoPreInstall();
        _isPreInstalled = true;
        StepPreInstall?.Invoke();
    }

    public void InstallStep0()
    {
        DoInstallStep0();
        IsInstalledStep0 = true;
        StepInstalled0?.Invoke();
    }

    public void InstallStep1()
    {
        DoInstallStep1();
        IsInstalledStep1 = true;
        StepInstalled1?.Invoke();
    }

    public void InstallStep2()
    {
        DoInstallStep2();
        IsInstalledStep2 = true;
        StepInstalled2?.Invoke();
    }

    protected virtual void DoPreInstall() { }

    protected abstract void DoInstallStep0();

    protected virtual void DoInstallStep1() { }

    protected virtual void DoInstallStep2() { }
}
