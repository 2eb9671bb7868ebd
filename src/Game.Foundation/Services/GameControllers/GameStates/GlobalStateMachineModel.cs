using Core.Patterns.StateMachines;

namespace Services.GameControllers.GameStates;

public sealed class GlobalStateMachineModel : BaseStateMachineModel<GlobalStateEnum, GlobalCommandEnum>
{
    protected override bool OnTryDoCommand(GlobalCommandEnum command, out GlobalStateEnum newState, StateChangeArgs? args)
    {
        newState = (State, command) is (GlobalStateEnum.Init, GlobalCommandEnum.StartGame) ? GlobalStateEnum.Main : GlobalStateEnum.None;
        return newState != GlobalStateEnum.None;
    }
}
