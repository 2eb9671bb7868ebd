using Services.Commands;

namespace Client.Gameplay.Ringroll.DiceRolling;

/// <summary>One roll. It ends when the reward of the slot has been given.</summary>
public sealed class RollDiceGameCommand(
    IGameCommandsService commandsService, ILogsService logsService, SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs, string point)
    : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    public string Point { get; } = point;

    protected override void AfterStart() => CommandsService.ExecuteCommand(new RollDiceCommandExecutionParams(new(Complete), Point));
    protected override void AfterExit() { }
    protected override void OnUpdate(float deltaTime) { }
    protected override bool GetEquals(GameCommand other) => other is RollDiceGameCommand roll && roll.Point == Point;

    public override string ToString() => $"{base.ToString()} Point: {Point}";
}
