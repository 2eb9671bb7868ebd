using Core.Patterns.StateMachines;

namespace Client.Gameplay.States;

/// <summary>Before the first mode.</summary>
public sealed class UninitedGameplayState : BaseStateImpl;
