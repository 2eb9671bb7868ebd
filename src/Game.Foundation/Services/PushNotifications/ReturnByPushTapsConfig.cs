using System.Diagnostics.CodeAnalysis;
using Core.Utilities;
using Gameplay.Rewards;

namespace Services.PushNotifications;

/// <summary>The gifts for a player who comes back by a notification, by the notification's id.</summary>
public sealed class ReturnByPushTapsConfig
{
    public Dictionary<int, ReturnByPushTapRewardConfig> PushTapConfigs { get; init; } = [];

    public bool TryGetPushTapConfigById(int pushId, [NotNullWhen(true)] out ReturnByPushTapRewardConfig? config) =>
        PushTapConfigs.TryGetValue(pushId, out config) && config is not null;

    /// <summary>Puts the count of the promised reward into the notification's text.</summary>
    public string TellReward(int pushConfigId, string text) =>
        TryGetFirstPushTapRewardById(pushConfigId, out var reward) ? text.FormatSafely(reward.Count) : text;

    /// <summary>The reward that the notification's text promises.</summary>
    public bool TryGetFirstPushTapRewardById(int pushConfigId, [NotNullWhen(true)] out RewardEntity? firstRewardEntity)
    {
        firstRewardEntity = TryGetPushTapConfigById(pushConfigId, out var config) ? config.Rewards?.FirstOrDefault() : null;
        return firstRewardEntity is not null;
    }
}

public sealed class ReturnByPushTapRewardConfig
{
    public RewardEntity[]? Rewards { get; init; }

    /// <summary>Seconds after which the window with the rewards closes by itself.</summary>
    public float ViewSkipSec { get; init; }
}
