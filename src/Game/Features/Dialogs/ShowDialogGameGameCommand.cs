using Client.Gameplay;
using Services.Commands;
using Services.Commands.Server;

namespace Features.Dialogs;

/// <summary>Lasts as long as the conversation.</summary>
public sealed class ShowDialogGameGameCommand(
    IGameCommandsService commandsService, ILogsService logsService, SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs, string dialogId)
    : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    readonly string _dialogId = dialogId;

    protected override void AfterStart() => CommandsService.ExecuteCommand(
        new DialogCommandExecutionParams(nameof(GameCommandEnum.ShowDialog), new(Complete), _dialogId));

    protected override bool GetEquals(GameCommand other) => other is ShowDialogGameGameCommand dialog && dialog._dialogId == _dialogId;

    public override string ToString() => $"{base.ToString()}: dialogId= {_dialogId}";
}

public sealed class DialogCommandExecutionParams(string commandName, SingleCallback<CommandResult> callback, string dialogId)
    : CommandExecutionParams(commandName, callback)
{
    public string DialogId { get; } = dialogId;
}

public sealed class ShowDialogRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand? CreateCommand(ServerCommandRequest request)
    {
        if (request.GetText(CommandParamEnum.DialogIdString) is { Length: > 0 } dialogId)
            return new ShowDialogGameGameCommand(GameCommandsService, LogsService, request.Callback, request.RunArgs, dialogId);
        LogsService.Error("Dialog id is not set");
        return null;
    }
}

/// <summary>Hides the screens of the modes meanwhile, so that only the room or the board is seen behind the dialog.</summary>
public sealed class ShowDialogGameCommandExecutor(IDialogService dialogService) : IGameCommandExecutor
{
    public void ExecuteCommand(CommandExecutionParams args)
    {
        if (args is not DialogCommandExecutionParams dialog)
        {
            args.Callback.Done(CommandResult.Fail);
            return;
        }
        SetScreensVisible(false);
        dialogService.ShowDialog(new(dialog.DialogId, new(() => End(CommandResult.Success), _ => End(CommandResult.Fail))));

        void End(CommandResult result)
        {
            try { SetScreensVisible(true); }
            finally { args.Callback.Done(result); }
        }
    }

    static void SetScreensVisible(bool isVisible) => GlobalRegs.Regs.Need<IGameplayActivity>().SetUIVisible(isVisible);
}
