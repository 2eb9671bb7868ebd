using Services.Analytics;
using Services.Commands;
using Services.Commands.Server;
using Services.Database.LocalResources;
using Services.Debugging.RuntimeDebugs;

namespace Core.UI.Popups;

public sealed class PopupsInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var commands = regs.Need<IGameCommandsService>();
        regs.Bind<IAutoskipFactory>(new AutoskipFactory(regs.Need<IGameTimeService>()));

        var settings = regs.Need<ILocalResourcesService>().Load<PopupsSettings>("Popups/PopupsSettings")
            ?? throw new InvalidOperationException("The popups have no settings.");
        var pool = regs.TemplatesPool(LogsService, "popups");
        var popups = new PopupsService(
            new PopupsRegistry(), new PopupsRootKeeper(settings.PopupsRootResolverSettings), new(pool, new PopupAssetNameProvider(), regs),
            commands, regs.Need<IServerService>(), serviceInitArgs, LogsService);
        popups.RegisterPopupTypes([new InfoPopupId()]);
        regs.Bind<IPopupsService>(popups);
        commands.RegisterExecutor(nameof(GameCommandEnum.ShowPopup), popups);

        regs.Need<IEventBus>().Subscribe<PopupGameEvents.PopupStateChanged>(window =>
        {
            if (window.ChangeType == PopupStateChangeEnum.BeforeHide) popups.LetRest(window.ScopeName);
        });

        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Popups(popups));
        // Its subscription keeps it alive.
        if (regs.Resolve<IAnalyticsService>() is { } analytics)
            _ = new PopupOpenAnalyticsPoint(analytics, regs.Need<IEventBus>(), regs.Need<IGameContext>());
    }
}

/// <summary>The built-in resource "Popups/PopupsSettings".</summary>
public sealed record PopupsSettings(PopupsRootKeeper.Settings PopupsRootResolverSettings);

public sealed class DebugPanelConfigurer_Popups(IPopupsService popupsService) : DebugPanelConfigurer
{
    const string InfoAction = "Popup: info";

    IDebugConsole? _console;

    protected override string ROOT => "Popup/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        _console = console;
        console.AddAction(ROOT, InfoAction, static () => InfoAction, () => popupsService.ShowPopup(new InfoPopupId(), new InfoPopupOpenParams("Test", "Test")));
    }

    protected override void AfterDispose() => _console?.RemoveAction(InfoAction);
}
