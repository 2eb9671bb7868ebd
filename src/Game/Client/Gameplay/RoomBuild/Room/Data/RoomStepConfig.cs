using Gameplay.Rewards;

namespace Client.Gameplay.RoomBuild.Room.Data;

/// <summary>One step of a room. The text in "type" tells which class is read.</summary>
public abstract class RoomStepConfig(int step, RoomStepTypeEnum type, RewardEntity[]? rewards)
{
    public int Step { get; private set; } = step;
    public RewardEntity[]? Rewards { get; private set; } = rewards;
    public string Type { get; private set; } = type.ToString();

    public RoomStepTypeEnum StepType => type;
}
