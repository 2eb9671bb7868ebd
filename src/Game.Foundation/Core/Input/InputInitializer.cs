using Core.Input.Collectors;
using Services.Database.LocalResources;

namespace Core.Input;

public sealed class InputInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var resources = regs.Resolve<ILocalResourcesService>()!;
        var settings = resources.Load<InputSettings>("Input/InputSettings") ?? new();
        IInputDataCollector device = EngineHost.Current.Input.HasTouchscreen
            ? new MobileInputDataCollector()
            : new StandaloneInputDataCollector(resources.Load<StandaloneInputDataSettings>("Input/StandaloneInputDataSettings") ?? new());
        regs.Bind<IInputService>(new PlayerInputService(
            regs.Resolve<IEngineLifecycle>()!, settings, device, new CameraInputDataCollector(settings.RaycastDistance),
            regs.Resolve<IEnabledService>(), LogsService, serviceInitParams));
    }
}
