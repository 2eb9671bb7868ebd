namespace Services.Commands;

/// <summary>
/// One unit of the game's flow that must not overlap with others of its lane: a mode switch, a popup, a roll.
/// Its requester gets the result once, one step after the command has completed.
/// </summary>
public abstract class GameCommand : IEquatable<GameCommand>
{
    readonly SingleCallback<CommandResult>? _callback;
    readonly CommandRunParams _commandRunArgs;
    string? _commandName;
    double _startTimestamp;
    CommandResult _result;

    protected GameCommand(
        IGameCommandsService commandsService,
        ILogsService logsService,
        SingleCallback<CommandResult>? callback,
        CommandRunParams commandRunArgs,
        string? commandName = null)
    {
        ArgumentNullException.ThrowIfNull(commandsService);
        ArgumentNullException.ThrowIfNull(logsService);
        ArgumentNullException.ThrowIfNull(commandRunArgs);
        CommandsService = commandsService;
        LogsService = logsService;
        _callback = callback;
        _commandRunArgs = commandRunArgs;
        _commandName = commandName;
        IsUnasked = commandRunArgs.IsUnasked;
    }

    /// <summary>The name by which add rules and cancelling find the command: its class name, unless it was given another one.</summary>
    public string CommandName => _commandName ??= GetType().Name;

    public CommandAddRuleEnum CommandAddRule => _commandRunArgs.AddRule;
    public int Order => _commandRunArgs.ResultOrder;
    public int QueueIndex => _commandRunArgs.QueueIndex;
    public bool IsUnasked { get; private set; }
    public bool CanComeLater => _commandRunArgs.CanComeNow is not null;
    public bool CanComeNow => _commandRunArgs.CanComeNow?.Invoke() ?? true;
    public CommandStateEnum State => IsReady ? StoredState : CommandStateEnum.WaitingForInit;

    /// <summary>Runs in this command's place when this one is done.</summary>
    public GameCommand? ChildGameCommand { get; set; }

    /// <summary>Zero or less: no time-out.</summary>
    public virtual int CommandTimeoutInSeconds => -1;

    public virtual bool IsReady => CommandsService.IsOn;

    internal CommandStateEnum StoredState { get; private set; } = CommandStateEnum.Ready;

    /// <summary>The player has now asked for this command, which was waiting to come by itself.</summary>
    internal void Ask() => IsUnasked = false;

    protected IGameCommandsService CommandsService { get; }
    protected ILogsService LogsService { get; }

    /// <summary>The command's work: usually it hands its <see cref="CommandExecutionParams"/> to the commands service.</summary>
    protected abstract void AfterStart();

    /// <summary>Clean-up, after the requester has the result.</summary>
    protected virtual void AfterExit() { }

    protected virtual void OnUpdate(float deltaTime) { }

    /// <summary>Called only for commands of the same name.</summary>
    protected abstract bool GetEquals(GameCommand other);

    public void Start()
    {
        LogsService.Verbose("GameCommand.Start Command started");
        _startTimestamp = EngineTime.RealNow;
        SetState(CommandStateEnum.Running);
        AfterStart();
    }

    public void Update(float deltaTime)
    {
        if (StoredState != CommandStateEnum.Running) return;
        if (CommandTimeoutInSeconds > 0 && EngineTime.RealNow - _startTimestamp > CommandTimeoutInSeconds)
        {
            LogsService.Warning("GameCommand.Update Command timeout");
            Complete(CommandResult.Fail);
            return;
        }
        try
        {
            OnUpdate(deltaTime);
        }
        catch (Exception error)
        {
            LogsService.LogByFunc(LogslevelEnum.Error, () => "GameCommand.Update Exception in command: " + error.Message, error);
            Complete(CommandResult.Fail);
        }
    }

    /// <summary>Only the first result of a running command counts.</summary>
    public void Complete(CommandResult result)
    {
        if (StoredState != CommandStateEnum.Running) return;
        _result = result;
        LogsService.Verbose($"GameCommand.Complete Result: {result}");
        SetState(CommandStateEnum.Completed);
    }

    public void Dispose()
    {
        LogsService.Verbose("GameCommand.Dispose Command disposed");
        // Before the callback: when it throws, the command must not be disposed again.
        SetState(CommandStateEnum.Disposed);
        try
        {
            _callback?.Done(_result);
        }
        finally
        {
            AfterExit();
        }
    }

    /// <summary>Ends a command that will not go on. Its requester still gets a result.</summary>
    internal void Drop()
    {
        if (StoredState == CommandStateEnum.Disposed) return;
        if (StoredState != CommandStateEnum.Completed) _result = CommandResult.Fail;
        try
        {
            Dispose();
        }
        catch (Exception error)
        {
            LogsService.Exception($"The requester of {CommandName} failed on its end.", error);
        }
    }

    public bool Equals(GameCommand? other) => other is not null && CommandName == other.CommandName && GetEquals(other);
    public override bool Equals(object? obj) => Equals(obj as GameCommand);
    public override int GetHashCode() => CommandName.GetHashCode(StringComparison.Ordinal);

    public override string ToString() => $"[{CommandName} state={StoredState} args={_commandRunArgs}]";

    void SetState(CommandStateEnum state)
    {
        LogsService.Verbose($"GameCommand.SetState State: {state}");
        StoredState = state;
    }
}

public enum CommandStateEnum
{
    None = 0,
    WaitingForInit = 1,
    Ready = 4,
    Running = 8,
    Completed = 16,
    Disposed = 32,
}

/// <summary>What a started command passes to its executor. Features derive classes from it for their own parameters.</summary>
public class CommandExecutionParams(string commandName, SingleCallback<CommandResult> callback)
{
    public string CommandName { get; } = commandName;
    public SingleCallback<CommandResult> Callback { get; } = callback;
}

/// <summary>A command that carries nothing but the name of the request.</summary>
public class GenericGameCommand(
    string commandName,
    IGameCommandsService commandsService,
    ILogsService logsService,
    SingleCallback<CommandResult>? callback,
    CommandRunParams commandRunArgs) : GameCommand(commandsService, logsService, callback, commandRunArgs, commandName)
{
    protected virtual CommandExecutionParams GetCommand() => new(CommandName, new(Complete));

    protected override void AfterStart() => CommandsService.ExecuteCommand(GetCommand());
    protected override bool GetEquals(GameCommand other) => other is GenericGameCommand;
}
