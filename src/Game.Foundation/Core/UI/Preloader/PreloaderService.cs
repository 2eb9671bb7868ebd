using Services.Commands;

namespace Core.UI.Preloader;

/// <summary>Takes the loading picture away by the command "HidePreloader".</summary>
public sealed class PreloaderService(IEventBus eventBus) : IPreloaderService, IGameCommandExecutor
{
    public void ExecuteCommand(CommandExecutionParams args)
    {
        eventBus.Fire(new PreloaderGameEvents.PreloaderHideEvent());
        args.Callback.Done(CommandResult.Success);
    }
}
