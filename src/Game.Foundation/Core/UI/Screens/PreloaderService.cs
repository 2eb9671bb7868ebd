using Services.Commands;
using Services.Commands.Server;

namespace Core.UI.Screens;

public interface IPreloaderService;

/// <summary>Hides the loading picture when the command "HidePreloader" comes.</summary>
public sealed class PreloaderService(IEventBus eventBus) : IPreloaderService, IGameCommandExecutor
{
    /// <summary>Frames that the board and the furniture get to arrive behind the loading picture.</summary>
    const int ArrivalFrames = 5;

    /// <summary>
    /// Seconds by which all that moves is ahead in each of these frames. The game's time is not: offers would come before the board has been seen.
    /// One round of the movement in the loading picture, so that the player doesn't see it jump.
    /// </summary>
    const float ArrivalLead = 1.1f;

    public void ExecuteCommand(CommandExecutionParams args) => HideAsync(args).Forget();

    async Task HideAsync(CommandExecutionParams args)
    {
        if (PreloaderScreenView.Current is not null) await ArriveAsync();
        eventBus.Fire(new PreloaderGameEvents.PreloaderHideEvent());
        args.Callback.Done(CommandResult.Success);
    }

    /// <summary>The board and the furniture arrive, and get their shadows, where the player doesn't see it.</summary>
    static async Task ArriveAsync()
    {
        // A slow machine is still making parts of them.
        while (MainLoop.IsBehind) await MainLoop.NextFrame();
        EngineHost.Current.MotionLead = ArrivalLead;
        await MainLoop.Frames(ArrivalFrames);
        EngineHost.Current.MotionLead = 0;
    }
}

public static class PreloaderGameEvents
{
    /// <summary>The game can be seen: the loading picture may go.</summary>
    public sealed class PreloaderHideEvent : GameEvent;
}

public sealed class PreloaderIniter(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        var preloader = new PreloaderService(regs.Need<IEventBus>());
        regs.Bind<IPreloaderService>(preloader);
        regs.Need<IGameCommandsService>().RegisterExecutor(nameof(GameCommandEnum.HidePreloader), preloader);
    }

    protected override void DoInstallStep0() { }
}
