using System.Numerics;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Dices;
using Core.Cameras;
using Core.Cameras.Motion;
using Core.Cameras.Strategies;
using Services.Profile;
using Services.Storage.Session;

namespace Client.Gameplay.Ringroll.Roll.Chains;

/// <summary>Counts a lap when the token comes to or past the slot where laps begin.</summary>
/// <param name="stepIndexes">The start slot, then every slot stepped on.</param>
public sealed class CheckFullCyclePassedChainHandler(
    int[] stepIndexes, ISessionDataStorage session, IProfileService profileService, int cycleStartSlotIndex, ILogsService logsService)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        int cyclesCount = stepIndexes.Count(index => index == cycleStartSlotIndex);
        LogsService.Verbose($"[parameters = {args}][cyclesCount = {cyclesCount}]");
        if (stepIndexes[0] != cycleStartSlotIndex && cyclesCount > 0)
        {
            session.IncrementValue(RingrollConsts.RingrollFullCyclesPassedCount, cyclesCount, out _);
            profileService.GetProfileComponent<RegistryProfileComponent>().ChangeInt(nameof(RegistryKeyEnum.BoardFullCyclesDoneInt), 1);
        }
        TryRunNext(args);
    }
}

/// <summary>Lets the camera follow something from now on.</summary>
/// <param name="followCoordsGetter">Asked in every frame.</param>
public sealed class FollowCameraChainHandler(
    Func<Vector3> followCoordsGetter, ICameraService cameraService, ICameraZoomParameters zoom, ICameraMoveParameters move, ICameraRotationParameters rotation,
    ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        if (cameraService.ActiveCamera is { } camera)
        {
            camera.ChangeControlType(CameraControlTypeEnum.Follow, new FollowCameraControlStrategy.Params(followCoordsGetter, zoom, move, rotation));
            // It may still be gliding somewhere else.
            camera.ResetToDefaultImmediate();
        }
        TryRunNext(args);
    }
}

/// <summary>Throws the dice and waits until they have come to rest.</summary>
/// <param name="diceRollDuration">Seconds for each die.</param>
/// <param name="intervalBetweenDices">Seconds from the start of one die to that of the next.</param>
public sealed class RunDiceAnimationChainHandler(
    RingrollDicesController dices, IActorViewCoordsProvider actorCoords, DiceRollInfo roll, float diceRollDuration, float intervalBetweenDices,
    ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => dices.RunDiceAnimation(
        new(diceRollDuration, intervalBetweenDices, roll.DiceNumbers, () => actorCoords.ActorWorldCoords, () => TryRunNext(args)));
}

/// <summary>Walks the token and waits until it has arrived.</summary>
/// <param name="actorMoveStepDuration">Seconds from slot to slot.</param>
/// <param name="actorStepSlotIndexes">The start slot, then every slot to step on.</param>
public sealed class MoveActorChainHandler(
    IRingrollActivity activity, float actorMoveStepDuration, int diceNumbersTotal, int[] actorStepSlotIndexes, ILogsService logsService)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) =>
        activity.ChangeActorPosition(new(diceNumbersTotal, actorMoveStepDuration, actorStepSlotIndexes, () => TryRunNext(args)));
}

/// <summary>Lets the player move the camera again. It stays where it is.</summary>
public sealed class IdleCameraChainHandler(ICameraService cameraService, RollCameras cameras, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        cameraService.ActiveCamera?.ChangeControlType(CameraControlTypeEnum.FreeMoveZoom, new(cameras.IdleMove, cameras.IdleRotation));
        TryRunNext(args);
    }
}
