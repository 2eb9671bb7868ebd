using Gameplay.Rewards;

namespace Client.Gameplay.RoomBuild.Room.Data;

/// <summary>A step that is bought with game currency.</summary>
public abstract class ByPurchaseRoomStepConfig(int step, RoomStepTypeEnum type, RewardEntity[]? rewards) : RoomStepConfig(step, type, rewards)
{
    public abstract string ProductIdLayout { get; }
}
