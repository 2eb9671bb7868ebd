using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Screens;
using Services.Analytics;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Database.LocalResources;
using Services.Debugging.RuntimeDebugs;

namespace Features.Tutorials;

public enum TutorialProjectConfigKeyEnum
{
    TutorialOverlay = 0,
    TutorialPopupConfig = 1,
}

public static class TutorialConsts
{
    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(TutorialProjectConfigKeyEnum.TutorialPopupConfig)] = new TutorialPopupConfig(["tutorial_popup_slide"]),
        [nameof(TutorialProjectConfigKeyEnum.TutorialOverlay)] = new TutorialOverlayConfig("TutorialFocusScreenView", 0.3f),
    };
}

public sealed class TutorialInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    ITutorialOverlayService? _overlay;

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(TutorialConsts.DEFAULT_CONFIGS);
        var screens = regs.TemplatesPool(LogsService, "tutorial_overlay");
        _overlay = new TutorialOverlayService(
            regs.Config<TutorialOverlayConfig>(TutorialProjectConfigKeyEnum.TutorialOverlay), screens, MakeCanvas(), regs.Need<IEngineLifecycle>(),
            regs.Need<ILocalizationService>(), regs.Need<IGameCommandsService>(), LogsService);
        var eventBus = regs.Need<IEventBus>();
        var service = new TutorialService(regs.Need<IPopupsService>(), _overlay, LogsService, eventBus, serviceInitParams);

        // The event bus keeps it alive.
        _ = new TutorialStartedAnalyticPoint(regs.Need<IAnalyticsService>(), eventBus);

        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Tutorial(service, regs.Need<IServerService>()));
        regs.Need<IGameCommandsService>().RegisterExecutor(nameof(GameCommandEnum.ShowTutorial), service);
        regs.Bind<ITutorialService>(service);
    }

    protected override void DoInstallStep1() => _overlay!.PrepareAsync().Forget();

    UIRootComponent MakeCanvas() => regs.Need<ILocalResourcesService>().Load<Template>("Tutorial/TutorialOverlayCanvas")?.Make().Get<UIRootComponent>()
        ?? throw new InvalidOperationException("The canvas of the tutorials is missing.");
}

/// <summary>Shows any tutorial that points at something, directly or through the command queue, as the story would.</summary>
public sealed class DebugPanelConfigurer_Tutorial(ITutorialService tutorialService, IServerService serverService) : DebugPanelConfigurer
{
    const string ShowPoint = "Debug";

    protected override string ROOT => "Tutorial/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        AddShow(console, TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonRollDice);
        foreach (var id in Enum.GetValues<TutorialIdEnum>()) AddShow(console, id);
        foreach (var id in Enum.GetValues<TutorialIdEnum>())
            console.AddAction(ROOT, $"SCENARIO_TUTORIAL_{id}", () => $"RUN COMMAND: {id}", () => serverService.TryRequest(new DefaultServerCommandRequest(
                nameof(GameCommandEnum.ShowTutorial),
                new(CommandOrderGroupEnum.MinusThree, CommandOrderEnum.MinusOne, CommandAddRuleEnum.SkipIfExists),
                parameters: new Dictionary<string, object?>
                {
                    [nameof(CommandParamEnum.TutorialIdString)] = id.ToString(),
                    [nameof(CommandParamEnum.TutorialTypeString)] = nameof(TutorialTypeEnum.OverlayFocus),
                    [nameof(CommandParamEnum.TutorialShowPointString)] = ShowPoint,
                })));
    }

    void AddShow(IDebugConsole console, TutorialIdEnum id) => console.AddAction(
        ROOT, $"TUTORIAL_{id}", () => $"RUN ID: {id}",
        () => tutorialService.ShowTutorial(new(id, TutorialTypeEnum.OverlayFocus, showPoint: ShowPoint)));
}
