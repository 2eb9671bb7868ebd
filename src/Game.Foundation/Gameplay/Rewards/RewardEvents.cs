using Gameplay.Rewards.Receiving;

namespace Gameplay.Rewards;

public static class RewardEvents
{
    /// <summary>Fire it to have rewards given without knowing the service.</summary>
    public sealed class RequestRewardsReceiveEvent(RewardsReceiveParams receiveParams) : GameEvent
    {
        public RewardsReceiveParams ReceiveParams { get; } = receiveParams;
    }

    /// <summary>The player has these now.</summary>
    public sealed class RewardReceivedEvent(RewardEntity[] rewards, string requestPoint) : GameEvent
    {
        public RewardEntity[] Rewards { get; } = rewards;
        public string RequestPoint { get; } = requestPoint;
        public string RewardInfoString => RewardUtils.AsInfoString(Rewards);
    }

    /// <summary>The player sees a reward reach its place, which may be a while after it was given.</summary>
    public sealed class GetRewardEvent : GameEvent;
}
