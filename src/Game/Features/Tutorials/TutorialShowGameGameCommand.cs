using Services.Commands;
using Services.Commands.Server;

namespace Features.Tutorials;

/// <summary>Lasts until the player is done with the tutorial.</summary>
public sealed class TutorialShowGameGameCommand(
    IGameCommandsService commandsService, ILogsService logsService, SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs,
    string tutorialId, TutorialTypeEnum tutorialType, string? showPoint) : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    readonly string _tutorialId = tutorialId;

    protected override void AfterStart() => CommandsService.ExecuteCommand(
        new TutorialCommandExecutionParams(nameof(GameCommandEnum.ShowTutorial), new(Complete), _tutorialId, tutorialType, showPoint));

    protected override bool GetEquals(GameCommand other) => other is TutorialShowGameGameCommand tutorial && tutorial._tutorialId == _tutorialId;

    public override string ToString() => $"{base.ToString()} tutorialId: {_tutorialId} tutorialType: {tutorialType} showPoint: {showPoint}";
}

public sealed class TutorialCommandExecutionParams(
    string commandName, SingleCallback<CommandResult> callback, string tutorialId, TutorialTypeEnum tutorialType, string? showPoint)
    : CommandExecutionParams(commandName, callback)
{
    public string TutorialId { get; } = tutorialId;
    public TutorialTypeEnum TutorialType { get; } = tutorialType;
    public string? ShowPoint { get; } = showPoint;
}

public sealed class ShowTutorialRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand? CreateCommand(ServerCommandRequest request)
    {
        if (request.GetEnum<TutorialTypeEnum>(CommandParamEnum.TutorialTypeString) is not (not TutorialTypeEnum.None and var type))
            LogsService.Error($"Unknown tutorial type: {TutorialTypeEnum.None}");
        else if (request.GetText(CommandParamEnum.TutorialIdString) is not { Length: > 0 } id) LogsService.Error("Tutorial id is not set");
        else
            return new TutorialShowGameGameCommand(
                GameCommandsService, LogsService, request.Callback, request.RunArgs, id, type, request.GetText(CommandParamEnum.TutorialShowPointString));
        return null;
    }
}
