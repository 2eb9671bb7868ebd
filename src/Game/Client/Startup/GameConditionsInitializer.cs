using Client.Gameplay.Merge2.GameConditions;
using Core.Animations.State;
using Core.RandomValues;
using Gameplay.Conditions.Kinds;
using Services.Ads;
using Services.Configuration;
using Services.DateTimes;
using Services.JsonSerialization;
using Services.Profile;
using Services.Storage.LocalDatabase;
using static Gameplay.Conditions.ConditionRegistry;

namespace Gameplay.Conditions;

/// <summary>Brings the conditions of the common services. Other features register their own, each in its pre-install step.</summary>
public sealed class GameConditionsInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        regs.Need<IJsonParserService>().RegisterConverter<GameConditionConfig>(new ConditionConverter());

        Register<CombinedConditionConfig>(
            GameConditionTypeEnum.Combined, regs => new CombinedConditionFactory(regs.Need<IRuntimeConditionsFactory>(), LogsService));
        Register<EventTriggerConditionConfig>(
            GameConditionTypeEnum.EventTrigger, regs => new EventTriggerConditionRuntimeFactory(regs.Need<IEventBus>(), LogsService));
        Register<IntervalGameConditionConfig>(
            GameConditionTypeEnum.Interval,
            static regs => new IntervalTimeConditionRuntimeFactory(regs.Need<IGameTimeService>(), regs.Need<IRandomService>()));
        Register<CurrentSessionTimeConditionConfig>(
            GameConditionTypeEnum.SessionTime,
            static regs => new CurrentSessionTimeConditionRuntimeFactory(regs.Need<IEngineLifecycle>(), regs.Need<IGameTimeService>()));
        Register<LimitPerSessionConditionConfig>(
            GameConditionTypeEnum.RequestsLimitPerSession, static regs => new RequestsLimitPerSessionConditionRuntimeFactory(regs.Need<IEventBus>()));
        Register<RequestsCounterGameConditionConfig>(
            GameConditionTypeEnum.CallsCounter,
            regs => new CallsCounterConditionFactory(regs.Need<ILocalDatabaseService>(), regs.Need<IEventBus>(), LogsService));
        Register<LocalDatabaseBoolTrueConditionConfig>(
            GameConditionTypeEnum.LocalDatabaseBoolTrue, static regs => new LocalDatabaseBoolTrueConditionFactory(regs.Need<ILocalDatabaseService>()));
        Register<AnimationChangedConditionConfig>(
            GameConditionTypeEnum.AnimationChanged,
            regs => new AnimationChangedConditionRuntimeFactory(regs.Need<IAnimationService>(), LogsService));
        Register<ServiceStateReachedConditionConfig>(
            GlobalConditionTypeEnum.ServiceStateReached,
            regs => new ServiceStateReachedConditionRuntimeFactory(regs.Need<IServicesController>(), LogsService));
        Register<SessionNumberConditionConfig>(
            GlobalConditionTypeEnum.SessionNumber, static regs => new SessionNumberConditionRuntimeFactory(regs.Need<IProfileService>()));
        Register<IsWelcomeModeConditionConfig>(
            GlobalConditionTypeEnum.IsWelcomeModeActive,
            static regs => new IsWelcomeModeActiveConditionRuntimeFactory(
                regs.Need<IProfileService>(), regs.Need<IDateTimeService>(), regs.Need<IEngineLifecycle>()));
        Register<AdsStatusConditionConfig>(
            GlobalConditionTypeEnum.AdsStatus, regs => new AdsStatusConditionRuntimeFactory(regs.Need<IProfileService>(), LogsService));

        // The merge board has no row of its own.
        Register<M2ContentSelectedConditionConfig>(
            GlobalConditionTypeEnum.M2ContentSelected, static regs => new M2ContentSelectedConditionRuntimeFactory(regs.Need<IEventBus>()));
        Register<M2LevelReadyToSwitchConditionConfig>(
            GlobalConditionTypeEnum.M2LevelReadyToSwitch, static _ => new M2LevelReadyToSwitchConditionRuntimeFactory());
        Register<M2HasNewContentDiscoveredConditionConfig>(
            GlobalConditionTypeEnum.M2HasNewContentDiscovered, static regs => new M2HasNewContentDiscoveredConditionRuntimeFactory(regs.Need<IEventBus>()));
        Register<M2HasAnythingToDoConditionConfig>(
            GlobalConditionTypeEnum.M2HasAnythingToDo, static _ => new M2HasAnythingToDoConditionRuntimeFactory());
    }

    protected override void DoInstallStep0()
    {
        var conditions = new RuntimeConditionsFactory(regs, LogsService);
        regs.Bind<IRuntimeConditionsFactory>(conditions);
        regs.Bind<IGameConditionsService>(new GameConditionsService(conditions, regs.Need<IProjectConfigService>(), serviceInitArgs, LogsService));
    }
}
