namespace Core.Startup;

/// <summary>Takes all handlers through one pass after the other.</summary>
public abstract class StepsIniter(List<IInitHandler> initHandlers, ILogsService logsService)
{
    static readonly (string Name, Action<IInitHandler> Run)[] Passes =
    [
        (nameof(IInitHandler.PreInstall), static handler => handler.PreInstall()),
        (nameof(IInitHandler.InstallStep0), static handler => handler.InstallStep0()),
        (nameof(IInitHandler.InstallStep1), static handler => handler.InstallStep1()),
        (nameof(IInitHandler.InstallStep2), static handler => handler.InstallStep2()),
    ];

    public IReadOnlyList<IInitHandler> InitHandlers => initHandlers;

    /// <summary>A handler that is added while a pass runs takes part in it.</summary>
    public void Add(IInitHandler initHandler) => initHandlers.Add(initHandler);

    /// <summary>Stops at the first handler that fails: a game with half of its services would lose what the player does in it.</summary>
    public void Init(Callback? initCallback)
    {
        foreach (var (name, run) in Passes)
        {
            for (int i = 0; i < initHandlers.Count; i++)
            {
                try { run(initHandlers[i]); }
                catch (Exception error)
                {
                    string step = $"{initHandlers[i].GetType().Name}.{name}";
                    logsService.Exception($"Start-up step {step} failed: {error.Message}", error);
                    initCallback?.Error(new CommonFailArgs(FailReasonEnum.Unknown, step));
                    return;
                }
            }
        }
        initCallback?.Success();
    }
}

public sealed class ServicesStepsIniter(List<IInitHandler> handlersChain, ILogsService logsService) : StepsIniter(handlersChain, logsService);

/// <summary>The game can't start. The loading picture says so; the log has the reason.</summary>
/// <param name="step">The step of the start-up that failed. The player reads it, so a line with the reason may follow.</param>
public sealed class StartupFailedEvent(string step) : GameEvent
{
    public string Step { get; } = step;
}
