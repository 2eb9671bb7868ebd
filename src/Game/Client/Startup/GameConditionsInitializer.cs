using Client.Gameplay.Merge2.GameConditions;
using Core.Animations.State;
using Core.RandomValues;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;
using Services.Configuration;
using Services.DateTimes;
using Services.JsonSerialization;
using Services.Profile;
using Services.Profile.Factories;
using Services.Profile.Inventory;
using Services.Storage.LocalDatabase;

namespace Gameplay.Conditions;

/// <summary>
/// Brings the conditions of the common services. A feature that has kinds of its own registers their configurations in its pre-install step
/// (<see cref="ConditionRegistry"/>) and their factories in a later one (<see cref="IGameConditionsService.RegisterConditionFactory"/>).
/// </summary>
public sealed class GameConditionsInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        regs.Need<IJsonParserService>().RegisterConverter<GameConditionConfig>(new ConditionConverter());

        Register<RequestsCounterGameConditionConfig>(nameof(GameConditionTypeEnum.CallsCounter));
        Register<IsWelcomeModeConditionConfig>(nameof(GlobalConditionTypeEnum.IsWelcomeModeActive));
        Register<LimitPerSessionConditionConfig>(nameof(GameConditionTypeEnum.RequestsLimitPerSession));
        Register<CurrentSessionTimeConditionConfig>(nameof(GameConditionTypeEnum.SessionTime));
        Register<LocalDatabaseBoolTrueConditionConfig>(nameof(GameConditionTypeEnum.LocalDatabaseBoolTrue));
        Register<EventTriggerConditionConfig>(nameof(GameConditionTypeEnum.EventTrigger));
        Register<CombinedConditionConfig>(nameof(GameConditionTypeEnum.Combined));
        Register<SessionNumberConditionConfig>(nameof(GlobalConditionTypeEnum.SessionNumber));
        Register<IntervalGameConditionConfig>(nameof(GameConditionTypeEnum.Interval));
        Register<AnimationChangedConditionConfig>(nameof(GameConditionTypeEnum.AnimationChanged));
        Register<ServiceStateReachedConditionConfig>(nameof(GlobalConditionTypeEnum.ServiceStateReached));
        Register<M2LevelReadyToSwitchConditionConfig>(nameof(GlobalConditionTypeEnum.M2LevelReadyToSwitch));
        Register<M2ContentSelectedConditionConfig>(nameof(GlobalConditionTypeEnum.M2ContentSelected));
        Register<M2HasNewContentDiscoveredConditionConfig>(nameof(GlobalConditionTypeEnum.M2HasNewContentDiscovered));
        Register<M2HasAnythingToDoConditionConfig>(nameof(GlobalConditionTypeEnum.M2HasAnythingToDo));
    }

    protected override void DoInstallStep0()
    {
        var conditionsFactory = new RuntimeConditionsFactory(LogsService);
        foreach (var (kind, factory) in CreateFactories()) conditionsFactory.RegisterRuntimeConditionFactory(kind, factory);

        var service = new GameConditionsService(conditionsFactory, regs.Need<IProjectConfigService>(), serviceInitArgs, LogsService);
        service.RegisterConditionFactory(nameof(GameConditionTypeEnum.Combined), new CombinedConditionFactory(conditionsFactory, LogsService));
        regs.Bind<IGameConditionsService>(service);
    }

    Dictionary<string, IConditionRuntimeFactory> CreateFactories()
    {
        // Many of these are bound only after this step.
        var animations = regs.ResolveLazy<IAnimationService>();
        var currencies = regs.ResolveLazy<IGameCurrencyService>();
        var dateTimes = regs.ResolveLazy<IDateTimeService>();
        var inventory = regs.ResolveLazy<IInventoryService>();
        var localDatabase = regs.ResolveLazy<ILocalDatabaseService>();
        var profile = regs.ResolveLazy<IProfileService>();
        var eventBus = regs.Need<IEventBus>();
        var gameTime = regs.Need<IGameTimeService>();
        var lifecycle = regs.Need<IEngineLifecycle>();

        return new()
        {
            [nameof(GameConditionTypeEnum.LocalDatabaseBoolTrue)] = new LocalDatabaseBoolTrueConditionFactory(localDatabase),
            [nameof(GameConditionTypeEnum.CallsCounter)] = new CallsCounterConditionFactory(localDatabase, eventBus, LogsService),
            [nameof(GlobalConditionTypeEnum.SessionNumber)] = new SessionNumberConditionRuntimeFactory(profile),
            [nameof(GameConditionTypeEnum.AnimationChanged)] = new AnimationChangedConditionRuntimeFactory(animations, LogsService),
            [nameof(GameConditionTypeEnum.SessionTime)] = new CurrentSessionTimeConditionRuntimeFactory(lifecycle, gameTime),
            [nameof(GameConditionTypeEnum.EventTrigger)] = new EventTriggerConditionRuntimeFactory(eventBus),
            [nameof(GlobalConditionTypeEnum.HasOneOfInventoryItems)] = new HasOneOfInventoryItemsConditionRuntimeFactory(inventory, LogsService),
            [nameof(GameConditionTypeEnum.Interval)] = new IntervalTimeConditionRuntimeFactory(gameTime, regs.Need<IRandomService>()),
            [nameof(GlobalConditionTypeEnum.InventoryItemCountReached)] = new InventoryItemCountReachedConditionRuntimeFactory(inventory, LogsService),
            [nameof(GlobalConditionTypeEnum.IsWelcomeModeActive)] = new IsWelcomeModeActiveConditionRuntimeFactory(profile, dateTimes, lifecycle),
            [nameof(GameConditionTypeEnum.RequestsLimitPerSession)] = new RequestsLimitPerSessionConditionRuntimeFactory(eventBus),
            [nameof(GlobalConditionTypeEnum.BalanceValueReached)] = new BalanceValueReachedConditionRuntimeFactory(currencies, LogsService),
            [nameof(GlobalConditionTypeEnum.IsEnoughToSoftPurchase)] = new IsEnoughToSoftPurchaseConditionRuntimeFactory(currencies, LogsService),
            [nameof(GlobalConditionTypeEnum.ServiceStateReached)] =
                new ServiceStateReachedConditionRuntimeFactory(regs.Need<IServicesController>(), LogsService),
            [nameof(GlobalConditionTypeEnum.M2ContentSelected)] = new M2ContentSelectedConditionRuntimeFactory(eventBus),
            [nameof(GlobalConditionTypeEnum.M2LevelReadyToSwitch)] = new M2LevelReadyToSwitchConditionRuntimeFactory(),
            [nameof(GlobalConditionTypeEnum.M2HasNewContentDiscovered)] = new M2HasNewContentDiscoveredConditionRuntimeFactory(eventBus),
            [nameof(GlobalConditionTypeEnum.M2HasAnythingToDo)] = new M2HasAnythingToDoConditionRuntimeFactory(),
            [nameof(ProfileConditionTypeEnum.GameProgressLevelReached)] = new GameProgressLevelReachedConditionRuntimeFactory(profile, eventBus),
            [nameof(ProfileConditionTypeEnum.ProfileRegistryBoolValue)] = new ProfileRegistryBoolConditionRuntimeFactory(profile),
            [nameof(ProfileConditionTypeEnum.ProfileRegistryIntDeltaToCurrentReached)] =
                new ProfileRegistryIntDeltaToCurrentReachedConditionRuntimeFactory(profile),
            [nameof(ProfileConditionTypeEnum.ProfileRegistryInt)] = new ProfileRegistryIntRuntimeFactory(profile),
            [nameof(ProfileConditionTypeEnum.TimeFromFirstSession)] = new TimeFromFirstSessionConditionRuntimeFactory(profile, dateTimes),
        };
    }

    static void Register<T>(string kind) where T : GameConditionConfig => ConditionRegistry.RegisterCondition(kind, typeof(T));
}
