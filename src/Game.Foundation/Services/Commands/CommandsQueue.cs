namespace Services.Commands;

/// <summary>
/// One lane: runs its commands one at a time, one step at a tick (pick, start, update until complete, dispose, remove).
/// The running command stays in the list until it is removed.
/// </summary>
/// <param name="isPlayerBusy">While it returns true, only commands that the player has asked for begin, and those that must come before them.</param>
public sealed class CommandsQueue(IOrderedQueue<GameCommand> commands, Action<CommandChangeInfo> onCommandChanged, Func<bool> isPlayerBusy)
{
    GameCommand? _activeGameCommand;

    public IReadOnlyList<GameCommand> AllCommands => commands.FullList;
    public bool IsEmpty => commands.Count == 0;

    public void Add(int order, GameCommand command) => commands.Add(command, order);

    public bool Contains(string commandName) => commands.Any(command => command.CommandName == commandName);
    public bool Contains<T>() where T : GameCommand => commands.Any(static command => command is T);

    /// <summary>A running command goes on. Returns the removed commands that will never run.</summary>
    public IEnumerable<GameCommand> Remove(string commandName) =>
        commands.RemoveAll(command => command.CommandName == commandName).Where(command => command != _activeGameCommand);

    /// <summary>Removes and returns all commands, the running one too.</summary>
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
            _activeGameCommand = GetNext();
            // It begins at once: a frame later the player could have asked for something else.
            if (_activeGameCommand is { IsUnasked: true } unasked) Step(unasked, deltaTime);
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

    /// <summary>Commands that the player has asked for come first. All others wait until the player isn't busy.</summary>
    GameCommand? GetNext()
    {
        if (commands.FullList.FirstOrDefault(static one => !one.IsUnasked) is { } asked)
            // Commands of lower order that can't come later still go first, such as the story of a place that the player is about to leave.
            return commands.FullList.FirstOrDefault(one => one is { IsUnasked: true, CanComeLater: false } && one.Order < asked.Order) ?? asked;
        var unasked = commands.FullList.FirstOrDefault(static one => !one.CanComeLater) ?? commands.FullList.FirstOrDefault(static one => one.CanComeNow);
        return unasked is not null && !isPlayerBusy() ? unasked : null;
    }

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

/// <summary>A command that has left its lane, and its state at that moment.</summary>
public readonly record struct CommandChangeInfo(GameCommand GameCommand, CommandStateEnum State);

/// <summary>All lanes. They are created as commands need them, and each makes one step at a tick.</summary>
public sealed class CommandQueueProcessor(ILogsService logsService, Func<bool> isPlayerBusy)
{
    readonly List<CommandsQueue> _lanes = [];

    public event Action<CommandChangeInfo>? CommandChanged;

    public IEnumerable<GameCommand> AllCommands => _lanes.SelectMany(static lane => lane.AllCommands);
    public bool IsEmpty => _lanes.TrueForAll(static lane => lane.IsEmpty);

    public void Add(GameCommand command)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(command.QueueIndex);
        while (_lanes.Count <= command.QueueIndex) _lanes.Add(new(new OrderedQueueB<GameCommand>(), OnCommandChanged, isPlayerBusy));
        _lanes[command.QueueIndex].Add(command.Order, command);
        logsService.Verbose($"Command {this}");
    }

    public void Tick(float deltaTime)
    {
        // A lane that a command adds in this frame starts in the next one.
        for (int i = 0, count = _lanes.Count; i < count; i++) _lanes[i].Tick(deltaTime);
    }

    public bool Contains(string commandName) => _lanes.Exists(lane => lane.Contains(commandName));
    public bool Contains<T>() where T : GameCommand => _lanes.Exists(static lane => lane.Contains<T>());

    /// <inheritdoc cref="CommandsQueue.Remove"/>
    public IReadOnlyList<GameCommand> Remove(string commandName) => [.. _lanes.SelectMany(lane => lane.Remove(commandName))];

    /// <inheritdoc cref="CommandsQueue.Clear"/>
    public IReadOnlyList<GameCommand> Clear() => [.. _lanes.SelectMany(static lane => lane.Clear())];

    public override string ToString() => string.Concat(_lanes.Select(static (lane, i) => $"[{i} = {lane}]  |  "));

    void OnCommandChanged(CommandChangeInfo info) => CommandChanged?.Invoke(info);
}
