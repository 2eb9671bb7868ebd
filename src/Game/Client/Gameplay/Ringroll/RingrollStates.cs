using Core.Patterns.StateMachines;

namespace Client.Gameplay.Ringroll.States;

public enum RingrollStateEnum
{
    Uninited = 0,
    Init = 1,

    /// <summary>A roll may begin.</summary>
    Idle = 10,

    Sandwich = 30,
}

public enum RingrollCommandEnum
{
    Init = 0,
    Start = 1,
    Disable = 2,
}

/// <summary>Refuses rolls until the board has started.</summary>
public sealed class RingrollStateMachine(
    IReadOnlyDictionary<RingrollStateEnum, IState> states, RingrollStateMachineModel model, IGameTimeService gameTimeService)
    : StateMachineBase<RingrollStateEnum, IState, RingrollCommandEnum>(states, model, gameTimeService)
{
    /// <summary>The board is idle from here on.</summary>
    public new void Init() => base.Init();

    protected override void AfterInit() => TryChange(RingrollStateEnum.Idle, null);
    protected override void AfterDispose() { }
}

public sealed class IdleRingrollState : BaseStateImpl;

public sealed class SandwitchRingrollState : BaseStateImpl;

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
