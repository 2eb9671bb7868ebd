using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Conditions;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Navigation;
using Services.Profile;

namespace Features.Feedback;

public enum FeedbackProjectConfigKeyEnum
{
    Economy_FeedbackConfig = 0,
}

public sealed record FeedbackConfig
{
    public required RewardEntity FeedbackReward { get; init; }

    /// <summary>From this number of stars on, the player is asked for a public review. With fewer they are asked for a comment instead.</summary>
    public int MinRatingToStore { get; init; } = 2;

    /// <summary>When the player is asked.</summary>
    public required GameConditionConfig ConditionConfig { get; init; }
}

public static class FeedbackConsts
{
    public const string SentKey = "is_feedback_sent";

    /// <summary>In a finished room, from the second one on, until the player has answered.</summary>
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(FeedbackProjectConfigKeyEnum.Economy_FeedbackConfig)] = new FeedbackConfig
        {
            FeedbackReward = new BalanceRewardData(GameCurrencyConsts.DICE, 10),
            MinRatingToStore = 4,
            ConditionConfig = new CombinedConditionConfig(
            [
                new RoomProgressReachedConditionConfig(2, 0),
                new RoomStateEqualsConditionConfig(RoomStateEnum.Done),
                new GameNavigationCurrentPointConditionConfig(
                    nameof(GameLocationEnum.Build),
                    [nameof(GameScopeChangeTypeEnum.AfterEnterCalled), nameof(GameScopeChangeTypeEnum.AfterEnterAnimationEnd)]),
                new ProfileRegistryBoolConditionConfig(SentKey, false),
            ], CombineTypeEnum.AND, new(order: 1)),
        },
    };
}
