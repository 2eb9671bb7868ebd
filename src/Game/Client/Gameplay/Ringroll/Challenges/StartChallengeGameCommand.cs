using Core.Patterns.StateMachines;
using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay.Ringroll.Challenges;

/// <summary>
/// Enters a challenge and runs until the player has left it, so that no other command of its lane gets in between. A refused switch of modes is not
/// reported, so the command watches the current mode itself.
/// </summary>
/// <param name="mode">The challenge.</param>
/// <param name="enter">The command that makes the hub enter it.</param>
public abstract class StartChallengeGameCommand(
    IGameCommandsService commandsService,
    IGameplayActivity gameplayActivity,
    ILogsService logsService,
    SingleCallback<CommandResult>? callback,
    int multiplier,
    CommandRunParams commandRunArgs,
    GameplayStateEnum mode,
    CommandExecutionParams enter) : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    readonly int _multiplier = multiplier;
    readonly GameplayStateMachine _modes = gameplayActivity.GameplayStateMachine!;

    public override string ToString() => $"{base.ToString()} Multiplier: {_multiplier}";

    protected override void AfterStart()
    {
        _modes.StateChanged += OnStateChanged;
        CommandsService.ExecuteCommand(enter);
    }

    protected override void AfterExit() => _modes.StateChanged -= OnStateChanged;

    protected override void OnUpdate(float deltaTime) => CompleteOutside(_modes.CurrentState);

    protected override bool GetEquals(GameCommand other) => other is StartChallengeGameCommand command && command._multiplier == _multiplier;

    void OnStateChanged(StateChangeInfo<GameplayStateEnum, IState> change) => CompleteOutside(change.NewStateType);

    void CompleteOutside(GameplayStateEnum current)
    {
        if (current != mode) Complete(CommandResult.Success);
    }
}

/// <summary>A subclass only says which command starts its challenge.</summary>
public abstract class StartChallengeRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected sealed override GameCommand? CreateCommand(ServerCommandRequest request)
    {
        if (request.GetText(CommandParamEnum.MultiplierInt) is not null && GlobalRegs.Regs.Need<IGameplayActivity>() is { GameplayStateMachine: not null } hub)
            return CreateCommand(request, hub, request.GetInt(CommandParamEnum.MultiplierInt));

        LogsService.Error($"{request.CommandName} can't start: there is no {nameof(CommandParamEnum.MultiplierInt)}, or no game yet.");
        return null;
    }

    protected abstract GameCommand CreateCommand(ServerCommandRequest request, IGameplayActivity hub, int multiplier);
}
