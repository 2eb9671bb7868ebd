namespace Services.Commands;

/// <summary>Runs game commands one at a time per lane, and knows who carries them out.</summary>
public interface IGameCommandsService : IService
{
    /// <summary>While it is off, commands are queued and wait.</summary>
    bool IsOn { get; set; }

    /// <summary>All lanes in order, running commands included.</summary>
    IEnumerable<GameCommand> AllCommands { get; }

    /// <summary>False when the command's add rule refuses it. A refused command is dropped: nobody is called back.</summary>
    bool TryQueueCommand(GameCommand command);

    bool ContainsCommand<T>() where T : GameCommand;

    /// <summary>A later executor of the same name replaces the earlier one.</summary>
    void RegisterExecutor(string commandName, IGameCommandExecutor executor);

    /// <summary>Hands a started command to its executor. Without one, or when it throws, the command fails.</summary>
    void ExecuteCommand(CommandExecutionParams args);

    IGameCommandExecutor? GetExecutor(string commandName);
}
