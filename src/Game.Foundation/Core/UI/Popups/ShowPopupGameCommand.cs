using Services.Commands;
using Services.Commands.Server;

namespace Core.UI.Popups;

/// <summary>Shows a popup and runs until it is hidden.</summary>
public sealed class ShowPopupGameCommand : GameCommand
{
    readonly string _popupType;
    readonly PopupOpenParams _openParams;
    readonly string? _uid;

    public ShowPopupGameCommand(
        IGameCommandsService commandsService, string popupType, PopupOpenParams? openParams, string? uid, ILogsService logsService,
        SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
        : base(commandsService, logsService, callback, commandRunArgs, $"{nameof(ShowPopupGameCommand)}_{popupType}_{uid}")
    {
        (_popupType, _openParams, _uid) = (popupType, openParams ?? new(), uid);
        _openParams.AddAfterHide(() => Complete(CommandResult.Success));
    }

    protected override void AfterStart() => CommandsService.ExecuteCommand(
        new PopupOpenExecutionParams(nameof(GameCommandEnum.ShowPopup), new(Complete), _popupType, _openParams, _uid));

    protected override bool GetEquals(GameCommand other) => other is ShowPopupGameCommand popup && popup._popupType == _popupType && popup._uid == _uid;

    public override string ToString() => $"{base.ToString()} PopupType: {_popupType}, Uid: {_uid}";
}

public sealed class PopupOpenExecutionParams(
    string commandName, SingleCallback<CommandResult> callback, string popupType, PopupOpenParams openParams, string? uid)
    : CommandExecutionParams(commandName, callback)
{
    public string PopupType { get; } = popupType;
    public PopupOpenParams OpenParams { get; } = openParams;
    public string? Uid { get; } = uid;
}

public sealed class ShowPopupServerRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) => new ShowPopupGameCommand(
        GameCommandsService,
        request.GetText(CommandParamEnum.PopupTypeString) ?? "",
        request.Get<PopupOpenParams>(CommandParamEnum.PopupOpenParamsObject),
        request.GetText(CommandParamEnum.PopupUidString),
        LogsService, request.Callback, request.RunArgs);
}

/// <summary>Opens a popup. The chain goes on when that begins to close, or when it can't be shown.</summary>
public abstract class OpenPopupChainHandler(IPopupsService popupsService, ILogsService logsService) : ChainHandler(logsService)
{
    protected abstract IPopupId PopupId { get; }

    protected abstract PopupOpenParams CreateOpenParams(PopupCallbacks callbacks);

    protected override void LocalChainStepRun(ChainParams args) => popupsService.ShowPopup(
        PopupId, CreateOpenParams(new(beforeHide: (_, _) => TryRunNext(args), afterHide: () => TryRunNext(args))));
}
