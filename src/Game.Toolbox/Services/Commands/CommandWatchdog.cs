namespace Services.Commands;

/// <summary>Checks the running commands at intervals, and reports those that were already running at the last check.</summary>
public sealed class CommandWatchdog(IGameCommandsService commandsService, ILogsService logsService, float intervalSeconds)
{
    bool _isRunning;

    public event Action<GameCommand>? CommandStuck;

    public async Task Start()
    {
        if (_isRunning) return;
        _isRunning = true;
        HashSet<GameCommand> seen = [];
        while (_isRunning)
        {
            await MainLoop.Seconds(intervalSeconds);
            var running = commandsService.AllCommands.Where(static command => command.State == CommandStateEnum.Running)
                .ToHashSet<GameCommand>(ReferenceEqualityComparer.Instance);
            foreach (var command in running.Where(seen.Contains))
            {
                logsService.Warning($"Still running: {command}");
                CommandStuck?.Invoke(command);
            }
            seen = running;
        }
    }

    public void Stop() => _isRunning = false;
}
