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
