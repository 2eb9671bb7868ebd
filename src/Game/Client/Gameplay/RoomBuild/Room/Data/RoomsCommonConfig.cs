using Gameplay.Rewards;

namespace Client.Gameplay.RoomBuild.Room.Data;

/// <param name="RoomSwitchWaitingTime">Seconds from the start of a change of room until the next change is accepted.</param>
public sealed record RoomsCommonConfig(float RoomSwitchWaitingTime);

/// <summary>Reserved: rewards of steps stand in the presets of the rooms.</summary>
public sealed record RoomStepsConfig;

/// <summary>Rewards by the number of the step, for rooms that are configured apart from their presets.</summary>
public sealed record RoomStepRewardConfig
{
    public Dictionary<int, RewardEntity[]> StepRewards { get; init; } = [];
}
