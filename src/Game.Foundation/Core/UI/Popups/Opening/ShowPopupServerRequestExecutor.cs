using Services.Commands;
using Services.Commands.Server;

namespace Core.UI.Popups;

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
