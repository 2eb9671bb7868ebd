using System.Numerics;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Roll.Chains.FlyCoords;
using Core.Cameras;
using Core.Coroutines;
using Core.UI.Fly;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Roll.Chains;

/// <summary>
/// Plays the reward animation of the slot, then pays. All rewards are given at the moment when what earned them is used up, so that every save holds
/// both or neither. After that they are shown, one after the other.
/// </summary>
/// <param name="slot">Where the token has landed.</param>
/// <param name="rewardsFlyDuration">Seconds.</param>
/// <param name="requestPoint">The name of the slot's kind.</param>
/// <param name="paying">Runs in the moment of the payment.</param>
public sealed class ApplyAllSlotRewardsChainHandler(
    IReadOnlyList<RewardEntity> rewards, IConfigProxy<DiceRollAnimConfig> config, BaseSlotViewModel slot, IRewardsService rewardsService,
    ICameraService cameraService, ICoroutineService coroutineService, float rewardsFlyDuration, IRingrollFieldController field, string requestPoint,
    Action paying, ILogsService logsService) : ChainHandler(logsService)
{
    const int RewardLayer = 1;

    readonly List<ApplyOneRewardChainHandler> _steps = [];

    protected override void LocalChainStepRun(ChainParams args)
    {
        if (rewards.Count == 0) TryRunNext(args);
        else GetRewardsChain(args).Run(new ApplyRewardsParams());
    }

    ChainWrapper<ChainParams> GetRewardsChain(ChainParams args)
    {
        // What a spare key has turned into flies separately. The player sees the key until then, so that he knows where it comes from.
        if (rewards.Any(static reward => reward.CombineGroup != 0)) slot.LiftInSlotItem();
        var chain = new ChainWrapper<ChainParams>();
        chain.AppendLast(new PlayAnimationChainHandler(
            slot.View?.Animator, coroutineService, new(nameof(SlotAnimationTypeEnum.reward), RewardLayer, 0, config.Config.RewardSlotAnimDuration),
            LogsService, waitAnimationEnd: true));
        chain.AppendLast(new ActionChainHandler(Pay, LogsService));
        foreach (var reward in rewards)
            if (slot is RentSlotViewModel rent && IsExperience(reward)) AppendForWholeGroup(reward, rent);
            else Append(reward, slot, new SlotFlyOriginProvider(slot, cameraService, Vector3.UnitY * config.Config.RewardOffsetY));
        _steps.ForEach(chain.AppendLast);
        chain.AppendLast(new ActionChainHandler(() =>
        {
            try { TryRunNext(args); }
            finally { HoldLooks(false); }
        }, LogsService));
        return chain;
    }

    void Pay()
    {
        HoldLooks(true);
        try { _steps.ForEach(static step => step.GiveAhead()); }
        finally
        {
            slot.RiseRewardsApplied();
            paying();
        }
    }

    /// <summary>The changes that the payment makes on the board become visible when the rewards have flown.</summary>
    void HoldLooks(bool areHeld)
    {
        if (slot is RentSlotViewModel landed)
            foreach (var rent in GetWholeGroup(landed)) rent.HoldLook(areHeld);
        else slot.HoldLook(areHeld);
    }

    /// <summary>The houses of a whole colour turn into experience: each slot's houses give an equal share.</summary>
    void AppendForWholeGroup(RewardEntity reward, RentSlotViewModel landed)
    {
        var group = GetWholeGroup(landed);
        foreach (var rent in group)
            Append(reward.GetClone(reward.Count / group.Length), rent, new RentSlotFlyOriginProvider(rent, cameraService), rent.RentHousesModel.Hide);
    }

    RentSlotViewModel[] GetWholeGroup(RentSlotViewModel landed) =>
        [.. field.GetRentSlotIndexes(landed.RentGroup).Select(field.GetSlotViewModel<RentSlotViewModel>).OfType<RentSlotViewModel>()];

    void Append(RewardEntity reward, BaseSlotViewModel source, IFlyOriginProvider origin, Action? beforeFly = null)
    {
        var callback = new FlyCallback(_ =>
        {
            if (source.IsOccupiedByActor) source.TryHideInSlotItem();
            beforeFly?.Invoke();
        });
        _steps.Add(rewardsService.GetApplyOneRewardChainHandler(
            new(reward, requestPoint, new(origin, rewardsFlyDuration, callback), new(), ApplyRewards: true)));
    }

    static bool IsExperience(RewardEntity reward) =>
        reward is BalanceRewardData balance && balance.BalanceType.Equals(GameCurrencyConsts.EXP, StringComparison.OrdinalIgnoreCase);
}
