using System.Numerics;
using Client.Gameplay.Ringroll.DiceRolling.Chains.FlyCoords;
using Client.Gameplay.Ringroll.Field.Items;
using Core.Cameras;
using Core.UI.Fly;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains;

/// <summary>Gives what the slot gives, one reward after the other, and waits for each.</summary>
/// <param name="rewardsFlyDuration">Seconds.</param>
/// <param name="requestPoint">The name of the slot's kind.</param>
public sealed class ApplyAllSlotRewardsChainHandler(
    IReadOnlyList<RewardEntity> rewards, IConfigProxy<DiceRollAnimConfig> config, BaseSlotViewModel slot, IRingrollActivity activity,
    IRewardsService rewardsService, ICameraService cameraService, float rewardsFlyDuration, string requestPoint, ILogsService logsService)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        if (rewards.Count == 0)
        {
            TryRunNext(args);
            return;
        }
        var chain = new ChainWrapper<ChainParams>();
        foreach (var reward in rewards)
            Append(chain, reward, new SlotFlyOriginProvider(slot, activity, cameraService, Vector3.UnitY * config.Config.RewardOffsetY));
        chain.AppendLast(new ActionChainHandler(() => TryRunNext(args), LogsService));
        chain.Run(new ApplyRewardsParams());
    }

    void Append(ChainWrapper<ChainParams> chain, RewardEntity reward, IFlyOriginProvider origin) =>
        chain.AppendLast(rewardsService.GetApplyOneRewardChainHandler(new(reward, requestPoint, new(origin, rewardsFlyDuration), new(), ApplyRewards: true)));
}
