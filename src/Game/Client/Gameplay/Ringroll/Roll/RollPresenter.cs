using System.Numerics;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Roll.Chains;
using Client.Gameplay.Ringroll.Speedups;
using Core.Cameras;
using Core.Coroutines;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Configuration;
using Services.Profile;
using Services.Storage.Session;

namespace Client.Gameplay.Ringroll.Roll;

/// <summary>Shows a roll that has been decided, step by step: the dice, the token's way, and what the slot gives. A step that fails is left out.</summary>
public sealed class RollPresenter(
    IRingrollActivity activity, RollCameras cameras, ICameraService cameraService, IRewardsService rewardsService, IProfileService profileService,
    ISessionDataStorage session, ICoroutineService coroutineService, ISpeedupService speedupService, IConfigProxy<DiceRollAnimConfig> config,
    IConfigProxy<RingrollActorConfig> actorConfig, ILogsService logsService)
{
    /// <summary>The camera looks at a place between the token and the middle of the board.</summary>
    const float FollowShare = 0.8f;

    /// <summary>The next roll may begin this many seconds before the last reward arrives.</summary>
    const float RewardsLead = 0.04f;

    /// <summary>Of the camera, in seconds.</summary>
    const float WayBackLength = 0.6f;

    /// <summary>How far the token may be from its place: a slot that still swings moves it a little.</summary>
    const float MostAway = 0.4f;

    bool _isProtected;

    /// <param name="isProtected">The slot gives nothing and does nothing.</param>
    /// <param name="arrived">Runs when the token stands on its slot.</param>
    /// <param name="paying">Runs in the moment in which the slot pays. It is not called if the slot gives nothing.</param>
    /// <param name="end">Runs when all is over.</param>
    public void Show(DiceRollInfo roll, bool isProtected, Action arrived, Action paying, Action end)
    {
        _isProtected = isProtected;
        float speed = speedupService.DurationMultiplier, rewardFlyDuration = config.Config.RewardFlyDuration * speed;
        int total = roll.DiceNumbersTotal;
        var chain = new ChainWrapper<ChainParams>();
        chain.AppendLast(new CheckFullCyclePassedChainHandler(
            roll.ActorStepsSlotIndexes, session, profileService, RingrollConsts.ActorStartSlotIndex, logsService));
        chain.AppendLast(new FollowCameraChainHandler(
            GetFollowCoords, cameraService, cameras.DiceZoom, cameras.FollowMove, cameras.FollowRotation, logsService));
        chain.AppendLast(new RunDiceAnimationChainHandler(
            activity.DicesController, activity.ActorViewController, roll, config.Config.DiceRollDuration * speed, config.Config.IntervalBetweenDices,
            logsService));
        chain.AppendLast(new FollowCameraChainHandler(
            GetFollowCoords, cameraService, cameras.GetWalkZoom(total), cameras.FollowMove, cameras.FollowRotation, logsService));
        chain.AppendLast(new MoveActorChainHandler(activity, actorConfig.Config.StepDuration * speed, total, roll.ActorStepsSlotIndexes, logsService));
        chain.AppendLast(new ActionChainHandler(arrived, logsService));
        chain.AppendLast(new DelayFramesChainHandler(2, coroutineService, logsService));
        if (roll.Rewards is { } rewards && !isProtected)
        {
            // Actions come first: a chance card gives its rewards only in its turn, and they must be in the same save as what the slot pays.
            rewards = [.. rewards.OrderBy(static reward => reward is not CustomActionRewardData)];
            chain.AppendLast(new ApplyAllSlotRewardsChainHandler(
                rewards, config, activity.FieldController.GetSlotViewModel(roll.LastIndex), rewardsService, cameraService, coroutineService, rewardFlyDuration,
                activity.FieldController, roll.RequestPoint, paying, logsService));
            chain.AppendLast(new DelaySecondsChainHandler(rewardFlyDuration - RewardsLead, coroutineService, logsService));
        }
        chain.AppendLast(new IdleCameraChainHandler(cameraService, cameras, logsService));
        chain.AppendLast(new ActionChainHandler(end, logsService));
        chain.Run(new CallbackChainParams(null));
    }

    /// <summary>If something went wrong on the way, the token is put where it belongs.</summary>
    public void SettleToken(int slotIndex)
    {
        var place = activity.FieldController.GetSlotViewSurfaceCoords(slotIndex);
        if (Vector3.Distance(activity.ActorViewController.ActorWorldCoords, place) > MostAway) activity.ActorViewController.ActorWorldCoords = place;
    }

    /// <summary>Moves the camera back until the whole ring is in view. If a shield was used, the player sees it first.</summary>
    public void ShowWholeBoard() => coroutineService.DelayAction(GoBack, _isProtected ? RollBoosters.TooltipDuration : 0);

    void GoBack()
    {
        if (!activity.IsActive || activity.DiceRollService.IsRolling || cameraService.ActiveCamera is not { } camera) return;
        camera.ChangeControlType(CameraControlTypeEnum.FreeMoveZoom, new(cameras.IdleMove, cameras.IdleRotation, cameras.IdleZoom));
        camera.ForceLerpCoordsTo(cameras.IdleMove.EnterCoordsOrDefault, WayBackLength);
        camera.ForceLerpZoomTo(cameras.IdleZoom.ZoomDefault, WayBackLength, clampToBorders: true);
    }

    Vector3 GetFollowCoords() => activity.ActorViewController.ActorCoordsZeroY * FollowShare;
}

/// <summary>Seconds, except for the offset.</summary>
public sealed record DiceRollAnimConfig
{
    public float IntervalBetweenDices { get; init; }
    public float DiceRollDuration { get; init; }
    public float RewardFlyDuration { get; init; }
    public float RewardSlotAnimDuration { get; init; }
    public float RewardsScreenSkipDelay { get; init; }

    /// <summary>How high above the slot its rewards start to fly.</summary>
    public float RewardOffsetY { get; init; }
}
