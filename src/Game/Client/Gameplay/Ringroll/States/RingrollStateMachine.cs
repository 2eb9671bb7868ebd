using Core.Patterns.StateMachines;

namespace Client.Gameplay.Ringroll.States;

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
