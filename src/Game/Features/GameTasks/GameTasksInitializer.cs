using Core.UI.Localization;
using Core.UI.Popups;
using Core.Utilities;
using Gameplay.Conditions;
using Services.Analytics;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
using Services.Profile;
using Services.PushNotifications;

namespace Features.GameTasks;

public sealed class GameTasksInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        regs.Need<IJsonParserService>().RegisterConverter<GameTaskConfig>(new TaskConfigConverter());
        ProfileComponentRegistry.Register<GameTasksProfileComponent>();
        PushSchedulersTypeConverter.Register<GameTasksPushSchedulerConfig>(PushSchedulerGroupEnum.GameTasks);
        ConditionRegistry.Register<GameTasksHasAnythingToReceiveConditionConfig>(
            GameTasksConditionTypeEnum.GameTasksHasAnythingToReceive,
            static regs => new GameTasksHasAnythingToReceiveConditionRuntimeFactory(regs.ResolveLazy<IGameTasksService>()));
    }

    protected override void DoInstallStep0() { }

    protected override void DoInstallStep1()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(GameTasksConsts.DEFAULT_CONFIGS);
        var service = new GameTasksService(
            regs, regs.Config<GameTasksConfig>(GameTasksProjectConfigKeyEnum.GameTasksConfig), new GameTaskWatcherFactory(regs),
            serviceInitParams, LogsService);
        regs.Bind<IGameTasksService>(service);

        // The event bus keeps them alive.
        var eventBus = regs.Need<IEventBus>();
        _ = new GameTasksNotificationsScheduler(
            eventBus, regs.ResolveLazy<IPushNotificationsService>(), regs.Need<ILocalizationService>(),
            regs.Config<PushSchedulersConfig>(GameTasksProjectConfigKeyEnum.GameTasksPushSchedulersConfig), service);
        var analytics = regs.Need<IAnalyticsService>();
        _ = new GameTaskItemCompletedAnalyticsPoint(analytics, eventBus);
        _ = new GameTaskCheckpointCompletedAnalyticsPoint(analytics, eventBus);

        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_GameTasks(service, regs.Need<IPopupsService>()));
    }
}

public sealed class DebugPanelConfigurer_GameTasks(IGameTasksService gameTasksService, IPopupsService popupsService) : DebugPanelConfigurer
{
    const string PlusOne = "RANDOM_TASK_PROGRESS_PLUS_ONE";

    protected override string ROOT => "Tasks/";

    TasksGroupModel? Day => gameTasksService.GetGroupModel(GameTaskGroupEnum.Day);

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        Add("TASKS_ADD_EXP", "TASKS: Day: +10 exp", () => Day?.ChangeGroupProgressPoints(10));
        Add(PlusOne, "RANDOM TASK: Progress +1", () => Day?.AllTaskItemModels.RandomItem()?.ChangeProgress(1));
        Add(PlusOne, "ALL TASKS: Progress +10", () =>
        {
            foreach (var task in Day?.AllTaskItemModels ?? []) task.ChangeProgress(10);
        });
        Add("TASKS_POPUP_OPEN", "TASKS: Popup Open", () => popupsService.ShowPopup(new GameTasksPopupId(), new TasksPopupOpenParams()));
        Add("TASKS_RESET", "TASKS: Reset", gameTasksService.RestartAllGroups);

        void Add(string name, string label, Action action) => console.AddAction(ROOT, name, () => label, action);
    }
}
