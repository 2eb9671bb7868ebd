using System.Numerics;
using Core.Coroutines;
using Services.Commands;
using Services.JsonSerialization;

namespace Core.Cameras;

public interface ICameraService
{
    /// <summary>Null until the gameplay hub's start-up has set the camera up.</summary>
    ICameraFacade? ActiveCamera { get; set; }
}

/// <summary>Holds the camera, and carries out the command that aims it at something.</summary>
public sealed class CameraService(ICoordsByIdProvider coordsByIdProvider, ICoroutineService coroutineService, ILogsService logsService)
    : ICameraService, IGameCommandExecutor
{
    public ICameraFacade? ActiveCamera { get; set; }

    public void ExecuteCommand(CommandExecutionParams args)
    {
        if (args is CameraFocusCommandExecutionParams focus)
            FocusCamera(coordsByIdProvider.GetTargetCoords(focus.TargetId), focus.DurationSec, args.Callback);
        else args.Callback.Done(CommandResult.Fail);
    }

    /// <summary>Calls back when the camera has arrived.</summary>
    public void FocusCamera(Vector3 coords, float durationSec, SingleCallback<CommandResult> callback)
    {
        var chain = new Chain<CallbackChainParams>(new ActionChainHandler(() => ActiveCamera?.ForceLerpCoordsTo(coords, durationSec), logsService));
        chain.SetNext(new DelaySecondsChainHandler(durationSec, coroutineService, logsService));
        chain.Run(new(callback.ToDefaultCallback(CommandResult.Success, CommandResult.Fail)));
    }
}

[JsonByName]
public enum FocusCameraTargetIdEnum
{
    None = 0,
    Actor = 1,
    ActiveRoomStepBlock = 2,
}

public interface ICoordsByIdProvider
{
    /// <param name="targetId">Name of a <see cref="FocusCameraTargetIdEnum"/> value; the world's origin for an unknown one.</param>
    Vector3 GetTargetCoords(string? targetId);
}
