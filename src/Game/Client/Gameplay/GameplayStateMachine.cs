using Core.Patterns.StateMachines;

namespace Client.Gameplay;

/// <summary>Knows the current game mode and carries out a switch: the old mode is left to its end, then the new one is entered.</summary>
public sealed class GameplayStateMachine(
    IReadOnlyDictionary<GameplayStateEnum, IState> states,
    IStateMachineModel<GameplayStateEnum, GameplayStateCommandEnum> model,
    IGameTimeService gameTimeService)
    : StateMachineBase<GameplayStateEnum, IState, GameplayStateCommandEnum>(states, model, gameTimeService)
{
    /// <summary>Until then no command is carried out.</summary>
    public new void Init() => base.Init();

    protected override void AfterDispose() { }
}
