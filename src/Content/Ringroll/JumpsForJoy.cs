using Core.Events;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;

namespace Content.Ringroll;

/// <summary>Lets a figure jump when its player is given something.</summary>
sealed class JumpsForJoy(Animator figure) : Component
{
    public const string State = "glad";

    SubscriptionToken? _rewards;

    protected override void OnEnabled() => _rewards = EventBus.Instance.Subscribe<RewardEvents.RewardReceivedEvent>(received =>
    {
        if (Array.Exists(received.Rewards, static reward => reward is BalanceRewardData { Count: > 0 } or InventoryRewardData { Count: > 0 })) figure.Play(State);
    });

    protected override void OnDisabled()
    {
        if (_rewards is { } rewards) EventBus.Instance.Unsubscribe(rewards);
        _rewards = null;
    }
}
