using Core.Patterns.StateMachines;

namespace Services.GameControllers.GameStates;

/// <summary>The application as a whole: Init builds every service, Main runs the game.</summary>
public sealed class GlobalStateMachine : StateMachineBase<GlobalStateEnum, IState, GlobalCommandEnum>
{
    public GlobalStateMachine(IReadOnlyDictionary<GlobalStateEnum, IState> states, GlobalStateMachineModel model, IGameTimeService gameTimeService)
        : base(states, model, gameTimeService) => Init();

    protected override void AfterDispose() { }
}

public sealed class GlobalStateMachineModel : BaseStateMachineModel<GlobalStateEnum, GlobalCommandEnum>
{
    protected override bool OnTryDoCommand(GlobalCommandEnum command, out GlobalStateEnum newState, StateChangeArgs? args)
    {
        newState = (State, command) is (GlobalStateEnum.Init, GlobalCommandEnum.StartGame) ? GlobalStateEnum.Main : GlobalStateEnum.None;
        return newState != GlobalStateEnum.None;
    }
}

public enum GlobalStateEnum
{
    None = 0,
    Init = 1,
    Main = 20,
}

public enum GlobalCommandEnum
{
    StartGame = 0,
}
