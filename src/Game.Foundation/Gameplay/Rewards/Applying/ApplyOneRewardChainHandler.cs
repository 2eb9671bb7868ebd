using System.Numerics;
using Core.Coroutines;
using Core.UI.Fly;
using Core.UI.Tooltips;
using Gameplay.Currencies;
using Gameplay.Rewards.Kinds;

namespace Gameplay.Rewards.Applying;

/// <summary>Gives one reward, shows how much it is and lets it fly to its counter. The chain goes on shortly before it arrives.</summary>
public sealed class ApplyOneRewardChainHandler(
    ApplyOneRewardChainHandlerParameters parameters, IRewardsService rewardsService, IFlyService flyService, ITooltipsService tooltipsService,
    ICoroutineService coroutineService, ILogsService logsService)
    : ChainHandler(logsService)
{
    HeldBackCounter? _counterHeldBack;
    RewardEntity? _given;

    /// <summary>
    /// Gives the reward now; its step in the chain then only shows it. Its counter doesn't show the reward until it flies there. A custom action
    /// still runs in its turn, because the chain waits for its end.
    /// </summary>
    public void GiveAhead()
    {
        if (parameters.Reward is null or CustomActionRewardData) return;
        // Already set here: if a listener throws, the reward must not be given again.
        _given = parameters.Reward;
        _given = Apply(_given);
        Show(() => _counterHeldBack = new(_given, flyService));
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        switch (parameters.Reward)
        {
            case null:
                TryRunNext(args);
                break;

            case CustomActionRewardData { Count: > 0 } action when parameters.ApplyRewards:
                // It may take as long as a whole game; the feature that carries it out says when it is over.
                action.Callback = new(() => TryRunNext(args), _ => TryRunNext(args));
                Apply(action);
                break;

            case CustomActionRewardData or CallbackRewardData or { Count: <= 0 }:
                Show(() => ShowTooltip(parameters.Reward));
                try { TryRunNext(args); }
                finally { _given ??= Apply(parameters.Reward); }
                break;

            case var reward:
                var given = _given ??= Apply(reward);
                Show(() => _counterHeldBack?.Release());
                Show(() => ShowTooltip(given));
                Show(() => Fly(given));
                coroutineService.DelayAction(
                    () => TryRunNext(args),
                    (parameters.FlyArgs.RewardsFlyDuration ?? flyService.GetDefaultFlyDuration()) * parameters.FlyArgs.EndWaitingDurationMultiplier);
                break;
        }
    }

    /// <summary>The reward as the player got it: its count may have been multiplied.</summary>
    RewardEntity Apply(RewardEntity reward)
    {
        var given = reward;
        if (parameters.ApplyRewards)
            rewardsService.Receive(new([reward], parameters.RequestPoint, new(result => given = result.UnpackedRewards.GetPackedRewards()[0])));
        return given;
    }

    void ShowTooltip(RewardEntity reward)
    {
        if (parameters.TooltipArgs is not { IsShowTooltip: true } tooltip) return;
        if (reward is not BalanceRewardData { BalanceType: not GameCurrencyConsts.ADS }) return;
        tooltipsService.ShowTooltip(new TextOnlyTooltipShowParams(
            reward.ToBeautyString(), tooltip.TooltipType, GetOrigin(reward), tooltip.Size, tooltip.Duration, useOffsetByActiveTooltipsCount: true));
    }

    void Fly(RewardEntity reward)
    {
        if (reward is { IsSplitted: true, SplittedRewards: { } parts })
            foreach (var part in parts) FlyOne(part);
        else FlyOne(reward);
    }

    void FlyOne(RewardEntity reward) => flyService.Fly(new(
        reward.RewardId, reward.FlyAnimationId, reward.FlyAttractorType, reward.AppliedToTargetId, reward.FlyTemplateId, reward.Count,
        parameters.FlyArgs.FlyCallback, GetOrigin(reward), reward.FlySizeMultiplier, parameters.FlyArgs.RewardsFlyDuration, reward.FlySpriteId));

    Vector3 GetOrigin(RewardEntity reward) => parameters.FlyArgs.FlyOriginCoordsProvider.GetStartCoords(new(reward.RewardId, 0));

    /// <summary>If a reward can't be shown, the player must still get it, and the chain must go on.</summary>
    void Show(Action show)
    {
        try { show(); }
        catch (Exception error) { LogsService.Exception($"{parameters.Reward?.ShortInfo} can't be shown.", error); }
    }
}

/// <param name="ApplyRewards">False to only show the reward.</param>
public readonly record struct ApplyOneRewardChainHandlerParameters(
    RewardEntity? Reward, string RequestPoint, ApplyRewardFlyParams FlyArgs, ApplyRewardTooltipParams? TooltipArgs, bool ApplyRewards);

/// <param name="FlyOriginCoordsProvider">Where the flight and the tooltip start.</param>
/// <param name="RewardsFlyDuration">Seconds; null for the default duration.</param>
/// <param name="EndWaitingDurationMultiplier">The share of the flight after which the chain goes on.</param>
public sealed record ApplyRewardFlyParams(
    IFlyOriginProvider FlyOriginCoordsProvider, float? RewardsFlyDuration = null, FlyCallback? FlyCallback = null, float EndWaitingDurationMultiplier = 0.8f);

/// <param name="Duration">Seconds.</param>
public sealed record ApplyRewardTooltipParams(
    bool IsShowTooltip = true, TooltipTypeEnum TooltipType = TooltipTypeEnum.reward, float Size = 2.5f, float Duration = 0.8f);

/// <summary>Resolves the services only when a step is created: some of them start after the rewards service.</summary>
public sealed class ApplyOneRewardChainHandlerFactory(IRegs regs, ILogsService logsService)
{
    public ApplyOneRewardChainHandler Create(ApplyOneRewardChainHandlerParameters args) => new(
        args, regs.Need<IRewardsService>(), regs.Need<IFlyService>(), regs.Need<ITooltipsService>(), regs.Need<ICoroutineService>(),
        logsService);
}
