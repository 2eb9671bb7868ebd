using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Field;
using Content.Ui.Kit;
using Core.Events;
using Core.Input;
using Core.Registry;
using Core.Utilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;

namespace Content.Ringroll;

/// <summary>Lets a figure jump when its player is given something, and when it is tapped.</summary>
/// <param name="body">The area that can be tapped, on the layer of the slots.</param>
sealed class JumpsForJoy(Animator figure, BoxCollider body) : Component
{
    public const string State = "glad";

    SubscriptionToken? _rewards;
    IInputService? _input;

    protected override void OnEnabled()
    {
        _rewards = EventBus.Instance.Subscribe<RewardEvents.RewardReceivedEvent>(received =>
        {
            if (Array.Exists(received.Rewards, static reward => reward is BalanceRewardData { Count: > 0 } or InventoryRewardData { Count: > 0 }))
                figure.Play(State);
        });
        _input = GlobalRegs.Regs.Resolve<IInputService>();
        _input?.InputTick += OnInputTick;
    }

    protected override void OnDisabled()
    {
        if (_rewards is { } rewards) EventBus.Instance.Unsubscribe(rewards);
        _input?.InputTick -= OnInputTick;
    }

    void OnInputTick(InputData input)
    {
        if (!input.IsSimpleClick || input.IsHoverOverUIElementOnButtonDown || GlobalRegs.Regs.Resolve<IRingrollActivity>() is not { IsActive: true }) return;
        if (PhysicsUtils.RaycastObject(input.LookPointRay, SlotTooltips.Reach, SlotTooltips.Layer).Collider != body) return;
        figure.Play(State);
        Sound.Play("tile_tap");
    }
}
