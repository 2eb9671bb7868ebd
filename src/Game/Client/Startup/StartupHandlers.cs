using Client.Audio;
using Client.Cameras;
using Client.Common.Scenarios;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.ChanceCards;
using Client.Gameplay.Ringroll.PlayerMode;
using Client.Gameplay.Ringroll.RollMultiplier;
using Client.Gameplay.Ringroll.Speedups;
using Client.Gameplay.Ringroll.Statuses;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Client.Gameplay.RoomBuild.Room.Lights;
using Core.Animations.State;
using Core.Audio;
using Core.Input;
using Core.UI;
using Core.UI.Fly;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Screens;
using Core.UI.Tooltips;
using Features.Consent;
using Features.Cutscenes;
using Features.DailyBonus;
using Features.Dialogs;
using Features.Feedback;
using Features.ForceUpdate;
using Features.GameTasks;
using Features.Offers;
using Features.PiggyBank;
using Features.PlayerLevels;
using Features.Shop;
using Features.Shop.NotEnough;
using Features.Tutorials;
using Gameplay.Conditions;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Infrastructure.AppMetrica;
using Infrastructure.Attribution;
using Infrastructure.EngineBAAS;
using Infrastructure.Firebase;
using Services.Analytics;
using Services.AppCore;
using Services.AppLinks;
using Services.ATT;
using Services.Attention;
using Services.Authentication;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Configuration.Remote;
using Services.Connectivity;
using Services.DateTimes;
using Services.Debugging.RuntimeDebugs;
using Services.GameEconomy;
using Services.Navigation;
using Services.Profile;
using Services.Profile.Inventory;
using Services.PushNotifications;
using Services.Retention;
using Services.SpritesProvision.Init;
using Services.Storage.LocalDatabase;
using Services.Store;
using Services.UserActions.Init;
using Services.WorldInteractions.Init;
using Tools.TestingAutomation;
using Service = Core.ServiceFramework.ServiceTypeEnum;

namespace Client.Startup;

/// <summary>
/// Everything that is built when the game starts, in order. A feature adds one row at its place. In each pass a handler finds what the rows above it
/// have bound; when its service starts is decided by the services that it needs, not by the place of its row.
/// </summary>
public sealed class StartupHandlers(IRegs regs, ILogsService logs, IServicesController controller, IEngineLifecycle lifecycle)
{
    /// <param name="startServices">From this row on services may start.</param>
    public List<IInitHandler> Create(Action startServices) =>
    [
        new AnimationServiceInitializer(regs, logs),
        new GameCommandsQueueInitHandler(regs, logs, For(Service.GameCommands)),
        new ServerInitHandler(regs, logs, For(Service.Server, needs: [Service.GameCommands])),
        new LocalDatabaseIniter(logs),
        new CameraServiceIniter(regs, logs),
        new FxInitializer(regs, logs, For(Service.Fx)),
        new SpriteAssetsInitializer(regs, logs, For(Service.SpriteAssets, needs: [Service.LocalDatabase])),
        new LocalizationInitializer(regs, logs, For(Service.Localization)),
        new ConsentInitHandler(regs, logs, For(Service.Consent, needs: [Service.Popups, Service.AppLinks, Service.LocalDatabase])),
        new EngineServicesCoreInitHandler(regs, logs, For(Service.EngineServicesCore, needs: [Service.LocalDatabase])),
        new AuthInitHandler(regs, logs, For(Service.Auth, needs: [Service.EngineServicesCore])),
        new RemoteConfigInitHandler(regs, logs, For(Service.RemoteConfig, needs: [Service.Auth])),
        new ProjectConfigInitHandler(regs, logs, For(Service.ProjectConfig, needs: [Service.RemoteConfig]), ClientProjectConfigConsts.DEFAULT_CONFIGS),
        new DateTimeIniter(regs, logs, For(Service.DateTime, needs: [Service.ProjectConfig])),
        new PreloaderIniter(regs, logs),
        new AnalyticsInitHandler(regs, logs, For(Service.Analytics)),
        new UrlServiceIniter(regs, logs, For(Service.AppLinks, needs: [Service.ProjectConfig], ServiceStateEnum.READY)),
        new DebugsInitializer(regs, logs, For(
            Service.Debugs, needs: [Service.Profile, Service.Inventory, Service.GameCurrencies, Service.Popups, Service.Audio])),
        new PopupsInitializer(regs, logs, For(Service.Popups)),
        new InternetStateCheckerInitializer(regs, logs, For(Service.InternetChecker)),
        new CutscenesInitHandler(regs, logs, For(Service.Cutscenes, needs: [Service.Popups])),
        new DialogsInitalizer(regs, logs, For(Service.Dialogs, needs: [Service.Popups], ServiceStateEnum.READY)),
        new GameConditionsInitializer(regs, logs, For(Service.GameConditions, needs: [Service.Profile, Service.Inventory])),
        new ScenariosInitHandler(regs, logs, For(Service.Scenarios, needs: [Service.Cutscenes, Service.Dialogs, Service.Profile])),
        new LogsInitializer(regs, logs),
        new GameNavigationIniter(regs, logs, For(Service.GameLocation)),
        new AppServiceIniter(regs, logs, For(Service.AppCore, needs: [Service.ProjectConfig])),
        new TutorialInitializer(regs, logs, For(Service.Tutorial, needs: [Service.ProjectConfig])),
        new EngineAnalyticsInitHandler(regs, logs, For(Service.EngineAnalytics, needs: [Service.Analytics, Service.EngineServicesCore, Service.Consent])),
        new EngineRemoteProfileInitHandler(regs, logs, For(Service.RemoteProfile, needs: [Service.Auth, Service.ProjectConfig])),
        new ProfileInitializer(regs, logs, For(Service.Profile, needs: [Service.RemoteProfile, Service.LocalDatabase, Service.ProjectConfig])),
        new InventoryIniter(regs, For(Service.Inventory, needs: [Service.Profile]), logs),
        new IAPIniter(regs, logs, For(Service.IAPStore, needs: [Service.ProjectConfig, Service.Profile, Service.Inventory])),
        new SpeedupInitializer(regs, logs),
        new GameTasksInitializer(regs, logs, For(Service.GameTasks, needs: [Service.ProjectConfig, Service.Popups, Service.Profile, Service.Inventory])),
        new GameCurrenciesInitializer(
            regs, logs, ["Economy_RoomPrices"], ["Economy_ParametricPrices", "Economy_RoomParametricPrices"],
            For(Service.GameCurrencies, needs: [Service.ProjectConfig, Service.Profile, Service.Inventory])),
        new ProfileSaverInitializer(
            regs, logs, For(Service.ProfileSave, needs: [Service.GameCurrencies, Service.Profile, Service.Inventory, Service.GameTasks])),
        new RingrollIniter(regs, logs),
        new TooltipsInitializer(regs, logs),
        new RewardsInitializer(regs, logs, For(Service.Rewards, needs: [Service.Profile, Service.Inventory])),
        new RoomInitializer(regs, logs, For(Service.Room, needs: [Service.LocalDatabase, Service.ProjectConfig])),
        new HiddenPrizeInitializer(
            regs, logs, For(Service.HiddenPrizes, needs: [Service.Room, Service.Profile, Service.Inventory, Service.ProjectConfig, Service.GameCurrencies])),
        new AttentionServiceIniter(regs, logs, For(Service.Attention, needs: [Service.GameConditions])),
        new LightIntializer(regs, logs, For(Service.RoomLightService)),
        new ATTInitHandler(regs, logs, For(Service.ATT)),
        new TenjinServiceIniter(regs, logs, For(Service.Tenjin, needs: [Service.ATT])),
        new KochavaIniter(regs, logs, For(Service.Kochava, needs: [Service.ATT])),
        new ForceUpdateIniter(
            regs, logs, ClientConfigUtils.APP_VERSION,
            For(Service.ForceUpdate, needs: [Service.ProjectConfig, Service.Popups], onFailure: new(ServiceFailActionEnum.Stop, null, 1000))),
        new InputInitializer(regs, logs, For(Service.Input)),
        new UserActionsInitializer(regs, logs, For(Service.UserActions, needs: [Service.Profile, Service.Inventory, Service.Input])),
        new WorldInteractionsInitializer(regs, logs, For(Service.WorldInteractions, needs: [Service.Input])),
        new AudioInitializer(regs, logs, For(Service.Audio, needs: [Service.LocalDatabase])),
        new OfferServiceIniter(regs, For(Service.Offers, needs: [Service.Profile, Service.Inventory, Service.ProjectConfig, Service.GameConditions]), logs),
        new PlayerInfoServiceIniter(regs, For(Service.PlayerMode, needs: [Service.GameConditions, Service.ProjectConfig]), logs),
        new RetentionIniter(
            regs, logs,
            For(Service.Retention, needs: [Service.Profile, Service.Inventory, Service.Analytics, Service.ProjectConfig, Service.Session])),
        new SessionInitializer(regs, logs, For(Service.Session, needs: [Service.Profile])),
        new ShopInitializer(regs, logs, For(Service.Shop, needs: [Service.ProjectConfig, Service.IAPStore, Service.GameCurrencies])),
        new NotEnoughInitializer(regs, logs),
        new FeedbackInitializer(
            regs, logs, For(Service.Feedback, needs: [Service.Profile, Service.Inventory, Service.Popups, Service.Rewards, Service.GameConditions])),
        new TestingAutomationIniter(regs, logs, For(Service.TestingAutomation, needs: [Service.ProjectConfig])),
        new PiggyBankIniter(regs, logs, For(Service.PiggyBank, needs: [Service.Profile, Service.ProjectConfig])),
        new VibrationsServiceInitializer(regs, logs, For(Service.Vibrations)),
        new FlyInitializer(regs, logs),
        new ChallengeServiceIniter(regs, For(Service.Challenge, needs: [Service.ProjectConfig]), logs),
        new ChanceCardsInitializer(regs, logs),
        new PlayerLevelInit(regs, logs, For(Service.PlayerLevels)),
        new RollMultiplierInitializer(regs, logs),
        new StatusesInitializer(regs, logs),
        new DailyBonusIniter(regs, logs, For(Service.DailyBonus, needs: [Service.Profile, Service.Inventory, Service.ProjectConfig, Service.DateTime])),
        new GameEconomyServiceInitializer(regs, logs, For(Service.GameEconomy)),
        new ActionInitHandler(startServices, logs),
        new AppMetricaInitHandler(regs, logs, For(Service.AppMetrica, needs: [Service.ProjectConfig, Service.Analytics, Service.Consent])),
        new FirebaseInitHandler(regs, logs, For(Service.Firebase, needs: [Service.Consent])),
        new FirebaseAnalyticsInitHandler(regs, logs, For(Service.FirebaseAnalytics, needs: [Service.Firebase, Service.Analytics, Service.Consent])),
        new PushNotificationsIniter(
            regs, logs,
            For(Service.PushNotificationsCore, needs: [Service.ProjectConfig, Service.GameConditions, Service.GameCurrencies, Service.Session])),
        new PushNotificationsSchedulerIniter(
            regs, logs,
            For(Service.PushNotificationsScheduler, needs: [Service.ProjectConfig, Service.PushNotificationsCore, Service.GameConditions])),
        new ReturnByPushTapServiceInitializer(regs, logs, For(Service.ReturnByTap, needs: [Service.PushNotificationsCore, Service.ProjectConfig])),
    ];

    ServiceInitParams For(
        Service type, Service[]? needs = null, ServiceStateEnum initialState = ServiceStateEnum.NONE, ServiceFailParams? onFailure = null)
    {
        string[] names = [.. (needs ?? []).Select(static need => need.ToString())];
        return new(type.ToString(), controller, new ServiceDeps(names), lifecycle, initialState, onFailure);
    }
}
