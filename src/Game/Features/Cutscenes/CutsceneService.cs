using Core.UI.Popups;
using Services.Commands;
using Services.Commands.Server;

namespace Features.Cutscenes;

public interface ICutsceneService : IService
{
    /// <summary>The callback is called once: with success when the popup begins to close, with an error when it can't open.</summary>
    void ShowCutscene(string cutsceneId, Callback callback);
}

public sealed class CutscenePopupOpenParams(string cutsceneId, PopupCallbacks? callbacks = null) : PopupOpenParams(callbacks: callbacks)
{
    public string CutsceneId { get; } = cutsceneId;
}

public sealed class CutsceneService(IPopupsService popupsService, ILogsService logsService, IEventBus eventBus, ServiceInitParams serviceInitParams)
    : Service(serviceInitParams, logsService), ICutsceneService, IGameCommandExecutor
{
    public void ExecuteCommand(CommandExecutionParams args)
    {
        if (args is CutsceneCommandExecutionParams cutscene)
            ShowCutscene(cutscene.CutsceneId, args.Callback.ToDefaultCallback(CommandResult.Success, CommandResult.Fail));
        else
            args.Callback.Done(CommandResult.Fail);
    }

    public void ShowCutscene(string cutsceneId, Callback callback)
    {
        eventBus.Fire(new CutscenesEvents.CutsceneStartEvent(cutsceneId));
        bool wasShown = false;
        popupsService.ShowPopup(new CutscenePopupId(), new CutscenePopupOpenParams(cutsceneId, new(
            beforeShow: () => wasShown = true,
            // If the popup can't open, this is the only callback that runs.
            afterHide: () =>
            {
                if (wasShown) callback.Success();
                else callback.Error(new CommonFailArgs(FailReasonEnum.LoadFailed, cutsceneId));
            })), cutsceneId);
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

/// <summary>Lasts as long as the cutscene.</summary>
public sealed class ShowCutsceneGameCommand(
    IGameCommandsService commandsService, ILogsService logsService, SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs,
    string cutsceneId) : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    readonly string _cutsceneId = cutsceneId;

    protected override void AfterStart() => CommandsService.ExecuteCommand(
        new CutsceneCommandExecutionParams(nameof(GameCommandEnum.ShowCutscene), new(Complete), _cutsceneId));

    protected override bool GetEquals(GameCommand other) => other is ShowCutsceneGameCommand cutscene && cutscene._cutsceneId == _cutsceneId;

    public override string ToString() => $"{base.ToString()}: cutsceneId= {_cutsceneId}";
}

public sealed class CutsceneCommandExecutionParams(string commandName, SingleCallback<CommandResult> callback, string cutsceneId)
    : CommandExecutionParams(commandName, callback)
{
    public string CutsceneId { get; } = cutsceneId;
}

public sealed class ShowCutsceneRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) => new ShowCutsceneGameCommand(
        GameCommandsService, LogsService, request.Callback, request.RunArgs, request.GetText(CommandParamEnum.CutsceneIdString) ?? "");
}
