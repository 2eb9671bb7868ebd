using Core.Patterns.StateMachines;

namespace Services.GameControllers.GameStates;

/// <summary>The application as a whole: Init builds every service, Main plays.</summary>
public sealed class GlobalStateMachine : StateMachineBase<GlobalStateEnum, IState, GlobalCommandEnum>
{
    public GlobalStateMachine(IReadOnlyDictionary<GlobalStateEnum, IState> states, GlobalStateMachineModel model, IGameTimeService gameTimeService)
        : base(states, model, gameTimeService) => Init();

    protected override void AfterDispose() { }
}
