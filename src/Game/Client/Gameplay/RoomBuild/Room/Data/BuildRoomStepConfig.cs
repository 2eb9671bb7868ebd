using Gameplay.Rewards;

namespace Client.Gameplay.RoomBuild.Room.Data;

public sealed class BuildRoomStepConfig(int step, RewardEntity[]? rewards = null) : ByPurchaseRoomStepConfig(step, RoomStepTypeEnum.BUILD, rewards)
{
    public BuildRoomStepConfig() : this(0) { }

    public override string ProductIdLayout => RoomPurchasesConsts.PRODUCT_ID_ROOM_STEP_BUILD;
}
