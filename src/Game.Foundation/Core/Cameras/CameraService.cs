using System.Numerics;
using Core.Coroutines;
using Services.Commands;

namespace Core.Cameras;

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
