using Core.RandomValues;
using Gameplay.Conditions;
using Gameplay.Rewards;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public sealed record HiddenPrizeRewardConfig
{
    public MultipliedRewardsConfig Rewards { get; init; } = new();

    /// <summary>The template of the prize in the room.</summary>
    public string PrizeViewAssetName { get; init; } = "";

    /// <summary>While it passes, the search button does not point the camera at the prize.</summary>
    public GameConditionConfig? DisableAutosearchCondition { get; init; }

    public List<RewardEntity> GetRewards(IRandomService randomService, int gameProgressLevel) =>
        Rewards.GetRandomRewards(randomService, gameProgressLevel);
}
