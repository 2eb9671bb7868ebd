using Core.Patterns.StateMachines;

namespace Client.Gameplay.Ringroll.States;

public sealed class RingrollStateMachineModel : BaseStateMachineModel<RingrollStateEnum, RingrollCommandEnum>
{
    protected override bool OnTryDoCommand(RingrollCommandEnum command, out RingrollStateEnum newState, StateChangeArgs? args)
    {
        newState = (State, command) switch
        {
            (RingrollStateEnum.Uninited, RingrollCommandEnum.Init) => RingrollStateEnum.Init,
            (RingrollStateEnum.Init, RingrollCommandEnum.Start) => RingrollStateEnum.Idle,
            _ => RingrollStateEnum.Uninited,
        };
        return newState != RingrollStateEnum.Uninited;
    }
}
