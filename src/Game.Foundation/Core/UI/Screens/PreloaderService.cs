using Services.Commands;
using Services.Commands.Server;

namespace Core.UI.Screens;

public interface IPreloaderService;

/// <summary>Hides the loading picture when the command "HidePreloader" comes.</summary>
public sealed class PreloaderService(IEventBus eventBus) : IPreloaderService, IGameCommandExecutor
{
    public void ExecuteCommand(CommandExecutionParams args) => HideAsync(args).Forget();

    async Task HideAsync(CommandExecutionParams args)
    {
        // A slow machine is still making parts of the board and the room.
        while (MainLoop.IsBehind) await MainLoop.NextFrame();
        eventBus.Fire(new PreloaderGameEvents.PreloaderHideEvent());
        args.Callback.Done(CommandResult.Success);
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
