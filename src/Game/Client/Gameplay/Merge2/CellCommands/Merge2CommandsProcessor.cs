using Client.Gameplay.Merge2.Lifecycle;

namespace Client.Gameplay.Merge2.CellCommands;

/// <summary>
/// One change of the field together with its animation; an instance runs once. <see cref="Execute"/> makes all its changes (items, stock, rewards)
/// before it starts the animation, so that no save can come in between.
/// </summary>
public abstract class M2Command
{
    /// <summary>Set by the command when the queue can go on.</summary>
    public bool IsFinished { get; protected set; }

    /// <summary>Runs when it is scheduled, past the queue.</summary>
    public bool IsImmediate { get; set; }

    public abstract void Execute();

    /// <summary>For the log.</summary>
    public abstract override string ToString();
}

public interface IMerge2CommandsProcessor
{
    /// <summary>Whether a command is queued or running; immediate ones never count.</summary>
    bool HasActiveCommands { get; }

    /// <summary>How long there has been nothing to do.</summary>
    float SecondsAtRest { get; }

    void ScheduleCommand(M2Command command);

    event EventHandler<M2Command>? CommandCompleted;
    event EventHandler<M2Command>? CommandStarted;

    /// <summary>A command has failed or taken far too long, and the queue goes on without it. It may have left items hidden.</summary>
    event EventHandler<M2Command>? CommandBrokenOff;
}

/// <summary>
/// Runs the cell commands one at a time, one step each frame. It is the merge board's only lock: while it has something to do, the player's input and
/// most operations wait.
/// </summary>
public sealed class Merge2CommandsProcessor : IMerge2CommandsProcessor
{
    /// <summary>Seconds after which a command counts as stuck. The longest ones wait for several rewards to fly one after the other.</summary>
    const float LongestCommand = 30;

    readonly ILogsService _logsService;
    readonly Queue<M2Command> _commandsQueue = [];
    M2Command? _currentCommand;
    float _runningFor;
    bool _hasFailed;

    public Merge2CommandsProcessor(IMerge2Lifecycle lifecycle, ILogsService logsService)
    {
        _logsService = logsService;
        lifecycle.CommandsTick += DoUpdateTick;
    }

    public event EventHandler<M2Command>? CommandCompleted;
    public event EventHandler<M2Command>? CommandStarted;
    public event EventHandler<M2Command>? CommandBrokenOff;

    public bool HasActiveCommands => _commandsQueue.Count > 0 || _currentCommand is not null;
    public float SecondsAtRest { get => HasActiveCommands ? 0 : field; private set; }

    public void ScheduleCommand(M2Command command)
    {
        _logsService.Verbose($"[ADDED: {command}]");
        if (!command.IsImmediate) _commandsQueue.Enqueue(command);
        else if (!TryExecute(command)) CommandBrokenOff?.Invoke(this, command);
    }

    void DoUpdateTick(float delta)
    {
        SecondsAtRest = HasActiveCommands ? 0 : SecondsAtRest + delta;
        if (_currentCommand is { } current)
        {
            _runningFor += delta;
            if (!current.IsFinished && !_hasFailed && _runningFor < LongestCommand) return;
            // The queue must still count as busy while the listeners run.
            try { Report(current); }
            finally { _currentCommand = null; }
        }

        if (!_commandsQueue.TryDequeue(out var next)) return;
        (_currentCommand, _runningFor) = (next, 0);
        _hasFailed = !TryExecute(next);
        CommandStarted?.Invoke(this, next);
        _logsService.Verbose($"[STARTED: {next}]");
    }

    void Report(M2Command command)
    {
        if (command.IsFinished) _logsService.Verbose($"[FINISHED: {command}]");
        else
        {
            if (!_hasFailed) _logsService.Error($"{command} has not ended after {LongestCommand} seconds.");
            CommandBrokenOff?.Invoke(this, command);
        }
        CommandCompleted?.Invoke(this, command);
    }

    bool TryExecute(M2Command command)
    {
        try
        {
            command.Execute();
            return true;
        }
        catch (Exception error)
        {
            _logsService.Exception($"{command} has failed: {error.Message}", error);
            return false;
        }
    }
}
