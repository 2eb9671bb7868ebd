using Services.Configuration;

namespace Core.Audio;

public interface IVibrationsService : IService
{
    bool IsAvailable { get; }
    void SetVibrationsOn(bool isOn);
}

/// <summary>A desktop can't vibrate, so the settings don't offer it.</summary>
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
        regs.Need<IProjectConfigService>().RegisterDefaultValues(VibrationsConsts.DEFAULT_CONFIGS);
        regs.Bind<IVibrationsService>(new VibrationsService(serviceInitParams, LogsService));
    }
}

public enum VibrationProjectConfigKeyEnum
{
    VibrationsConfig = 0,
}

public sealed record VibrationsConfig
{
    /// <summary>Nothing reads it.</summary>
    public bool IsVibrationsEnabled { get; init; }
}

public static class VibrationsConsts
{
    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(VibrationProjectConfigKeyEnum.VibrationsConfig)] = new VibrationsConfig(),
    };
}
