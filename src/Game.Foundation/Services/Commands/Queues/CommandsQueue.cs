namespace Services.Commands.Queues;

/// <summary>
/// One lane: runs its commands one at a time, one step a frame (pick, start, update until complete, dispose, remove).
/// The running command stays in the list until it is removed.
/// </summary>
public sealed class CommandsQueue(IOrderedQueue<GameCommand> commands, Action<CommandChangeInfo> onCommandChanged)
{
    GameCommand? _activeGameCommand;

    public IReadOnlyList<GameCommand> AllCommands => commands.FullList;
    public bool IsEmpty => commands.Count == 0;

    public void Add(int order, GameCommand command) => commands.Add(command, order);

    public bool Contains(string commandName) => commands.Any(command => command.CommandName == commandName);
    public bool Contains<T>() where T : GameCommand => commands.Any(static command => command is T);

    /// <summary>A running command goes on. Answers those that will now never run.</summary>
    public IEnumerable<GameCommand> Remove(string commandName) =>
        commands.RemoveAll(command => command.CommandName == commandName).Where(command => command != _activeGameCommand);

    /// <summary>Forgets the running command too. Answers all that will now never end by themselves.</summary>
    public IEnumerable<GameCommand> Clear()
    {
        List<GameCommand> dropped = [.. commands.FullList.Where(command => command != _activeGameCommand)];
        if (_activeGameCommand is { } active) dropped.Insert(0, active);
        commands.Clear();
        _activeGameCommand = null;
        return dropped;
    }

    public void Tick(float deltaTime)
    {
        if (_activeGameCommand is not { } command)
        {
            _activeGameCommand = commands.GetFirst();
        }
        else if (command.IsReady && command.StoredState == CommandStateEnum.Disposed)
        {
            commands.Remove(command, out _);
            _activeGameCommand = command.ChildGameCommand;
            onCommandChanged(new(command, command.State));
        }
        else
        {
            Step(command, deltaTime);
        }
    }

    public override string ToString() => commands.ToString()!;

    static void Step(GameCommand command, float deltaTime)
    {
        try
        {
            if (!command.IsReady) return;
            switch (command.StoredState)
            {
                case CommandStateEnum.Ready: command.Start(); break;
                case CommandStateEnum.Running: command.Update(deltaTime); break;
                case CommandStateEnum.Completed: command.Dispose(); break;
            }
        }
        catch (Exception error)
        {
            EngineConsole.Error($"Error processing command {command.CommandName}:", error);
            command.Complete(CommandResult.Fail);
        }
    }
}
