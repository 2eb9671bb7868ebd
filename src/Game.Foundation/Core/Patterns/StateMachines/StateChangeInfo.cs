namespace Core.Patterns.StateMachines;

public readonly record struct StateChangeInfo<TStateEnum, TImpl>(TStateEnum NewStateType, TImpl NewState, TStateEnum PrevState);
