using Core.UI.Popups;
using Services.Analytics;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;

namespace Features.Dialogs;

public sealed class DialogsInitalizer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(DialogConsts.DEFAULT_CONFIGS);
        var config = regs.Config<DialogsConfig>(DialogsProjectConfigKeyEnum.Dialogs);
        var service = new DialogService(regs.Need<IPopupsService>(), config, serviceInitParams, LogsService);
        regs.Bind<IDialogService>(service);

        // The event bus keeps them alive.
        var (analytics, eventBus) = (regs.Need<IAnalyticsService>(), regs.Need<IEventBus>());
        _ = new DialogSkippedAnalyticsPoint(analytics, eventBus);
        _ = new DialogSentenceChangedAnalyticsPoint(analytics, eventBus);
        _ = new DialogStartedAnalyticsPoint(analytics, eventBus);

        regs.Need<IGameCommandsService>().RegisterExecutor(nameof(GameCommandEnum.ShowDialog), new ShowDialogGameCommandExecutor(service));
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Dialogs(regs.Need<IServerService>()));
    }
}

/// <summary>Plays any dialog, as the story would.</summary>
public sealed class DebugPanelConfigurer_Dialogs(IServerService serverService) : DebugPanelConfigurer
{
    protected override string ROOT => "Dialogs/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        foreach (string id in Enum.GetNames<DialogIdEnum>())
            console.AddAction(ROOT, id, () => id, () => serverService.TryRequest(new DefaultServerCommandRequest(
                nameof(GameCommandEnum.ShowDialog), new(), parameters: new Dictionary<string, object?> { [nameof(CommandParamEnum.DialogIdString)] = id })));
    }
}
