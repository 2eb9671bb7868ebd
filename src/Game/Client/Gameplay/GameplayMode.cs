using Core.Patterns.StateMachines;

namespace Client.Gameplay;

/// <summary>A mode of the game: its root, and the state that runs it.</summary>
public sealed record GameplayMode(
    GameplayStateEnum State, Func<IActivity> GetRoot, Func<IStateCommandSwitcher<GameplayStateCommandEnum>, IRegs, IState> CreateState);
