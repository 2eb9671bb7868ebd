using Gameplay.Rewards;

namespace Client.Gameplay.RoomBuild.Room.Data;

public sealed class UnblockRoomStepConfig(int step, RewardEntity[]? rewards = null) : ByPurchaseRoomStepConfig(step, RoomStepTypeEnum.UNBLOCK, rewards)
{
    public UnblockRoomStepConfig() : this(0) { }

    public override string ProductIdLayout => RoomPurchasesConsts.PRODUCT_ID_ROOM_STEP_UNLOCK;
}
