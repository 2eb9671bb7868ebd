namespace Services.Commands.Queues;

/// <summary>All lanes. They are made as commands ask for them, and step side by side.</summary>
public sealed class CommandQueueProcessor(ILogsService logsService)
{
    readonly List<CommandsQueue> _lanes = [];

    public event Action<CommandChangeInfo>? CommandChanged;

    public IEnumerable<GameCommand> AllCommands => _lanes.SelectMany(static lane => lane.AllCommands);
    public bool IsEmpty => _lanes.TrueForAll(static lane => lane.IsEmpty);

    public void Add(GameCommand command)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(command.QueueIndex);
        while (_lanes.Count <= command.QueueIndex) _lanes.Add(new(new OrderedQueueB<GameCommand>(), OnCommandChanged));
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
