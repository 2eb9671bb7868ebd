using Core.UI.Popups;
using Services.Analytics;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;

namespace Features.Cutscenes;

public sealed class CutscenesInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var eventBus = regs.Need<IEventBus>();
        var service = new CutsceneService(regs.Need<IPopupsService>(), LogsService, eventBus, serviceInitParams);
        regs.Need<IProjectConfigService>().RegisterDefaultValues(CutscenesConsts.DEFAULT_CONFIGS);
        regs.Bind<ICutsceneService>(service);

        // The event bus keeps them alive.
        var analytics = regs.Need<IAnalyticsService>();
        _ = new CutsceneStartAnalyticsPoint(analytics, eventBus);
        _ = new CutsceneSlideChangedAnalyticsPoint(analytics, eventBus);
        _ = new CutsceneSkippedAnalyticsPoint(analytics, eventBus);

        regs.Need<IGameCommandsService>().RegisterExecutor(nameof(GameCommandEnum.ShowCutscene), service);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Cutscenes(regs.Need<IServerService>()));
    }
}

/// <summary>Plays any cutscene, as the story would.</summary>
public sealed class DebugPanelConfigurer_Cutscenes(IServerService serverService) : DebugPanelConfigurer
{
    protected override string ROOT => "Cutscenes/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        foreach (string id in Enum.GetNames<CutsceneIdEnum>())
            console.AddAction(ROOT, id, () => id, () => serverService.TryRequest(new DefaultServerCommandRequest(
                nameof(GameCommandEnum.ShowCutscene), new(),
                parameters: new Dictionary<string, object?> { [nameof(CommandParamEnum.CutsceneIdString)] = id })));
    }
}
