namespace Services.Commands.Queues;

/// <summary>A command that has left its lane, and the state in which it did.</summary>
public readonly record struct CommandChangeInfo(GameCommand GameCommand, CommandStateEnum State);
