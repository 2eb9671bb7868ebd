namespace Core.Events;

public readonly record struct SubscriptionToken(Type EventType, int Id);
