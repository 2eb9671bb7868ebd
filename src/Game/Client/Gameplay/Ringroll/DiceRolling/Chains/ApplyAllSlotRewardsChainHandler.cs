using System.Numerics;
using Client.Gameplay.Ringroll.DiceRolling.Chains.FlyCoords;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Items;
using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Core.Cameras;
using Core.Coroutines;
using Core.UI.Fly;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains;

/// <summary>Lets the slot rejoice and gives what it gives, one reward after the other.</summary>
/// <param name="slot">Where the token has landed.</param>
/// <param name="rewardsFlyDuration">Seconds.</param>
/// <param name="requestPoint">The name of the slot's kind.</param>
/// <param name="paying">Runs in the moment in which the first reward is given.</param>
public sealed class ApplyAllSlotRewardsChainHandler(
    IReadOnlyList<RewardEntity> rewards, IConfigProxy<DiceRollAnimConfig> config, BaseSlotViewModel slot, IRewardsService rewardsService,
    ICameraService cameraService, ICoroutineService coroutineService, float rewardsFlyDuration, IRingrollFieldController field, string requestPoint,
    Action paying, ILogsService logsService) : ChainHandler(logsService)
{
    const int RewardLayer = 1;

    protected override void LocalChainStepRun(ChainParams args)
    {
        if (rewards.Count == 0) TryRunNext(args);
        else GetRewardsChain(args).Run(new ApplyRewardsParams());
    }

    ChainWrapper<ChainParams> GetRewardsChain(ChainParams args)
    {
        var chain = new ChainWrapper<ChainParams>();
        chain.AppendLast(new PlayAnimationChainHandler(
            slot.View?.Animator, coroutineService, new(nameof(SlotAnimationTypeEnum.reward), RewardLayer, 0, config.Config.RewardSlotAnimDuration),
            LogsService, waitAnimationEnd: true));
        chain.AppendLast(new ActionChainHandler(paying, LogsService));
        foreach (var reward in rewards)
            if (slot is RentSlotViewModel rent && IsExperience(reward)) AppendForWholeGroup(chain, reward, rent);
            else Append(chain, reward, slot, new SlotFlyOriginProvider(slot, cameraService, Vector3.UnitY * config.Config.RewardOffsetY));
        chain.AppendLast(new ActionChainHandler(() =>
        {
            try { TryRunNext(args); }
            finally { slot.RiseRewardsApplied(); }
        }, LogsService));
        return chain;
    }

    /// <summary>The houses of a whole colour turn into experience: each slot's houses give an equal share.</summary>
    void AppendForWholeGroup(ChainWrapper<ChainParams> chain, RewardEntity reward, RentSlotViewModel landed)
    {
        var indexes = field.GetRentSlotIndexes(landed.RentGroup);
        foreach (int index in indexes)
            if (field.GetSlotViewModel<RentSlotViewModel>(index) is { } rent)
                Append(chain, reward.GetClone(reward.Count / indexes.Count), rent, new RentSlotFlyOriginProvider(rent, cameraService), rent.RentHousesModel.Hide);
    }

    void Append(ChainWrapper<ChainParams> chain, RewardEntity reward, BaseSlotViewModel source, IFlyOriginProvider origin, Action? beforeFly = null)
    {
        var callback = new FlyCallback(_ =>
        {
            if (source.IsOccupiedByActor) source.TryHideInSlotItem();
            beforeFly?.Invoke();
        });
        chain.AppendLast(rewardsService.GetApplyOneRewardChainHandler(
            new(reward, requestPoint, new(origin, rewardsFlyDuration, callback), new(), ApplyRewards: true)));
    }

    static bool IsExperience(RewardEntity reward) =>
        reward is BalanceRewardData balance && balance.BalanceType.Equals(GameCurrencyConsts.EXP, StringComparison.OrdinalIgnoreCase);
}
