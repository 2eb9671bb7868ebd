using System.Numerics;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.DiceRolling.Chains;
using Client.Gameplay.Ringroll.Speedups;
using Core.Cameras;
using Core.Coroutines;
using Gameplay.Rewards;
using Services.Configuration;
using Services.Profile;
using Services.Storage.Session;

namespace Client.Gameplay.Ringroll.DiceRolling;

/// <summary>Shows a roll that has been decided, step by step: the dice, the token's way, and what the slot gives. A step that fails is left out.</summary>
public sealed class RollPresenter(
    IRingrollActivity activity, RollCameras cameras, ICameraService cameraService, IRewardsService rewardsService, IProfileService profileService,
    ISessionDataStorage session, ICoroutineService coroutineService, ISpeedupService speedupService, IConfigProxy<DiceRollAnimConfig> config,
    IConfigProxy<RingrollActorConfig> actorConfig, ILogsService logsService)
{
    /// <summary>The camera looks at a place between the token and the middle of the board.</summary>
    const float FollowShare = 0.8f;

    /// <summary>So much earlier than the last reward arrives, the next roll may begin.</summary>
    const float RewardsLead = 0.04f;

    /// <param name="isProtected">The slot gives nothing and does nothing.</param>
    /// <param name="arrived">Runs when the token stands on its slot.</param>
    /// <param name="end">Runs when all is over.</param>
    public void Show(DiceRollInfo roll, bool isProtected, Action arrived, Action end)
    {
        float speed = speedupService.DurationMultiplier, rewardFlyDuration = config.Config.RewardFlyDuration * speed;
        int total = roll.DiceNumbersTotal;
        var chain = new ChainWrapper<ChainParams>();
        chain.AppendLast(new CheckFullCyclePassedChainHandler(
            roll.ActorStepsSlotIndexes, session, profileService, RingrollConsts.ActorStartSlotIndex, logsService));
        chain.AppendLast(new FollowCameraChainHandler(
            GetFollowCoords, cameraService, cameras.DiceZoom, cameras.FollowMove, cameras.FollowRotation, logsService));
        chain.AppendLast(new RunDiceAnimationChainHandler(
            activity.DicesController, activity.ActorViewController, roll, config.Config.DiceRollDuration * speed, config.Config.IntervalBetweenDices, logsService));
        chain.AppendLast(new FollowCameraChainHandler(
            GetFollowCoords, cameraService, cameras.GetWalkZoom(total), cameras.FollowMove, cameras.FollowRotation, logsService));
        chain.AppendLast(new MoveActorChainHandler(activity, actorConfig.Config.StepDuration * speed, total, roll.ActorStepsSlotIndexes, logsService));
        chain.AppendLast(new ActionChainHandler(arrived, logsService));
        chain.AppendLast(new DelayFramesChainHandler(2, coroutineService, logsService));
        if (roll.Rewards is { } rewards && !isProtected)
        {
            chain.AppendLast(new ApplyAllSlotRewardsChainHandler(
                rewards, config, activity.FieldController.GetSlotViewModel(roll.LastIndex), rewardsService, cameraService, coroutineService, rewardFlyDuration,
                activity.FieldController, roll.RequestPoint, logsService));
            chain.AppendLast(new DelaySecondsChainHandler(rewardFlyDuration - RewardsLead, coroutineService, logsService));
        }
        chain.AppendLast(new IdleCameraChainHandler(activity, cameraService, cameras, coroutineService, logsService));
        chain.AppendLast(new ActionChainHandler(end, logsService));
        chain.Run(new CallbackChainParams(null));
    }

    Vector3 GetFollowCoords() => activity.ActorViewController.ActorCoordsZeroY * FollowShare;
}
