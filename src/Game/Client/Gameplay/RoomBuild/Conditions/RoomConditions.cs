using Client.Gameplay.RoomBuild.Room;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The kinds of condition that ask about rooms. The names are what "conditionType" holds.</summary>
public enum RoomConditionTypeEnum
{
    RoomIndex = 0,
    RoomId = 1,
    RoomCurrentStepProductIdMatched = 2,
    NextRoomId = 3,
    IsAnyRoomStepBuildEnough = 4,
    RoomProgressReached = 5,
    RoomState = 6,
    RoomSwitchStateChanged = 7,
}

/// <summary>Makes the conditions about rooms known to the others.</summary>
public static class RoomConditions
{
    /// <summary>Before any configuration is read.</summary>
    public static void RegisterConfigurations()
    {
        Register<RoomProgressReachedConditionConfig>(RoomConditionTypeEnum.RoomProgressReached);
        Register<RoomIndexConditionConfig>(RoomConditionTypeEnum.RoomIndex);
        Register<RoomStateEqualsConditionConfig>(RoomConditionTypeEnum.RoomState);
        Register<RoomSwitchStateChangedConditionConfig>(RoomConditionTypeEnum.RoomSwitchStateChanged);
        Register<RoomIdConditionConfig>(RoomConditionTypeEnum.RoomId);
        Register<NextRoomIdConditionConfig>(RoomConditionTypeEnum.NextRoomId);
        Register<IsAnyRoomStepBuildEnoughConditionConfig>(RoomConditionTypeEnum.IsAnyRoomStepBuildEnough);
        Register<RoomCurrentStepProductIdMatchedConditionConfig>(RoomConditionTypeEnum.RoomCurrentStepProductIdMatched);

        static void Register<T>(RoomConditionTypeEnum kind) where T : GameConditionConfig =>
            ConditionRegistry.RegisterCondition(kind.ToString(), typeof(T));
    }

    public static void RegisterFactories(IRegs regs, IRoomService rooms, ILogsService logsService)
    {
        var conditions = regs.Need<IGameConditionsService>();
        var eventBus = regs.Need<IEventBus>();
        Register(RoomConditionTypeEnum.RoomId, new RoomIdConditionRuntimeFactory(rooms, eventBus, logsService));
        Register(
            RoomConditionTypeEnum.IsAnyRoomStepBuildEnough, new IsAnyRoomStepBuildEnoughConditionRuntimeFactory(regs.ResolveLazy<IRoomService>()));
        Register(RoomConditionTypeEnum.RoomIndex, new RoomIndexConditionRuntimeFactory(rooms, eventBus, logsService));
        Register(
            RoomConditionTypeEnum.RoomCurrentStepProductIdMatched,
            new RoomCurrentStepProductIdMatchedConditionRuntimeFactory(regs, eventBus, logsService));
        Register(RoomConditionTypeEnum.RoomState, new RoomStateEqualsConditionRuntimeFactory(rooms, eventBus, logsService));
        Register(RoomConditionTypeEnum.NextRoomId, new NextRoomIdConditionRuntimeFactory(rooms, eventBus, logsService));
        Register(RoomConditionTypeEnum.RoomProgressReached, new RoomProgressReachedConditionRuntimeFactory(eventBus, rooms, logsService));
        Register(RoomConditionTypeEnum.RoomSwitchStateChanged, new RoomSwitchStateChangedConditionRuntimeFactory(eventBus, logsService));

        void Register(RoomConditionTypeEnum kind, IConditionRuntimeFactory factory) => conditions.RegisterConditionFactory(kind.ToString(), factory);
    }
}

/// <summary>Base of the conditions about rooms. Each names in its constructor what makes it look again.</summary>
public abstract class RoomConditionRuntime(GameConditionConfig config, IEventBus eventBus, ILogsService logsService) : ConditionRuntime(config)
{
    readonly List<SubscriptionToken> _subscriptions = [];

    public sealed override bool IsPassed
    {
        get
        {
            bool isPassed = Evaluate();
            logsService.Verbose($"[{ResultName} = {isPassed}]");
            return isPassed;
        }
    }

    /// <summary>In the log.</summary>
    protected virtual string ResultName => "isPassed";

    protected abstract bool Evaluate();

    protected void Watch<TEvent>(Action<TEvent>? beforeCheck = null) where TEvent : GameEvent => _subscriptions.Add(eventBus.Subscribe<TEvent>(happened =>
    {
        beforeCheck?.Invoke(happened);
        CheckIfReady();
    }));

    protected override void OnDispose() => _subscriptions.ForEach(eventBus.Unsubscribe);
}
