using Core.UI.Screens;

namespace Services.Commands;

/// <summary>Runs game commands one at a time per lane, and knows their executors.</summary>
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

    /// <summary>
    /// The player is pressing something, has a popup open, or is looking at a result. Commands that the player didn't ask for wait, so that no
    /// window interrupts.
    /// </summary>
    bool IsPlayerBusy { get; }

    /// <summary>Adds a reason to treat the player as busy.</summary>
    void WaitWhile(Func<bool> isPlayerBusy);

    /// <summary>Treats the player as busy for so many seconds, to leave time to look at what has just happened.</summary>
    void LetLook(float seconds);
}

public interface IGameCommandExecutor
{
    /// <summary>Carries a command out, now or over many frames. Its lane stands still until <c>args.Callback</c> has the result.</summary>
    void ExecuteCommand(CommandExecutionParams args);
}

public sealed class GameCommandsService : Service, IGameCommandsService
{
    readonly CommandQueueProcessor _commandsQueueProcessor;
    readonly Dictionary<string, IGameCommandExecutor> _executors = [];

    // First of all, a finger that is down. The frame of its release counts too, because a press takes effect only then.
    readonly List<Func<bool>> _reasonsToWait = [static () => EngineHost.Current.Input.IsDown() || EngineHost.Current.Input.WasReleased()];

    double _seenAt;

    public GameCommandsService(IEngineLifecycle engineLifecycle, ILogsService logsService, ServiceInitParams? serviceInitParams)
        : base(serviceInitParams, logsService)
    {
        _commandsQueueProcessor = new(logsService, () => IsPlayerBusy);
        _commandsQueueProcessor.CommandChanged += info => LogReport($"Command {info.GameCommand.CommandName} COMPLETED and removed");
        engineLifecycle.FrameTick += DoFrameTick;
    }

    public bool IsOn { get; set; }
    public IEnumerable<GameCommand> AllCommands => _commandsQueueProcessor.AllCommands;
    public bool IsPlayerBusy => EngineTime.Now < _seenAt || _reasonsToWait.Exists(static isBusy => isBusy());

    public bool TryQueueCommand(GameCommand command)
    {
        switch (command.CommandAddRule)
        {
            case CommandAddRuleEnum.AllowDuplicates:
                break;
            case CommandAddRuleEnum.SkipIfExists:
                if (!ContainsCommand(command.CommandName)) break;
                // The player asks for what is already waiting for its moment: now it comes at once.
                if (!command.IsUnasked)
                    foreach (var same in AllCommands.Where(one => one.CommandName == command.CommandName)) same.Ask();
                return false;
            case CommandAddRuleEnum.RemoveOtherDuplicates:
                RemoveCommand(command.CommandName);
                break;
            case CommandAddRuleEnum.OnlyIfThereIsNoCommandAtAll:
                if (!_commandsQueueProcessor.IsEmpty) return false;
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(command), command.CommandAddRule, "Unknown CommandAddRule.");
        }
        _commandsQueueProcessor.Add(command);
        LogReport($"Command {command.CommandName} ADDED to queue");
        return true;
    }

    public bool ContainsCommand(string commandName) => _commandsQueueProcessor.Contains(commandName);
    public bool ContainsCommand<T>() where T : GameCommand => _commandsQueueProcessor.Contains<T>();

    /// <summary>Commands that wait fail; one that runs goes on to its end.</summary>
    public void CancelCommand(string commandName)
    {
        Drop(_commandsQueueProcessor.Remove(commandName));
        LogReport($"Command {commandName} CANCELLED");
    }

    /// <summary>All commands fail; what a running one has begun is left where it is.</summary>
    public void CancelAllCommands()
    {
        Drop(_commandsQueueProcessor.Clear());
        LogReport("All commands CANCELLED");
    }

    public void RegisterExecutor(string commandName, IGameCommandExecutor executor)
    {
        ArgumentNullException.ThrowIfNull(executor);
        _executors[commandName] = executor;
    }

    public IGameCommandExecutor? GetExecutor(string commandName) => _executors.GetValueOrDefault(commandName);

    public void WaitWhile(Func<bool> isPlayerBusy) => _reasonsToWait.Add(isPlayerBusy);
    public void LetLook(float seconds) => _seenAt = Math.Max(_seenAt, EngineTime.Now + seconds);

    public void ExecuteCommand(CommandExecutionParams args)
    {
        if (GetExecutor(args.CommandName) is not { } executor)
        {
            LogsService.Error($"Executor for command {args.CommandName} not found");
            args.Callback.Done(CommandResult.Fail);
            return;
        }
        try
        {
            executor.ExecuteCommand(args);
        }
        catch (Exception error)
        {
            LogsService.LogByFunc(
                LogslevelEnum.Error, () => $"Exception during command execution: {args.CommandName} {error.Message}", error);
            args.Callback.Done(CommandResult.Fail);
        }
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    /// <summary>After a long frame, runs the steps that would have run in shorter ones.</summary>
    public void CatchUp(float frame)
    {
        for (int steps = (int)MathF.Round(frame * 60); IsOn && steps > 1; steps--) _commandsQueueProcessor.Tick(0);
    }

    void DoFrameTick(float deltaTime)
    {
        if (IsOn) _commandsQueueProcessor.Tick(deltaTime);
    }

    void RemoveCommand(string commandName)
    {
        Drop(_commandsQueueProcessor.Remove(commandName));
        LogReport($"Command {commandName} REMOVED from queue");
    }

    static void Drop(IReadOnlyList<GameCommand> commands)
    {
        foreach (var command in commands) command.Drop();
    }

    void LogReport(string prefix) => LogsService.Verbose($"GAME COMMANDS: {prefix}\n {_commandsQueueProcessor}");
}

/// <summary>Comes before every handler that uses commands: they register executors and may send requests from their first step on.</summary>
public sealed class GameCommandsQueueInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    /// <summary>Seconds that a frame counts for at least while the game is loading: enough for one command.</summary>
    const float LoadingFrame = 4 / 60f;

    protected override void DoPreInstall()
    {
        var lifecycle = regs.Need<IEngineLifecycle>();
        var commands = new GameCommandsService(lifecycle, LogsService, serviceInitParams);
        // Commands take several steps. At one step a frame, a slow machine would show an empty page for too long, and the loading picture would stand
        // longer than it has to.
        lifecycle.FrameTick += frame => commands.CatchUp(PreloaderScreenView.Current is null ? frame : MathF.Max(frame, LoadingFrame));
        regs.Bind<IGameCommandsService>(commands);
    }

    protected override void DoInstallStep0() { }
}
