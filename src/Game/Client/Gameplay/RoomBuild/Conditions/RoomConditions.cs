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
    public static void Register(ILogsService logs)
    {
        ConditionRegistry.Register<RoomProgressReachedConditionConfig>(
            RoomConditionTypeEnum.RoomProgressReached, regs => new RoomProgressReachedConditionRuntimeFactory(Rooms(regs), logs));
        ConditionRegistry.Register<RoomIndexConditionConfig>(
            RoomConditionTypeEnum.RoomIndex, regs => new RoomIndexConditionRuntimeFactory(Rooms(regs), Events(regs), logs));
        ConditionRegistry.Register<RoomStateEqualsConditionConfig>(
            RoomConditionTypeEnum.RoomState, regs => new RoomStateEqualsConditionRuntimeFactory(Rooms(regs), logs));
        ConditionRegistry.Register<RoomSwitchStateChangedConditionConfig>(
            RoomConditionTypeEnum.RoomSwitchStateChanged, regs => new RoomSwitchStateChangedConditionRuntimeFactory(Events(regs), logs));
        ConditionRegistry.Register<RoomIdConditionConfig>(
            RoomConditionTypeEnum.RoomId, regs => new RoomIdConditionRuntimeFactory(Rooms(regs), Events(regs), logs));
        ConditionRegistry.Register<NextRoomIdConditionConfig>(
            RoomConditionTypeEnum.NextRoomId, regs => new NextRoomIdConditionRuntimeFactory(Rooms(regs), Events(regs), logs));
        ConditionRegistry.Register<IsAnyRoomStepBuildEnoughConditionConfig>(
            RoomConditionTypeEnum.IsAnyRoomStepBuildEnough,
            static regs => new IsAnyRoomStepBuildEnoughConditionRuntimeFactory(regs.ResolveLazy<IRoomService>()));
        ConditionRegistry.Register<RoomCurrentStepProductIdMatchedConditionConfig>(
            RoomConditionTypeEnum.RoomCurrentStepProductIdMatched,
            regs => new RoomCurrentStepProductIdMatchedConditionRuntimeFactory(regs, Events(regs), logs));

        static IRoomService Rooms(IRegs regs) => regs.Need<IRoomService>();
        static IEventBus Events(IRegs regs) => regs.Need<IEventBus>();
    }
}
