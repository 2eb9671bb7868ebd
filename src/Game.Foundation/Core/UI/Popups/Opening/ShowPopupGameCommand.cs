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

    protected override void AfterExit() { }
    protected override void OnUpdate(float deltaTime) { }

    protected override bool GetEquals(GameCommand other) => other is ShowPopupGameCommand popup && popup._popupType == _popupType && popup._uid == _uid;

    public override string ToString() => $"{base.ToString()} PopupType: {_popupType}, Uid: {_uid}";
}
